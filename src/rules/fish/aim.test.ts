import { expect, test } from 'vitest';
import { boxesAlong, fan } from './aim.ts';

const degrees = (headings: number[]): number[] => headings.map((heading) => Math.round((heading * 180) / Math.PI));

test('a fan opens around the aim, a little to the left', () => {
  expect(degrees(fan(5, 0))).toEqual([-45, -27, -9, 9, 27]);
  expect(degrees(fan(1, Math.PI / 2))).toEqual([45]);
});

test('the boxes of a ray follow its heading', () => {
  const row = { aside: -50, ahead: -100, step: 100, count: 12, width: 250, height: 100 };
  const up = boxesAlong(640, 720, 0, row);
  expect(up[0]).toEqual({ x: 465, y: 770, width: 250, height: 100 });
  expect(up.at(-1)!.y).toBe(720 - 1000 - 50);
  const [first, second] = boxesAlong(640, 360, Math.PI / 2, row);
  expect([first!.x, first!.y].map(Math.round)).toEqual([640 - 100 - 125, 360 - 50 - 50]);
  expect(second!.x - first!.x).toBeCloseTo(100);
});
