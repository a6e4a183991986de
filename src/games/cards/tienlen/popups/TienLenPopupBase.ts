import type { Container } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { GamePopupBase } from '../../../../ui/widgets/GamePopupBase.ts';
import type { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';
import { BUTTONS } from '../atlases.ts';
import { textButton } from '../widgets/pieces.ts';
import { titleText } from './titleText.ts';

/** A drawn panel, with a title band when it has a title. */
export class TienLenPopupBase extends GamePopupBase {
  declare btnClose?: TextSpriteButton;

  constructor(width: number, height: number, headerName: string | undefined, controller: PopupOwner) {
    super(width, height, headerName, undefined, controller);
  }

  static getGraphicsBackground(width: number, height: number, withTitle: boolean): Graphics {
    const band = withTitle ? GamePopupBase.TITLE_HEIGHT : 0;
    return Graphics.RoundedRectComplexTitle(width, height, 10, 0x380640, 1, 1, 0x662d91, 1, 0x170134, 1, band);
  }

  override initBackGround(): void {
    this.bgPopup?.destroy();
    this.bgPopup = this.addChildAt(this._makePanel(), 0);
    this.bgPopup.interactive = true;
    this.btnClose ??= this.addChild(
      textButton('btnClose', { atlas: BUTTONS, frame: 'Close' }, () => this.btnCloseClick()),
    );
    this.btnClose.position.set(this._w, 0);
  }

  override initHeader(): void {
    if (this.headerName) this.txtHeader ??= this.addChild(titleText(this.headerName, this._w));
  }

  /** Centred by its panel, whatever sticks out of it. */
  override show(): void {
    super.show();
    this.centreBox();
  }

  protected _makePanel(): Container {
    return TienLenPopupBase.getGraphicsBackground(this._w, this._h, this.headerName !== undefined);
  }
}
