import { expect, test } from 'vitest';
import { waysWins } from './waysWins.ts';

const rules = { wild: 1, scatter: 2, pays: { 1: [0, 0, 50], 2: [0, 0, 5, 10], 9: [0, 2, 4, 8] } };

test.each([
  ['every way counts', ['9,9', '9,0', '9,9', '0,0'], [{ sbid: 9, wcoin: 4 * 4 }]],
  ['a wild stands for a symbol, but not on the first reel', ['9,1', '1,0', '0,0', '9,9'], [{ sbid: 9, wcoin: 2 }]],
  ['scatters pay wherever they lie', ['2,0', '0,0', '2,2', '0,2'], [{ sbid: 2, wcoin: 5 * 2 }]],
  ['wilds alone are no scatters', ['0,0', '1,1', '1,0', '1,0'], []],
])('wins on all ways: %s', (_what, reels, expected) => {
  const board = reels.map((reel) => reel.split(',').map(Number));
  expect(waysWins(board, rules, 1)).toEqual(expected);
});
