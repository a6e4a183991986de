import { Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';
import { StatisticPages } from './StatisticPages.ts';

let pages: StatisticPages;

beforeEach(() => {
  Object.assign(PreLoaderConfig, { ListIDFishHide: [1], ListBossInRoom: [32, 33, 34, 101] });
  pages = new StatisticPages({ pageWidth: 875, gap: 150, width: 2000, bossPageY: 0 }, [2]);
  return () => pages.destroy({ children: true });
});

const reading = ({ children }: Container): string =>
  children.map((child) => (child instanceof Text && child.visible ? child.text : '')).join('');

test('hidden types leave no gap, and bosses stand three to a row', () => {
  expect(pages.listItem[1]).toMatchObject({ type: 3, x: 190, y: 20 });
  expect(pages.listItemBoss[3]).toMatchObject({ type: 101, x: 0, y: 170 });
});

test.each([
  [{ type: 0, minRatio: 2, maxRatio: 2 }, 'x2'],
  [{ type: 0, minRatio: 20, maxRatio: 30 }, 'x(20-30)'],
  [undefined, ''],
])('the ratio %o reads "%s"', (ratio, text) => {
  pages.listItem[0]!.showRatio(ratio);
  expect(reading(pages.listItem[0]!)).toBe(text);
});

test.each([
  [249, 0],
  [250, -1000],
  [-250, 0],
])('after a drag of %i px the pages rest at %i', (way, x) => {
  pages.onScrollStart!(0, 0);
  pages.onScrollStop!(-way, 0);
  passTime(0.3);
  expect(pages.content.x).toBeCloseTo(x);
});
