import type { BetKind, TaiXiuBet } from '../../../src/rules/betting/taixiu.ts';

/** What a hit pays to one, as the board's pictures print it. A single pays this for each die that shows its face. */
export const ODDS: Record<Exclude<BetKind, 'total'>, number> = {
  single: 1,
  twoFaces: 5,
  double: 11,
  triple: 190,
  small: 1,
  big: 1,
  anyTriple: 32,
  odd: 1,
  even: 1,
  pairAndSingle: 60,
  threeFaces: 30,
  fourFaces: 7,
};

/** For the totals 4 to 10, and in the same order for 17 down to 11. */
const TOTAL_ODDS = [62, 31, 18, 12, 8, 7, 6];

export const oddsOfTotal = (total: number): number => TOTAL_ODDS[Math.min(total - 4, 17 - total)]!;

export const oddsOf = ({ kind, total = 0 }: TaiXiuBet): number => (kind === 'total' ? oddsOfTotal(total) : ODDS[kind]);
