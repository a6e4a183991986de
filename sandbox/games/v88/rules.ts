import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { SentBy, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { v88Wire } from '../../../src/net/protocol/v88.ts';
import { findSymbol } from '../../../src/rules/slots/board.ts';
import { FREE_SPIN_AWARDS, GONG, gongReels, PATTERN_REELS, WILD } from '../../../src/rules/slots/gongs.ts';
import { highSymbolsOf, LOW_SYMBOLS } from '../../../src/rules/slots/symbolBet.ts';
import { waysWins } from '../../../src/rules/slots/waysWins.ts';
import { winLimits } from '../../config/slotWins.ts';
import { fixed, winCases } from '../../gameServer/slots/cases.ts';
import type { CoinPickRules } from '../../gameServer/slots/CoinPickTable.ts';
import type { Outcome } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';

export const BASE_BETS = [100, 200, 500, 1000, 2000, 5000, 10_000, 20_000];
/** What the five bet items multiply the base bet by. */
export const ITEM_RATES = [8, 18, 38, 68, 88];
export const BONUS_POINTS = 40;
export const BONUS_RATES = [10, 6, 4, 3, 2];

const JACKPOT = 100;
const REELS = [0, 1, 2, 3, 4];
/** The share of the stake that each wild adds to the bonus money. */
const WILD_SHARE = 0.08;

/** For each way over 1 to 5 reels. */
export const PAYS: Record<string, number[]> = {
  6: [0, 0, 20, 40, 100],
  7: [0, 0, 20, 40, 100],
  8: [0, 0, 20, 45, 110],
  9: [0, 0, 20, 45, 110],
  10: [0, 0, 22, 50, 120],
  11: [0, 0, 22, 50, 120],
  13: [0, 0, 24, 55, 130],
  14: [0, 0, 24, 55, 130],
  15: [0, 0, 25, 60, 140],
  16: [0, 0, 25, 60, 140],
  17: [0, 0, 26, 65, 150],
  18: [0, 0, 28, 70, 160],
  19: [0, 0, 30, 75, 180],
  20: [0, 0, 35, 88, 200],
};
/** For each bet item, the coins of the stake for which the pays hold. Better symbols cost more. */
const PAY_UNITS = [32.4, 33.4, 34.6, 36.7, 53.2];

const stakeOf = ({ bm, ddc = 1 }: SpinRequest): number => bm * ITEM_RATES[ddc - 1]!;

/** What the pays are multiplied by. */
export const coinsPerPay = (request: SpinRequest): number =>
  Math.round(stakeOf(request) / PAY_UNITS[(request.ddc ?? 1) - 1]!);

function dealReel(random: Random, reel: number, pool: readonly number[], isFree: boolean): number[] {
  const symbols = [random.pick(pool), random.pick(pool), random.pick(pool)];
  const put = (symbol: number, chance: number): void => {
    if (random.chance(chance)) symbols[random.between(0, 2)] = symbol;
  };
  if (reel > 0) put(WILD, 0.12);
  if (isFree) return symbols;
  put(GONG, 0.13);
  put(JACKPOT, 0.012);
  return symbols;
}

const fiveFreeSpins = fixed('6,2,7', '8,9,1', '2,11,17', '7,8,6', '9,10,11');

interface V88Outcome extends Outcome {
  /** Free spins don't feed the meter. */
  isFree?: boolean;
}

export type SentByV88 = SentBy<typeof v88Wire>;

export const rules: CoinPickRules<SentByV88> = {
  gameId: GameId.V88,
  wire: v88Wire,
  jackpots: {
    stakes: [800, 8000, 40_000, 200_000],
    amounts: [80_000, 800_000, 4_000_000, 20_000_000],
    levels: [0, 0, 0, 3],
  },
  bonusPoints: BONUS_POINTS,
  bonusRates: BONUS_RATES,
  stakeOf,

  isBet: ({ bm, ddc = 0 }) => BASE_BETS.includes(bm) && ITEM_RATES[ddc - 1] !== undefined,

  deal(random, { series }, { ddc = 1 }) {
    const pool = [...(series ? [] : LOW_SYMBOLS), ...highSymbolsOf(ddc)];
    return REELS.map((reel) => dealReel(random, reel, pool, series !== undefined));
  },

  read(board, request, { series }): V88Outcome {
    return {
      board,
      isFree: series !== undefined,
      wins: waysWins(board, { wild: WILD, scatter: GONG, pays: PAYS }, coinsPerPay(request)),
      freeSpins: series ? 0 : (FREE_SPIN_AWARDS[gongReels(board) - PATTERN_REELS] ?? 0),
      jackpot: findSymbol(board, JACKPOT).length >= 3,
    };
  },

  cases: {
    ...winCases(winLimits),
    'three wins': fixed('6,9,17', '17,6,9', '9,17,6', '17,7,8', '10,11,7'),
    jackpot: fixed('6,100,7', '8,9,10', '100,11,17', '7,8,6', '9,10,100'),
    gongs: fixed('6,2,7', '2,9,10', '8,11,17', '7,8,2', '9,2,11'),
    wilds: fixed('6,17,7', '8,1,10', '17,11,9', '1,8,10', '9,10,1'),
    'free spins': fiveFreeSpins,
    'free spins 10': fixed('6,2,7', '8,9,2', '2,11,17', '7,1,6', '9,10,11'),
    'free spins 50': fixed('6,2,7', '8,9,2', '2,11,17', '7,1,6', '9,2,11'),
    'big win and free spins': fixed('17,2,17', '17,17,1', '2,17,17', '17,17,6', '9,10,11'),
    // The table fills the meter for these two.
    bonus: fixed('6,2,7', '8,9,10', '8,11,17', '7,1,2', '9,10,11'),
    'bonus and free spins': fiveFreeSpins,
  },

  extras({ board, isFree }: V88Outcome, player, request) {
    if (isFree) return {};
    player.bonusPoints = Math.min(BONUS_POINTS, player.bonusPoints + findSymbol(board, GONG).length);
    player.bonusCoins += findSymbol(board, WILD).length * Math.round(stakeOf(request) * WILD_SHARE);
    return {};
  },
};
