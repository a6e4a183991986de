import { Texture } from 'pixi.js';
import type { PastRound } from '../../net/protocol/miniGames.ts';
import { doorOf } from '../../rules/mini/taiXiu.ts';
import { centred, plate } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { beadTexture } from './taiXiuLooks.ts';

const BEADS = 16;
const PITCH = 23;
const MARGIN = 5;
const BEAD_SIZE = 20;
/** The notice about the next round lies above the strip. */
const STRIP_Y = 12;

/** The strip of the latest results, the newest on the right. The origin is the middle of its left edge. */
export class MiniTaiXiuFooter extends MiniCompo {
  private readonly _beads = Array.from({ length: BEADS }, (_, i) =>
    centred(Texture.EMPTY, MARGIN + (i + 0.5) * PITCH, STRIP_Y),
  );
  private _doors: number[] = [];

  constructor() {
    super({ label: 'miniTaiXiuStrip' });
    const strip = this.addChild(plate('bgRow', BEADS * PITCH + 2 * MARGIN, 26));
    strip.position.set(strip.width / 2, STRIP_Y);
    this.addChild(...this._beads);
  }

  addListHistory(list: readonly PastRound[]): void {
    this._show(list.map(({ result }) => doorOf(result)));
  }

  updateResultGame({ betId }: { betId: number }): void {
    this._show([...this._doors, betId]);
    const newest = this._beads[this._doors.length - 1]!;
    this.play('blink').fromTo(newest, { alpha: 0 }, { alpha: 1, duration: 0.4, repeat: 4, yoyo: true });
  }

  private _show(doors: number[]): void {
    this.stop('blink');
    this._doors = doors.slice(-BEADS);
    this._beads.forEach((bead, index) => {
      const door = this._doors[index];
      Object.assign(bead, { visible: door !== undefined, alpha: 1 });
      if (door === undefined) return;
      bead.texture = beadTexture(door);
      bead.setSize(BEAD_SIZE);
    });
  }
}
