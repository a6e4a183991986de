/** By fish type: the chance that a simulated player's hit kills. Types that aren't listed never die of it. */
// prettier-ignore
export const FISH_DIE_RATIO: Partial<Record<number, number>> = {
  0: 0.4, 1: 0.4, 2: 0.33, 3: 0.22, 4: 0.18, 5: 0.13, 6: 0.12, 7: 0.12, 8: 0.11,
  9: 0.09, 10: 0.09, 11: 0.08, 12: 0.06, 13: 0.05, 14: 0.04, 15: 0.038, 16: 0.03, 17: 0.022,
  18: 0.018, 19: 0.009, 20: 0.004, 21: 0.003, 22: 0.03, 23: 0.001, 24: 0.002, 25: 0.001, 26: 0.002,
  27: 0.001, 28: 0.001, 29: 0.001, 30: 0.002, 31: 0.002, 35: 0.001,
};

/** By fish type: what a kill pays for each coin of the shot. */
// prettier-ignore
export const FISH_POINT_RATIO: Partial<Record<number, number>> = {
  0: 2, 1: 2, 2: 3, 3: 4, 4: 5, 5: 6, 6: 7, 7: 8, 8: 9,
  9: 9, 10: 10, 11: 12, 12: 15, 13: 18, 14: 20, 15: 25, 16: 30, 17: 40,
  18: 50, 19: 100, 20: 200, 21: 300, 22: 9, 23: 0, 24: 40, 25: 100, 26: 80,
  27: 18, 28: 32, 29: 0, 30: 0, 31: 0, 35: 0,
};
