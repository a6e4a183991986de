import { Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { expect, onTestFinished, test } from 'vitest';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../core/ports/popups.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import type { BanCa } from '../room/BanCa.ts';
import { PopupUserLeaveGame } from './PopupUserLeaveGame.ts';
import { StatisticPages } from './StatisticPages.ts';

const nodesIn = (node: Container): Text[] =>
  node.children.flatMap((child) => (child instanceof Text ? [child] : nodesIn(child)));
const textsIn = (node: Container): string[] => nodesIn(node).map(({ text }) => text);

/** In a room of its own. */
function openPopup(config = {}): { room: BanCa; popup: PopupUserLeaveGame } {
  const { room } = createTestRoom({ players: 1, config });
  onTestFinished(() => room.dispose());
  AppInfo.gameMovie = room;
  const popup = new PopupUserLeaveGame({} as PopupOwner);
  popup.init();
  return { room, popup };
}

test("its pictures, which are the room's, go also with a popup that something else closes", () => {
  const { popup } = openPopup();
  const isEmpty = (): boolean => !popup.children.some((child) => child instanceof StatisticPages);
  popup.showStatistical();
  expect(isEmpty()).toBe(false);
  popup.visible = false;
  expect(isEmpty()).toBe(true);
});

test("the balance has a name also where the portal doesn't name its currency", () => {
  const { popup } = openPopup();
  popup.showStatistical();
  expect(textsIn(popup).find((text) => /: \d/.test(text))).toMatch(/^Coin: /);
});

test('whoever leaves a match, which is played for points, is told no balance', () => {
  const { room, popup } = openPopup();
  room.seats.myBaseStation!.change({ isInMatch: true });
  popup.showStatistical();
  expect(textsIn(popup).filter((text) => text.startsWith('Coin: '))).toEqual([]);
});

test.each([{}, { LunarYear: true }])('the balance stands clear of the last count, in the season %o', (season) => {
  PreLoaderConfig.EventSkinConfig = season;
  onTestFinished(() => {
    delete PreLoaderConfig.EventSkinConfig;
  });
  const { popup } = openPopup();
  popup.showStatistical();
  const [lastCount] = nodesIn(popup.children.find((child) => child instanceof StatisticPages)!.listItem.at(-1)!);
  const coins = nodesIn(popup).find(({ text }) => text.startsWith('Coin: '))!;
  expect(lastCount!.getBounds().bottom).toBeLessThan(coins.getBounds().top);
});

test('a boss counts whether it was beaten as a great one or caught like a fish', () => {
  const { room, popup } = openPopup({ ListBossInRoom: [33] });
  room.gameBoard.listBossUserKill.set(33, 2);
  room.gameBoard.listFishUserKill.set(33, 5);
  popup.showStatistical();
  const [boss] = popup.children.find((child) => child instanceof StatisticPages)!.listItemBoss;
  expect(textsIn(boss!).join()).toContain('7');
});

test("during a match, the points at the seat aren't taken for coins", () => {
  const { room, popup } = openPopup();
  room.seats.myBaseStation!.change({ isInMatch: true });
  popup.showStatistical();
  expect(textsIn(popup).filter((text) => /: \d/.test(text))).toEqual([]);
});
