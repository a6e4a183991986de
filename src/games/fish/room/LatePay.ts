import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { Balance } from '../seats/Balance.ts';

/** Coins that the server has already paid, but that are shown only when they land. */
export class LatePay {
  /** Another player may have fired since, and then the server has already sent that balance. */
  private readonly _before: number;
  private readonly _balance: Balance | undefined;
  private _won = 0;
  private _money = 0;

  constructor(private readonly _seat?: CompoBaseStation) {
    this._before = _seat?.coin ?? 0;
    this._balance = _seat?.coinBalance;
  }

  /** `money` is the winner's new balance, if the server sends it. */
  add(won: number, money?: number): void {
    if (money === undefined) this._balance?.earn(won);
    else this._balance?.settle(money, won);
    this._balance?.holdBack(won);
    this._won += won;
    this._money = money ?? this._before + this._won;
  }

  land(): void {
    const seat = this._seat;
    if (!seat || seat.destroyed) return;
    if (this._balance) {
      this._balance.land(this._won);
      seat.showBalance();
    } else if (seat.coin === this._before) {
      seat.setCoin(this._money);
    }
    this._won = 0;
  }
}
