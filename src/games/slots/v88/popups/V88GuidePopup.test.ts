import { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { v88Config } from '../../../../../sandbox/games/v88/config.ts';
import { v88 } from '../../../../../sandbox/games/v88/server.ts';
import { SlotBench } from '../../../../../test/slotBench.ts';
import * as game from '../index.ts';

const arrivals: ((picture: Texture | undefined) => void)[] = [];
vi.mock('../../../../net/resources/loadTexture.ts', () => ({
  loadTexture: (address: string) =>
    new Promise((resolve) => (address.includes('/guide/') ? arrivals.push(resolve) : resolve(undefined))),
}));

test('the guide shows its first page before the others are there', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const bench = new SlotBench(v88, game, v88Config);
  bench.tap('machine2');
  const pages = (): number[] =>
    bench.scene
      .getChildByLabel('popupMiniGameV88', true)!
      .getChildrenByLabel(/^spr/, true)
      .map(({ x }) => x);
  const arrive = async (picture?: Texture): Promise<void> => {
    arrivals.shift()!(picture);
    await Promise.resolve();
    await Promise.resolve();
  };
  bench.tap('btnGuide');
  await arrive();
  expect(pages()).toEqual([]);
  await arrive(Texture.WHITE);
  expect(pages()).toEqual([0]);
  await arrive(Texture.WHITE);
  expect(pages()).toEqual([0, 1]);
  bench.leave();
});
