import type { Board } from './board.ts';

export const WILD = 1;
export const GONG = 2;

/** The gong pattern needs this many reels in a row, from the left. */
export const PATTERN_REELS = 3;

/** Free spins for the pattern on three, four and five reels. */
export const FREE_SPIN_AWARDS: readonly number[] = [5, 10, 50];

export const holdsGong = (symbols: readonly number[]): boolean => symbols.includes(WILD) || symbols.includes(GONG);

/** How many reels in a row, from the left, hold a wild or a gong. */
export function gongReels(board: Board): number {
  const gap = board.findIndex((symbols) => !holdsGong(symbols));
  return gap < 0 ? board.length : gap;
}
