/*
 * Checks payouts, the ball at which a bet wins, bet validity, keys and draw timing against one
 * small draw whose last ball is the special number.
 */
import { expect, test } from 'vitest';
import { drawSeconds, isRed, isValidPlace, keyOf, Kind, netResult, NUMBERS, winsAtBall } from './doanso.ts';

/**
 * 12 and 40 are repeated to separate bets paid for each hit from those paid once.
 */
const DRAWN = [12, 40, 12, 40, 7, 36];

test.each([
  ['one number wins each time it is drawn', Kind.ONE, [12], 600],
  ['the special number also counts as a drawn one', Kind.ONE, [36], 250],
  ['two numbers win once, however often they come', Kind.TWO, [40, 12], 800],
  ['three numbers lose when one is missing', Kind.THREE, [12, 40, 8], -100],
  ['four numbers win together', Kind.FOUR, [7, 12, 36, 40], 8900],
  ['the first digit is that of the special number', Kind.HEAD, [3], 700],
  ['a digit does not win by being drawn', Kind.TAIL, [7], -100],
  ['the last digit is that of the special number', Kind.TAIL, [6], 700],
  ['a special bet loses on an ordinary ball', Kind.SPECIAL, [12], -100],
  ['a special bet wins on the last ball', Kind.SPECIAL, [36], 7900],
  ['36 is even', Kind.EVEN, [-1], 95],
  ['36 is not black', Kind.BLACK, [-1], -100],
])('%s', (_case, betId, numbers, net) => {
  // For 12 on one number, 350 percent times two hits returns 700, less the stake of 100: 600.
  expect(netResult([{ betId, numbers, coin: 100 }], DRAWN)).toBe(net);
});

test('a bet on several numbers wins at the ball that completes it', () => {
  const place = { betId: Kind.TWO, numbers: [40, 12] };
  // 12 first appears at index 0 and 40 at index 1, so the later of the two decides; the repeats at
  // 2 and 3 pay nothing.
  expect([...DRAWN.keys()].filter((index) => winsAtBall(place, DRAWN, index))).toEqual([1]);
});

test.each([
  [Kind.TWO, [5]],
  [Kind.TWO, [5, 5]],
  [Kind.HEAD, [10]],
  [Kind.ONE, [100]],
  [Kind.EVEN, [4]],
  [12, [1]],
])('kind %i on %j is no bet', (betId, numbers) => {
  expect(isValidPlace({ betId, numbers })).toBe(false);
});

test('different bets never share a key', () => {
  // Without a separator the last two would both read 2345. The number of a parity or colour bet is
  // left out of its key, so the second is just 10, against 1_0 for the first.
  const keys = [
    [1, 0],
    [10, -1],
    [2, 3, 45],
    [2, 34, 5],
  ].map(([betId, ...numbers]) => keyOf({ betId: betId!, numbers }));
  expect(new Set(keys).size).toBe(keys.length);
});

test('half of the numbers are red, and a full draw takes 19.16 seconds', () => {
  expect(Array.from({ length: NUMBERS }).filter((_, number) => isRed(number))).toHaveLength(50);
  // 27 * 0.1 + 26 * 0.56 + 1.9 = 19.16, compared loosely because the sum is in floating point.
  expect(drawSeconds(27)).toBeCloseTo(19.16);
});
