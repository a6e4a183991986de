import type { Color } from './color.ts';

/** Golden Fang and V88 number the ranks alike. */
const RANKS: Record<number, [word: string, color: Color]> = {
  6: ['9', 'teal'],
  7: ['10', 'orange'],
  8: ['J', 'purple'],
  9: ['Q', 'green'],
  10: ['K', 'blue'],
  11: ['A', 'red'],
};

/** What `make` draws for each card rank, by the symbol's number. */
export const cardRanks = <T>(make: (word: string, color: Color) => T): Record<number, T> =>
  Object.fromEntries(Object.entries(RANKS).map(([symbol, rank]) => [symbol, make(...rank)]));
