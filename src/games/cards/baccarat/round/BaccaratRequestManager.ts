import { AppInfo } from '../../../../core/AppInfo.ts';
import { BaccaratCommand, BaccaratWireKeys as Key } from '../../../../net/protocol/baccarat.ts';
import type { JsonFrame } from '../../../../net/protocol/jsonFrame.ts';
import { JSONKeys } from '../../../../net/protocol/JSONKeys.ts';
import { MessageHelper } from '../../../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../../../net/protocol/RequestKeys.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';

export class BaccaratRequestManager {
  sendBet(type: BetType, amount: number): void {
    const bet = { [JSONKeys.COMMAND]: BaccaratCommand.PLAYER_BET, [Key.CUOC_ID]: type, [Key.BET_COIN]: amount };
    this._send(MessageHelper.getBufferExtension(RequestKeys.GAME, bet));
  }

  setBetRange(idBetRate: number): void {
    this._send(MessageHelper.sendSetBetRange(idBetRate));
  }

  private _send(frame: JsonFrame): void {
    AppInfo.preLoader.socketController?.sendMessageMiniGame(frame);
  }
}
