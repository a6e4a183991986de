import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { noticeSleep, passFrame, useClock } from '../../../core/clock.ts';
import { LateNews } from './LateNews.ts';

beforeEach(() => {
  vi.useFakeTimers();
  useClock(() => performance.now() / 1000);
});
afterEach(() => void vi.useRealTimers());

test.each(['the news', 'a frame'])(
  "after a sleep each message's age follows from its turn, also when %s comes first",
  (first) => {
    const late = new LateNews();
    const ages: number[] = [];
    const hear = (): void => {
      noticeSleep();
      late.take(() => void ages.push(late.age));
    };
    passFrame();
    hear();
    vi.advanceTimersByTime(10_000);
    if (first === 'a frame') passFrame();
    for (let i = 0; i < 5; i++) hear();
    expect(ages).toEqual([0]);
    passFrame();
    vi.advanceTimersByTime(300);
    expect(ages).toEqual([0, 8, 6, 4, 2, 0].map((age) => expect.closeTo(age)));
    hear();
    expect(ages.at(-1)).toBe(0);
    expect(ages).toHaveLength(7);
  },
);

test('a hidden page without frames handles every message in time', () => {
  const late = new LateNews();
  const ages: number[] = [];
  passFrame();
  for (let second = 0; second < 10; second++) {
    vi.advanceTimersByTime(1000);
    noticeSleep();
    late.take(() => void ages.push(late.age));
  }
  expect(ages).toEqual(Array.from({ length: 10 }, () => 0));
});
