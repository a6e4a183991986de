import { SlotCommand } from '../../../net/protocol/slots.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

export class LuckyDragonRequestController extends SlotRequestBase {
  /** A coin of the bonus game, from 0 to 14. */
  sendIndexItemMiniGame(index: number): void {
    this.send(SlotCommand.CHOOSE_BONUS_ITEMS_INDEX, { itx: index });
  }
}
