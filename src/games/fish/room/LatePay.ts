import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';

/** Coins that the server has already paid, but that are shown only when they land. */
export class LatePay {
  private _won = 0;

  constructor(private readonly _seat?: CompoBaseStation) {}

  /** `money` is the winner's new balance, if the server sends it. */
  add(won: number, money?: number): void {
    this._won += won;
    this._seat?.coinBalance.win(won, money);
    this._seat?.coinBalance.holdBack(won);
  }

  land(): void {
    const seat = this._seat;
    if (!seat || seat.destroyed) return;
    seat.coinBalance.land(this._won);
    seat.showBalance();
    this._won = 0;
  }
}
