import { CandySlot, candyWire } from '../../../net/protocol/candy.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

export class CandyRequestController extends SlotRequestBase {
  constructor() {
    super(candyWire);
  }

  sendTurningBonusGame(): void {
    this.askForSpin({}, CandySlot.TURNING_BONUS_GAME);
  }
}
