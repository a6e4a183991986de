/*
 * Checks the forecasts for the derived roads and the layout of the big road, with each streak
 * history written as a string of B and P.
 */
import { expect, test } from 'vitest';
import { asksOf, cellsOf } from './roads.ts';
import type { RoadColour } from './roads.ts';

const [RED, BLUE] = [1, 2] as const;
const marks = (text: string): RoadColour[] => text.split('').map((side) => (side === 'B' ? RED : BLUE));

// After BP, another P gives the columns 1 and 2; the new length 2 is one more than the column
// before, hence blue. Marks that cannot be drawn come back as undefined, which toEqual treats as
// absent.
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

/** Where the marks lie on the big road, each as its column and row. */
const placesOf = (text: string): string[] => cellsOf(marks(text)).map(({ column, row }) => `${column},${row}`);

test('a long streak turns right at the bottom, and the next one above its tail', () => {
  const places = placesOf(`${'B'.repeat(8)}${'P'.repeat(7)}B`);
  expect(places.slice(5, 9)).toEqual(['0,5', '1,5', '2,5', '1,0']);
  // The first streak's tail holds 1,5, so the second turns at row 4; column 2 is still free at the
  // top.
  expect(places.slice(12)).toEqual(['1,4', '2,4', '3,4', '2,0']);
});

test('a streak that has turned right stays in its row, also where the tail below it ends', () =>
  expect(placesOf(`${'B'.repeat(7)}${'P'.repeat(7)}`).slice(-3)).toEqual(['1,4', '2,4', '3,4']));
