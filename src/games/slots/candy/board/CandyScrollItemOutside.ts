import { Sprite } from 'pixi.js';
import { CandyPiece } from './CandyPiece.ts';

/** A candy above or below the board: it is seen in the roll, and when it drops in. */
export class CandyScrollItemOutside extends CandyPiece {
  readonly itemIcon = new Sprite({ anchor: 0.5 });

  protected build(): void {
    this.addChild(this.itemIcon);
    this.changeIcon(this.type);
  }
}
