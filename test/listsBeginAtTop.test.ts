import { EventBoundary } from 'pixi.js';
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { ScrollArea } from '../src/ui/themed/ScrollArea.ts';
import { buttonsOn } from './benchParts.ts';
import { openRoom } from './everyGame.ts';
import type { RoomName } from './everyGame.ts';

/** The lists of players, which can be longer than the screen. */
const LISTS: [RoomName, string][] = [
  ['xocdia', 'btnUserList'],
  ['taixiu', 'buttonUserInBoard'],
  ['doanso', 'btnUserList'],
];

const areasIn = (node: Container): ScrollArea[] => [
  ...(node instanceof ScrollArea ? [node] : []),
  ...node.children.flatMap(areasIn),
];

test.each(LISTS)('%s: the list of players begins at its top whenever it is opened', async (name, button) => {
  const bench = await openRoom(name, { orders: ['quiet', 'hold'], overrides: { ShowPopupBetRate: false } });
  for (let index = 0; index < 30; index++) bench.seatAnother(`Dara ${index}`, 7000 * index);
  const rows = (): Container => bench.scene.layerPopup.getChildByLabel('rows', true)!;
  bench.tap(button);
  for (const area of areasIn(bench.scene.layerPopup)) area.scrollTo(0, -5000);
  expect(rows().y).toBeLessThan(0);
  bench.tap('btnClose');
  bench.tap(button);
  expect(rows().y).toBe(0);
});

test.each(LISTS)('%s: the whole number of players takes the tap that opens their list', async (name, label) => {
  const bench = await openRoom(name, { orders: ['quiet', 'hold'], overrides: { ShowPopupBetRate: false } });
  for (let index = 0; index < 9; index++) bench.seatAnother(`Dara ${index}`, 7000);
  const [button] = buttonsOn(bench.scene).filter((each) => each.label === label);
  const { left, right, y, height } = button!.children.at(-1)!.getBounds();
  const boundary = new EventBoundary(bench.scene);
  const takers = [left + 2, right - 2].map((x) => boundary.hitTest(x, y + height / 2));
  expect(takers.map((taker) => taker === button || taker?.parent === button)).toEqual([true, true]);
});
