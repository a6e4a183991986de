import { AppInfo } from '../../core/AppInfo.ts';
import { JackpotCommand, JackpotWireKeys as Key } from '../../net/protocol/jackpot.ts';
import type { JackpotRequests } from '../../net/protocol/jackpot.ts';
import type { JsonFrame } from '../../net/protocol/jsonFrame.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';
import { MessageHelper } from '../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../net/protocol/RequestKeys.ts';

const frameOf = <C extends keyof JackpotRequests>(command: C, content: JackpotRequests[C]): JsonFrame =>
  MessageHelper.getBufferExtension(RequestKeys.GAME, { [JSONKeys.COMMAND]: command, ...content });

/** Without `sendGetTopWinJackpot`: the shell has a builder of that name for the lobby's list. */
const builders = {
  sendSelectJackpotType: (tierId: number) =>
    frameOf(JackpotCommand.SELECT_JACKPOT_TYPE, { [Key.JACKPOT_TYPE]: tierId }),
  sendSelectItem: (index: number) => frameOf(JackpotCommand.OPEN_ITEM, { [Key.ITEM_INDEX]: index }),
};

type JackpotBuilders = typeof builders;

declare module '../../net/protocol/MessageHelper.ts' {
  interface MessageHelper extends JackpotBuilders {}
}
Object.assign(MessageHelper, builders);

/** The next ticket message tells which of these have been lost, and the game makes them again. */
const send = (frame: JsonFrame): void => AppInfo.preLoader.socketController?.sendMessageMiniGame(frame, false);

/** Sends the game's commands on the game socket. */
export class JackpotRequestController {
  sendSelectJackpotType(tierId: number): void {
    send(MessageHelper.sendSelectJackpotType(tierId));
  }

  sendSelectItem(index: number): void {
    send(MessageHelper.sendSelectItem(index));
  }

  /** `kind` is a `TopWinKind`. */
  sendGetTopWinJackpot(kind: number): void {
    const frame = frameOf(JackpotCommand.GET_TOP_WIN, { [Key.JACKPOT_LIST_USER_WIN_TYPE]: kind });
    AppInfo.preLoader.socketController?.askMiniGame(frame);
  }
}
