import { isSameAmount } from '../../../core/money.ts';
import type { GameCoins } from '../../../core/money.ts';

/**
 * Finds the balance after spins and bonus games. Some servers tell it before the result and some afterwards, with the win
 * or without.
 */
export class SpinBalance {
  /** The balance with all wins, and without the stake of the last spin. */
  private _balance: GameCoins = NaN;
  /** The stake of the last spin. */
  private _stake: GameCoins = 0;
  /** The balance that the server has told since the last spin. */
  private _told: GameCoins | undefined;
  /** The server's balance didn't hold the last win, which it books later. */
  private _lacksWins = false;
  /** Balances without the wins, which the server may repeat until it has booked them: for free spins at their end. */
  private _unbooked: GameCoins[] = [];

  /** Begins anew with the balance before a spin, or with that of a state that the server has told. */
  onSpin(balance: GameCoins, stake = 0): void {
    // Before it takes another stake, the server has booked all wins.
    if (stake > 0) this._unbooked = [];
    this._balance = balance - stake;
    this._stake = stake;
    this._told = undefined;
  }

  /** The last spin turned out to be free, so its stake goes back. */
  onFreeSpin(): void {
    this._balance += this._stake;
    this._stake = 0;
  }

  /** Whether the server has taken a stake for a free spin. `known` is its last balance, which may hold `win`. */
  hasTaken(stake: GameCoins, known: GameCoins, win: GameCoins): boolean {
    return this._told !== undefined && isSameAmount(known, this._balance - stake + (this._lacksWins ? 0 : win));
  }

  /** Takes a balance from the server, and returns it with all wins. */
  onTold(told: GameCoins): GameCoins {
    // The balance before this one came while the spin was on its way, say after a payment, and still held the stake.
    if (this._stake > 0 && this._told !== undefined && isSameAmount(told, this._told - this._stake))
      this._balance = told;
    this._told = told;
    return this._unbooked.some((coins) => isSameAmount(coins, told)) ? this._balance : told;
  }

  /** Takes the win of a spin or a bonus game, and returns the balance with it. `known` is the last balance. */
  onWin(known: GameCoins, win: GameCoins): GameCoins {
    const balance = this._told === undefined ? this._balance : known;
    const holdsWin = isSameAmount(balance, this._balance + win);
    // Any other balance holds coins from elsewhere, and doesn't show whether the win is in it.
    if (win > 0 && (holdsWin || isSameAmount(balance, this._balance))) this._lacksWins = !holdsWin;
    this._unbooked = this._lacksWins ? [...this._unbooked, balance] : [];
    return (this._balance = this._lacksWins ? balance + win : balance);
  }
}
