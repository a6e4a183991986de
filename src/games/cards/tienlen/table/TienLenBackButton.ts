import { gsap } from 'gsap';
import { stringText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { POPUP_STYLE } from '../atlases.ts';
import { root, table } from '../game.ts';

/** If nothing answers the wish to leave: seconds until the lobby's tables are asked for, and until the game is left. */
const [SILENT_GOODBYE, LONGEST_GOODBYE] = [2, 10];

/** Leaves the table. During a hand it only notes the wish, and asks again when the hand has ended. */
export class TienLenBackButton extends TextureButton {
  isOutGame = false;
  private _goodbye?: gsap.core.Timeline | undefined;

  constructor() {
    super(texture(POPUP_STYLE, 'BtnBack'));
    this.label = 'btnBackToLobby';
    this.mouseclick = () => this.onClick();
  }

  /** The server has been asked to let the player go. */
  get isLeaving(): boolean {
    return this._goodbye !== undefined;
  }

  onClick(): void {
    if (!table().gameInfo.isPlaying) return this.sendStand();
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
      this._onAgreeToLeave(),
    );
  }

  sendStand(): void {
    const { requestController, lobbyScreen } = root();
    requestController.stand(true);
    this.stay();
    this._goodbye = gsap
      .timeline()
      .call(() => requestController.updateRoomLobby(lobbyScreen?.getRoomId() ?? -1), undefined, SILENT_GOODBYE)
      .call(() => !table().gameInfo.isPlaying && root().leaveGame(), undefined, LONGEST_GOODBYE);
  }

  stay(): void {
    this._goodbye?.kill();
    this._goodbye = undefined;
  }

  /** A question that is still open makes way for the next hand, and is asked again after it. */
  onDeal(): void {
    this.clear();
    this.isOutGame = root().popupController.popupNotify.withdraw(stringText('ButtonBack.confirmMessage'));
  }

  /** At the start of each hand, and on the way back to the lobby. */
  clear(): void {
    this.isOutGame = false;
    this.stay();
  }

  /** A hand may have ended while the question was open. */
  private _onAgreeToLeave(): void {
    if (table().gameInfo.isPlaying) this.isOutGame = true;
    else this.sendStand();
  }
}
