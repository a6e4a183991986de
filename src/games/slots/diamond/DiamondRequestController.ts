import { DiamondSlot } from '../../../net/protocol/diamond.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

export class DiamondRequestController extends SlotRequestBase {
  sendTurningBonusGameDiamond(): void {
    this.ask(DiamondSlot.TURNING_BONUS_GAME);
  }
}
