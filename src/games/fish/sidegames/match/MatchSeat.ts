import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { Balance } from '../../seats/Balance.ts';

/** A seat that plays for points; the match begins and ends with the weakest gun. */
export class MatchSeat {
  constructor(
    private readonly _seat: CompoBaseStation,
    score: number,
    color: number,
  ) {
    this._show(new Balance(score));
    _seat.changeCoinStyle(color);
    _seat.change({ isInMatch: true, baseGun: 0 });
  }

  get userId(): number {
    return this._seat.userID;
  }

  /** The server's final score; shots after the end don't count. */
  finish(score: number): void {
    if (!this._seat.destroyed) this._show(new Balance(score));
  }

  /** Back to the player's own coins. */
  leave(): void {
    const seat = this._seat;
    if (seat.destroyed) return;
    this._show(seat.coinBalance);
    seat.changeCoinStyle();
    seat.change({ isInMatch: false, baseGun: 0, bossGun: seat.state.isLent ? seat.state.bossGun : undefined });
  }

  private _show(balance: Balance): void {
    this._seat.balance = balance;
    this._seat.showBalance();
  }
}
