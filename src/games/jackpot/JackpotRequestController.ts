import { AppInfo } from '../../core/AppInfo.ts';
import { JackpotCommand, JackpotWireKeys as Key } from '../../net/protocol/jackpot.ts';
import type { JackpotRequests } from '../../net/protocol/jackpot.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';
import { MessageHelper } from '../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../net/protocol/RequestKeys.ts';

/** Sends the game's commands on the game socket. */
export class JackpotRequestController {
  sendSelectJackpotType(tierId: number): void {
    this._send(JackpotCommand.SELECT_JACKPOT_TYPE, { [Key.JACKPOT_TYPE]: tierId });
  }

  sendSelectItem(index: number): void {
    this._send(JackpotCommand.OPEN_ITEM, { [Key.ITEM_INDEX]: index });
  }

  /** `kind` is a `TopWinKind`. */
  sendGetTopWinJackpot(kind: number): void {
    this._send(JackpotCommand.GET_TOP_WIN, { [Key.JACKPOT_LIST_USER_WIN_TYPE]: kind });
  }

  private _send<C extends keyof JackpotRequests>(command: C, content: JackpotRequests[C]): void {
    const frame = MessageHelper.getBufferExtension(RequestKeys.GAME, { [JSONKeys.COMMAND]: command, ...content });
    AppInfo.preLoader.socketController?.sendMessageMiniGame(frame);
  }
}
