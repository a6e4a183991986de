import type { Popup } from '../../../core/ports/popups.ts';
import { PopUpController } from '../../../popups/PopUpController.ts';
import '../../../popups/table/tablePopups.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';
import { noticeText } from './noticeText.ts';

/** The popups of a betting room: the app's notices and the room's own, on the room's layer. */
export class BettingPopupsBase extends PopUpController implements ScenePart {
  /** Which notice is open, of those that end with their moment of the round. */
  private _passingNotice?: string;

  /** True while any popup or notice is open. */
  get isShowPopup(): boolean {
    return this._listPopupShow.length > 0;
  }

  override initInGame(): void {}

  /** Hidden popups lie on no layer, so the scene wouldn't destroy them. */
  disposeInGame(): void {
    this.hideAllPopup();
    this.overlay.destroy();
    for (const popup of this.listPopup.splice(0)) if (!popup.destroyed) popup.destroy({ children: true });
  }

  /** Closes the open popups, so that they also leave the stack. */
  override hideAllPopupInGame(): void {
    const open = this._listPopupShow.filter((shown) => !this.staysOpen(shown));
    for (const popup of open) popup.hide();
    if (open.length > 0) this.takeLateTaps();
  }

  /** Whether `hideAllPopupInGame` spares this popup. */
  protected staysOpen(_popup: Popup): boolean {
    return false;
  }

  /** A notice that asks to wait for the next round, whose start closes it. */
  showUntilNextRound(text: string): void {
    this.showPopupNotify(text);
    this.markPassing('wait');
  }

  closeWaitNotice(): void {
    const isOpen = this._listPopupShow.includes(this.popupNotify);
    if (this.closePassing('wait') && isOpen) this.takeLateTaps();
  }

  /** There is one message box, so any other notice takes this one's place. */
  override onShowPopup(popup: Popup): true {
    if (this._passingNotice && popup === this.popupNotify) this._passingNotice = undefined;
    return super.onShowPopup(popup);
  }

  /** To be called when the notice has been shown. */
  protected markPassing(notice: string): void {
    this._passingNotice = notice;
  }

  /** False when that notice wasn't open. */
  protected closePassing(notice: string): boolean {
    if (this._passingNotice !== notice) return false;
    this._passingNotice = undefined;
    this.hidePopupNotify();
    return true;
  }

  /** The notice with the deposit button. */
  showTooFewCoins(): void {
    this.showPopupNotifyNapGold(noticeText('NotEnoughtMoney'));
  }
}
