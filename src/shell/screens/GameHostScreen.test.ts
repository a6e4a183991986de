import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { GameScenePort } from '../../core/ports/games.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { VariableKeys } from '../../net/protocol/rooms.ts';
import { RoomManager } from '../../net/rooms/RoomManager.ts';
import type { PreLoader } from '../PreLoader.ts';
import { playerOperations } from '../state/player.ts';
import { GameHostScreen } from './GameHostScreen.ts';

const scene = (operations: object): GameScenePort =>
  Object.assign(new Container(), { init() {}, dispose() {}, ...operations });

test.each([1, 1000])('coins from outside reach the open game in its own unit, at a money rate of %i', (MoneyRate) => {
  PreLoaderConfig.MoneyRate = MoneyRate;
  const screen = new GameHostScreen();
  AppInfo.preLoader = { screenController: { isBettingGame: () => false } } as unknown as PreLoaderPort;
  AppInfo.refreshMyInfo = vi.fn();
  const player = playerOperations({ screenController: screen } as unknown as PreLoader);
  AppInfo.MyInfo.userID = 7;
  const room = (RoomManager.roomOwner = RoomManager.fromJSON([1, 'table', 'game', true, false, false, 1, 4, []]));
  room.addUser([7, 'me', 0, 1, [[VariableKeys.COIN, 0, 5]]]);
  const me = room.getUserByID(7)!;

  const onOwnVariablesChanged = vi.fn();
  screen.game = AppInfo.gameMovie = scene({ onOwnVariablesChanged });
  player.setBalance(7000 * MoneyRate);
  expect([me.coin, onOwnVariablesChanged.mock.calls.length]).toEqual([7000 / MoneyRate, 1]);

  const onBalance = vi.fn();
  screen.game = scene({ onBalance });
  player.setBalance(8000 * MoneyRate);
  expect([onBalance.mock.lastCall![0], onOwnVariablesChanged.mock.calls.length]).toEqual([8000, 1]);
});
