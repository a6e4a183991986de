import { isSameAmount } from '../../../core/money.ts';
import type { GameCoins } from '../../../core/money.ts';

/**
 * Finds the balance after spins and bonus games. Some servers tell it before the result and some afterwards, with the win
 * or without.
 */
export class SpinBalance {
  /** With all wins, and the stake of the last spin taken. */
  private _balance: GameCoins = NaN;
  /** Of the last spin. */
  private _stake: GameCoins = 0;
  /** What the server has told last since that spin. */
  private _told: GameCoins | undefined;
  /** Such a balance didn't hold the last win. */
  private _lacksWins = false;
  /** What it may still tell until it has booked the wins: those of free spins at their end. */
  private _unbooked: GameCoins[] = [];

  /** Also when the server has told how the game stands. What is open there is still to be paid. */
  onSpin(balance: GameCoins, stake = 0): void {
    if (stake > 0) this._unbooked = [];
    this._balance = balance - stake;
    this._stake = stake;
    this._told = undefined;
  }

  /** It was a free one, of a run that nobody had told of. */
  onFreeSpin(): void {
    this._balance += this._stake;
    this._stake = 0;
  }

  /** Whether the last balance lacks such a stake, though the spin was to be free. `win` is what it may hold already. */
  hasTaken(stake: GameCoins, known: GameCoins, win: GameCoins): boolean {
    return this._told !== undefined && isSameAmount(known, this._balance - stake + (this._lacksWins ? 0 : win));
  }

  /** Returns the balance with all wins. */
  onTold(told: GameCoins): GameCoins {
    // Coins from elsewhere may be told while a spin is on its way, before its stake is taken.
    if (this._stake > 0 && this._told !== undefined && isSameAmount(told, this._told - this._stake))
      this._balance = told;
    this._told = told;
    return this._unbooked.some((coins) => isSameAmount(coins, told)) ? this._balance : told;
  }

  /** Also for the prize of a bonus game. `known` is what the last balance has come to. */
  onWin(known: GameCoins, win: GameCoins): GameCoins {
    const balance = this._told === undefined ? this._balance : known;
    const holdsWin = isSameAmount(balance, this._balance + win);
    // Any other has been changed elsewhere, too.
    if (win > 0 && (holdsWin || isSameAmount(balance, this._balance))) this._lacksWins = !holdsWin;
    this._unbooked = this._lacksWins ? [...this._unbooked, balance] : [];
    return (this._balance = this._lacksWins ? balance + win : balance);
  }
}
