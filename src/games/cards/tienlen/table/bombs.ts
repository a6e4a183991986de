import { isFourKind, isFourPair, isPairXX, isThreePair, isX } from '../../../../rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';

/** What was played. */
export const TienLenBombKind = { THREE_PAIR: 1, FOUR_PAIR: 2, FOUR_KIND: 3 } as const;

/** What a bomb has chopped. */
export const TienLenBombedKind = { X: 1, PAIR_XX: 2, THREE_PAIR: 3, FOUR_PAIR: 4, FOUR_KIND: 5 } as const;

const { X, PAIR_XX, THREE_PAIR, FOUR_PAIR, FOUR_KIND } = TienLenBombedKind;

const VICTIMS = {
  [X]: isX,
  [PAIR_XX]: isPairXX,
  [THREE_PAIR]: isThreePair,
  [FOUR_PAIR]: isFourPair,
  [FOUR_KIND]: isFourKind,
};

const BOMBS = [
  { kind: TienLenBombKind.THREE_PAIR, is: isThreePair, chops: [X, THREE_PAIR] },
  { kind: TienLenBombKind.FOUR_PAIR, is: isFourPair, chops: [X, PAIR_XX, THREE_PAIR, FOUR_PAIR, FOUR_KIND] },
  { kind: TienLenBombKind.FOUR_KIND, is: isFourKind, chops: [X, PAIR_XX, THREE_PAIR, FOUR_KIND] },
];

/** The bomb that a play is, if any, and what it chops of the play before it. */
export function bombOf(cards: Cards, previous: Cards): { kind: number; chopped?: number } | undefined {
  const bomb = BOMBS.find(({ is }) => is(cards));
  return bomb && { kind: bomb.kind, chopped: bomb.chops.find((victim) => VICTIMS[victim](previous)) };
}
