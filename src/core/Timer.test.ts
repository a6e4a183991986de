import { gsap } from 'gsap';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Timer } from './Timer.ts';

let now = 0;
const advance = (seconds: number): void => {
  for (const end = now + seconds; now < end - 1e-6;) gsap.updateRoot((now += 0.05));
};

beforeEach(() => {
  gsap.ticker.remove(gsap.updateRoot);
  now = gsap.ticker.time + 100;
  gsap.updateRoot(now);
});
afterEach(() => gsap.globalTimeline.clear());

test('a counted timer ticks and completes, then can start again', () => {
  const log: string[] = [];
  const timer: Timer = new Timer(
    1000,
    3,
    () => log.push(`${timer.counterPass} ${timer.running}`),
    () => log.push(`done ${timer.running}`),
  );
  timer.Start();
  advance(2.5);
  timer.Start();
  expect(log).toEqual(['1 true', '2 true']);
  advance(5);
  expect(log).toEqual(['1 true', '2 true', '3 true', 'done false']);
  expect(timer.counterPass).toBe(0);
  timer.Start();
  advance(1.2);
  expect(log.at(-1)).toBe('1 true');
});

test('a new interval keeps the count, and stopping inside a callback holds', () => {
  let ticks = 0;
  const timer: Timer = new Timer(1000, 0, () => {
    if (++ticks === 3) timer.Stop();
  });
  timer.Start();
  advance(1.5);
  timer.Interval = 500;
  advance(0.4);
  expect(ticks).toBe(1);
  advance(0.2);
  expect([ticks, timer.counterPass]).toEqual([2, 2]);
  advance(5);
  expect([ticks, timer.running]).toEqual([3, false]);
});
