import { AppInfo } from '../../../core/AppInfo.ts';
import { MessageHelper } from '../../../net/protocol/MessageHelper.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { SlotCommand } from '../../../net/protocol/slots.ts';
import { slot } from './slot.ts';

/** What a slot asks its server. Nothing is answered directly: results come through the receive side. */
export class SlotRequestBase {
  sendRollNormal(): void {
    this.send(SlotCommand.TURNING, slot().gameBoard.spinRequest);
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
