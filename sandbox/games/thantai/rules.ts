import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { findSymbol } from '../../../src/rules/slots/board.ts';
import { lineWins } from '../../../src/rules/slots/lineWins.ts';
import type { Random } from '../../Random.ts';
import type { SlotRules } from '../../gameServer/slots/SlotRules.ts';
import { lines } from './lines.ts';

export const gameId = GameId.THAN_TAI;
export const bets = [10, 20, 50, 100, 200, 500, 1000, 2000, 5000, 10000];
export const lineCounts = [5, 10, 15, 20, 25, 30];

const wild = 1;
const scatter = 2;
const jackpot = 100;
const seriesLength = 8;

/** Coins for each coin on the line, for 1 to 5 equal symbols. */
const pays = {
  1: [0, 0, 80, 400, 2000],
  4: [0, 0, 40, 160, 800],
  5: [0, 0, 30, 120, 600],
  6: [0, 0, 25, 100, 400],
  7: [0, 0, 20, 80, 300],
  8: [0, 0, 20, 80, 300],
  9: [0, 0, 10, 40, 150],
  10: [0, 0, 10, 40, 150],
  11: [0, 0, 8, 30, 100],
  12: [0, 0, 8, 30, 100],
};

/** How often each symbol lies on a reel. */
const weights: Record<number, number> = { 4: 4, 5: 5, 6: 6, 7: 7, 8: 7, 9: 9, 10: 9, 11: 11, 12: 11 };
const common = Object.entries(weights).flatMap(([symbol, count]) => Array<number>(count).fill(Number(symbol)));

/** Fewer lines win less often, and so bring fewer moves for nothing: more wilds make up for it. */
const wilds: Record<number, number> = { 5: 0.18, 10: 0.155, 15: 0.13, 20: 0.132, 25: 0.132, 30: 0.12 };

function dealReel(random: Random, wildChance: number): number[] {
  const symbols = [random.pick(common), random.pick(common), random.pick(common)];
  const put = (symbol: number, chance: number): void => {
    if (random.chance(chance)) symbols[random.between(0, 2)] = symbol;
  };
  put(wild, wildChance);
  put(scatter, 0.09);
  put(jackpot, 0.015);
  return symbols;
}

const plain = { jackpot: false, freeSpins: 0 };
const isPlain = (outcome: typeof plain): boolean => !outcome.jackpot && outcome.freeSpins === 0;

export const rules: SlotRules = {
  gameId,
  jackpots: {
    stakes: [300, 3000, 15_000, 60_000],
    amounts: [30_000, 300_000, 1_500_000, 6_000_000],
    levels: [0, 0, 1, 2],
  },

  isBet: ({ bm, ddc = 0 }) => lineCounts.includes(ddc) && bets.includes(bm / ddc),

  /** After a win the reels have moved to the right, and only the first one is new. */
  deal: (random, { open }, { ddc = 1 }) => {
    const reel = (_: unknown, index: number): number[] => dealReel(random, index > 0 ? (wilds[ddc] ?? 0) : 0);
    return open ? [reel(0, 0), ...open.board.slice(0, 4)] : Array.from({ length: 5 }, reel);
  },

  read(board, { bm, ddc = 1 }, { open, series }) {
    const wins = lineWins(board, { lines, wild, pays }, ddc, bm / ddc);
    // Scatters that have only moved have been counted before.
    const scatters = open ? 0 : findSymbol(board, scatter).length;
    const falls = !open && findSymbol(board, jackpot).length >= 3;
    return {
      board,
      wins,
      freeSpins: scatters >= 3 ? (series ? scatters : seriesLength) : 0,
      jackpot: falls,
      goesOn: wins.length > 0 && !falls,
    };
  },

  cases: {
    'no win': { fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 },
    'small win': { fits: (outcome, ratio) => isPlain(outcome) && ratio > 0 && ratio < 3 },
    'big win': { fits: (outcome, ratio) => isPlain(outcome) && ratio >= 5 },
    'free spins': { fits: ({ freeSpins, wins }) => freeSpins > 0 && wins.length === 0 },
    jackpot: { fits: (outcome) => outcome.jackpot },
  },
};
