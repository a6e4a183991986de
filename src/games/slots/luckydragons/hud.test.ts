import { Container, Rectangle, Text, Texture } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { afterEach, beforeEach, expect, onTestFinished, test } from 'vitest';
import { luckyDragonsConfig } from '../../../../sandbox/games/luckydragons/config.ts';
import { luckyDragons } from '../../../../sandbox/games/luckydragons/server.ts';
import { SlotBench } from '../../../../test/slotBench.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Atlas } from '../../../net/resources/Atlases.ts';
import { ScrollArea } from '../../../ui/themed/ScrollArea.ts';
import * as game from './index.ts';
import type { LuckyDragonGameMovie } from './LuckyDragonGameMovie.ts';

let bench: SlotBench<LuckyDragonGameMovie>;
beforeEach(() => {
  PreLoaderConfig.MessagesConfig = { MessageWinNotify: '{1} {2} {0}', MessageWinFreeGameNotify: '{1} {2} in {3}' };
  bench = new SlotBench(luckyDragons, game, luckyDragonsConfig);
  bench.tap('btnPlay');
  bench.pass(1);
});
afterEach(() => bench.leave());

const textsIn = (node: Container): string[] =>
  node.children.flatMap((child) => (child instanceof Text ? [child.text] : textsIn(child)));

test('the newest wins are listed by their kind, and told in toasts while the list is folded away', () => {
  const { compoNotify, toastWinNotify } = bench.scene.componentController;
  Object.assign(PreLoaderConfig.CompoNotify, { MaxItemsInListWinNotify: 5, MaxItemsInListWinMiniGame: 5 });
  for (const name of ['Sokha', 'Sreyleak', 'Sreyleaks', 'Dara', 'Bopha']) {
    compoNotify!.addContent(3, name, 1200, 'x3');
  }
  compoNotify!.addContent(2, 'Anong', 5000, 'x9', '12');
  compoNotify!.addContent(6, 'Nobody', 1);
  const lines = textsIn(compoNotify!);
  const newest = ['Sreyleak 1.200.000 x3', 'Sreylea... 1.200.000 x3', 'Dara 1.200.000 x3', 'Bopha 1.200.000 x3'];
  expect(lines.slice(-newest.length)).toEqual(newest);
  expect(lines.indexOf('Anong 5.000.000 in 12')).toBe(lines.length - newest.length - 1);
  expect(textsIn(toastWinNotify!)).toEqual([]);

  bench.tap('btnShowNotify');
  bench.pass(1);
  compoNotify!.addContent(5, 'Sokha', 90_000);
  expect(textsIn(toastWinNotify!)).toContain('Sokha ');
  bench.tap('btnShowNotify');
  bench.pass(1);
  expect(compoNotify!.x).toBe(1065);
});

test('the wins that the server tells again after a lost connection are no news', () => {
  const { compoNotify, toastWinNotify } = bench.scene.componentController;
  bench.pass(3);
  compoNotify!.addContent(3, 'Sokha', 1200);
  const toasts = textsIn(toastWinNotify!).length;
  bench.whileCutOff(() => {});
  for (let time = 0; time < 2; time++) compoNotify!.addContent(3, 'Ysabel', 900);
  expect([toasts, textsIn(toastWinNotify!).length]).toEqual([toasts, toasts]);
  expect(textsIn(compoNotify!).filter((line) => line.startsWith('Ysabel'))).toHaveLength(1);
  bench.pass(2.5);
  compoNotify!.addContent(3, 'Zelda', 900);
  expect(textsIn(toastWinNotify!)).toContain('Zelda ');
});

test('the rules are turned page by page, and open where they were left', () => {
  const page = (): number => Math.abs(area().content.x) / 1127;
  const area = (): ScrollArea =>
    bench.scene.layerPopup.children.at(-1)!.children.find((child) => child instanceof ScrollArea)!;
  const swipe = (way: number): void => {
    const { content, onScrollStart, onScrollStop } = area();
    onScrollStart!(content.x, 0);
    content.x += way;
    onScrollStop!(content.x, 0);
    bench.pass(1);
  };
  bench.tap('btnTutorial');
  swipe(-49);
  expect(page()).toBe(0);
  swipe(-50);
  expect(page()).toBe(1);
  for (let i = 0; i < 2; i++) {
    bench.tap('btnNext');
    bench.pass(1);
  }
  expect(() => bench.tap('btnNext'), 'after the last page there is none').toThrow('btnNext');
  bench.tap('btnExit');
  bench.tap('btnTutorial');
  expect(page()).toBe(3);
  swipe(60);
  expect(page()).toBe(2);
});

test('the rules are written in the chosen language, whatever the country of the phone', () => {
  const before = { ...AppInfo.gameSetting };
  onTestFinished(() => void Object.assign(AppInfo.gameSetting, { language: before.language }));
  Object.assign(AppInfo.gameSetting, { language: { key: 'th' } });
  bench.tap('btnTutorial');
  expect(textsIn(bench.scene.layerPopup)).toContain('ฟรีสปิน');
});

test("a portal's pictures of the lines start at their numbers and run over the reels", () => {
  const frame = new Rectangle(0, 0, 800, 100);
  const pictures = Array.from({ length: 50 }, () => new Texture({ source: Texture.WHITE.source, frame }));
  Atlas.set('AtlasLuckyDragonsItemLine', { frames: new Map(), lists: new Map([['itemLine', pictures]]) });
  onTestFinished(() => void Atlas.delete('AtlasLuckyDragonsItemLine'));
  const topLeftOf = (id: number): number[] => {
    bench.scene.displayController.showLineWin(id, true);
    const lines = bench.scene.componentController.compoGroupLineWin!.getChildByLabel('lines')!;
    const { x, y } = lines.children.find((line) => (line as Sprite).texture === pictures[id - 1])!.getBounds();
    return [x, y];
  };
  expect([9, 37, 43].map(topLeftOf)).toEqual([
    [205, 188],
    [292, 204],
    [308, 182],
  ]);
});
