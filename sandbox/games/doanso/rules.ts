import type { Bet } from '../../../src/net/protocol/betting.ts';
import {
  DEFAULT_EVEN_ODD_RATE,
  drawSeconds,
  isCellKind,
  isDigitKind,
  isPickKind,
  isValidPlace,
  Kind,
  multiplierOf,
  netResult,
  NO_NUMBER,
  NUMBERS,
} from '../../../src/rules/betting/doanso.ts';
import type { BetPlace, RoundRules } from '../../gameServer/betting/RoundRules.ts';
import type { Random } from '../../Random.ts';
import { ALL_NUMBERS, BALLS, drawOrdered, fairDraw } from './outcomes.ts';

export const limits = { min: 100, max: 1_000_000 };
export const evenOddRate = DEFAULT_EVEN_ODD_RATE;

/** From the last ball to the next round. */
const PAUSE_SECONDS = 8;
/** Simulated players like single numbers best. */
const FAVOURITE_KINDS = [...Object.values(Kind), ...Array.from({ length: 7 }, () => Kind.ONE)];

function simulatedBet(random: Random): BetPlace {
  const betId = random.pick(FAVOURITE_KINDS);
  if (isCellKind(betId)) return { betId, numbers: [NO_NUMBER] };
  if (isPickKind(betId)) return { betId, numbers: random.shuffle(ALL_NUMBERS).slice(0, betId) };
  return { betId, numbers: [random.between(0, isDigitKind(betId) ? 9 : NUMBERS - 1)] };
}

const mostWin = ({ betId, coin }: Bet): number =>
  coin * (multiplierOf(betId, evenOddRate) * (betId === Kind.ONE ? BALLS : 1) - 1);

/** A result is the list of drawn numbers, the special one last. */
export const doanSoRules: RoundRules<number[]> = {
  ranges: [{ brid: 1, brmc: limits.min, brxc: limits.max, brn: '' }],
  bettingSeconds: 30,
  closedSeconds: 1,
  pauseSeconds: (drawn) => drawSeconds(drawn.length) + PAUSE_SECONDS,

  draw: (random, order, bets) => (order === undefined ? fairDraw(random) : drawOrdered(random, order, bets)),
  dependsOnBets: (order) => typeof order === 'string',
  describe: (drawn) => drawn.join(','),

  isValid: isValidPlace,
  net: (bets, drawn) => netResult(bets, drawn, evenOddRate),
  mostWin,
  simulatedCrowd: { mostBets: 24, stakes: [1, 5, 10, 50, 100] },
  simulatedBet,
};
