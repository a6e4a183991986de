export const WILD = 1;
export const SCATTER = 2;
export const JACKPOT = 100;
export const REELS = [0, 1, 2, 3, 4];
export const ROWS = [0, 1, 2];

/** A spin costs its level times this. */
export const STAKE_FACTOR = 50;
export const levels = [1, 2, 5, 10, 20, 50, 100, 200, 500, 1000, 2000];

/** Coins for each level and way, for 1 to 5 reels. */
export const pays: Record<number, number[]> = {
  3: [0, 0, 75, 200, 500],
  4: [0, 0, 50, 100, 250],
  5: [0, 0, 35, 75, 175],
  6: [0, 0, 25, 50, 125],
  7: [0, 0, 20, 40, 100],
  8: [0, 0, 12, 25, 50],
  9: [0, 0, 12, 25, 50],
  10: [0, 0, 10, 15, 35],
  11: [0, 0, 10, 15, 35],
};

/** How often each paying symbol lies on a reel. */
export const weights: Record<number, number> = { 3: 3, 4: 4, 5: 5, 6: 6, 7: 7, 8: 9, 9: 9, 10: 11, 11: 11 };

export const chances = {
  /** For each cell. */
  heart: 0.085,
  bonusHeart: 0.06,
  /** For each heart. */
  hiddenHeart: 0.2,
  /** For each reel. */
  wild: 0.07,
  scatter: 0.105,
  jackpot: 0.02,
  /** For each wild. In free spins every wild fills its reel. */
  fill: 0.3,
};

export const wildRates = [2, 2, 2, 2, 3, 3, 5];
/** A heart's value in stakes. */
export const heartRates = [1, 1, 1, 1, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 5, 10];

export const SCATTERS_TO_WIN = 3;
export const FREE_SPINS = 8;
export const MORE_FREE_SPINS = 5;
export const BONUS_TURNS = 3;
