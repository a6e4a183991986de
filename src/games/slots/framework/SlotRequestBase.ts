import { AppInfo } from '../../../core/AppInfo.ts';
import { MessageHelper } from '../../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { SlotCommand } from '../../../net/protocol/slots.ts';
import type { SpinRequest } from '../../../net/protocol/slots.ts';

/** What a slot asks its server. Nothing is answered directly: results come through the receive side. */
export class SlotRequestBase {
  sendRollNormal(stake: number, lines: number): void {
    const spin: SpinRequest = { bm: stake, ddc: lines, ias: false };
    this.send(SlotCommand.TURNING, spin);
  }

  sendStartMiniGame(): void {
    this.send(SlotCommand.START_MINI_GAME);
  }

  sendListGoldHour(): void {
    this.send(SlotCommand.HOUR_GOLD_LIST);
  }

  protected send(cmd: number, body: object = {}): void {
    const frame = MessageHelper.getBufferExtension(RequestKeys.GAME, { cmd, ...body });
    AppInfo.preLoader.socketController?.sendMessageMiniGame(frame);
  }
}
