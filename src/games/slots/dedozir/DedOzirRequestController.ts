import { DedOzirKeys, DedOzirSlot, dedOzirWire } from '../../../net/protocol/dedOzir.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

export class DedOzirRequestController extends SlotRequestBase {
  constructor() {
    super(dedOzirWire);
  }

  sendChooseFreeSpinType(offerId: number): void {
    this.ask(DedOzirSlot.CHOOSE_FREESPIN_TYPE, { [DedOzirKeys.FREESPIN_TYPE]: offerId });
  }

  sendChooseMiniGameGift(cover: number): void {
    this.ask(DedOzirSlot.CHOOSE_MINIGAME_TYPE, { [DedOzirKeys.MINIGAMEIDX]: cover });
  }

  sendGetListHistoryBet(): void {
    this.send(DedOzirSlot.BET_HISTORY);
  }
}
