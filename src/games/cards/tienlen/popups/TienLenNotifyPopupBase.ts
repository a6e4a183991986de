import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { PopupBase } from '../../../../ui/widgets/PopupBase.ts';
import { BUTTONS, POPUP_STYLE } from '../atlases.ts';
import { nineSlice, spriteButton } from '../widgets/pieces.ts';
import { titleText } from './titleText.ts';

/** A stretchable panel with the close button on its top right corner. */
export class TienLenNotifyPopupBase extends PopupBase {
  override readonly btnClose = this.addChild(
    spriteButton('btnClose', { atlas: BUTTONS, frame: 'Close' }, () => this.btnCloseClick()),
  );

  constructor(width: number, height: number, headerName: string | undefined, controller: PopupOwner) {
    super(width, height, headerName, undefined, controller);
    this.draggable = false;
  }

  /** Runs again after each change of size. */
  override initBackGround(): void {
    this.bgPopup ??= this.addChildAt(nineSlice(POPUP_STYLE, 'bgNotify', [this._w, this._h], 40), 0);
    this.bgPopup.setSize(this._w, this._h);
    this.btnClose.position.set(this._w - this.btnClose.width / 2, -this.btnClose.height / 2);
  }

  override initHeader(): void {
    if (this.headerName) this.txtHeader ??= this.addChild(titleText(this.headerName, this._w));
  }

  override dispose(): void {
    this.destroy({ children: true });
  }
}
