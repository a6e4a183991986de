import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { boardToTexts, findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { waysWins } from '../../../src/rules/slots/waysWins.ts';
import type { Random } from '../../Random.ts';
import type { SlotRules } from '../../gameServer/slots/SlotRules.ts';

export const gameId = GameId.GOLDEN_FANG;
export const bets = [100, 200, 500, 1000, 2000, 5000, 10_000, 20_000];
/** What a bet on one to five great symbols costs, in stakes. */
export const credits = [8, 18, 38, 68, 88];
export const freeSpins = 8;

const dragon = 1;
const luck = 2;
const jackpot = 100;
const low = [6, 7, 8, 9, 10, 11];

/** Coins for each way, for 50 coins of the stake. */
const pays = {
  1: [0, 0, 20, 60, 200],
  2: [0, 0, 20, 80, 300],
  6: [0, 0, 16, 40, 120],
  7: [0, 0, 16, 40, 120],
  8: [0, 0, 18, 45, 130],
  9: [0, 0, 20, 45, 130],
  10: [0, 0, 22, 50, 150],
  11: [0, 0, 24, 55, 160],
  13: [0, 0, 4, 9, 22],
  14: [0, 0, 4, 9, 22],
  15: [0, 0, 4, 9, 22],
  16: [0, 0, 4, 9, 22],
  17: [0, 0, 4, 9, 22],
  18: [0, 0, 4, 10, 25],
  19: [0, 0, 5, 11, 27],
  20: [0, 0, 5, 13, 32],
};

/** With a higher bet other great symbols lie on the reels. */
const greatOf = (count: number): number[] =>
  Array.from({ length: 5 }, (_, index) => 12 + count + index).filter((id) => id <= 20);

function dealReel(random: Random, reel: number, great: readonly number[], isFree: boolean): number[] {
  const draw = (): number => random.pick(isFree || random.chance(0.2) ? great : low);
  const symbols = [draw(), draw(), draw()];
  const put = (symbol: number, chance: number): void => {
    if (random.chance(chance)) symbols[random.between(0, 2)] = symbol;
  };
  // Four kinds meet more often than five, so fewer dragons have to help them.
  const freeDragons = great.length < 5 ? 0.147 : 0.155;
  if (reel > 0) put(dragon, isFree ? freeDragons : 0.12);
  put(luck, isFree ? 0 : 0.11);
  if (!isFree) put(jackpot, 0.015);
  return symbols;
}

/** The collected dragons land on places of their own. */
function withDragons(board: Board, random: Random, count: number): Board {
  const places = random.shuffle(Array.from({ length: 15 }, (_, index) => index)).slice(0, count);
  return board.map((symbols, reel) =>
    symbols.map((symbol, row) => (places.includes(reel * 3 + row) ? dragon : symbol)),
  );
}

const plain = { jackpot: false, freeSpins: 0 };
const isPlain = (outcome: typeof plain): boolean => !outcome.jackpot && outcome.freeSpins === 0;
const stakeOf = ({ bm, ddc = 1 }: { bm: number; ddc?: number }): number => bm * credits[ddc - 1]!;

export const rules: SlotRules = {
  gameId,
  jackpots: { stakes: [800, 8000, 40_000, 200_000], amounts: [80_000, 800_000, 4_000_000, 20_000_000] },
  stakeOf,

  isBet: ({ bm, ddc = 0 }) => bets.includes(bm) && credits[ddc - 1] !== undefined,

  deal(random, { series, open, collected = 0 }, { ddc = 1 }) {
    const great = greatOf(ddc);
    const board = [0, 1, 2, 3, 4].map((reel) => dealReel(random, reel, great, series !== undefined && !open));
    return open ? withDragons(board, random, collected) : board;
  },

  read(board, request, { series, open }) {
    const scatters = findSymbol(board, luck).length;
    return {
      board,
      wins: waysWins(board, { wild: dragon, scatter: luck, pays }, stakeOf(request) / 50),
      freeSpins: !series && scatters >= 3 ? freeSpins : 0,
      jackpot: !open && findSymbol(board, jackpot).length >= 3,
      // After the last free spin the dragons come back.
      goesOn: !open && series?.left === 1,
      collected: series && !open ? findSymbol(board, dragon).length : 0,
    };
  },

  cases: {
    'no win': { fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 },
    'small win': { fits: (outcome, ratio) => isPlain(outcome) && ratio > 0 && ratio < 3 },
    'big win': { fits: (outcome, ratio) => isPlain(outcome) && ratio >= 3 },
    'free spins': { fits: (outcome) => outcome.freeSpins > 0 },
    jackpot: { fits: (outcome) => outcome.jackpot },
  },

  extras({ board, collected = 0 }, player) {
    if (player.open) {
      const at = findSymbol(board, dragon).map(({ reel, row }): [number, number] => [reel, row]);
      const before = board.map((symbols) => symbols.map((symbol, row) => (symbol === dragon ? low[row]! : symbol)));
      delete player.collected;
      return { collected: { n: at.length, at, tr: boardToTexts(before) } };
    }
    if (!player.series) return {};
    player.collected = Math.min(15, (player.collected ?? 0) + collected);
    return { collected: { n: player.collected } };
  },
};
