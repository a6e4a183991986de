import { Sprite, Texture } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { addCompo, centredText } from '../../../shared/sceneParts.ts';
import type { WaitingRoom } from '../../framework/parts.ts';
import { makeBackdrop } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The range of the player counts on the waiting room's machines. They are decoration. */
    MinUserPlay: number;
    MaxUserPlay: number;
  }
}

const MACHINES = 4;
/** The first machine renews its count after so many seconds, and each further one a second later. */
const COUNT_SECONDS = 8;
const COUNT_STYLE = { fontFamily: 'Tahoma', fontSize: 20, fontWeight: 'bold', fill: '#FFF000' } as const;
const LOOKS = {
  normal: { list: 'Machine_', countY: 52, countScale: 1 },
  hover: { list: 'MachineHover_', countY: 12, countScale: 1.1 },
};

class V88WaitingMachine extends SlotCompo {
  private _picture!: Sprite;
  private _txtMachine!: Text;

  constructor(readonly id: number) {
    super();
  }

  protected build(): void {
    this.label = `machine${this.id}`;
    this._picture = this.addChild(new Sprite());
    this._txtMachine = this.addChild(centredText('0', COUNT_STYLE));
    this._dress(LOOKS.normal);
    this._txtMachine.x = this._picture.width / 2 + 20;
    this.interactButtonMode = true;
    this.pointerOver(() => this._dress(LOOKS.hover));
    this.pointerOut(() => this._dress(LOOKS.normal));
    this._renewCount();
  }

  private _dress({ list, countY, countScale }: typeof LOOKS.normal): void {
    this._picture.texture = textures(atlas.waitingRoom, list)[this.id] ?? Texture.EMPTY;
    this._txtMachine.y = countY;
    this._txtMachine.scale.set(countScale);
  }

  private _renewCount(): void {
    this._txtMachine.text = NumberUtils.randRange(PreLoaderConfig.MinUserPlay, PreLoaderConfig.MaxUserPlay);
    this.after(COUNT_SECONDS + this.id, () => this._renewCount());
  }
}

/** Four machines in front of everything. Whichever is touched, the game begins. */
export class V88WaitingRoom extends SlotCompo implements WaitingRoom {
  protected build(): void {
    this.visible = false;
    this.addChild(makeBackdrop(texture(atlas.background, 'PhongChoBackground'), true));
    for (let id = 0; id < MACHINES; id++) {
      addCompo(this, new V88WaitingMachine(id), { x: 30 + 320 * id, y: 150 }).mouseclick = () => this._close();
    }
  }

  private _close(): void {
    this.visible = false;
    game().displayController.goOnByItself();
  }
}
