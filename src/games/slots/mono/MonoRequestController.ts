import { RozivovoSlot } from '../../../net/protocol/mono.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

/** A failed request can be sent again. */
export class MonoRequestController extends SlotRequestBase {
  private _failed?: { cmd: number; body: object; answer: number } | undefined;

  /** What the wheel brings is asked for apart from it, so this needs no answer. */
  override sendStartMiniGame(): void {
    this.send(RozivovoSlot.START_MINI_GAME);
  }

  sendTurnBonusSpin(): void {
    this.ask(RozivovoSlot.TURN_BONUS_SPIN);
  }

  sendStartUtilitySpin(): void {
    this.ask(RozivovoSlot.START_UTILITY_SPIN);
  }

  /** The command names no side. */
  sendChooseHandOldMan(): void {
    this.ask(RozivovoSlot.CHOOSE_HAND_OLD_MAN);
  }

  sendChooseItemFreeSpin(index: number): void {
    this.ask(RozivovoSlot.CHOOSE_ITEM_FREE_SPIN, { [this.wire.keys.ITEM_INDEX]: index });
  }

  sendFreeSpinExtra(): void {
    this.ask(RozivovoSlot.FREE_SPIN_EXTRA);
  }

  /** The last request has failed. `retry` sends it again, unless something else has happened in between. */
  markFailed(): void {
    const failed = this.unanswered ?? this.late;
    this.stopWaiting();
    this._failed = failed;
  }

  retry(): void {
    if (this._failed) this.ask(this._failed.cmd, this._failed.body, this._failed.answer);
  }

  override stopWaiting(): void {
    super.stopWaiting();
    this._failed = undefined;
  }
}
