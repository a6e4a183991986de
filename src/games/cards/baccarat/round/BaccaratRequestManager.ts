import { AppInfo } from '../../../../core/AppInfo.ts';
import { GameLauncher } from '../../../../net/launcher/GameLauncher.ts';
import { BaccaratCommand, BaccaratWireKeys as Key } from '../../../../net/protocol/baccarat.ts';
import { JSONKeys } from '../../../../net/protocol/JSONKeys.ts';
import { MessageHelper } from '../../../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../../../net/protocol/RequestKeys.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';

export class BaccaratRequestManager {
  sendBet(type: BetType, amount: number): void {
    const bet = { [JSONKeys.COMMAND]: BaccaratCommand.PLAYER_BET, [Key.CUOC_ID]: type, [Key.BET_COIN]: amount };
    const frame = MessageHelper.getBufferExtension(RequestKeys.GAME, bet);
    GameLauncher.play(() => AppInfo.preLoader.socketController?.sendMessageMiniGame(frame));
  }

  /** Has no answer, so none is waited for. */
  setBetRange(idBetRate: number): void {
    const { serverAndPortMiniGame } = AppInfo.GameInfo;
    AppInfo.preLoader.socketController?.sendMessage(MessageHelper.sendSetBetRange(idBetRate), serverAndPortMiniGame);
  }
}
