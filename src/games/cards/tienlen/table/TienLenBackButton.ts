import { stringText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { POPUP_STYLE } from '../atlases.ts';
import { root, table } from '../game.ts';

/** Leaves the table. During a hand it only notes the wish, and asks again when the hand has ended. */
export class TienLenBackButton extends TextureButton {
  isOutGame = false;

  constructor() {
    super(texture(POPUP_STYLE, 'BtnBack'));
    this.label = 'btnBackToLobby';
    this.mouseclick = () => this.onClick();
  }

  onClick(): void {
    if (!table().gameInfo.isPlaying) {
      this.sendStand();
      return;
    }
    root().popupController.showPopupNotifyWithBtnAgreeAndDisagree(
      stringText('txtRegisterOutGame'),
      () => this._onAgreeToLeave(),
      () => this.clear(),
    );
  }

  checkOutGame(): void {
    if (!this.isOutGame) return;
    this.clear();
    root().popupController.showPopupNotifyWithBtnAgreeAndDisagree(stringText('ButtonBack.confirmMessage'), () =>
      this.sendStand(),
    );
  }

  sendStand(): void {
    root().requestController.stand(true);
  }

  clear(): void {
    this.isOutGame = false;
  }

  /** The hand may have ended while the question was open; the next start would then forget the wish. */
  private _onAgreeToLeave(): void {
    if (table().gameInfo.isPlaying) this.isOutGame = true;
    else this.sendStand();
  }
}
