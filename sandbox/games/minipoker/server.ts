/*
 * Deals five cards for a spin and says what they pay. The rules object is handed to a SpinTable:
 * stakeOf reads the stake from the request, and deal draws a hand or takes the ordered one, lets
 * handOf judge it and turns the hand's id into a multiple of the bet.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { PokerEvents, PokerRequests } from '../../../src/net/protocol/miniGames.ts';
import type { WrittenBodyOf } from '../../../src/net/protocol/miniGames.ts';
import { handOf, IdWin } from '../../../src/rules/mini/pokerHands.ts';
import { ImpossibleOrder } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import { SpinTable } from '../../gameServer/mini/SpinTable.ts';
import type { SpinRules } from '../../gameServer/mini/SpinTable.ts';
import type { Random } from '../../Random.ts';

/** In bets, by hand id. The highest hand takes the jackpot instead. */
const PAYS = [0, 2.5, 5, 8, 13, 20, 50, 150, 1000, 0];

const DECK = Array.from({ length: 52 }, (_, id) => id);

/** The outcomes that can be ordered by name, beside any five card ids. */
const NAMED_HANDS: Record<keyof typeof IdWin | 'nothing', number[]> = {
  nothing: [0, 13, 22, 31, 44],
  PAIR_BETTER_JACK: [36, 6, 39, 17, 28],
  TWO_PAIR: [40, 13, 43, 14, 28],
  THREE_KIND: [44, 46, 5, 47, 24],
  STRAIGHT: [12, 19, 21, 26, 28],
  FLUSH: [2, 14, 22, 38, 50],
  FULL_HOUSE: [48, 50, 51, 41, 42],
  FOUR_KIND: [20, 21, 22, 23, 45],
  STRAIGHT_FLUSH: [13, 17, 21, 25, 29],
  ROYAL_STRAIGHT_FLUSH: [35, 39, 43, 47, 51],
};

function dealCards(random: Random, order: unknown): number[] {
  if (order === undefined) return random.shuffle(DECK).slice(0, 5);
  const cards = (Array.isArray(order) ? order : NAMED_HANDS[order as keyof typeof NAMED_HANDS]) as number[] | undefined;
  // The filter drops whatever isn't a number from 0 to 51, and the set drops duplicates, so only
  // five different cards reach size 5. The order [0, 0, 13, 22, 31] leaves four and is refused, as
  // is an unknown name, for which cards is undefined.
  if (cards?.length === 5 && new Set(cards.filter((id) => DECK.includes(id))).size === 5) return cards;
  throw new ImpossibleOrder(`No such hand; order five cards or one of ${Object.keys(NAMED_HANDS).join(', ')}`);
}

const rules: SpinRules<{ bet: number }, WrittenBodyOf<typeof PokerEvents.result>> = {
  request: PokerRequests.spin,
  result: PokerEvents.result,
  stakeOf: ({ bet }) => bet,
  deal(_request, random, order) {
    const listCard = dealCards(random, order);
    const dataResult = handOf(listCard);
    // When handOf gives no result, id 0 stands for it and pays 0. An id of 3 pays 8 bets.
    const winId = dataResult?.winId ?? 0;
    return { shown: { listCard, dataResult }, times: PAYS[winId]!, isJackpot: winId === IdWin.ROYAL_STRAIGHT_FLUSH };
  },
};

export const miniPoker: Game = {
  id: GameId.MINI_POKER,
  shared: true,
  countsShownCoins: true,
  open: (room) => new SpinTable(room, rules),
};
