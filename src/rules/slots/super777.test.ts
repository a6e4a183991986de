import { expect, test } from 'vitest';
import { boardFromTexts } from './board.ts';
import { checkMatchingScroll, resultIcons } from './super777.ts';

test.each([
  ['3,0,3', '3,3'],
  ['3,5,3', '3,5,3'],
  ['3,1,3', '3,1,3'],
  ['3,1,1', '1,3'],
  ['2,3,7', '3'],
  ['0,3,0', '3'],
  ['3,7,7', '3,7,7'],
  ['1,4,6', '1'],
  ['1,1,4', '1,1,4'],
  ['3,4,5', '3,4,5'],
  ['0,0,0', '0,0,0'],
  ['7,7,7', '7,7,7'],
])('the result box shows the line %s as %s', (line, icons) => {
  expect(resultIcons(line.split(',').map(Number)).join()).toBe(icons);
});

test.each([
  ['sevens in the top row', '4,0,6 4,0,7 0,8,0', true],
  ['cherries on a diagonal', '6,0,3 0,3,0 0,8,0', true],
  ['sevens on no line', '0,4,0 4,0,7 0,8,0', false],
  ['bars', '0,6,0 0,6,0 0,8,0', false],
  ['ships', '0,1,0 0,1,0 0,8,0', false],
  ['a scatter on each reel', '2,0,6 7,0,2 0,8,0', true],
  ['two bonus symbols on one reel', '0,6,0 9,0,9 0,8,0', true],
  ['three bonus symbols that end on the last reel', '0,9,0 0,6,0 9,0,9', true],
])('whether %s promise a win', (_, reels, isPromising) => {
  expect(checkMatchingScroll(boardFromTexts(reels.split(' ')))).toBe(isPromising);
});
