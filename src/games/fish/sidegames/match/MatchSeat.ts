import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { Balance } from '../../seats/Balance.ts';

/** A seat that plays for points; the match begins and ends with the weakest gun. */
export class MatchSeat {
  private readonly _coins: number;
  private readonly _balance: Balance | undefined;

  constructor(
    private readonly _seat: CompoBaseStation,
    score: number,
    color: number,
  ) {
    this._coins = _seat.coin;
    this._balance = _seat.balance;
    if (_seat.balance) _seat.balance = new Balance(score);
    _seat.setCoin(score);
    _seat.changeCoinStyle(color);
    _seat.change({ isInMatch: true, baseGun: 0 });
  }

  get userId(): number {
    return this._seat.userID;
  }

  /** The server's final score; shots after the end don't count. */
  finish(score: number): void {
    const seat = this._seat;
    if (seat.destroyed) return;
    if (seat.balance) seat.balance = new Balance(score);
    seat.setCoin(score);
  }

  /** Back to the player's own coins. */
  leave(): void {
    const seat = this._seat;
    if (seat.destroyed) return;
    seat.balance = this._balance;
    if (seat.balance) seat.showBalance();
    else seat.setCoin(this._coins);
    seat.changeCoinStyle();
    seat.change({ isInMatch: false, baseGun: 0, bossGun: seat.state.isLent ? seat.state.bossGun : undefined });
  }
}
