import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { StylePopupBase } from '../../../../ui/widgets/StylePopupBase.ts';
import { at, bold, caption } from '../widgets/pieces.ts';

/** The card game's titled panel, in the product's ornamented frame. */
export class TienLenPopupFrame extends StylePopupBase {
  constructor(width: number, height: number, title?: string, controller?: PopupOwner) {
    super(width, height, title, undefined, controller);
  }

  override dispose(): void {
    this.destroy({ children: true });
  }

  /** The hidden red line in the middle that stands in for an empty list. */
  protected _makeNotice() {
    const notice = at(this._w / 2, this._h / 2, caption('', bold(26, 0xff4a4a)));
    notice.visible = false;
    return notice;
  }
}
