import { LIST_THAN_THU_ID, symbols } from '../symbols.ts';

const MOVIES: readonly number[] = [symbols.wild, symbols.scatter, symbols.dragon];

/** The kinds of win effect: a blink, the symbol's own animation, or that animation with a light behind it. */
export const ItemType = {
  TYPE_ITEM_SPRITE: 0,
  TYPE_ITEM_MOVIE: 1,
  TYPE_ITEM_LIGHT: 2,

  getType(symbol: number): number {
    if (MOVIES.includes(symbol)) return ItemType.TYPE_ITEM_MOVIE;
    return LIST_THAN_THU_ID.includes(symbol) ? ItemType.TYPE_ITEM_LIGHT : ItemType.TYPE_ITEM_SPRITE;
  },
} as const;
