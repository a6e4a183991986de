import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { SecondTap } from './SecondTap.ts';

test('buttons side by side take quick taps, also close to their common edge', () => {
  const [left, right] = [new Container(), new Container()];
  const taps = new SecondTap((x) => (x < 100 ? left : right));
  const counted = [95, 105, 95].map((x, index) => {
    const counts = taps.press(x, 0, 150 * index);
    taps.release();
    taps.drawn(150 * index + 20);
    return counts;
  });
  expect(counted).toEqual([true, true, true]);
});
