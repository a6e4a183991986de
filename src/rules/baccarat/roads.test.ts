import { expect, test } from 'vitest';
import { asksOf, cellsOf } from './roads.ts';
import type { RoadColour } from './roads.ts';

const [RED, BLUE] = [1, 2] as const;
const marks = (text: string): RoadColour[] => text.split('').map((side) => (side === 'B' ? RED : BLUE));

test.each([
  ['B', {}, {}],
  ['BP', { bigEyeRoad: BLUE }, { bigEyeRoad: RED }],
  ['BBBP', { bigEyeRoad: RED }, { bigEyeRoad: BLUE }],
  ['BBPP', { bigEyeRoad: BLUE }, { bigEyeRoad: RED }],
  [
    'BPPBBBP',
    { bigEyeRoad: RED, smallRoad: RED, cockroachRoad: BLUE },
    { bigEyeRoad: BLUE, smallRoad: BLUE, cockroachRoad: RED },
  ],
])('after %s, the questions tell what each side would add to the roads', (text, player, banker) =>
  expect(asksOf(marks(text))).toEqual({ player, banker }),
);

test('a long streak turns right at the bottom, and the next one above its tail', () => {
  const cells = cellsOf(marks(`${'B'.repeat(8)}${'P'.repeat(7)}B`)).map(({ column, row }) => `${column},${row}`);
  expect(cells.slice(5, 9)).toEqual(['0,5', '1,5', '2,5', '1,0']);
  expect(cells.slice(12)).toEqual(['1,4', '2,4', '3,4', '2,0']);
});
