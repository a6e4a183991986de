import { expect, test } from 'vitest';
import { Track, wrapped } from './paths.ts';

const at = (track: Track, share: number) => {
  const place = { x: 0, y: 0, rotation: 0 };
  track.at(share, place);
  return place;
};

test('a curve through points passes them all at an even speed', () => {
  const track = new Track().through([
    { x: 0, y: 0 },
    { x: 300, y: 0 },
    { x: 1200, y: 0 },
  ]);
  expect(track.length).toBeCloseTo(1200, 0);
  for (const share of [0, 0.25, 0.5, 1]) expect(at(track, share).x).toBeCloseTo(1200 * share, -0.5);
  expect(at(track, 0.5).rotation).toBeCloseTo(0, 5);
});

test('a quadratic chain bends towards its middle points, and repeated points add no time', () => {
  const bent = new Track().quadratic([
    { x: 0, y: 0 },
    { x: 100, y: 200 },
    { x: 200, y: 0 },
  ]);
  expect(at(bent, 0.5)).toMatchObject({ x: expect.closeTo(100, 0), y: expect.closeTo(100, 0) });

  const middle = Array.from({ length: 11 }, () => ({ x: 100, y: 0 }));
  const legs = new Track().quadratic([{ x: 0, y: 0 }, ...middle, { x: 100, y: 100 }]);
  expect(legs.length).toBeCloseTo(200, 1);
  expect(at(legs, 0.25)).toMatchObject({ x: expect.closeTo(50, 0), y: 0 });
});

test('a fish that turns round looks the shorter way', () => {
  const track = new Track().through([
    { x: 400, y: 0 },
    { x: 0, y: 5 },
    { x: 400, y: 10 },
    { x: 0, y: 15 },
  ]);
  for (let share = 0; share <= 1; share += 0.01)
    expect(Math.abs(at(track, share).rotation)).toBeLessThanOrEqual(Math.PI);
});

test('a fish that swims to the left in waves never looks to the right', () => {
  const waves = Array.from({ length: 9 }, (_, index) => ({ x: 800 - 100 * index, y: 10 * (index % 2) }));
  const track = new Track().through(waves);
  for (let share = 0; share <= 1; share += 0.001) expect(Math.cos(at(track, share).rotation)).toBeLessThan(-0.8);
});

test.each([4, -4, 1e30, Infinity, NaN])('the angle %d is wrapped to half a turn at most', (angle) => {
  expect(Math.abs(wrapped(angle))).toBeLessThanOrEqual(Math.PI);
});
