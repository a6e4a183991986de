import { AppInfo } from '../../core/AppInfo.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';
import { MessageHelper } from '../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../net/protocol/RequestKeys.ts';
import { playInRound } from './playInRound.ts';

/** The message is written at the tap, whenever it goes out. */
function sending(cmd: number, body: object): () => void {
  const frame = MessageHelper.getBufferExtension(RequestKeys.GAME, { [JSONKeys.COMMAND]: cmd, ...body });
  return () => AppInfo.preLoader.socketController?.sendMessageMiniGame(frame);
}

/** What a betting table asks its server. It checks nothing, and the answers come through the receive side. */
export class BettingRequestBase {
  protected send(cmd: number, body: object = {}): void {
    GameLauncher.play(sending(cmd, body));
  }

  protected sendStake(cmd: number, body: object = {}): void {
    playInRound(sending(cmd, body));
  }
}
