import { Container, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { listText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { label, styleOf } from '../styles.ts';
import { ATLAS } from './CollectItem.ts';

const TITLE_SIZE = 40;
/** So narrow that the number stands below the word. */
const TITLE_WRAP = { wordWrap: true, wordWrapWidth: 50, breakWords: false };
const SLOTS = [-23, 24];

/** One floor of the tower, with slots for the two arrows that lead to the next. */
export class ShellTowerFloor extends Container {
  private readonly _title: Text;
  private readonly _freeSlots: Sprite[];

  constructor(floor: number) {
    super({ label: String(floor) });
    const background = this.addChild(new Sprite({ texture: texture(ATLAS, 'floorArrow'), anchor: 0.5 }));
    this._freeSlots = SLOTS.map((x) =>
      this.addChild(new Sprite({ texture: texture(ATLAS, 'arrow'), anchor: 0.5, scale: 0.5, x, visible: false })),
    );
    this._title = this.addChild(label('blue', TITLE_SIZE, `${listText('Floor')} ${floor}`, 0, 0, TITLE_WRAP));
    this._title.y = background.height + this._title.height / 4;
  }

  setActiveFloor(isActive: boolean): void {
    this._title.style = styleOf(isActive ? 'activeFloor' : 'blue', TITLE_SIZE, TITLE_WRAP);
  }

  /** Hands out the next slot, if one is left. */
  getStackIndex(): Sprite | undefined {
    return this._freeSlots.shift();
  }

  setActiveArrow(slot: Sprite): void {
    slot.visible = true;
  }
}
