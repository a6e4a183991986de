import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { ScrollArea } from '../src/ui/themed/ScrollArea.ts';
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
