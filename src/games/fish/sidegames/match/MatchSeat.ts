import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { Purse } from '../../seats/Purse.ts';

/** A seat that plays for points; the match begins and ends with the weakest gun. */
export class MatchSeat {
  private readonly _coins: number;
  private readonly _purse: Purse | undefined;

  constructor(
    private readonly _seat: CompoBaseStation,
    score: number,
    color: number,
  ) {
    this._coins = _seat.coin;
    this._purse = _seat.purse;
    if (_seat.purse) _seat.purse = new Purse(score);
    _seat.setCoin(score);
    _seat.changeCoinStyle(color);
    _seat.change({ isInMatch: true, baseGun: 0 });
  }

  get userId(): number {
    return this._seat.userID;
  }

  /** The server's word; shots from after the end don't count. */
  finish(score: number): void {
    const seat = this._seat;
    if (seat.destroyed) return;
    if (seat.purse) seat.purse = new Purse(score);
    seat.setCoin(score);
  }

  /** Back to the player's own coins. */
  leave(): void {
    const seat = this._seat;
    if (seat.destroyed) return;
    seat.purse = this._purse;
    if (seat.purse) seat.showPurse();
    else seat.setCoin(this._coins);
    seat.changeCoinStyle();
    seat.change({ isInMatch: false, baseGun: 0, bossGun: seat.state.isLent ? seat.state.bossGun : undefined });
  }
}
