const TYPE_ITEM_SINGLE = 0;
const TYPE_ITEM_DOUBLE = 1;
const TYPE_ITEM_MOVIE = 2;
const TYPE_ITEM_LIGHT = 3;

const SYMBOLS_BY_TYPE = new Map([
  [TYPE_ITEM_SINGLE, [3, 5, 13, 14, 15, 16]],
  [TYPE_ITEM_DOUBLE, [4, 6, 7, 8, 9, 10, 11, 12]],
  [TYPE_ITEM_MOVIE, [0, 1, 2, 17, 18]],
  [TYPE_ITEM_LIGHT, [19, 20, 21]],
]);

/** The four kinds of win effect: a scale pulse, a double fade, the symbol's movie, and a light show. */
export const GoldenFangItemType = {
  TYPE_ITEM_SINGLE,
  TYPE_ITEM_DOUBLE,
  TYPE_ITEM_MOVIE,
  TYPE_ITEM_LIGHT,
  /** Undefined for a symbol without a win effect, such as the jackpot's. */
  getType: (symbol: number): number | undefined => [...SYMBOLS_BY_TYPE].find(([, ids]) => ids.includes(symbol))?.[0],
} as const;
