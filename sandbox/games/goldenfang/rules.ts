/*
 * Holds the rules of a slot with five reels of three rows, where wins count by ways. A board is
 * dealt at random, read into an outcome with its wins and awards, and turned into the extra data
 * that is sent along. The count of collected dragons is the state that ties spins together: free
 * spins add to it, and the dragon spin spends and clears it. The named cases describe outcomes
 * that the table's scripts can ask for.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { goldenFangWire } from '../../../src/net/protocol/goldenFang.ts';
import type { SentBy, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { boardToTexts, findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { highSymbolsOf, LOW_SYMBOLS } from '../../../src/rules/slots/symbolBet.ts';
import { waysWins } from '../../../src/rules/slots/waysWins.ts';
import { fixed, isPlain } from '../../gameServer/slots/cases.ts';
import type { Outcome, SlotCase, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';

/**
 * The accepted values of `bm`. A bet must match one of them exactly.
 */
export const LEVELS = [100, 200, 500, 1000, 2000, 5000, 10_000, 20_000];
/** What a bet on one to five symbols costs, in levels. */
export const CREDITS = [8, 18, 38, 68, 88];
export const FREE_SPINS = 8;
/** In coins, whatever the stake. */
export const WIN_LIMITS = { medium: 4000, big: 16_000 };

/**
 * The dragon is the wild and PHUC is the scatter. JACKPOT has no entry in `pays`.
 */
const [DRAGON, PHUC, JACKPOT] = [1, 2, 100];
const REELS = [0, 1, 2, 3, 4];
/**
 * The 15 pairs of reel and row, without duplicates, so any first part of a shuffled list names
 * different cells.
 */
const CELLS = REELS.flatMap((reel) => [0, 1, 2].map((row): [number, number] => [reel, row]));

/** For each symbol bet, the coins of the stake for which the pays hold. Better symbols cost more. */
const PAY_UNITS = [33, 34, 35, 36, 42];
/** Coins for each way over 1 to 5 reels. */
export const pays: Record<string, number[]> = {
  1: [0, 0, 40, 100, 300],
  2: [0, 0, 20, 80, 300],
  6: [0, 0, 10, 25, 60],
  7: [0, 0, 10, 25, 60],
  8: [0, 0, 11, 27, 65],
  9: [0, 0, 11, 27, 65],
  10: [0, 0, 12, 30, 70],
  11: [0, 0, 12, 30, 70],
  13: [0, 0, 14, 32, 75],
  14: [0, 0, 15, 34, 80],
  15: [0, 0, 16, 36, 85],
  16: [0, 0, 17, 38, 90],
  17: [0, 0, 18, 40, 95],
  18: [0, 0, 20, 44, 105],
  19: [0, 0, 22, 48, 115],
  20: [0, 0, 24, 54, 130],
};

export interface DragonOutcome extends Outcome {
  /** In the dragon spin: the board as it was dealt, and the cells on which the collected dragons land. */
  landing?: { dealt: Board; at: [reel: number, row: number][] };
}

function dealReel(random: Random, reel: number, high: readonly number[], isFree: boolean): number[] {
  // A free spin draws high symbols only, a paid one draws them for about one cell in five.
  const draw = (): number => random.pick(isFree || random.chance(0.2) ? high : LOW_SYMBOLS);
  const symbols = [draw(), draw(), draw()];
  // Overwrites one random cell of the reel, so a later call can replace what an earlier one put
  // there. The order below lets the jackpot symbol win over PHUC, and PHUC over the dragon.
  const put = (symbol: number, chance: number): void => {
    if (random.chance(chance)) symbols[random.between(0, 2)] = symbol;
  };
  // Four kinds meet more often than five, so fewer dragons have to help them.
  const freeDragons = high.length < 5 ? 0.1 : 0.125;
  // The first reel gets no dragon here. Only the landing of collected dragons can bring one there.
  if (reel > 0) put(DRAGON, isFree ? freeDragons : 0.12);
  put(PHUC, isFree ? 0 : 0.11);
  if (!isFree) put(JACKPOT, 0.015);
  return symbols;
}

/**
 * Builds a new board and leaves the dealt one as it was, because `extras` still has to send that
 * one.
 */
const withDragons = (board: Board, at: readonly [number, number][]): Board =>
  board.map((symbols, reel) =>
    symbols.map((symbol, row) => (at.some(([x, y]) => x === reel && y === row) ? DRAGON : symbol)),
  );

