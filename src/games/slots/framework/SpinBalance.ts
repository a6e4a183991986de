import { gameToShown } from '../../../core/money.ts';
import type { GameCoins } from '../../../core/money.ts';

/**
 * Finds the balance after a spin or bonus game. Some servers tell it before the result, with the win or without, others only
 * afterwards.
 */
export class SpinBalance {
  /** Before the last spin, and with its stake taken. */
  private _before: GameCoins = NaN;
  private _left: GameCoins = NaN;
  /** After the last stake. Until free spins are over, some servers book none of their wins. */
  private _staked: GameCoins = NaN;
  /** Told by the last win that left no doubt. */
  private _lacksWins = false;

  /** The server has told how the game stands. What is open there is still to be paid. */
  onState(balance: GameCoins): void {
    this._before = this._left = this._staked = balance;
  }

  /** A spin is asked for. A free one has no stake. */
  onSpin(balance: GameCoins, stake: GameCoins): void {
    this._before = balance;
    this._left = balance - stake;
    if (stake > 0) this._staked = this._left;
  }

  /** A balance has come since the spin. So one that is the same as before isn't out of date: the spin cost nothing. */
  onTold(): void {
    this._before = NaN;
  }

  /** Also for the prize of a bonus game. `told` is the last balance that the server has sent. */
  onWin(told: GameCoins, win: GameCoins): GameCoins {
    return (this._before = this._left = this._find(told, win));
  }

  private _find(told: GameCoins, win: GameCoins): GameCoins {
    const isTold = (coins: GameCoins): boolean => gameToShown(coins) === gameToShown(told);
    const balance = this._left + win;
    const holdsWin = isTold(balance);
    const isKnown = holdsWin || [this._before, this._left, this._staked].some(isTold);
    if (isKnown && win > 0) this._lacksWins = !holdsWin;
    if (isKnown) return balance;
    // Coins have come or gone elsewhere.
    return this._lacksWins ? told + win : told;
  }
}
