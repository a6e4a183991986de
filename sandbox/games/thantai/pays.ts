export const WILD = 1;
export const SCATTER = 2;
export const BONUS = 3;
export const JACKPOT = 100;

/** So many scatters, bonus or jackpot symbols anywhere win their feature. */
export const FEATURE_COUNT = 3;
export const SERIES_LENGTH = 8;

/** Coins for each coin on the line, for 1 to 5 equal symbols. */
export const pays = {
  1: [0, 0, 60, 300, 1500],
  4: [0, 0, 30, 120, 600],
  5: [0, 0, 25, 100, 400],
  6: [0, 0, 20, 80, 300],
  7: [0, 0, 15, 60, 200],
  8: [0, 0, 15, 60, 200],
  9: [0, 0, 8, 30, 120],
  10: [0, 0, 8, 30, 120],
  11: [0, 0, 6, 25, 80],
  12: [0, 0, 6, 25, 80],
};

/** The rates of the peach game by stage, each hidden twice. Arrows lie in the peaches that are left. */
export const stageRates = [
  [3, 4, 5, 6, 8, 10],
  [8, 10, 12, 15, 18, 20],
  [15, 20, 25, 30, 40, 50],
  [30, 40, 50, 60, 80, 100],
  [80, 100, 120, 150, 200, 300, 500],
];
