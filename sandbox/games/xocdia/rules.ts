import {
  BEADS,
  DEFAULT_PAY_RATE,
  Door,
  DOORS,
  isResult,
  netResult,
  winRate,
} from '../../../src/rules/betting/xocdia.ts';
import { bettingRanges } from '../../config/bettingRoom.ts';
import type { RoundRules } from '../../gameServer/betting/RoundRules.ts';

export const payRate = DEFAULT_PAY_RATE;

const NAMED_RESULTS: Record<string, number | undefined> = {
  fourWhite: 0,
  oneRed: 1,
  twoTwo: 2,
  oneWhite: 3,
  fourRed: 4,
};

/** Simulated players like even and odd best. */
const FAVOURITE_DOORS = [...DOORS, Door.CHAN, Door.CHAN, Door.LE, Door.LE];

/** A result is the number of red beads. An order gives that number or one of the names above. */
export const xocDiaRules: RoundRules<number> = {
  ranges: bettingRanges,
  bettingSeconds: 20,
  closedSeconds: 1,
  pauseSeconds: () => 10,

  draw(random, order) {
    if (order === undefined) return Array.from({ length: BEADS }).filter(() => random.chance(0.5)).length;
    const result = typeof order === 'string' ? NAMED_RESULTS[order] : Number(order);
    if (!isResult(result)) throw new Error(`Xoc Dia has no outcome ${JSON.stringify(order)}`);
    return result;
  },
  describe: String,

  isValid: ({ betId }) => DOORS.includes(betId),
  net: (bets, result) => netResult(bets, result, payRate),
  mostWin: ({ betId, coin }) => winRate(betId) * coin,
  simulatedCrowd: { mostBets: 16, stakes: [1, 5, 10, 50, 100] },
  simulatedBet: (random) => ({ betId: random.pick(FAVOURITE_DOORS) }),
};
