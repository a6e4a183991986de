/*
 * Holds a running coin total, which other code can change directly, and pays out percentages of it
 * by win type. A payout lowers the total and joins the list of wins, from which the ranking is
 * worked out at each read.
 */
import type { TienLenJackpotRate, TienLenTopJackpotEntry } from '../../../../src/net/protocol/tienlen/messages.ts';
import { JACKPOT, JACKPOT_RATES } from '../rules.ts';

const KEPT_WINS = 20;

/** The pot that all tables feed, and its latest winners. */
export class Jackpot {
  coins = JACKPOT.start;

  private _wins = [
    { nickName: 'Sovann', typeWin: 29, winCoin: 1_840_000 },
    { nickName: 'Ploy', typeWin: 28, winCoin: 1_125_000 },
    { nickName: 'Kanha', typeWin: 25, winCoin: 312_500 },
    { nickName: 'Visal', typeWin: 23, winCoin: 148_000 },
    { nickName: 'Thida', typeWin: 24, winCoin: 81_300 },
    { nickName: 'Rotha', typeWin: 27, winCoin: 64_500 },
    { nickName: 'Malis', typeWin: 26, winCoin: 52_000 },
    { nickName: 'Dara', typeWin: 24, winCoin: 38_700 },
  ];

  get info(): { minBet: number; coins: number } {
    return { minBet: JACKPOT.minBet, coins: this.coins };
  }

  get rates(): TienLenJackpotRate[] {
    return Object.entries(JACKPOT_RATES).map(([id, winRate = 0]) => ({ id: Number(id), winRate }));
  }

  get top(): TienLenTopJackpotEntry[] {
    // `toSorted` leaves `_wins` itself unsorted, because `win` relies on its order when it
    // shortens the list.
    return this._wins.toSorted((a, b) => b.winCoin - a.winCoin).map((win, index) => ({ index, ...win }));
  }

  /** Takes the share of this win type out of the pot; 0 for a type that has none. */
  win(nickName: string, typeWin: number): number {
    // Rounded down to whole coins: a rate of 10 on 12,345 coins pays 1,234 and leaves 11,111.
    const winCoin = Math.floor((this.coins * (JACKPOT_RATES[typeWin] ?? 0)) / 100);
    this.coins -= winCoin;
    // New wins go in front, so the cut drops from the old end, however large those wins were.
    if (winCoin > 0) this._wins = [{ nickName, typeWin, winCoin }, ...this._wins].slice(0, KEPT_WINS);
    return winCoin;
  }
}
