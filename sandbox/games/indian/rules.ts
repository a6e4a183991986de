/*
 * Deals boards and works out what they win when the player chooses how many columns count in full.
 * A request carries the stake `bm` and the columns `ddc`: `isBet` checks them, `deal` fills the
 * board, `read` turns it into an outcome, and `extras` adds collected symbols to the player's
 * meter. `cases` names outcomes that can be ordered, each with a test for it and often a deal that
 * makes it likelier.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { indianWire } from '../../../src/net/protocol/indian.ts';
import type { SentBy, WinRecord } from '../../../src/net/protocol/slots.ts';
import { findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import {
  countedCells,
  FEWEST_BONUS_SYMBOLS,
  indianSymbols,
  winningCells,
} from '../../../src/rules/slots/columnChoice.ts';
import { waysOf } from '../../../src/rules/slots/waysWins.ts';
import type { Outcome, SlotCase, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import { choices, pays, seriesLengths } from './pays.ts';

export const bets = [20, 50, 100, 200, 500, 1000, 2000, 5000];
export const METER_POINTS = 99;

const { wilds, scatter, bonus, jackpot } = indianSymbols;
const FEWEST_REELS = 3;
const REELS = [0, 1, 2, 3, 4];
const ROWS = [0, 1, 2];
/** The share of the stake that each collected bonus symbol adds to the meter's coins. */
const METER_SHARE = 0.01;

/** How often each paying symbol lies on a reel. */
const weights = { 5: 2, 6: 3, 7: 3, 8: 4, 9: 11, 10: 11, 11: 15, 12: 15, 13: 18, 14: 18 };
/**
 * A symbol stands here as often as its weight says. The weights add up to 100, so each is a
 * percentage: symbol 5 is picked 2 times in 100.
 */
const strip = Object.entries(weights).flatMap(([symbol, count]) => Array<number>(count).fill(Number(symbol)));
/** Each column choice has reels of its own: their share of wilds brings it to the same payback as the others. */
const wildChances = [0.151, 0.15, 0.148, 0.136, 0.139];
const SCATTER_CHANCE = 0.025;
const JACKPOT_CHANCE = 0.003;

export interface IndianOutcome extends Outcome {
  /** The numbers of bonus symbols and of scatters that count. */
  bonusSymbols: number;
  scatters: number;
}

/**
 * The chances are tried in turn, so a jackpot is drawn only where no scatter fell. The first reel
 * gets no wilds, which means that each win begins with a paying symbol there.
 */
function dealSymbol(random: Random, reel: number, columns: number): number {
  if (random.chance(SCATTER_CHANCE)) return scatter;
  if (random.chance(JACKPOT_CHANCE)) return jackpot;
  return reel > 0 && random.chance(wildChances[columns - 1]!) ? random.pick(wilds) : random.pick(strip);
}

/**
 * Callers that name no columns, such as the cases, get the wild chance of the full choice.
 */
const deal = (random: Random, columns = choices.length): number[][] =>
  REELS.map((reel) => ROWS.map(() => dealSymbol(random, reel, columns)));

function winsOf(board: Board, columns: number, level: number): WinRecord[] {
  // The set keeps a symbol that lies twice on the first reel from being paid twice, since `waysOf`
  // counts both cells already. Symbols without pays, and runs below three reels, find no entry and
  // come to 0.
  return [...new Set(board[0])].flatMap((sbid) => {
    const cells = winningCells(board, columns, sbid);
    const wcoin = (pays[sbid]?.[cells.length - FEWEST_REELS] ?? 0) * waysOf(cells) * level;
    return wcoin > 0 ? [{ sbid, wcoin }] : [];
  });
}

/**
 * A stake of 60 with two columns is level 20, as that choice costs 3. An unknown choice gives NaN,
 * which is not among the bets, so `isBet` turns it down.
 */
const levelOf = (stake: number, columns: number): number => stake / (choices[columns - 1]?.value ?? NaN);
/**
 * Three scatters give 8 spins, four 12, and five or more 20. Fewer than three give an index below
 * 0 and so no spins.
 */
const seriesFor = (scatters: number): number =>
  seriesLengths[Math.min(scatters - FEWEST_REELS, seriesLengths.length - 1)] ?? 0;

/** Boards with these symbols in the middle row, which counts with every choice. 0 leaves a cell as it was dealt. */
const withMiddle =
  (...middle: number[]) =>
  (random: Random): Board =>
    deal(random).map((symbols, reel) => symbols.with(1, middle[reel] || symbols[1]!));

