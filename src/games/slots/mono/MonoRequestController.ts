import { RozivovoSlot } from '../../../net/protocol/mono.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';

/** It remembers its last request: that tells which answer is expected, and a failed one can be sent again. */
export class MonoRequestController extends SlotRequestBase {
  private _last?: { cmd: number; body: object };
  private _hasFailed = false;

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

  isWaitingFor(cmd: number): boolean {
    return this.isSent && this._last?.cmd === cmd;
  }

  /** The last request has failed. `retry` sends it again, unless something else has happened in between. */
  markFailed(): void {
    this.stopWaiting();
    this._hasFailed = true;
  }

  retry(): void {
    if (this._hasFailed && this._last) this.ask(this._last.cmd, this._last.body);
  }

  override stopWaiting(): void {
    super.stopWaiting();
    this._hasFailed = false;
  }

  protected override ask(cmd: number, body: object = {}): boolean {
    if (this.isSent) return false;
    this._last = { cmd, body };
    this._hasFailed = false;
    return super.ask(cmd, body);
  }
}
