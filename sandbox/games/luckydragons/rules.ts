/*
 * Deals the boards of a slot with five reels of four rows, and works out what they bring. `deal`
 * makes a board, `read` finds its line wins, free spins and jackpot without changing the player,
 * and `extras` then uses the board and wins to fill the player's bonus meter. The `cases` describe
 * outcomes by a test, some with a deal of their own that plants the symbols they need.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { luckyDragonsWire } from '../../../src/net/protocol/luckyDragons.ts';
import type { SpinRequest } from '../../../src/net/protocol/slots.ts';
import { findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { lineWins } from '../../../src/rules/slots/lineWins.ts';
import type { Random } from '../../Random.ts';
import type { CoinPickRules } from '../../gameServer/slots/CoinPickTable.ts';
import { lines } from './lines.ts';

export const gameId = GameId.LUCKY_DRAGONS;
export const bets = [10, 20, 50, 100, 200, 500, 1000, 2000, 5000, 10000];
export const lineCounts = [10, 20, 30, 40, 50];
const jackpotStakes = [500, 5000, 25_000, 100_000];

const wild = 1;
/**
 * Scatter and jackpot have no row in `pays` and no weight, so they reach a board only through
 * `put` or `dealWith`.
 */
const scatter = 2;
const jackpot = 100;
const beasts = [4, 5, 6, 7, 8];
const seriesOnReels = [1, 2, 3];
const seriesLength = 10;
const bonusPoints = 100;

/** Coins for each coin on the line, for 1 to 5 equal symbols. */
export const pays = {
  1: [0, 0, 50, 250, 2000],
  3: [0, 0, 40, 200, 1000],
  4: [0, 0, 25, 100, 500],
  5: [0, 0, 20, 80, 400],
  6: [0, 0, 15, 60, 300],
  7: [0, 0, 12, 50, 250],
  8: [0, 0, 12, 50, 250],
  9: [0, 0, 10, 30, 100],
  10: [0, 0, 10, 30, 100],
  11: [0, 0, 8, 20, 60],
  12: [0, 0, 8, 20, 60],
};

/** How often each symbol lies on a reel. */
const weights: Record<number, number> = { 3: 3, 4: 4, 5: 5, 6: 5, 7: 6, 8: 6, 9: 10, 10: 10, 11: 13, 12: 13 };
/**
 * Holds each symbol as often as its weight says, 75 entries in all, so an even pick gives symbol 3
 * in 3 of 75 draws. The keys of an object are strings, hence `Number`.
 */
const common = Object.entries(weights).flatMap(([symbol, count]) => Array<number>(count).fill(Number(symbol)));

/** Equal symbols like to lie together, and one of them is the spin's favourite: so every third spin or so wins. */
function dealReel(random: Random, reel: number, favourite: number): number[] {
  const draw = (): number => (random.chance(0.16) ? favourite : random.pick(common));
  const symbols = [draw()];
  // Three times in ten a cell repeats the one before it, which makes the stacks.
  while (symbols.length < 4) symbols.push(random.chance(0.3) ? symbols.at(-1)! : draw());
  const put = (symbol: number, chance: number): void => {
    if (random.chance(chance)) symbols[random.between(0, 3)] = symbol;
  };
  // A wild never lies on the first reel.
  if (reel > 0) put(wild, 0.165);
  if (seriesOnReels.includes(reel)) put(scatter, 0.2);
  // Comes last, so it may cover a wild or scatter that was put on the same row.
  put(jackpot, 0.02);
  return symbols;
}

function deal(random: Random): Board {
  // Drawn once for the whole board: shared by all reels, it can line up from reel to reel.
  const favourite = random.pick(common);
  return [0, 1, 2, 3, 4].map((reel) => dealReel(random, reel, favourite));
}

/** A board with one more symbol on each of these reels. */
function dealWith(symbol: number, reels: readonly number[]) {
  return (random: Random): Board =>
    deal(random).map((symbols, reel) => {
      // The symbol replaces what lay there, so the reel keeps its four rows and each listed reel
      // surely holds the symbol.
      const place = random.between(0, 3);
      return symbols.map((other, row) => (row === place && reels.includes(reel) ? symbol : other));
    });
}

const plain = { jackpot: false, freeSpins: 0 };
const isPlain = (outcome: typeof plain): boolean => !outcome.jackpot && outcome.freeSpins === 0;

export const rules: CoinPickRules = {
  gameId,
  wire: luckyDragonsWire,
  bonusPoints,
  bonusRates: [50, 20, 10, 5, 3],
  jackpots: { stakes: jackpotStakes, amounts: [50_000, 500_000, 2_500_000, 10_000_000] },

  // A missing `ddc` counts as 0 and is refused before the division matters. The total must split
  // into a known bet for each line: 500 on 50 lines is 10 and passes, 550 on 50 is 11 and fails.
  isBet: ({ bm, ddc = 0 }) => Number.isInteger(ddc) && ddc >= 1 && ddc <= lines.length && bets.includes(bm / ddc),

  deal,

  read(board, { bm, ddc = 1 }: SpinRequest, { series }) {
    const scatters = findSymbol(board, scatter);
    // Each of the three middle reels needs a scatter; two on one reel don't make up for an empty
    // one. During a series this isn't asked, and every scatter adds a spin.
    const starts = seriesOnReels.every((reel) => scatters.some((cell) => cell.reel === reel));
    return {
      board,
      wins: lineWins(board, { lines, wild, pays }, ddc, bm / ddc),
      freeSpins: series ? scatters.length : starts ? seriesLength : 0,
      jackpot: findSymbol(board, jackpot).length >= 3,
    };
  },

  cases: {
    'no win': { fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 },
    'small win': { fits: (outcome, ratio) => isPlain(outcome) && ratio > 0 && ratio < 3 },
    'medium win': {
      deal: dealWith(3, [0, 1, 2, 3]),
      // The upper bound is open, as `big win` starts at 15, so no outcome fits both.
      fits: (outcome, ratio) => isPlain(outcome) && ratio >= 5 && ratio < 15,
    },
    'big win': { deal: dealWith(3, [0, 1, 2, 3, 4]), fits: (outcome, ratio) => isPlain(outcome) && ratio >= 15 },
    'free spins': { deal: dealWith(scatter, seriesOnReels), fits: ({ freeSpins }) => freeSpins > 0 },
    jackpot: { deal: dealWith(jackpot, [1, 2, 3]), fits: (outcome) => outcome.jackpot },
  },

  extras({ board, wins }, player) {
    // Beasts in a winning line fill the meter of the bonus game, and put some of their win aside for it.
    const won = wins.filter(({ sbid }) => beasts.includes(sbid)).reduce((sum, { wcoin }) => sum + wcoin, 0);
    // Without a beast win the meter stands still, however many beasts lie on the board. With one,
    // beasts off the line count too: a meter at 95 and 8 beasts gives 100, not 103. A win of 120
    // puts 3 coins aside, as 2.4 is rounded up.
    if (won > 0) {
      const found = board.flat().filter((symbol) => beasts.includes(symbol)).length;
      player.bonusPoints = Math.min(bonusPoints, player.bonusPoints + found);
      player.bonusCoins += Math.ceil(won / 50);
    }
    return {};
  },
};
