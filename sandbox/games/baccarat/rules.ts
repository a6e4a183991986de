/*
 * Holds the sandbox's side of a baccarat round: drawing the hands, settling bets and making up
 * bets for a simulated crowd. Card rules such as third cards and winners come from the shared
 * hands module. A round is dealt at random or to order, and the resulting hands are all that
 * settling and describing need.
 */
import type { Bet, BetRange } from '../../../src/net/protocol/betting.ts';
import { BaccaratTypes, isBetType } from '../../../src/rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../src/rules/baccarat/BaccaratTypes.ts';
import { dealHands, DECK_SIZE, pointOf, rankOf, RANKS, suitOf, winnersOf } from '../../../src/rules/baccarat/hands.ts';
import type { Hands } from '../../../src/rules/baccarat/hands.ts';
import type { RoundRules } from '../../gameServer/betting/RoundRules.ts';
import type { Random } from '../../Random.ts';

const { PLAYER, BANKER, TIE, PLAYER_PAIR, BANKER_PAIR } = BaccaratTypes.TYPE;
const DECKS = 8;

/** What a winning stake of 100 wins. */
const WINS = { [PLAYER]: 100, [BANKER]: 95, [TIE]: 800, [PLAYER_PAIR]: 1100, [BANKER_PAIR]: 1100 };

/**
 * A minimum of 1000 in first place gives range 1, from 1000 to 500,000, named Rate 1.
 */
export const rangesFrom = (minimums: number[]): BetRange[] =>
  minimums.map((brmc, i) => ({ brid: i + 1, brmc, brxc: brmc * 500, brn: `Rate ${i + 1}` }));

const wins = (type: BetType) => (hands: Hands) => winnersOf(hands).includes(type);
const hasCards = (player: number, banker: number) => (hands: Hands) =>
  hands.player.length === player && hands.banker.length === banker;

/** The rounds that can be ordered by name. */
const NAMED_ROUNDS: Record<string, (hands: Hands) => boolean> = {
  player: wins(PLAYER),
  banker: wins(BANKER),
  tie: wins(TIE),
  // Judged on the first two cards, so a third card that brings a hand to 8 or 9 does not count.
  natural: ({ player, banker }) => Math.max(pointOf(player, 2), pointOf(banker, 2)) >= 8,
  playerThird: hasCards(3, 2),
  bankerThird: hasCards(2, 3),
  bothThird: hasCards(3, 3),
  zeroPoints: ({ player, banker }) => pointOf(player, 2) === 0 && pointOf(banker, 2) === 0,
  playerPair: wins(PLAYER_PAIR),
  bankerPair: wins(BANKER_PAIR),
  bothPairs: (hands) => wins(PLAYER_PAIR)(hands) && wins(BANKER_PAIR)(hands),
};

/** Every round is dealt from a full shoe. */
function deal(random: Random): Hands {
  // Each card id occurs DECKS times. Taking a drawn card out with splice keeps it from coming
  // again in the round.
  const shoe = Array.from({ length: DECKS * DECK_SIZE }, (_, i) => i % DECK_SIZE);
  return dealHands(() => shoe.splice(random.between(0, shoe.length - 1), 1)[0]!);
}

const isHand = (cards: unknown): cards is number[] =>
  Array.isArray(cards) &&
  [2, 3].includes(cards.length) &&
  cards.every((id) => Number.isInteger(id) && id >= 0 && id < DECK_SIZE);

/** An order is a name, or both hands as `{ player, banker }`. */
function draw(random: Random, order: unknown): Hands {
  if (order === undefined) return deal(random);
  // Object() lets null or a plain value be taken apart without an error: both hands are then
  // undefined, and the order is tried as a name.
  const { player, banker } = Object(order) as Record<string, unknown>;
  // Hands given by their cards are used as they are, without dealing.
  if (isHand(player) && isHand(banker)) return { player, banker };

  const isWanted = typeof order === 'string' ? NAMED_ROUNDS[order] : undefined;
  if (!isWanted) throw new Error(`Baccarat deals two hands, or one of: ${Object.keys(NAMED_ROUNDS).join(', ')}`);
  let hands = deal(random);
  // Deals whole rounds until one fits, so the wanted round still follows the drawing rules. A
  // condition that no deal can meet would loop for ever.
  while (!isWanted(hands)) hands = deal(random);
  return hands;
}

/** A tie returns the stakes on Player and Banker. */
function netOf({ betId, coin }: Bet, winners: readonly number[]): number {
  // The win excludes the stake and is rounded down: 1001 on Banker wins 950, from 950.95.
  if (winners.includes(betId)) return Math.floor((coin * WINS[betId as BetType]) / 100);
  return winners.includes(TIE) && (betId === PLAYER || betId === BANKER) ? 0 : -coin;
}

/**
 * The letters must stand in the order of suitOf's numbers.
 */
const nameOf = (cards: readonly number[]): string =>
  cards.map((card) => RANKS[rankOf(card)]! + 'scdh'[suitOf(card)]!).join(',');

export const baccaratRules: RoundRules<Hands> = {
  ranges: rangesFrom([1000, 10_000, 100_000]),
  bettingSeconds: 20,
  // For a bet that is on its way when the clock runs out.
  graceSeconds: 0.5,
  // Six cards and the chips' flights take about 14 seconds.
  pauseSeconds: () => 18,
  draw,
  describe: ({ player, banker }, matchId) => `${matchId} P:${nameOf(player)} B:${nameOf(banker)}`,
  // Settling relies on this check, since WINS has entries for the known types only.
  isValid: ({ betId }) => isBetType(betId),
  // If 1000 lies on Player and 1000 on Tie, a tie gives 0 + 8000.
  net: (bets, hands) => bets.reduce((sum, bet) => sum + netOf(bet, winnersOf(hands)), 0),
  // Each stake is one chip.
  simulatedCrowd: { mostBets: 6, stakes: [1, 5, 5, 10, 10] },
  simulatedBet(random, ownBets) {
    // About a third of the bets go to the side areas. The others stay on the main side this player
    // chose first, so nobody in the crowd backs both Player and Banker.
    if (random.chance(0.35)) return { betId: random.pick([TIE, PLAYER_PAIR, BANKER_PAIR]) };
    const side = ownBets.find(({ betId }) => betId === PLAYER || betId === BANKER)?.betId;
    return { betId: side ?? random.pick([PLAYER, BANKER]) };
  },
};
