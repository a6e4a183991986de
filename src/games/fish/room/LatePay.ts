import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';

/** Coins that the server has paid already, but that the winner is to see only when they land. */
export class LatePay {
  /** Another player may have shot since: then the server has told what he has. */
  private readonly _before: number;
  private _won = 0;
  private _money = 0;

  constructor(private readonly _seat?: CompoBaseStation) {
    this._before = _seat?.coin ?? 0;
  }

  add(won: number, money: number): void {
    const purse = this._seat?.purse;
    purse?.settle(money, won);
    purse?.holdBack(won);
    this._won += won;
    this._money = money;
  }

  land(): void {
    const seat = this._seat;
    if (!seat || seat.destroyed) return;
    if (seat.purse) {
      seat.purse.land(this._won);
      seat.showPurse();
    } else if (seat.coin === this._before) {
      seat.setCoin(this._money);
    }
    this._won = 0;
  }
}
