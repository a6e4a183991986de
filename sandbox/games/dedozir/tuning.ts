/** The bets on one line. */
export const LEVELS = [10, 20, 50, 100, 200, 500, 1000, 2000, 5000, 10_000];
export const LINE_COUNTS = [5, 10, 15, 20, 25];
/** In stakes. */
export const WIN_LIMITS = { medium: 5, big: 15 };

/** Coins for each coin bet on the line: by symbol, for 1, 2, 3 … equal ones from the left. */
export const PAYS = {
  3: [0, 0, 60, 200, 800],
  4: [0, 0, 50, 150, 600],
  5: [0, 0, 40, 120, 500],
  6: [0, 0, 40, 120, 400],
  7: [0, 0, 30, 100, 300],
  8: [0, 0, 25, 80, 250],
  9: [0, 0, 15, 50, 160],
  10: [0, 0, 15, 45, 140],
  11: [0, 0, 12, 40, 120],
  12: [0, 0, 10, 30, 100],
  13: [0, 0, 10, 25, 80],
  14: [0, 0, 8, 20, 60],
};

/** How often a reel has each of these. */
export const CHANCE = { heroes: 0.16, wild: 0.2, phuc: 0.108, jackpot: 0.015 };
/** How often a reel has heroes in the free spins of offers 1 to 3. It is set so that all three pay about the same. */
export const FREE_HERO_CHANCE = [0.493, 0.449, 0.442];

export const METER_POINTS = 40;
/** The share of the stake that each hero adds to the gift's coins. */
export const HERO_SHARE = 1 / 50;
export const COVER_VALUES = [2, 2, 3, 3, 5, 5, 8, 12];
