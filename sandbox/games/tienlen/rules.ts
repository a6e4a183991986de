import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { TienLenTableKind, TienLenWinType } from '../../../src/net/protocol/tienlen/constants.ts';

const { NORMAL, SOLO, FREE, FREE_SOLO } = TienLenTableKind;

export const gameId = GameId.TIEN_LEN_KHMER_NODE;
export const ROOM_ID = 1;

/** What a new table can be given. */
export const BETS = [1000, 5000, 10_000, 50_000, 100_000];
export const TURN_SECONDS = [30, 20, 15];

/** A player needs this many bets to sit down, and this many to be dealt another hand. */
export const BETS_TO_SIT = 10;
export const BETS_TO_STAY = 2;

/** The share of each gain that the house keeps, and the part of that which feeds the jackpot. */
export const RAKE = 0.05;
export const RAKE_TO_JACKPOT = 0.2;

export const JACKPOT = { minBet: 5000, start: 2_500_000 };

/** Per cent of the jackpot by win type. */
export const JACKPOT_RATES: Record<number, number | undefined> = {
  [TienLenWinType.WIN_THIRTEEN_CARDS]: 1,
  [TienLenWinType.WIN_THREE_SPADES]: 2,
  [TienLenWinType.FOUR_TWOS]: 5,
  [TienLenWinType.SIX_PAIRS]: 3,
  [TienLenWinType.FOUR_TRIPLES]: 10,
  [TienLenWinType.TWELVE_SAME_SUIT]: 50,
  [TienLenWinType.FIVE_PAIR_RUN]: 8,
  [TienLenWinType.SIX_PAIR_RUN]: 30,
  [TienLenWinType.DRAGON_STRAIGHT]: 40,
};

export const EXPERIENCE = { hand: 10, win: 20, perLevel: 100 };
export const COINS_PER_LEVEL = 1000;

export const TOUR = { entrants: 16, winners: [8, 4, 3], bets: [1000, 2000, 5000] };

/**
 * The lobby's standing tables. The last two cost more than a newcomer has, so Play Now never picks them:
 * one is full, for watching, and the other refuses for lack of coins.
 */
export const LOBBY_TABLES: readonly [kind: number, bet: number, bots: number][] = [
  [NORMAL, 1000, 3],
  [NORMAL, 2000, 3],
  [NORMAL, 10_000, 3],
  [NORMAL, 20_000, 2],
  [NORMAL, 100_000, 2],
  [SOLO, 5000, 1],
  [SOLO, 50_000, 1],
  [FREE, 0, 3],
  [FREE_SOLO, 0, 1],
  [NORMAL, 1_000_000, 4],
  [NORMAL, 2_000_000, 2],
];
