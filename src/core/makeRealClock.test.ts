import { afterEach, expect, test, vi } from 'vitest';
import { makeRealClock } from './makeRealClock.ts';

const HOUR = 3_600_000;
afterEach(() => void vi.useRealTimers());

test.each([
  ['the clock is set forward', { date: HOUR }, 1],
  ['the clock is set back', { date: -HOUR }, 1],
  ['it sleeps', { isHidden: true, date: 60_000 }, 61],
  ['it sleeps, and the clock is set back', { isHidden: true, date: -HOUR, steady: 60_000 }, 61],
])('a second on a phone counts right when %s', (_, { isHidden = false, date, steady = 0 }: Pause, seconds) => {
  vi.useFakeTimers();
  const page = Object.assign(new EventTarget(), { hidden: false });
  vi.stubGlobal('document', page);
  const show = (isShown: boolean): void => {
    page.hidden = !isShown;
    page.dispatchEvent(new Event('visibilitychange'));
  };
  const read = makeRealClock(5);
  vi.advanceTimersByTime(500);
  if (isHidden) show(false);
  // The phone itself tells no time while it sleeps.
  vi.setSystemTime(Date.now() + date);
  const now = performance.now();
  vi.spyOn(performance, 'now').mockImplementation(() => now + steady + extra);
  let extra = 0;
  if (isHidden) show(true);
  extra = 500;
  expect(read()).toBeCloseTo(5 + seconds);
});

interface Pause {
  isHidden?: boolean;
  /** Milliseconds by which each of the page's clocks moves on. */
  date: number;
  steady?: number;
}
