/** The column choices, and what each multiplies the bet level by. */
export const choices = [1, 3, 9, 15, 25].map((value, index) => ({ line: index + 1, value }));

/** Bet levels won for each way, on three, four and five reels. */
export const pays: Record<number, readonly [number, number, number]> = {
  5: [10, 30, 100],
  6: [8, 25, 75],
  7: [6, 20, 50],
  8: [5, 15, 40],
  9: [4, 10, 25],
  10: [4, 10, 25],
  11: [3, 6, 15],
  12: [3, 6, 15],
  13: [2, 5, 10],
  14: [2, 5, 10],
};

/** The free spins for three, four and five scatters. */
export const seriesLengths = [8, 12, 20] as const;

/** On the bonus board: the multiple of the meter's coins by symbol. The other symbols pay them once. */
export const boardRates: Record<number, number> = { 1: 10, 2: 3, 3: 5 };
export const FREE_SPINS_ON_BOARD = 2;
