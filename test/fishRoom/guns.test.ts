import { expect, test } from 'vitest';
import { fishRooms } from '../../sandbox/games/fish/fishRooms.ts';
import { findTable } from '../../sandbox/games/fish/fishTables.ts';
import { Portal } from '../../sandbox/Portal.ts';
import { AppInfo } from '../../src/core/AppInfo.ts';
import { PreLoaderConfig } from '../../src/core/PreLoaderConfig.ts';
import { chooseRoomGuns, roomGuns, shotPrice } from '../../src/games/fish/guns/gunSettings.ts';

test.each(Object.entries(fishRooms))('%s: the table takes the price of every gun', (_, { kindId }) => {
  Object.assign(PreLoaderConfig, fishRooms);
  AppInfo.GameInfo.kindID = kindId;
  chooseRoomGuns();
  expect(findTable(new Portal(1), 1000 + kindId)!.guns).toEqual(roomGuns().map(shotPrice));
});
