import { diamondWire } from '../../../src/net/protocol/diamond.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { SentBy } from '../../../src/net/protocol/slots.ts';
import { boardToTexts, findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { HEART, heartMoves, HIDDEN_HEART, isHeart, triggerHearts } from '../../../src/rules/slots/hearts.ts';
import { waysWins } from '../../../src/rules/slots/waysWins.ts';
import { isPlain, winning } from '../../gameServer/slots/cases.ts';
import type { Outcome, SlotCase, SlotPlayer, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import { gatheredHearts } from './HeartRound.ts';
import * as tuning from './tuning.ts';
import { chances, JACKPOT, REELS, ROWS, SCATTER, STAKE_FACTOR, WILD } from './tuning.ts';

export interface DiamondOutcome extends Outcome {
  rates: Board;
  /** The reels that turn wild, and the multiplier that comes with them. */
  fill: number[];
  wildRate: number;
}

export interface DiamondPlayer extends SlotPlayer {
  /** The spin that has won the heart bonus. It is kept until the next spin. */
  trigger?: { board: Board; rates: Board; bm: number };
}

const JACKPOT_SYMBOLS = 3;
/** The rows that a part of the tall wild picture can cover. */
const WILD_ROWS = [[0], [0], [0, 1], [0, 1, 2], [1, 2], [2], [2]];

const common = Object.entries(tuning.weights).flatMap(([symbol, count]) => Array<number>(count).fill(Number(symbol)));

function dealReel(random: Random, reel: number): number[] {
  const heart = (): number => (random.chance(chances.hiddenHeart) ? HIDDEN_HEART : HEART);
  const symbols = ROWS.map(() => (random.chance(chances.heart) ? heart() : random.pick(common)));
  if (reel > 0 && random.chance(chances.wild)) {
    // A wild may slide over its reel, so nothing but paying symbols may lie under it.
    const rows = random.pick(WILD_ROWS);
    return ROWS.map((row) => (rows.includes(row) ? WILD : random.pick(common)));
  }
  if (random.chance(chances.scatter)) symbols[random.pick(ROWS)] = SCATTER;
  if (random.chance(chances.jackpot)) symbols[random.pick(ROWS)] = JACKPOT;
  return symbols;
}

const deal = (random: Random): Board => REELS.map((reel) => dealReel(random, reel));

type Stripe = [symbol: number, row: number, reels: number[]];

/** Deals paying symbols only, and lays the stripes over them. */
const dealWith =
  (...stripes: Stripe[]) =>
  (random: Random): Board => {
    const board = REELS.map(() => ROWS.map(() => random.pick(common)));
    for (const [symbol, row, reels] of stripes) for (const reel of reels) board[reel]![row] = symbol;
    return board;
  };

const scatters: Stripe = [SCATTER, 0, [0, 2, 4]];
const freeSpins: SlotCase<DiamondOutcome> = { deal: dealWith(scatters), fits: (_, ratio) => ratio < 3 };

const cases: Record<string, SlotCase<DiamondOutcome>> = {
  'no win': { fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 },
  'small win': winning(Number.MIN_VALUE, 3),
  'medium win': { deal: dealWith([4, 1, REELS]), ...winning(5, 15) },
  'big win': { deal: dealWith([3, 1, REELS], [3, 0, [0, 2]]), ...winning(15, Infinity) },
  jackpot: { deal: dealWith([JACKPOT, 1, [1, 2, 3]]), fits: ({ jackpot }) => jackpot },
  'wild reel': { deal: dealWith([WILD, 0, [2]]), fits: ({ fill }, ratio) => fill.length > 0 && ratio > 0 && ratio < 5 },
  'part wild': {
    deal: dealWith([WILD, 0, [1]], [WILD, 1, [3]], [WILD, 2, [3]]),
    fits: ({ fill }, ratio) => fill.length === 0 && ratio > 0 && ratio < 5,
  },
  'free spins': freeSpins,
  'more free spins': freeSpins,
  hearts: { deal: dealWith([HEART, 1, [1, 2, 3]]), fits: (_, ratio) => ratio === 0 },
  'hearts apart': {
    deal: dealWith([HEART, 1, [0, 3]], [HIDDEN_HEART, 1, [4]], [HEART, 2, [1]]),
    fits: ({ board }, ratio) => ratio === 0 && heartMoves(triggerHearts(board), marksOf(board)).length > 0,
  },
  'hearts and free spins': { deal: dealWith(scatters, [HEART, 1, [1, 2, 3]]), fits: (_, ratio) => ratio === 0 },
};

const marksOf = (board: Board): Board => gatheredHearts(board, board);

export type SentByDiamond = SentBy<typeof diamondWire>;

export const rules: SlotRules<SentByDiamond, DiamondOutcome, DiamondPlayer> = {
  gameId: GameId.DIAMOND,
  wire: diamondWire,
  jackpots: {
    stakes: [50, 2500, 25_000, 100_000],
    amounts: [10_000, 250_000, 2_500_000, 10_000_000],
  },
  isBet: ({ bm }) => tuning.levels.includes(bm),
  stakeOf: ({ bm }) => bm * STAKE_FACTOR,
  deal,
  cases,

  read(board, { bm }, { series }, random) {
    const fill = REELS.filter((reel) => board[reel]!.includes(WILD) && (series || random.chance(chances.fill)));
    const paying = board.map((symbols, reel) => (fill.includes(reel) ? ROWS.map(() => WILD) : symbols));
    const wildRate = fill.length > 0 ? random.pick(tuning.wildRates) : 1;
    const hasScatters = findSymbol(board, SCATTER).length >= tuning.SCATTERS_TO_WIN;
    return {
      board,
      fill,
      wildRate,
      rates: board.map((symbols) => symbols.map((symbol) => (isHeart(symbol) ? random.pick(tuning.heartRates) : 0))),
      wins: waysWins(paying, { wild: WILD, scatter: SCATTER, pays: tuning.pays }, bm * wildRate),
      freeSpins: hasScatters ? (series ? tuning.MORE_FREE_SPINS : tuning.FREE_SPINS) : 0,
      jackpot: findSymbol(board, JACKPOT).length >= JACKPOT_SYMBOLS,
      bonus: triggerHearts(board).length > 0,
    };
  },

  extras({ board, rates, fill, wildRate, bonus }, player, { bm }) {
    if (bonus) player.trigger = { board, rates, bm };
    else delete player.trigger;
    return { rates: boardToTexts(rates), fill, wr: wildRate, migp: bonus ? tuning.BONUS_TURNS : 0 };
  },
};
