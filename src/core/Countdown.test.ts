import { expect, test } from 'vitest';
import { SimulatedClock } from '../../test/SimulatedClock.ts';
import { Countdown } from './Countdown.ts';

test('a countdown goes on with the seconds that are left after a stall, whether it began before or in it', () => {
  const clock = new SimulatedClock();
  const seen: (number | string)[] = [];
  const countdown = new Countdown(
    (left) => seen.push(left),
    () => seen.push('end'),
  );
  const pass = (seconds: number): void => {
    for (let frame = 0; frame < seconds * 20; frame++) clock.advance(0.05);
  };
  countdown.start(10);
  pass(1.5);
  clock.advance(7);
  pass(1.5);
  expect(seen.splice(0)).toEqual([10, 9, 2, 1, 0, 'end']);
  clock.stall(5);
  countdown.start(3);
  pass(2.5);
  expect(seen.splice(0)).toEqual([3, 2, 1]);
  countdown.stop();
  pass(2);
  expect([seen, countdown.isRunning]).toEqual([[], false]);
  // Whoever waits for its end is called a second later at the earliest.
  countdown.start(0);
  expect(seen.splice(0)).toEqual([1]);
  pass(1.5);
  expect(seen).toEqual([0, 'end']);
});
