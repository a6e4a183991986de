import { bombsAgainst, isPairRun, topOf, TYPE, typeOf } from './shapes.ts';
import type { Cards, CombinationType } from './shapes.ts';

// A server's verdict. It doesn't use the move search, which leaves out some legal choices of suits.

const PAIR_SEQUENCES: readonly CombinationType[] = [TYPE.TWO_PAIR, TYPE.THREE_PAIR, TYPE.FOUR_PAIR];

/** The kind of a play, or `NONE` when the cards are no legal combination. */
export function classify(cards: Cards): CombinationType {
  if (new Set(cards).size !== cards.length) return TYPE.NONE;
  const type = typeOf(cards);
  return PAIR_SEQUENCES.includes(type) && !isPairRun(cards, cards.length / 2) ? TYPE.NONE : type;
}

/** Whether the cards may be played on the previous play. Any combination may be played on an empty table. */
export function beats(cards: Cards, previous: Cards): boolean {
  const type = classify(cards);
  if (type === TYPE.NONE) return false;
  if (previous.length === 0 || bombsAgainst(previous).includes(type)) return true;
  const wanted = classify(previous);
  const isSameKind = type === wanted || (type === TYPE.STRAIGHT_FLUSH && wanted === TYPE.STRAIGHT);
  return isSameKind && cards.length === previous.length && topOf(cards) > topOf(previous);
}
