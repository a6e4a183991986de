import type { SpinAnswer } from '../../../net/protocol/slots.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';

export class LuckyDragonReceiveController extends SlotReceiveBase {
  protected override readResult(answer: SpinAnswer): void {
    super.readResult(answer);
    if (!answer.bonus) return;
    const { migp, migpmx, micoin } = answer.bonus;
    this.board.currentBonusPoint = migp;
    this.board.bonusMaxPoint = migpmx;
    this.board.bonusCoin = micoin;
  }
}
