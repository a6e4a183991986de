import { expect, test } from 'vitest';
import { SimulatedClock } from '../../test/SimulatedClock.ts';
import { noticeSleep, now, recentSleep, wokeAt } from './clock.ts';

test('a hidden page is awake while it gets messages, and has slept when they have stopped as well', () => {
  const clock = new SimulatedClock();
  clock.advance(1);
  const shown = now();
  for (let second = 0; second < 30; second++) {
    clock.stall(1);
    noticeSleep();
  }
  expect([recentSleep(), wokeAt() < shown]).toEqual([undefined, true]);
  clock.stall(60);
  // Who taps may be faster than the first frame.
  const woke = wokeAt();
  expect(woke).toBe(now());
  clock.advance(0.02);
  expect([recentSleep()?.length, wokeAt()]).toEqual([60, woke]);
});
