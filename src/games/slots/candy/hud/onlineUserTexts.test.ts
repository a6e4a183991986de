import { expect, test } from 'vitest';
import { bubbleText, shortCoins } from './onlineUserTexts.ts';

test('coins are shortened to thousands and millions', () => {
  expect([1000, 1001, 999_999, 1_000_000, 2_345_678].map(shortCoins)).toEqual(['', '1k', '999k', '1.00M', '2.35M']);
});

test.each([
  [12, [12]],
  [30, [12, 12, 6]],
  [62, [12, 12, 12, 12, 12]],
  [70, [12, 12, 12, 12]],
])('a line of %i letters without a blank is broken into %j', (length, pieces) => {
  const shown = bubbleText('a'.repeat(length)).trim().split(' ');
  expect(shown.map((piece) => piece.length)).toEqual(pieces);
});

test('a long line with blanks is cut after 64 letters', () => {
  expect(bubbleText('word '.repeat(14))).toBe(`${'word '.repeat(12)}word...`);
});

test('a Khmer line is not broken inside a syllable', () => {
  expect(bubbleText('សួស្តីអ្នកទាំងអស់គ្នា')).toBe('សួស្តីអ្នកទាំងអស់គ្នា');
});
