import { AppInfo } from '../../../../core/AppInfo.ts';
import type { SocketReceiver } from '../../../../net/master/MasterReceiveController.ts';
import { BinaryReader } from '../../../../net/protocol/tienlen/BinaryReader.ts';
import { TienLenReplies } from '../../../../net/protocol/tienlen/messages.ts';
import { commandKey } from '../../../../net/protocol/tienlen/TienLenMessage.ts';
import type { IncomingMessage } from '../../../../net/sockets/Connection.ts';
import type { TienLenLoginRequester } from './TienLenLoginRequester.ts';
import { TienLenLoginResponseHandler } from './TienLenLoginResponseHandler.ts';

export interface TienLenReceiver {
  onConnected?(key: string): void;
  onMessage(main: number, sub: number, reader: BinaryReader): void;
}

type ReceiverClass = new () => TienLenReceiver;

/** Logs in whenever the card game's socket connects, and hands each message to its readers. */
export class TienLenReceiveController implements SocketReceiver {
  private readonly _listReceiveRegister: { controller: TienLenReceiver; isBubble: boolean }[] = [];

  constructor(readonly requestController: TienLenLoginRequester) {}

  /** A bubbling receiver also gets the messages that have a handler of their own. */
  registerReceive(Receiver: ReceiverClass | undefined, isBubble = false): void {
    if (Receiver) this._listReceiveRegister.push({ controller: new Receiver(), isBubble });
  }

  unregisterReceive(Receiver: ReceiverClass | undefined): void {
    const index = this._listReceiveRegister.findIndex(({ controller }) => controller.constructor === Receiver);
    if (index >= 0) this._listReceiveRegister.splice(index, 1);
  }

  onConnected(key: string): void {
    AppInfo.tienLenScreen?.awaitLogin();
    const { email, password, flashVars } = AppInfo.myInfo;
    const token = AppInfo.GameInfo.flashVars ?? flashVars;
    if (key !== AppInfo.GameInfo.serverAndPortNodeJsGame) {
      for (const { controller } of this._listReceiveRegister) controller.onConnected?.(key);
    } else if (token === '') this.requestController.loginDev(email, password);
    else this.requestController.login(token);
  }

  onClosed({ url, hasError }: { url: string; hasError: boolean }): void {
    if (hasError) return;
    const isGameServer = url.replace(/\/$/, '') === AppInfo.GameInfo.serverAndPortMiniGame;
    console.info(`out of server ${isGameServer ? 'game' : url}`);
  }

  /** A message that can't be handled is dropped, and the next one is handled as usual. */
  onMessage(message: IncomingMessage): void {
    if (!(message instanceof DataView)) return;
    try {
      this._dispatch(new BinaryReader(message));
    } catch (error) {
      if (error instanceof RangeError) console.warn(`Tien Len: dropped a broken message (${error.message})`);
      else console.error('Tien Len: a message could not be handled', error);
    }
    AppInfo.tienLenScreen?.onServerHeard();
  }

  private _dispatch(reader: BinaryReader): void {
    const main = reader.readInt32();
    const sub = reader.readInt32();
    const handler = commandKey(main, sub) === TienLenReplies.login.key ? new TienLenLoginResponseHandler() : undefined;
    handler?.handleMessage(reader);
    for (const { controller, isBubble } of this._listReceiveRegister) {
      if (isBubble || !handler) controller.onMessage(main, sub, reader);
    }
  }
}
