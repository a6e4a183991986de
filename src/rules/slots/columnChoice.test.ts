import { expect, test } from 'vitest';
import { boardFromTexts } from './board.ts';
import { winningCells } from './columnChoice.ts';

test.each([
  { name: 'a symbol in a shaded cell ends the win', columns: 1, reels: '9,9,5 9,6,7 5,9,6 5,9,6 5,9,6', counts: [2] },
  {
    name: 'the same symbol counts in a chosen column',
    columns: 2,
    reels: '9,9,5 9,6,7 5,9,6 9,5,6 5,9,6',
    counts: [2, 1, 1],
  },
  { name: 'symbols 1, 2 and 3 are wild', columns: 5, reels: '9,5,6 1,5,6 5,2,9 5,6,3 5,6,7', counts: [1, 1, 2, 1] },
  { name: 'a win must begin on the first reel', columns: 5, reels: '5,6,7 9,9,9 9,9,9 9,9,9 9,9,9', counts: [] },
])('$name', ({ columns, reels, counts }) => {
  const cells = winningCells(boardFromTexts(reels.split(' ')), columns, 9);
  expect(cells.map(({ length }) => length)).toEqual(counts);
});
