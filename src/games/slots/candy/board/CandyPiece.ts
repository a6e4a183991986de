import type { Sprite, Texture } from 'pixi.js';
import { CandyConstants as C } from '../../../../rules/slots/candy/CandyConstants.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { blurredPicture, candyPicture } from './candyPictures.ts';

/** A candy of a column. It lives as long as the board; a spin only changes what it shows. */
export abstract class CandyPiece extends SlotCompo {
  /** The colour. */
  type: number = C.COLOR_YELLOW;
  /** The kind. */
  typeCandy: number = C.TYPE_NORMAL;
  abstract readonly itemIcon: Sprite;

  changeIcon(color: number, kind: number = C.TYPE_NORMAL): void {
    this.type = color;
    this.typeCandy = kind;
    this._show(candyPicture(color, kind));
  }

  changeIconRolling(color: number, kind: number = C.TYPE_NORMAL): void {
    this.type = color;
    this.typeCandy = kind;
    if (kind !== C.TYPE_COLOR_BOMB) this.changeIconBlur();
    if (color === C.COLOR_YELLOW) this._sendToBack();
  }

  changeIconBlur(): void {
    this._show(blurredPicture(this.type, this.typeCandy));
  }

  stopEffect(): void {}

  protected _show(picture: Texture | undefined): void {
    if (picture) this.itemIcon.texture = picture;
  }

  protected _sendToBack(): void {
    this.parent?.setChildIndex(this, 0);
  }
}
