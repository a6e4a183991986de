import { TienLenWinType as Win } from '../../../../src/net/protocol/tienlen/constants.ts';
import * as shapes from '../../../../src/rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../src/rules/cards/tienlen/shapes.ts';
import type { Hand } from './Hand.ts';

const RANKS = 13;
const BOMBS: readonly number[] = [shapes.TYPE.THREE_PAIR, shapes.TYPE.FOUR_PAIR, shapes.TYPE.FOUR_KIND];

/** The win type of a hand that wins as it is dealt. The rarer ones are tested first. */
export function instantWinOf(cards: Cards): number | undefined {
  const ofRank = Array.from(
    { length: RANKS },
    (_, rank) => cards.filter((card) => shapes.rankOf(card) === rank).length,
  );
  const ofSuit = [0, 1, 2, 3].map((suit) => cards.filter((card) => shapes.suitOf(card) === suit).length);
  const belowTwos = ofRank.slice(0, -1);
  const hasRun = (length: number, each: number): boolean =>
    belowTwos.some(
      (_, first) => belowTwos.slice(first, first + length).filter((count) => count >= each).length === length,
    );

  if (hasRun(RANKS - 1, 1)) return Win.DRAGON_STRAIGHT;
  if (hasRun(6, 2)) return Win.SIX_PAIR_RUN;
  if (ofRank.at(-1) === 4) return Win.FOUR_TWOS;
  if (hasRun(5, 2)) return Win.FIVE_PAIR_RUN;
  if (Math.max(...ofSuit) >= 12) return Win.TWELVE_SAME_SUIT;
  if (ofRank.filter((count) => count >= 3).length === 4) return Win.FOUR_TRIPLES;
  return ofRank.reduce((pairs, count) => pairs + (count >> 1), 0) >= 6 ? Win.SIX_PAIRS : undefined;
}

/** How many bets it costs to have the previous play chopped by this one; 0 when it is no chop. */
export function chopCost(cards: Cards, previous: Cards): number {
  if (!BOMBS.includes(shapes.typeOf(cards))) return 0;
  if (shapes.isX(previous)) return 1;
  if (shapes.isPairXX(previous) || shapes.isThreePair(previous)) return 2;
  if (shapes.isFourKind(previous)) return 3;
  return shapes.isFourPair(previous) ? 4 : 0;
}

export interface Verdict {
  winner: number;
  winType: number;
  /** What each loser's result is called, and how many bets it costs. */
  losers: { seat: number; winType: number; bets: number }[];
}

const losersOf = (hand: Hand, winner: number): number[] => [...hand.cards.keys()].filter((seat) => seat !== winner);

export function instantVerdict(hand: Hand, winner: number, winType: number): Verdict {
  return { winner, winType, losers: losersOf(hand, winner).map((seat) => ({ seat, winType: Win.LOSE, bets: 2 })) };
}

/** For a hand that the winner has ended with `lastPlay`. */
export function verdictOf(hand: Hand, winner: number, lastPlay: Cards): Verdict {
  const seats = losersOf(hand, winner);
  if (shapes.isSingle(lastPlay) && lastPlay[0] === shapes.THREE_OF_SPADES) {
    const losers = seats.map((seat) => ({ seat, winType: Win.LOSE_THREE_SPADES, bets: 2 }));
    return { winner, winType: Win.WIN_THREE_SPADES, losers };
  }
  const losers = seats.map((seat) =>
    hand.hasPlayed.has(seat) ? { seat, winType: Win.LOSE, bets: 1 } : { seat, winType: Win.LOSE_FROZEN, bets: 2 },
  );
  const isSweep = seats.every((seat) => !hand.hasPlayed.has(seat));
  return { winner, winType: isSweep ? Win.WIN_THIRTEEN_CARDS : Win.WIN, losers };
}

/** The verdict under other names. With `payer`, that seat pays for all the losers. */
export function renamed(verdict: Verdict, winType: number, loseType: number, payer?: number): Verdict {
  const bets = loseType === Win.LOSE ? 1 : 2;
  const losers = verdict.losers.map(({ seat }) => {
    if (payer === undefined) return { seat, winType: loseType, bets };
    return seat === payer
      ? { seat, winType: loseType, bets: verdict.losers.length }
      : { seat, winType: Win.LOSE, bets: 0 };
  });
  return { ...verdict, winType, losers };
}
