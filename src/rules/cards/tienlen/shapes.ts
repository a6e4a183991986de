/**
 * Card ids in ascending order. An id is rank × 4 + suit, and also the card's strength:
 * ranks run from the three to the two, suits from spades to hearts.
 */
export type Cards = readonly number[];

export const DECK_SIZE = 52;
export const HAND_SIZE = 13;
export const CARD_BACK = 52;
export const FIRST_TWO = 48;
export const THREE_OF_SPADES = 0;

export const TYPE = {
  NONE: 0,
  SINGLE: 1,
  ONE_PAIR: 2,
  TWO_PAIR: 3,
  THREE_PAIR: 4,
  FOUR_PAIR: 5,
  TRIPLE: 6,
  FOUR_KIND: 7,
  STRAIGHT: 8,
  STRAIGHT_FLUSH: 9,
} as const;
export type CombinationType = (typeof TYPE)[keyof typeof TYPE];

export const rankOf = (card: number): number => card >> 2;
export const suitOf = (card: number): number => card & 3;
const isTwo = (card: number): boolean => card >= FIRST_TWO;
export const topOf = (cards: Cards): number => cards.at(-1) ?? -1;
export const ascending = (cards: Cards): number[] => cards.toSorted((a, b) => a - b);
export const without = (cards: Cards, taken: Cards): number[] => cards.filter((card) => !taken.includes(card));

export const isOneRank = (cards: Cards): boolean => cards.every((card) => rankOf(card) === rankOf(cards[0]!));

/** Pairs without twos. Their ranks need not be consecutive. */
const isPairs = (cards: Cards, pairs: number): boolean =>
  cards.length === 2 * pairs && cards.every((card, i) => !isTwo(card) && rankOf(card) === rankOf(cards[i ^ 1]!));

/** Pairs of consecutive ranks, without twos. */
export const isPairRun = (cards: Cards, pairs: number): boolean =>
  isPairs(cards, pairs) && cards.every((card, i) => rankOf(card) === rankOf(cards[0]!) + (i >> 1));

export const isSingle = (cards: Cards): boolean => cards.length === 1;
export const isOnePair = (cards: Cards): boolean => cards.length === 2 && isOneRank(cards);
export const isTriple = (cards: Cards): boolean => cards.length === 3 && isOneRank(cards);
export const isFourKind = (cards: Cards): boolean => cards.length === 4 && isOneRank(cards);
export const isTwoPair = (cards: Cards): boolean => isPairs(cards, 2);
export const isThreePair = (cards: Cards): boolean => isPairs(cards, 3);
export const isFourPair = (cards: Cards): boolean => isPairs(cards, 4);

export const isStraight = (cards: Cards): boolean =>
  cards.length >= 3 && cards.every((card, i) => !isTwo(card) && rankOf(card) === rankOf(cards[0]!) + i);
export const isStraightFlush = (cards: Cards): boolean =>
  cards.every((card, i) => card === cards[0]! + 4 * i) && isStraight(cards);

/** A single two. */
export const isX = (cards: Cards): boolean => cards.length === 1 && cards.every(isTwo);
/** A pair of twos. */
export const isPairXX = (cards: Cards): boolean => cards.length === 2 && cards.every(isTwo);

/** Four of a kind also passes as two pairs, and a straight flush as a straight: the order matters. */
const TESTS: readonly [CombinationType, (cards: Cards) => boolean][] = [
  [TYPE.SINGLE, isSingle],
  [TYPE.ONE_PAIR, isOnePair],
  [TYPE.FOUR_KIND, isFourKind],
  [TYPE.TWO_PAIR, isTwoPair],
  [TYPE.THREE_PAIR, isThreePair],
  [TYPE.FOUR_PAIR, isFourPair],
  [TYPE.TRIPLE, isTriple],
  [TYPE.STRAIGHT_FLUSH, isStraightFlush],
  [TYPE.STRAIGHT, isStraight],
];

/** The kind of a play that the server has accepted. */
export const typeOf = (cards: Cards): CombinationType => TESTS.find(([, test]) => test(cards))?.[0] ?? TYPE.NONE;

/** The kinds that beat a play whatever their cards, in the order in which hints offer them. */
export function bombsAgainst(cards: Cards): CombinationType[] {
  if (isX(cards)) return [TYPE.THREE_PAIR, TYPE.FOUR_PAIR, TYPE.FOUR_KIND];
  if (isPairXX(cards)) return [TYPE.FOUR_PAIR, TYPE.FOUR_KIND];
  if (isFourKind(cards)) return [TYPE.FOUR_PAIR];
  return isThreePair(cards) ? [TYPE.FOUR_KIND, TYPE.FOUR_PAIR] : [];
}