/**
 * A `bm` of 100 with a `ddc` of 5 costs 100 * 88 = 8800, from which `coinsPerPay` makes
 * Math.round(8800 / 42) = 210.
 */
const stakeOf = ({ bm, ddc = 1 }: SpinRequest): number => bm * CREDITS[ddc - 1]!;

/** What the pays are multiplied by. */
export const coinsPerPay = (request: SpinRequest): number =>
  Math.round(stakeOf(request) / PAY_UNITS[(request.ddc ?? 1) - 1]!);

const winOf = ({ wins }: Outcome): number => wins.reduce((sum, { wcoin }) => sum + wcoin, 0);
/**
 * The lower limit is included and the upper one is not: 15,999 coins are a medium win and 16,000 a
 * big one.
 */
const winningCoins = (from: number, below: number): SlotCase => ({
  fits: (outcome) => isPlain(outcome) && winOf(outcome) >= from && winOf(outcome) < below,
});

export type SentByGoldenFang = SentBy<typeof goldenFangWire>;

export const rules: SlotRules<SentByGoldenFang, DragonOutcome> = {
  gameId: GameId.GOLDEN_FANG,
  wire: goldenFangWire,
  jackpots: {
    stakes: [800, 8000, 40_000, 200_000],
    amounts: [80_000, 800_000, 4_000_000, 20_000_000],
  },
  stakeOf,

  // A missing `ddc` becomes 0 here and looks up index -1, so the bet is refused. The default of 1
  // elsewhere does not make it valid.
  isBet: ({ bm, ddc = 0 }) => LEVELS.includes(bm) && CREDITS[ddc - 1] !== undefined,

  // The dragon spin, marked by `open`, is dealt with the chances of a paid spin, even within a
  // series.
  deal: (random, { series, open }, { ddc = 1 }) =>
    REELS.map((reel) => dealReel(random, reel, highSymbolsOf(ddc), series !== undefined && !open)),

  read(dealt, request, { series, open, collected = 0 }, random) {
    // With 3 collected dragons this takes the first 3 shuffled cells, and with none the board
    // stays as dealt. Wins are counted after the landing, so these dragons act as wilds.
    const landing = open && { dealt, at: random.shuffle(CELLS).slice(0, collected) };
    const board = landing ? withDragons(dealt, landing.at) : dealt;
    return {
      board,
      wins: waysWins(board, { wild: DRAGON, scatter: PHUC, pays }, coinsPerPay(request)),
      freeSpins: !series && findSymbol(board, PHUC).length >= 3 ? FREE_SPINS : 0,
      jackpot: !open && findSymbol(board, JACKPOT).length >= 3,
      // The dragon spin follows the last free spin.
      goesOn: !open && series?.left === 1,
      collected: series && !open ? findSymbol(board, DRAGON).length : 0,
      ...(landing && { landing }),
    };
  },

  cases: {
    'no win': winningCoins(0, 1),
    'small win': { fits: (outcome, ratio) => isPlain(outcome) && ratio > 0 && ratio < 3 },
    'medium win': winningCoins(WIN_LIMITS.medium, WIN_LIMITS.big),
    'big win': winningCoins(WIN_LIMITS.big, Infinity),
    'free spins': { fits: (outcome) => outcome.freeSpins > 0 },
    jackpot: fixed('6,100,7', '8,9,10', '100,11,17', '7,8,6', '9,10,100'),
    'two luck': fixed('6,2,7', '8,9,10', '2,11,17', '7,8,6', '9,10,11'),
    'every kind': fixed('15,6,19', '1,7,8', '9,1,10', '2,7,8', '9,10,11'),
    dragons: { fits: ({ collected = 0 }) => collected >= 3 },
    // Neither of these wins anything.
    blank: fixed('13,14,13', '15,16,15', '17,13,14', '15,16,17', '13,14,15'),
    'late dragons': fixed('13,14,13', '15,16,15', '17,1,14', '1,16,17', '13,14,1'),
  },

  // Unlike `read`, this changes the player's state. The landing is handled first: it clears the
  // count, so that the next series starts from zero.
  extras({ landing, collected = 0 }, player) {
    if (landing) {
      delete player.collected;
      return { collected: { n: landing.at.length, at: landing.at, tr: boardToTexts(landing.dealt) } };
    }
    if (!player.series) return {};
    // The count stops at the number of cells, so 14 and 3 more give 15. A higher count could not
    // land in full.
    player.collected = Math.min(CELLS.length, (player.collected ?? 0) + collected);
    return { collected: { n: player.collected } };
  },
};
