import { BaccaratTypes } from './BaccaratTypes.ts';
import type { BetType } from './BaccaratTypes.ts';

/** Card ids run from 0 to 51: four suits for each rank, from the ace up to the king. */
export const DECK_SIZE = 52;
export const RANKS = ['A', '2', '3', '4', '5', '6', '7', '8', '9', '10', 'J', 'Q', 'K'] as const;

export interface Hands {
  player: number[];
  banker: number[];
}

export const rankOf = (card: number): number => Math.floor(card / 4);
/** Spades, clubs, diamonds and hearts are 0 to 3. */
export const suitOf = (card: number): number => card % 4;

const worthOf = (card: number): number => (rankOf(card) < 9 ? rankOf(card) + 1 : 0);

/** The point of a hand's first `count` cards, from 0 to 9. */
export function pointOf(cards: readonly number[], count = cards.length): number {
  return cards.slice(0, count).reduce((sum, card) => sum + worthOf(card), 0) % 10;
}

/** For the banker's points 3 to 6: the values of the player's third card against which the banker draws. */
const bankerDrawsAgainst: Record<number, readonly number[]> = {
  3: [0, 1, 2, 3, 4, 5, 6, 7, 9],
  4: [2, 3, 4, 5, 6, 7],
  5: [4, 5, 6, 7],
  6: [6, 7],
};

function bankerDraws(point: number, playerThird: number | undefined): boolean {
  if (playerThird === undefined) return point <= 5;
  return point <= 2 || (bankerDrawsAgainst[point]?.includes(worthOf(playerThird)) ?? false);
}

/** Deals a round by the usual third-card rules. */
export function dealHands(draw: () => number): Hands {
  const [player, banker] = [[draw()], [draw()]];
  player.push(draw());
  banker.push(draw());
  const isNatural = pointOf(player) >= 8 || pointOf(banker) >= 8;
  if (isNatural) return { player, banker };
  if (pointOf(player) <= 5) player.push(draw());
  if (bankerDraws(pointOf(banker), player[2])) banker.push(draw());
  return { player, banker };
}

const isPair = ([first, second]: readonly number[]): boolean => rankOf(first!) === rankOf(second!);

/** The winning side or the tie, followed by the pairs. */
export function winnersOf({ player, banker }: Hands): BetType[] {
  const { PLAYER, BANKER, TIE, PLAYER_PAIR, BANKER_PAIR } = BaccaratTypes.RESULT;
  const lead = pointOf(player) - pointOf(banker);
  const winners: BetType[] = [lead === 0 ? TIE : lead > 0 ? PLAYER : BANKER];
  if (isPair(player)) winners.push(PLAYER_PAIR);
  if (isPair(banker)) winners.push(BANKER_PAIR);
  return winners;
}

/** One card of a deal, with the points that are shown once it has been turned. */
export interface DealtCard {
  id: number;
  isPlayer: boolean;
  /** The place in its hand, from 0 to 2. */
  index: number;
  scoresPlayer: number;
  scoresBanker: number;
}

/** The cards in the order in which they are dealt. First cards show no points yet. */
export function dealOrder({ player, banker }: Hands): DealtCard[] {
  return [0, 1, 2].flatMap((index) => {
    const counted = index === 0 ? 0 : index + 1;
    const scores = { scoresPlayer: pointOf(player, counted), scoresBanker: pointOf(banker, counted) };
    return [player[index], banker[index]].flatMap((id, side) =>
      id === undefined ? [] : [{ id, isPlayer: side === 0, index, ...scores }],
    );
  });
}
