import { expect, test } from 'vitest';
import { lineWins } from './lineWins.ts';

const rules = {
  lines: [
    [1, 1, 1, 1, 1],
    [2, 1, 2, 1, 2],
  ],
  wild: 1,
  pays: { 1: [0, 0, 50, 200, 1000], 5: [0, 0, 10, 20, 30], 9: [0, 2, 4, 8, 16] },
};

const win = (sbid: number, wcoin: number, id = 1) => ({ sbid, wcoin, id });

test.each([
  ['three from the left', ['5,0', '5,0', '5,0', '9,0', '5,0'], [win(5, 20)]],
  ['not from the second reel', ['9,0', '5,0', '5,0', '5,0', '5,0'], []],
  ['wilds stand for the symbol, first ones too', ['1,0', '5,0', '1,0', '5,0', '9,0'], [win(5, 40)]],
  ['wilds by themselves when they are worth more', ['1,0', '1,0', '1,0', '5,0', '9,0'], [win(1, 100)]],
  ['each line for itself', ['9,9', '9,0', '9,9', '0,0', '0,0'], [win(9, 8), win(9, 8, 2)]],
  ['a symbol without a prize', ['7,0', '7,0', '7,0', '7,0', '7,0'], []],
])('a line pays: %s', (_what, reels, expected) => {
  const board = reels.map((reel) => reel.split(',').map(Number));
  expect(lineWins(board, rules, 2, 2)).toEqual(expected);
  expect(lineWins(board, rules, 1, 2)).toEqual(expected.filter(({ id }) => id === 1));
});
