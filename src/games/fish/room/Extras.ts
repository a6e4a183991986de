import { messageText } from '../../../core/texts.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { BehaviorUser, callBehaviorUser } from '../../../core/usageReport.ts';
import { buyCoins } from './buyCoins.ts';
import type { BanCa } from './BanCa.ts';

/** The room's smaller rewards and notices. */
export class Extras {
  constructor(private readonly _room: BanCa) {}

  /** From the notice that the coins are not enough. */
  onBtnNapCoinClick(): void {
    const { popupController } = this._room;
    if (PreLoaderConfig.isUseWS) {
      popupController.showPopupNotifyNapGold(messageText('NotEnoughCoinToJoin'), buyCoins);
      return;
    }
    callBehaviorUser(BehaviorUser.screenGame, BehaviorUser.deposit);
    buyCoins();
  }

  updateMoneyUserInGame(userID: number, money: number, text: string): void {
    const seat = this._room.seats.getUserSeatByUserID(userID);
    if (!seat) return;
    if (seat.purse) {
      seat.purse.settle(money);
      seat.showPurse();
    } else {
      seat.setCoin(money);
    }
    if (text) this._room.popupController.showPopupNotify(text);
  }
}
