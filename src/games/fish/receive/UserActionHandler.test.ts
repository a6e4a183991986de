import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import type { TestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';

const START = '150/1';
const place = { userID: 3_000_000_000, lock: 0, deskNO: 0, deskStation: 0, userState: 0, isDeskOwner: 0 };
const login = { userId: place.userID, nickName: 'សុខា', balance: 500, level: 1, deskNo: 0, deskStation: 0 };

const outGameFishing = vi.fn();

let { room, sent } = {} as TestRoom;

beforeEach(() => {
  ({ room, sent } = createTestRoom({ players: 0 }));
  AppInfo.outGameFishing = outGameFishing.mockClear();
  room.receiveController.handleMessage(RoomReplies.login.encode(login));
});
afterEach(() => room.dispose());

const hear = (message: DataView): void => room.receiveController.handleMessage(message);

test.each([
  ['with code 50', () => RoomReplies.userUp.encode(place, { code: 50 })],
  ['with code 0', () => RoomReplies.userUp.encode(place, { code: 0 })],
  ['as the news that the player has left', () => RoomReplies.userLeft.encode(place)],
])('the room is left when the server agrees %s', (_, answer) => {
  room.leave();
  hear(answer());
  expect(outGameFishing).toHaveBeenCalled();
});

test('the room is left after 5 seconds without an answer, also while fish go on coming', () => {
  room.leave();
  for (let second = 0; second < 6; second++) {
    expect(outGameFishing).toHaveBeenCalledTimes(second < 5 ? 0 : 1);
    hear(RoomReplies.fishTrace.encode({ fish: [] }));
    passTime(1.01);
  }
});

test('at a table whose server counts its seats from 0 to 3, everybody has a place', () => {
  for (const seat of [1, 2, 3]) {
    const player = { userID: seat, nickName: '', money: 0, levelUserInfo: 1, deskStation: seat };
    hear(RoomReplies.userComeMin.encode(player));
  }
  expect(new Set(room.seats.listBaseStation.map(({ basePosition }) => basePosition)).size).toBe(4);
});

test('who sits at my table has a place, also if only the login has named my own', () => {
  hear(RoomReplies.login.encode({ ...login, deskNo: 4 }));
  const ann = { userID: 5, nickName: 'Ann', money: 0, levelUserInfo: 1, deskStation: 2 };
  room.players.addUserOnlineModel(ann);
  hear(RoomReplies.userSit.encode({ ...place, ...ann, deskNO: 4 }, { code: 50 }));
  expect(room.seats.getUserSeatByUserID(5)?.basePosition).toBe(1);
});

test.each([
  ['code 50', { code: 50 }],
  ['code 0', { code: 0 }],
  ['nothing', undefined],
])('the fish are asked for once when the login is followed by a seat with %s', (_, options) => {
  if (options) hear(RoomReplies.userSit.encode(place, options));
  passTime(3);
  expect(sent.filter((message) => message === START)).toEqual([START]);
});
