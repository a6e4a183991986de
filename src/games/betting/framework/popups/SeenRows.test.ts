import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { SeenRows } from './SeenRows.ts';

test('a thousand rows can be scrolled through, and only those in sight exist', () => {
  let scrolled = 0;
  const rows = new SeenRows({ height: 100, scrolled: () => scrolled });
  const shown = (): string[] => rows.children.map(({ label }) => label).toSorted();
  const plan = Array.from({ length: 1000 }, (_, index) => {
    const label = String(index);
    return { height: 40, make: () => new Container({ label }) };
  });
  rows.setRows(plan);
  expect([shown(), rows.height]).toEqual([['0', '1', '2'], 40_000]);

  const [, second] = rows.children;
  scrolled = 41;
  (rows.onRender as () => void)();
  expect(shown()).toEqual(['1', '2', '3']);
  expect([second!.destroyed, second!.y]).toEqual([false, 40]);

  scrolled = 39_900;
  (rows.onRender as () => void)();
  expect(shown()).toEqual(['997', '998', '999']);
  rows.setRows([]);
  expect([shown(), rows.height]).toEqual([[], 0]);
});
