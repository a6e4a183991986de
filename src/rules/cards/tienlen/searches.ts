import { ascending, isOneRank, isPairRun, isStraight, isStraightFlush, rankOf, topOf, TYPE } from './shapes.ts';
import type { Cards, CombinationType } from './shapes.ts';

// Every search finds moves whose top card is above a bar. Hints and taps depend on the order of the moves.

const NO_BAR = -1;

/** Every run of `size` neighbouring cards that ends above the bar. */
function windows(cards: Cards, size: number, bar: number): Cards[] {
  const found: Cards[] = [];
  for (let end = size; end <= cards.length; end++) if (cards[end - 1]! > bar) found.push(cards.slice(end - size, end));
  return found;
}

/** Splits a hand into the `kept` highest cards of each rank and the others. */
function splitByRank(cards: Cards, kept: number): { highest: Cards; spares: Cards } {
  const isSpare = (card: number, i: number): boolean =>
    i + kept < cards.length && rankOf(cards[i + kept]!) === rankOf(card);
  return { highest: cards.filter((card, i) => !isSpare(card, i)), spares: cards.filter(isSpare) };
}

const sameRank = (hand: Cards, size: number, bar: number): Cards[] => windows(hand, size, bar).filter(isOneRank);

/** Sequences of the two highest cards of each rank, then their variants with one lower card. */
function pairSequences(hand: Cards, pairs: number, bar: number): Cards[] {
  const { highest, spares } = splitByRank(hand, 2);
  const sequences = windows(highest, 2 * pairs, bar).filter((cards) => isPairRun(cards, pairs));
  const moves = [...sequences];
  for (const spare of spares) {
    for (const sequence of sequences) {
      sequence.forEach((card, position) => {
        if (rankOf(card) === rankOf(spare)) moves.push(ascending(sequence.with(position, spare)));
      });
    }
  }
  return moves;
}

/** Appends the straight with one or two of its cards replaced by spares of the same rank. */
function addSuitVariants(moves: Cards[], straight: Cards, spares: Cards, bar: number): void {
  const firstRank = rankOf(straight[0]!);
  spares.forEach((spare, index) => {
    const position = rankOf(spare) - firstRank;
    if (position < 0 || position >= straight.length) return;
    if (position === straight.length - 1 && spare <= bar) return;
    const variant = straight.with(position, spare);
    moves.push(variant);
    for (let earlier = index - 1; earlier >= 0; earlier--) {
      const other = rankOf(spares[earlier]!) - firstRank;
      if (other >= 0 && other !== position) moves.push(variant.with(other, spares[earlier]!));
    }
  });
}

/** Keeps the first of equal moves. */
export const distinct = (moves: readonly Cards[]): Cards[] => [
  ...new Map(moves.map((move) => [String.fromCharCode(...move), move])).values(),
];

/**
 * Layer by layer: the highest card of each rank first, then the cards that are left. Moves may repeat, and each layer
 * varies the repeats too unless `isLean` is set; the moves and the order of their first appearance are the same.
 */
function straights(hand: Cards, length: number, bar: number, isLean = false): Cards[] {
  const moves: Cards[] = [];
  let cards = hand;
  while (cards.length > 0) {
    const { highest, spares } = splitByRank(cards, 1);
    const found = windows(highest, length, bar).filter(isStraight);
    if (found.length === 0) break;
    moves.push(...found);
    for (const straight of isLean ? distinct(moves) : moves.slice()) addSuitVariants(moves, straight, spares, bar);
    cards = spares;
  }
  return moves;
}

/** The straight flushes that the layered search misses, since its variants replace two cards at most. */
export function missedStraightFlushes(hand: Cards, length: number, bar: number, found: readonly Cards[]): Cards[] {
  return hand
    .map((first) => Array.from({ length }, (_, i) => first + 4 * i))
    .filter((cards) => topOf(cards) > bar && isStraight(cards) && cards.every((card) => hand.includes(card)))
    .filter((cards) => !found.some((move) => move[0] === cards[0]));
}

type Search = (hand: Cards, bar: number, length: number) => Cards[];

const SEARCHES: Record<CombinationType, Search> = {
  [TYPE.NONE]: () => [],
  [TYPE.SINGLE]: (hand, bar) => windows(hand, 1, bar),
  [TYPE.ONE_PAIR]: (hand, bar) => sameRank(hand, 2, bar),
  [TYPE.TRIPLE]: (hand, bar) => sameRank(hand, 3, bar),
  [TYPE.FOUR_KIND]: (hand, bar) => sameRank(hand, 4, bar),
  [TYPE.TWO_PAIR]: (hand, bar) => pairSequences(hand, 2, bar),
  [TYPE.THREE_PAIR]: (hand, bar) => pairSequences(hand, 3, bar),
  [TYPE.FOUR_PAIR]: (hand, bar) => pairSequences(hand, 4, bar),
  [TYPE.STRAIGHT]: (hand, bar, length) => straights(hand, length, bar),
  [TYPE.STRAIGHT_FLUSH]: (hand, bar, length) => straights(hand, length, bar).filter(isStraightFlush),
};

/** The hand's moves of one kind. Only straights need a `length`. */
export const search = (type: CombinationType, hand: Cards, bar = NO_BAR, length = 0): Cards[] =>
  SEARCHES[type](hand, bar, length);

/** Every combination of a hand by kind; longer straights come first. A lean catalogue has fewer repeats. */
export function catalogueOf(hand: Cards, isLean = false) {
  const straight: Cards[] = [];
  for (let length = hand.length; length >= 3; length--) {
    for (const move of straights(hand, length, NO_BAR, isLean)) straight.push(move);
  }
  // The advisor breaks ties by this order.
  return {
    straightFlush: straight.filter(isStraightFlush),
    straight,
    triple: search(TYPE.TRIPLE, hand),
    twoPair: search(TYPE.TWO_PAIR, hand),
    onePair: search(TYPE.ONE_PAIR, hand),
    threePair: search(TYPE.THREE_PAIR, hand),
    fourKind: search(TYPE.FOUR_KIND, hand),
    fourPair: search(TYPE.FOUR_PAIR, hand),
  };
}

export type Catalogue = ReturnType<typeof catalogueOf>;
