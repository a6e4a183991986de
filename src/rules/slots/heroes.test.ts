import { expect, test } from 'vitest';
import { boardFromTexts, findSymbol } from './board.ts';
import { heroStacks } from './heroes.ts';

test.each([
  ['three whole reels give six cells and three', ['3,3,3', '3,3,3', '3,3,3'], ['6 at 0,0', '3 at 2,0']],
  ['whole reels of different heroes stay apart', ['3,3,3', '4,4,4'], ['3 at 0,0', '3 at 1,0']],
  ['pairs merge at the top and at the bottom', ['5,5,9', '9,4,4'], ['2 at 0,0', '2 at 1,1']],
  ['a wild between two heroes keeps them apart', ['3,1,3'], []],
  ['other symbols do not merge', ['9,9,9'], []],
])('heroes join: %s', (_, reels, expected) => {
  const board = boardFromTexts(reels);
  const everyCell = [1, 3, 4, 5, 9].flatMap((symbol) => findSymbol(board, symbol));
  expect(heroStacks(board, everyCell).map(({ size, reel, row }) => `${size} at ${reel},${row}`)).toEqual(expected);
});

test('a hero outside the winning lines is left out of the stack', () => {
  const winning = [0, 1].map((row) => ({ reel: 0, row }));
  expect(heroStacks([[4, 4, 4]], winning)).toEqual([{ hero: 4, size: 2, reel: 0, row: 0 }]);
});
