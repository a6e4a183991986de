/** The card ranks of a slot with a symbol bet. */
export const LOW_SYMBOLS: readonly number[] = [6, 7, 8, 9, 10, 11];

const HIGH_SYMBOLS = [13, 14, 15, 16, 17, 18, 19, 20];
const HIGH_IN_PLAY = 5;

/** The high symbols that a bet on one to five symbols puts on the reels. The highest bet leaves only four. */
export const highSymbolsOf = (symbolBet: number): number[] =>
  HIGH_SYMBOLS.slice(symbolBet - 1, symbolBet - 1 + HIGH_IN_PLAY);
