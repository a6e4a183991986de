import { Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { candyPicture } from './candyPictures.ts';

/** A candy laid over a cell: one that is held during the roll, or a colour bomb in flight. */
export class CandyItemFake extends SlotCompo {
  itemBg!: Sprite;
  itemIcon!: Sprite;

  constructor(
    private readonly _color: number,
    private readonly _kind: number,
    private readonly _isBottomRow = false,
  ) {
    super();
  }

  protected build(): void {
    const [frame, y] = this._isBottomRow ? ['BgItemBot', 0] : ['BgItem', -2];
    this.itemBg = this.addChild(new Sprite({ texture: texture(atlas.background, frame), anchor: 0.5, x: -1, y }));
    this.itemIcon = this.addChild(new Sprite({ texture: candyPicture(this._color, this._kind), anchor: 0.5 }));
  }
}
