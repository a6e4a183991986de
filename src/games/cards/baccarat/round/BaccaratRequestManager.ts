import { AppInfo } from '../../../../core/AppInfo.ts';
import { BaccaratCommand, BaccaratWireKeys as Key } from '../../../../net/protocol/baccarat.ts';
import { MessageHelper } from '../../../../net/protocol/MessageHelper.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import { BettingRequestBase } from '../../../shared/BettingRequestBase.ts';

export class BaccaratRequestManager extends BettingRequestBase {
  sendBet(type: BetType, amount: number): void {
    this.sendStake(BaccaratCommand.PLAYER_BET, { [Key.CUOC_ID]: type, [Key.BET_COIN]: amount });
  }

  /** Has no answer, so none is waited for. */
  setBetRange(idBetRate: number): void {
    const { serverAndPortMiniGame } = AppInfo.GameInfo;
    AppInfo.preLoader.socketController?.sendMessage(MessageHelper.sendSetBetRange(idBetRate), serverAndPortMiniGame);
  }
}
