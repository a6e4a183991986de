import { messageText } from '../../core/texts.ts';
import type { SpinHistory } from '../../net/protocol/luckySpin.ts';
import { SlotPopupsBase } from '../slots/framework/SlotPopupsBase.ts';
import type { LuckySpinGameMovie } from './LuckySpinGameMovie.ts';
import { LuckySpinConfirmPopup } from './popups/LuckySpinConfirmPopup.ts';
import { LuckySpinDepositInfoPopup } from './popups/LuckySpinDepositInfoPopup.ts';
import { LuckySpinHistoryPopup } from './popups/LuckySpinHistoryPopup.ts';
import { LuckySpinTopPopup } from './popups/LuckySpinTopPopup.ts';
import { LuckySpinWinPopup } from './popups/LuckySpinWinPopup.ts';

/** The wheel's popups. Each is built at its first use and kept until the game is left. */
export class LuckySpinPopupController extends SlotPopupsBase {
  popupNotifyWin?: LuckySpinWinPopup;
  popupBuyTurn?: LuckySpinConfirmPopup;
  popupDepositInfo?: LuckySpinDepositInfoPopup;
  popupHistorySpin?: LuckySpinHistoryPopup;
  popupTopLuckySpin?: LuckySpinTopPopup;

  constructor(private readonly _scene: LuckySpinGameMovie) {
    super(_scene.layerPopup);
  }

  showNoTurns(): void {
    this.showPopupNotifyNapGold(messageText('MessagesConfig.NotifyNotEnoughTurnSpin'));
  }

  showPopupNotifyWin(value: number, type: number, title: string, onHide: () => void): void {
    this.popupNotifyWin ??= this._keep(new LuckySpinWinPopup(this._scene.gameBoard));
    this._raise(this.popupNotifyWin).show(value, type, title, onHide);
  }

  showPopupBuyTurn(question: string, onAgree: () => void): void {
    this.popupBuyTurn ??= this._keep(new LuckySpinConfirmPopup());
    this._raise(this.popupBuyTurn).showPopupWithAgreeAndCancel(question, onAgree);
  }

  showPopupDepositInfo(): void {
    this.popupDepositInfo ??= this._keep(new LuckySpinDepositInfoPopup(this._scene.service));
    this._raise(this.popupDepositInfo).show();
  }

  showPopupTopLuckySpin(): void {
    this.popupTopLuckySpin ??= this._keep(new LuckySpinTopPopup(this._scene.service));
    this._raise(this.popupTopLuckySpin).showPopup();
  }

  showPopupHistorySpin(history: SpinHistory): void {
    this.popupHistorySpin ??= this._keep(new LuckySpinHistoryPopup());
    this._raise(this.popupHistorySpin).show(history);
  }

  override hideAllPopupInGame(): void {
    for (const popup of this.getPopupShow()) popup.hide();
  }
}
