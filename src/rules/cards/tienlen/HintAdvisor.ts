import type { Catalogue } from './searches.ts';
import { FIRST_TWO, HAND_SIZE, rankOf } from './shapes.ts';
import type { Cards } from './shapes.ts';

const RANKS_IN_STRAIGHTS = (1 << rankOf(FIRST_TWO)) - 1;

/**
 * How many cards of the hand belong to no combination once the move has been played. Those are the cards that are
 * alone in their rank and in no run of three ranks, so no catalogue of the rest is needed. Sets of ranks are bit masks.
 */
export function looseCardsAfter(hand: Cards, move: Cards): number {
  let held = 0;
  let paired = 0;
  for (const card of hand) {
    if (move.includes(card)) continue;
    const rank = 1 << rankOf(card);
    paired |= held & rank;
    held |= rank;
  }
  const usable = held & RANKS_IN_STRAIGHTS;
  const runStarts = usable & (usable >> 1) & (usable >> 2);
  let count = 0;
  for (let loose = held & ~(paired | runStarts | (runStarts << 1) | (runStarts << 2)); loose; loose &= loose - 1)
    count++;
  return count;
}

/** Completes the selection of a player who leads. */
export class HintAdvisor {
  private _myCards: Cards = [];

  setMyCards(cards: Cards): void {
    this._myCards = cards;
  }

  /** The combination around the selection that leaves the fewest loose cards; the earliest one wins a tie. */
  analysis(catalogue: Catalogue, selected: Cards): Cards {
    let best: Cards = [];
    let fewest = HAND_SIZE;
    for (const moves of Object.values(catalogue)) {
      for (const move of moves) {
        if (!selected.every((card) => move.includes(card))) continue;
        const loose = looseCardsAfter(this._myCards, move);
        if (loose < fewest) [best, fewest] = [move, loose];
      }
    }
    return best;
  }
}
