/*
 * Checks where a flier ends up and which way it heads after a distance that makes it bounce once
 * or twice.
 */
import { expect, test } from 'vitest';
import { fly } from './flight.ts';

const field = { left: 0, right: 1280, bottom: 720 };

test.each([
  ['up and back again', { x: 640, y: 400, heading: 0 }, 600, { x: 640, y: 200, heading: -Math.PI }],
  [
    'off the right edge',
    { x: 1180, y: 400, heading: Math.PI / 4 },
    200 * Math.SQRT2,
    { x: 1180, y: 200, heading: -Math.PI / 4 },
  ],
  [
    'off the top',
    { x: 200, y: 100, heading: Math.PI / 4 },
    200 * Math.SQRT2,
    { x: 400, y: 100, heading: (3 * Math.PI) / 4 },
  ],
  [
    'out of a corner',
    { x: 1180, y: 100, heading: Math.PI / 4 },
    200 * Math.SQRT2,
    { x: 1180, y: 100, heading: (-3 * Math.PI) / 4 },
  ],
])('a bullet flies %s', (_, flier, distance, after) => {
  // The flier from the table row is changed in place, so the checks below read the same object.
  fly(flier, distance, field);
  expect(flier.x).toBeCloseTo(after.x);
  expect(flier.y).toBeCloseTo(after.y);
  // Sine and cosine compare the direction itself, so headings a whole turn apart count as equal.
  expect(Math.sin(flier.heading)).toBeCloseTo(Math.sin(after.heading));
  expect(Math.cos(flier.heading)).toBeCloseTo(Math.cos(after.heading));
});
