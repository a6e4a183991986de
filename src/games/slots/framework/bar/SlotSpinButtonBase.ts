import { messageText } from '../../../../core/texts.ts';
import { slot } from '../slot.ts';
import { SlotButton } from './SlotButton.ts';

/** Sends a spin, for the player as well as for automatic and free spins. */
export class SlotSpinButtonBase extends SlotButton {
  /** A spin is on its way. The display controller takes this back when its answer or a refusal comes. */
  isSent = false;

  protected act(): void {
    if (this.isSent) return;
    if (!this.canSpin) {
      slot().popupController.showPopupNotifyNapGold(messageText('NotEnoughtMoney'));
      return;
    }
    this.isSent = true;
    this.lock();
    slot().requestController.sendRollNormal();
  }

  /** Free spins cost nothing. */
  protected get canSpin(): boolean {
    const { isFreeSpin, isStartFreeSpin, totalFreeSpin, isCheckHaveSpin } = this.board;
    return (totalFreeSpin > 0 && (isFreeSpin || isStartFreeSpin)) || isCheckHaveSpin;
  }

  /** Until the result has been shown. */
  protected lock(): void {
    this.display.btnSpinEnable(false);
    this.display.stopTweenCoinWin();
  }
}
