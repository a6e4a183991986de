import type { Popup } from '../../../core/ports/popups.ts';
import { PopUpController } from '../../../popups/PopUpController.ts';
import '../../../popups/table/tablePopups.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';
import { noticeText } from './noticeText.ts';

/** The popups of a betting room: the app's notices and the room's own, on the room's layer. */
export class BettingPopupsBase extends PopUpController implements ScenePart {
  /** True while any popup or notice is open. */
  get isShowPopup(): boolean {
    return this._listPopupShow.length > 0;
  }

  override initInGame(): void {}

  /** Hidden popups lie on no layer, so the scene wouldn't destroy them. */
  disposeInGame(): void {
    this.hideAllPopup();
    this.overlay.destroy();
    for (const popup of this._listPopup.splice(0)) if (!popup.destroyed) popup.destroy({ children: true });
  }

  /** Closes the open popups, so that they also leave the stack. */
  override hideAllPopupInGame(): void {
    for (const popup of this._listPopupShow.filter((shown) => !this.staysOpen(shown))) popup.hide();
  }

  /** Whether `hideAllPopupInGame` spares this popup. */
  protected staysOpen(_popup: Popup): boolean {
    return false;
  }

  /** The notice with the deposit button. */
  showTooFewCoins(): void {
    this.showPopupNotifyNapGold(noticeText('NotEnoughtMoney'));
  }
}
