import { AppInfo } from '../../core/AppInfo.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';
import { MessageHelper } from '../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../net/protocol/RequestKeys.ts';

/** What a betting table asks its server. It checks nothing, and the answers come through the receive side. */
export class BettingRequestBase {
  protected send(cmd: number, body: object = {}): void {
    const frame = MessageHelper.getBufferExtension(RequestKeys.GAME, { [JSONKeys.COMMAND]: cmd, ...body });
    GameLauncher.play(() => AppInfo.preLoader.socketController?.sendMessageMiniGame(frame));
  }
}
