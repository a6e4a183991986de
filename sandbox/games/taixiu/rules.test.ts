/*
 * Checks the rules from two sides: which bets given throws hit, and what every bet returns on
 * average.
 */
import { expect, test } from 'vitest';
import { BETS, FACES } from '../../../src/rules/betting/taixiu.ts';
import { hitsOf, netOf } from './rules.ts';

// The lists are compared in order, so they must follow the order of the bet table.
test.each([
  { dice: [4, 4, 4], hits: [4, 30, 39, 45, 50] },
  { dice: [2, 5, 2], hits: [2, 5, 14, 27, 37, 48, 51, 225] },
  { dice: [3, 5, 6], hits: [3, 5, 6, 17, 18, 21, 32, 49, 52, 356, 2356, 3456] },
])('the dice $dice hit exactly their bets', ({ dice, hits }) => {
  expect(hitsOf(dice)).toEqual(hits);
});

test('every bet pays back between 83 and 98 percent', () => {
  const throws = FACES.flatMap((a) => FACES.flatMap((b) => FACES.map((c) => [a, b, c])));
  for (const betId of BETS.keys()) {
    // A lost coin adds 1 - 1 = 0 and a win at 5 to 1 adds 6; the sum is divided by all 216 equally
    // likely throws.
    const payback = throws.reduce((sum, dice) => sum + 1 + netOf({ betId, coin: 1 }, dice), 0) / throws.length;
    expect(payback, `bet ${betId}`).toBeGreaterThan(0.83);
    expect(payback, `bet ${betId}`).toBeLessThan(0.98);
  }
});
