import { afterEach, beforeEach, expect, test } from 'vitest';
import { AppInfo } from '../../../core/AppInfo.ts';
import { ProfileReplies } from '../../../net/protocol/fish/profileReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import type { Message } from '../../../net/protocol/Message.ts';
import { BYTE_OFFSET_BEGIN } from '../../../net/protocol/Message.ts';
import { BanCa } from '../room/BanCa.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import type { TestRoom } from '../../../../test/fishRoom/createTestRoom.ts';

let { room, sent } = {} as TestRoom;

beforeEach(() => {
  ({ room, sent } = createTestRoom({ players: 0 }));
});
afterEach(() => room.dispose());

/** A message of zeros but for these bytes behind the header. */
function zeros({ group, sub }: Message<never>, length: number, bytes: Record<number, number>, code = 0): DataView {
  const view = new DataView(new ArrayBuffer(BYTE_OFFSET_BEGIN + length));
  [view.byteLength, group.Main, sub, code].forEach((word, i) => view.setUint32(i * 4, word, true));
  for (const [at, value] of Object.entries(bytes)) view.setUint8(BYTE_OFFSET_BEGIN + Number(at), value);
  return view;
}

test('players in the long form are listed first and seated when they sit down at my table', () => {
  const { receiveController, seats, players } = room;
  // User 1 with 500 coins at seat 5.
  receiveController.handleMessage(
    zeros(ProfileReplies.login as never, 1573, {
      8: 3,
      12: 4,
      16: 5,
      24: 1,
      56: 6,
      1453: 8,
      40: 244,
      41: 1,
      199: 5,
      213: 65,
      788: 7,
    }),
  );
  expect(AppInfo.MyInfo).toMatchObject({ userID: 1, money: 500_000, nickName: 'A', level: 7 });
  expect(AppInfo.MyInfo).toMatchObject({ winCount: 6, lessPoint: 8, deskStation: 5 });
  expect(AppInfo.GameInfo).toMatchObject({ roomRule: 3, lessPoint: 4, maxPoint: 5 });

  // Two whole records back to back, and one without the numbers at its end.
  const records = { 0: 1, 16: 244, 17: 1, 177: 5, 1408: 2, [1408 + 177]: 3, [1408 + 768]: 9, 2816: 3 };
  receiveController.handleMessage(zeros(ProfileReplies.players as never, 2816 + 900, records, 12));
  expect(players.getAllUsers().map(({ userID, nickName, deskStation }) => [userID, nickName, deskStation])).toEqual([
    [1, 'user 1', 3],
    [2, 'user 2', 2],
    [3, 'user 3', 0],
  ]);
  expect(seats.listBaseStation).toHaveLength(0);

  const place = { lock: 0, deskNO: 0, userState: 0, isDeskOwner: 0 };
  receiveController.handleMessage(RoomReplies.userSit.encode({ userID: 1, deskStation: 5, ...place }, { code: 50 }));
  expect(seats.listBaseStation.map(({ basePosition }) => basePosition)).toEqual([3, 2, 0]);
  expect(sent).toContain('150/1');
});

test("a seat shows the login's balance as it comes, the app keeps it in the master server's unit", () => {
  const login = { userId: 1, nickName: 'A', balance: 500, level: 1, deskNo: 0, deskStation: 0 };
  room.receiveController.handleMessage(RoomReplies.login.encode(login));
  expect([room.seats.myBaseStation!.coin, AppInfo.MyInfo.money]).toEqual([500, 500_000]);
});

test("before the login the simulated players' names are kept, and room messages are dropped", () => {
  const waiting = new BanCa();
  waiting.receiveController.handleMessage(RoomReplies.bots.encode({ bots: [{ name: 'Ann' }] }));
  waiting.receiveController.handleMessage(RoomReplies.fishTrace.encode({ fish: [] }));
  expect(AppInfo.listNickNameBot).toEqual(['Ann']);
  AppInfo.listNickNameBot = [];
  waiting.destroy({ children: true });
});
