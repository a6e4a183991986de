import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { Balance } from '../seats/Balance.ts';

/** Coins that the server has already paid, but that are shown only when they land. */
export class LatePay {
  private readonly _balance: Balance | undefined;
  private _won = 0;
  /** Another player's balance with these coins, when the player had earned so much here. */
  private _money = 0;
  private _earned = 0;
  /** The last balance that the server had told before. A newer one holds the coins already. */
  private _told = NaN;

  constructor(private readonly _seat?: CompoBaseStation) {
    this._balance = _seat?.coinBalance;
  }

  /** `money` is the winner's new balance, if the server sends it. */
  add(won: number, money?: number): void {
    this._won += won;
    if (this._balance) {
      this._balance.win(won, money);
      this._balance.holdBack(won);
    } else if (this._seat) {
      const { coin, earned } = this._seat;
      const before = this._told === toldOf(this._seat) ? this._money + earned - this._earned : coin;
      this._money = money ?? before + won;
      this._earned = earned;
      this._told = toldOf(this._seat);
    }
  }

  land(): void {
    const seat = this._seat;
    if (!seat || seat.destroyed) return;
    if (this._balance) {
      this._balance.land(this._won);
      seat.showBalance();
    } else if (this._told === toldOf(seat)) {
      seat.setCoin(this._money + seat.earned - this._earned);
    }
    this._won = 0;
  }
}

const toldOf = ({ coin, earned }: CompoBaseStation): number => coin - earned;
