import { expect, test } from 'vitest';
import { bossGunPlaces } from './panelPlaces.ts';

/** The left edge of a button that stands right above the seat's middle. */
const MIDDLE = -48;

test.each([2, 3, 4, 5, 6, 7])(
  '%i boss guns stand apart from each other, and evenly on both sides of the seat',
  (count) => {
    for (const edge of ['bottom', 'top'] as const) {
      const places = bossGunPlaces(count, edge);
      const distances = places.flatMap((one, i) =>
        places.slice(i + 1).map(({ x, y }) => Math.hypot(x - one.x, y - one.y)),
      );
      expect(Math.min(...distances), edge).toBeGreaterThan(75);
      const sides = places.map(({ x }) => x - MIDDLE).toSorted((a, b) => a - b);
      // A top seat's pictures are 2 pixels off.
      for (const [i, x] of sides.entries()) expect(Math.abs(x + sides.at(-1 - i)!), edge).toBeLessThan(5);
    }
  },
);
