import { gsap } from 'gsap';
import { expect, test } from 'vitest';
import { countAmount } from './countAmount.ts';

test('a count shows at most 25 figures a second, and ends with exactly the amount', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const now = gsap.ticker.time + 1000;
  gsap.updateRoot(now);
  const [from, to] = [200_000_000_003, 841_419_819_157];
  const shown: number[] = [];
  countAmount({}, { from, to, seconds: 1 }, (amount) => shown.push(amount));
  for (let frame = 1; frame <= 60; frame++) gsap.updateRoot(now + frame / 60);
  expect(shown.length).toBeGreaterThan(15);
  expect(shown.length).toBeLessThan(27);
  expect(shown.at(-1)).toBe(to);
});
