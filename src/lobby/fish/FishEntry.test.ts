import { expect, test } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import { messageText } from '../../core/texts.ts';
import { LobbyBench } from '../../../test/lobbyBench.ts';
import { FishEntry } from './FishEntry.ts';
import { smallestBalance } from './fishRooms.ts';

test.each([
  ['btnRoomThuong', 'RoomNormal'],
  ['btnRoomVip', 'RoomVip'],
  ['btn7DaiDuong', 'RoomOcean'],
] as const)('%s opens for its smallest balance, and offers coins to whoever has one less', async (door, key) => {
  const bench = await LobbyBench.inLobby();
  const smallest = smallestBalance(key);
  expect(smallest).toBeGreaterThan(0);
  bench.tap('game_fish');
  await bench.pass(1);
  Object.assign(AppInfo.MyInfo, { money: smallest - 1 });
  bench.tap(door);
  await bench.pass(1);
  expect([bench.screens.isLobby(), bench.texts.includes(messageText('NotEnoughCoinToJoin'))]).toEqual([true, true]);
  bench.tap('btnClose');
  await bench.pass(1);
  Object.assign(AppInfo.MyInfo, { money: smallest });
  bench.tap(door);
  await bench.pass(0.2);
  expect(bench.screens.isLoading()).toBe(true);
});

test.each([
  ['is left', 8, () => AppInfo.outGameFishing()],
  ['lets nobody in', 0.5, () => FishEntry.abandon()],
])('the mini games go for a fish room, and come back when it %s', async (_, seconds, leave) => {
  const bench = await LobbyBench.inLobby();
  const seen = [bench.sees('miniGameButton')];
  FishEntry.enter('RoomThuong');
  await bench.pass(seconds);
  seen.push(bench.sees('miniGameButton'));
  leave();
  await bench.pass(3);
  expect([...seen, bench.sees('miniGameButton')]).toEqual([true, false, true]);
});
