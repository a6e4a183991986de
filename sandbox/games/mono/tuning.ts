export const WILD = 1;
export const SCATTER = 2;
export const JACKPOT = 100;
export const BIG_SYMBOLS = [3, 4, 5];
export const REELS = [0, 1, 2, 3, 4];
export const ROWS = [0, 1, 2, 3];

export const levels = [1, 2, 5, 10, 20, 50, 100, 200, 500, 1000];
export const rowCounts = [10, 20, 30, 40, 50];
/** A spin costs level × rows × 2. */
export const stakes = levels.flatMap((level) => rowCounts.map((rows) => level * rows * 2));
export const HIGHEST_STAKE = Math.max(...stakes);

/** The pays are coins for each way at this stake, and grow with it. */
export const BASE_STAKE = 20;
/** For 1 to 5 reels. */
export const pays: Record<number, number[]> = {
  3: [0, 0, 15, 30, 60],
  4: [0, 0, 12, 24, 45],
  5: [0, 0, 10, 18, 35],
  6: [0, 0, 15, 40, 100],
  7: [0, 0, 12, 30, 60],
  8: [0, 0, 10, 20, 45],
  9: [0, 0, 6, 12, 25],
  10: [0, 0, 5, 10, 20],
  11: [0, 0, 4, 8, 15],
  12: [0, 0, 3, 6, 12],
};

/** How often each ordinary symbol lies on a reel. */
export const weights: Record<number, number> = { 6: 3, 7: 4, 8: 5, 9: 7, 10: 7, 11: 8, 12: 8 };

export const chances = {
  /** For each reel. */
  big: 0.3,
  wild: 0.08,
  scatter: 0.165,
  freeScatter: 0.17,
  jackpot: 0.02,
  /** For each cell. */
  note: 0.05,
  freeNote: 0.08,
};

export const SYMBOLS_TO_WIN = 3;
/** So many scatters at the highest stake start a run in place of the wheel. */
export const SCATTERS_FOR_RUN = 4;
export const PICKS = 5;
/** Such a run begins with a card that is turned already, and with extra spins. */
export const HEAD_START = { card: 4, spins: 3 };

/** A banknote is worth its face value in hundredths of the stake. */
export const NOTE_DIVISOR = 100;
/** Drawn evenly, so an entry that is listed twice comes twice as often. */
export const paidNotes = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 3, 3, 3, 3, 3, 4, 4, 4, 5, 6];
export const cardValues = [1, 1, 1, 1, 2, 2, 2, 3, 3, 3, 4, 4, 5, 5, 6, 7];
export const wheelPrizes = [6, 4, 3, 8, 1, 10, 5, 11, 3, 1, 10, 11];
export const extraNumbers = [...Array<number>(24).fill(3), ...Array<number>(10).fill(5), 8, 8, 8, 10, 10, 20];

/** In stakes: what the hand bonus starts with, and the amounts on its reel. */
export const HAND_START = 3;
export const handAmounts = [1, 2, 3, 5];
export const handStops = [1, 1, 1, 2, 2, 2, 3, 3, 4, 4, 5, 6];
export const handChances = { spin: 0.5, double: 0.25 };
