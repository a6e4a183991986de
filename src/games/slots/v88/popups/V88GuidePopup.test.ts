import { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { v88Config } from '../../../../../sandbox/games/v88/config.ts';
import { v88 } from '../../../../../sandbox/games/v88/server.ts';
import { SlotBench } from '../../../../../test/slotBench.ts';
import { Loading } from '../../../../portal/Loading.ts';
import * as game from '../index.ts';

const arrivals: ((picture: Texture | undefined) => void)[] = [];
vi.mock('../../../../net/resources/loadTexture.ts', () => ({
  loadTexture: (address: string) =>
    new Promise((resolve) => (address.includes('/guide/') ? arrivals.push(resolve) : resolve(undefined))),
}));

test('the guide shows that it loads, and its first page as soon as that is there', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const bench = new SlotBench(v88, game, v88Config);
  bench.tap('machine2');
  let isBusy = false;
  vi.spyOn(Loading, 'Show').mockImplementation(() => void (isBusy = true));
  vi.spyOn(Loading, 'Hide').mockImplementation(() => void (isBusy = false));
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
  expect(isBusy).toBe(true);
  await arrive();
  expect([pages(), isBusy]).toEqual([[], true]);
  await arrive(Texture.WHITE);
  expect([pages(), isBusy]).toEqual([[0], false]);
  await arrive(Texture.WHITE);
  expect(pages()).toEqual([0, 1]);
  bench.leave();
});
