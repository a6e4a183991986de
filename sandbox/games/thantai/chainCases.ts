import type { SpinRequest } from '../../../src/net/protocol/slots.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { winLimits } from '../../config/slotWins.ts';
import type { Outcome } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import { BONUS, SCATTER } from './pays.ts';
import { dealBoard, dealWith, readBoard } from './rules.ts';

const MOST_DEALS = 200_000;

/** What a whole chain comes to. */
interface Chain {
  /** Spins that won, and their total in stakes. */
  shifts: number;
  ratio: number;
  freeSpins: boolean;
  bonus: boolean;
}

/** A chain that a test can order by name: chains are dealt until one fits. */
export interface ChainCase {
  /** Deals the first board, for chains that are too rare to wait for. */
  start?(random: Random): Board;
  fits(chain: Chain): boolean;
}

const plain = (fits: ChainCase['fits']): ChainCase => ({
  fits: (chain) => !chain.freeSpins && !chain.bonus && fits(chain),
});

const feature = (symbols: number[], wins: boolean): ChainCase => ({
  start: (random) => dealWith(random, ...symbols),
  fits: ({ shifts, ratio, freeSpins, bonus }) =>
    wins === shifts > 0 &&
    ratio < winLimits.medium &&
    freeSpins === symbols.includes(SCATTER) &&
    bonus === symbols.includes(BONUS),
});

/** Three reels full of one symbol win on every line. */
const fullReels = (random: Random): Board => dealWith(random).map((reel, index) => (index < 3 ? [12, 12, 12] : reel));

export const chainCases: Record<string, ChainCase> = {
  'no win': plain(({ shifts }) => shifts === 0),
  'small win': plain(({ shifts, ratio }) => shifts === 1 && ratio < winLimits.medium),
  'medium win': plain(({ shifts, ratio }) => shifts <= 2 && ratio >= winLimits.medium && ratio < winLimits.big),
  'big win': plain(({ shifts, ratio }) => shifts <= 2 && ratio >= winLimits.big),
  'long chain': plain(({ shifts }) => shifts >= 4),
  'many lines': { ...plain(({ shifts }) => shifts === 1), start: fullReels },
  'free spins': feature([SCATTER], false),
  bonus: feature([BONUS], false),
  'bonus and free spins': feature([BONUS, SCATTER], false),
  'win then free spins': feature([SCATTER], true),
  'win then bonus': feature([BONUS], true),
};

/** The boards of a chain that fits. With `previous` it is the rest of a chain that is already running. */
export function dealChain(random: Random, wanted: ChainCase, bet: SpinRequest, previous?: Board): Board[] | undefined {
  for (let deals = 0; deals < MOST_DEALS; deals++) {
    const first = (previous ? undefined : wanted.start?.(random)) ?? dealBoard(random, bet, previous);
    const spins = [readBoard(first, bet, previous !== undefined)];
    while (spins.at(-1)!.goesOn) spins.push(readBoard(dealBoard(random, bet, spins.at(-1)!.board), bet, true));
    if (!spins[0]!.jackpot && wanted.fits(summaryOf(spins, bet))) return spins.map(({ board }) => board);
  }
  return undefined;
}

function summaryOf(spins: Outcome[], { bm }: SpinRequest): Chain {
  return {
    shifts: spins.length - 1,
    ratio: spins.flatMap(({ wins }) => wins).reduce((sum, { wcoin }) => sum + wcoin, 0) / bm,
    freeSpins: spins.some(({ freeSpins }) => freeSpins > 0),
    bonus: spins.some(({ bonus }) => bonus),
  };
}
