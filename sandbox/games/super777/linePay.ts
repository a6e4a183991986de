import { CHERRY, countOf, SHIP } from '../../../src/rules/slots/super777.ts';
import { DOUBLE_BAR, pays, SINGLE_BAR, TRIPLE_BAR } from './tuning.ts';

const BARS = [TRIPLE_BAR, DOUBLE_BAR, SINGLE_BAR];

/** The best win of a line's three symbols, in coins for each coin bet on it. Their order doesn't matter. */
export function linePay(symbols: readonly number[]): { symbol: number; pay: number } | undefined {
  const symbol = symbols.find((shown) => shown !== SHIP) ?? SHIP;
  const [ships, cherries] = [countOf(symbols, SHIP), countOf(symbols, CHERRY)];
  const three = pays.three[symbol];
  if (three && symbols.every((shown) => shown === symbol || shown === SHIP)) return { symbol, pay: three };
  if (symbols.every((shown) => BARS.includes(shown))) return { symbol, pay: pays.mixedBars };
  if (ships + cherries === 2) return { symbol: cherries > 0 ? CHERRY : SHIP, pay: pays.pair };
  if (cherries === 1) return { symbol: CHERRY, pay: pays.cherry };
  return ships === 1 ? { symbol: SHIP, pay: pays.ship } : undefined;
}
