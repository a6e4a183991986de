import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { SentBy, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { thanTaiWire } from '../../../src/net/protocol/thanTai.ts';
import { findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { lineWins } from '../../../src/rules/slots/lineWins.ts';
import type { Outcome, SlotPlayer, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import { lines } from './lines.ts';
import { BONUS, FEATURE_COUNT, JACKPOT, pays, SCATTER, SERIES_LENGTH, WILD } from './pays.ts';

export const gameId = GameId.THAN_TAI;
export const bets = [10, 20, 50, 100, 200, 500, 1000, 2000, 5000, 10000];
export const lineCounts = [5, 10, 15, 20, 25, 30];

export interface ThanTaiPlayer extends SlotPlayer {
  /** The open chain has won its free spins; its scatters move on, but don't count again. */
  hasCountedScatters?: boolean;
}

/** How often each symbol lies on a reel. */
const weights: Record<number, number> = { 4: 4, 5: 5, 6: 6, 7: 7, 8: 7, 9: 9, 10: 9, 11: 11, 12: 11 };
const common = Object.entries(weights).flatMap(([symbol, count]) => Array<number>(count).fill(Number(symbol)));

/** The chance of a wild on a reel, by lines. Fewer lines bring fewer free moves, so they get more wilds. */
const wildChances: Record<number, number> = { 5: 0.247, 10: 0.222, 15: 0.199, 20: 0.204, 25: 0.204, 30: 0.195 };
const chances = { scatter: 0.09, bonus: 0.11, jackpot: 0.015 };

function dealReel(random: Random, wildChance: number, jackpotChance = chances.jackpot): number[] {
  const symbols = [random.pick(common), random.pick(common), random.pick(common)];
  const put = (symbol: number, chance: number): void => {
    if (random.chance(chance)) symbols[random.between(0, 2)] = symbol;
  };
  put(WILD, wildChance);
  put(SCATTER, chances.scatter);
  put(BONUS, chances.bonus);
  put(JACKPOT, jackpotChance);
  return symbols;
}

/**
 * The first reel has no wilds. After a win on `previous` the reels have moved to the right, and only the first one is
 * new; it has no jackpot symbol then, so that three of them never meet without paying.
 */
export function dealBoard(random: Random, { ddc = 0 }: SpinRequest, previous?: Board): Board {
  const first = dealReel(random, 0, previous ? 0 : chances.jackpot);
  return [
    first,
    ...(previous?.slice(0, 4) ?? Array.from({ length: 4 }, () => dealReel(random, wildChances[ddc] ?? 0))),
  ];
}

/** A jackpot falls only on the first board of a chain, and ends it. */
export function readBoard(board: Board, { bm, ddc = 1 }: SpinRequest, isHeld: boolean): Outcome {
  const has = (symbol: number): boolean => findSymbol(board, symbol).length >= FEATURE_COUNT;
  const wins = lineWins(board, { lines, wild: WILD, pays }, ddc, bm / ddc);
  const jackpot = !isHeld && has(JACKPOT);
  const freeSpins = has(SCATTER) ? SERIES_LENGTH : 0;
  return { board, wins, freeSpins, bonus: has(BONUS), jackpot, goesOn: wins.length > 0 && !jackpot };
}

/** A board with one of these symbols on each of three reels. */
export function dealWith(random: Random, ...symbols: number[]): Board {
  const board = Array.from({ length: 5 }, () => dealReel(random, 0));
  symbols.forEach((symbol, index) => {
    for (const reel of random.shuffle(board).slice(0, FEATURE_COUNT)) reel[index] = symbol;
  });
  return board;
}

export type SentByThanTai = SentBy<typeof thanTaiWire>;

export const rules: SlotRules<SentByThanTai, Outcome, ThanTaiPlayer> = {
  gameId,
  wire: thanTaiWire,
  jackpots: {
    stakes: [300, 3000, 15_000, 60_000],
    amounts: [30_000, 300_000, 1_500_000, 6_000_000],
  },

  isBet: ({ bm, ddc = 0 }) => lineCounts.includes(ddc) && bets.includes(bm / ddc),
  deal: (random, { open }, request) => dealBoard(random, request, open?.board),

  read(board, request, { open, hasCountedScatters }) {
    const outcome = readBoard(board, request, open !== undefined);
    return hasCountedScatters ? { ...outcome, freeSpins: 0 } : outcome;
  },

  extras({ goesOn = false, freeSpins }, player) {
    player.hasCountedScatters = goesOn && (freeSpins > 0 || player.hasCountedScatters === true);
    return {};
  },

  // All other cases concern a whole chain.
  cases: {
    jackpot: {
      deal: (random) => dealWith(random, JACKPOT),
      fits: ({ jackpot, freeSpins, bonus }) => jackpot && !freeSpins && !bonus,
    },
  },
};
