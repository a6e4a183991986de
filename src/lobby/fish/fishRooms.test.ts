import { expect, test } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { bossRoomAt } from './fishRooms.ts';

test.each([
  ['00:00', 'RoomMedusa'],
  ['13:30', 'RoomCentaur'],
  ['23:59', 'RoomCerberus'],
])('at %s the boss room is %s', (time, room) => {
  PreLoaderConfig.TimeGetRoomInfo = {
    enable: true,
    timeSpace: 60,
    RoomName: ['RoomMedusa', 'RoomCentaur', 'RoomCerberus'],
  };
  expect(bossRoomAt(new Date(`2026-01-05T${time}:00`))).toBe(room);
});