/** Boards that hold more or fewer of one paying symbol, for wins of every size. */
function dealRich(random: Random): Board {
  // One share holds for the whole board, so some boards barely change and others are nearly all
  // one symbol.
  const [favourite, share] = [random.pick(strip), random.next()];
  return deal(random).map((symbols) => symbols.map((symbol) => (random.chance(share) ? favourite : symbol)));
}

const collects = ({ bonusSymbols }: IndianOutcome): boolean => bonusSymbols >= FEWEST_BONUS_SYMBOLS;
const isPlain = (outcome: IndianOutcome): boolean => !outcome.jackpot && !outcome.scatters && !collects(outcome);
/**
 * Both limits are excluded: a win of exactly 5 times the stake is neither small nor medium.
 */
const winBetween = (low: number, high: number): SlotCase<IndianOutcome> => ({
  deal: dealRich,
  fits: (outcome, ratio) => isPlain(outcome) && ratio > low && ratio < high,
});
const isQuiet = (outcome: IndianOutcome, ratio: number): boolean => !outcome.jackpot && ratio < 5;

const cases: Record<string, SlotCase<IndianOutcome>> = {
  'no win': { fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 },
  'small win': winBetween(0, 5),
  'medium win': winBetween(5, 15),
  'big win': winBetween(15, 100),
  'two wins': { deal: withMiddle(0, 1, 2), fits: (it, ratio) => isPlain(it) && it.wins.length === 2 && ratio < 5 },
  'free spins': {
    deal: withMiddle(scatter, 0, scatter, 0, scatter),
    fits: (it, ratio) => isQuiet(it, ratio) && it.scatters === 3 && !collects(it),
  },
  'extra spins': {
    deal: withMiddle(0, scatter, 0, scatter),
    // Two scatters are too few to start a series, but during one they add two spins.
    fits: (it, ratio) => isQuiet(it, ratio) && it.scatters === 2 && !collects(it),
  },
  'scatter outside': { fits: (it, ratio) => isPlain(it) && ratio < 5 && it.board.flat().includes(scatter) },
  collect: { deal: withMiddle(5, 0, 6, 0, 7), fits: (it, ratio) => isQuiet(it, ratio) && !it.scatters && collects(it) },
  'collect and free spins': {
    // The middle row has five cells, too few for three scatters and three bonus symbols. The first
    // reel counts in all rows with every choice, so it holds the bonus symbols instead.
    deal: (random) => withMiddle(0, 8, scatter, scatter, scatter)(random).with(0, [5, 6, 7]),
    fits: (it, ratio) => isQuiet(it, ratio) && it.scatters === 3,
  },
  jackpot: {
    deal: withMiddle(0, jackpot, jackpot, jackpot),
    fits: (it) => it.jackpot && !it.scatters && !collects(it),
  },
};

export type SentByIndian = SentBy<typeof indianWire>;

/**
 * Each jackpot amount is 100 times the stake at its position, so the two lists must stay in step.
 */
export const rules: SlotRules<SentByIndian, IndianOutcome> = {
  gameId: GameId.INDIAN,
  wire: indianWire,
  bonusPoints: METER_POINTS,
  jackpots: {
    stakes: [500, 5000, 25_000, 100_000],
    amounts: [50_000, 500_000, 2_500_000, 10_000_000],
  },
  cases,

  isBet: ({ bm, ddc = 0 }) => Number.isInteger(ddc) && bets.includes(levelOf(bm, ddc)),

  deal: (random, _player, { ddc }) => deal(random, ddc),

  // Scatters and bonus symbols count only in the cells of the choice, jackpots on the whole board.
  // In a running series each scatter is worth one spin.
  read(board, { bm, ddc: columns = 1 }, { series }) {
    const scatters = countedCells(board, columns, [scatter]).flat().length;
    return {
      board,
      wins: winsOf(board, columns, levelOf(bm, columns)),
      scatters,
      bonusSymbols: countedCells(board, columns, bonus).flat().length,
      freeSpins: series ? scatters : seriesFor(scatters),
      jackpot: findSymbol(board, jackpot).length >= FEWEST_REELS,
    };
  },

  // Changes the player's meter. Its points stop at 99 while its coins keep growing: a stake of 300
  // with 4 symbols adds 12. The number of symbols is returned even if they are too few to collect.
  extras(outcome, player, { bm }) {
    const { bonusSymbols: bnl } = outcome;
    if (collects(outcome)) {
      player.bonusPoints = Math.min(METER_POINTS, player.bonusPoints + bnl);
      player.bonusCoins += Math.round(bm * bnl * METER_SHARE);
    }
    return { bnl };
  },
};
