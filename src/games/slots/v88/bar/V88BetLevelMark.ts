import { Container, Sprite } from 'pixi.js';
import { symbolFrames } from '../reels/ScrollItem.ts';

/** The first mark shows this symbol, and each further mark the next one. */
const FIRST_SYMBOL = 16;
const UNLIT_TINT = 0x7a626a;

/** A symbol that is lit while the chosen bet item reaches its level; `id` counts from 0. */
export class V88BetLevelMark extends Container {
  static readonly SIZE = 50;
  readonly itemSelected: Sprite;

  constructor(readonly id: number) {
    super({ label: `levelMark${id + 1}` });
    const { SIZE } = V88BetLevelMark;
    const picture = { texture: symbolFrames(FIRST_SYMBOL + id)[0]!, width: SIZE, height: SIZE };
    this.addChild(new Sprite({ ...picture, tint: UNLIT_TINT }));
    this.itemSelected = this.addChild(new Sprite(picture));
  }
}
