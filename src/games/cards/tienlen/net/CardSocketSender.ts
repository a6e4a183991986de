import { AppInfo } from '../../../../core/AppInfo.ts';
import { GameLauncher } from '../../../../net/launcher/GameLauncher.ts';
import type { SilenceWatch } from '../../../../net/sockets/SilenceWatch.ts';
import type { SocketController } from '../../../../net/sockets/SocketController.ts';

/** Sends to whichever server the card game is connected to. A message is lost while that socket isn't open. */
export abstract class CardSocketSender {
  constructor(private readonly _socketController: SocketController) {}

  get socketKey(): string {
    return AppInfo.GameInfo.serverAndPortNodeJsGame;
  }

  /** An operation that takes the builder's arguments and sends what it builds. */
  protected _sends<A extends unknown[]>(build: (...args: A) => DataView): (...args: A) => void {
    return (...args) => this._socketController.sendMessage(build(...args), this.socketKey);
  }

  /** The same for what the player does. */
  protected _moves<A extends unknown[]>(build: (...args: A) => DataView): (...args: A) => void {
    return (...args) => this._socketController.sendMove(build(...args), this.socketKey);
  }

  /** The same for what is always answered. */
  protected _asks<A extends unknown[]>(
    build: (...args: A) => DataView,
    ...expected: Parameters<SilenceWatch['expectAnswer']>
  ): (...args: A) => void {
    const send = this._moves(build);
    return (...args) => {
      send(...args);
      this._socketController.watch(this.socketKey).expectAnswer(...expected);
    };
  }

  /** The same for what means as much on a new connection. It isn't repeated there if its answer got lost. */
  protected _plays<A extends unknown[]>(build: (...args: A) => DataView): (...args: A) => void {
    const send = this._asks(build);
    return (...args) => GameLauncher.play(() => send(...args));
  }
}
