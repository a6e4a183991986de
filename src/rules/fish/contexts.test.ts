import { expect, test } from 'vitest';
import { planContext, wayInGroup } from './contexts.ts';
import type { FishGroup } from './contexts.ts';
import { Track } from './paths.ts';

const path = [
  { x: -100, y: 300 },
  { x: 640, y: 300 },
  { x: 1400, y: 300 },
];
const group = (quantity: number, time = 0): FishGroup => ({ fishType: 1, quantity, time, path });

test('ids count down from the highest one, and a late joiner gets the remaining groups earlier', () => {
  const context = { contextID: 1, fishes: [group(1), group(5, 2000), group(60, 5000)] };
  const plan = (elapsed: number): number[][] =>
    planContext(context, 1000, elapsed).map(({ firstId, delay }) => [firstId, delay]);
  expect(plan(0)).toEqual([
    [935, 0],
    [936, 2],
    [941, 5],
  ]);
  expect(plan(1500)).toEqual([[941, 2.5]]);
  expect(plan(4000)).toEqual([]);
});

test('a small group keeps its ring, a large one turns a loop one after another', () => {
  const place = { x: 0, y: 0, rotation: 0 };
  const at = (quantity: number, index: number, share: number): number[] => {
    new Track().quadratic(wayInGroup(group(quantity), index, () => 0)).at(share, place);
    return [Math.round(place.x), Math.round(place.y)];
  };
  expect([at(4, 0, 1), at(4, 1, 1), at(1, 0, 1)]).toEqual([
    [1452, 300],
    [1410, 342],
    [1400, 300],
  ]);
  expect([at(50, 0, 0), at(50, 3, 0)]).toEqual([
    [-100, 300],
    [-250, 150],
  ]);
  const lowest = Math.max(...Array.from({ length: 100 }, (_, i) => at(50, 0, i / 100)[1]!));
  expect(lowest).toBeGreaterThan(600);
});
