import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { mergeConfig } from '../../../../sandbox/config/ConfigPart.ts';
import { fishGameConfig } from '../../../../sandbox/games/fish/config/index.ts';
import { silent } from '../../../../test/benchParts.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';
import { filledWith, fishReplies } from '../../../../test/fishRoom/replies.ts';
import { sights } from '../../../../test/sights.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';

vi.mock('../../../net/resources/loadTexture.ts', () => ({ loadTexture: () => Promise.resolve(undefined) }));

/** Those that name a player. A login and a newcomer give out seats. */
const replies = fishReplies
  .filter(([, { fields }]) => ['userId', 'userID', 'seat', 'winner', 'killer'].some((key) => key in fields))
  .filter(([name]) => !['login', 'userComeMin'].includes(name));

const FREE_GUN = 2;

/** My seat some seconds later, with free shots running and a fish in my sights. */
function mySeatAfter(news?: DataView): unknown {
  const { room } = createTestRoom({ players: 4, config: mergeConfig([fishGameConfig], silent()) });
  const me = room.seats.myBaseStation!;
  const path = [0, 1, 2].map((step) => ({ x: 200 + step * 400, y: 300 }));
  for (const id of [2, 7]) room.displayController.arrivals.addGroupFish({ id, type: 3, path });
  me.changeGun(1, false);
  room.gameBoard.timeFreeGun = 30_000;
  me.mine!.gift.StartCountDown(FREE_GUN);
  room.displayController.lockChoice.onMousecClickToClock(room.gameBoard.getFishByID(7)!, true);
  passTime(0.1);
  if (news) room.receiveController.handleMessage(news);
  passTime(2);
  const { type, power, lockFishID } = me.compoGun;
  const { medusaCC, gunSkillId, bossGun } = me.state;
  const gun = { type, power, lockFishID, medusaCC, gunSkillId, bossGun };
  const seat = { gun, coin: me.coin, isHeld: room.inputGate.isClosed, sights: sights(me) };
  room.dispose();
  return seat;
}

beforeEach(() => {
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  onTestFinished(() => void vi.restoreAllMocks());
});

test.each(replies)('what %s tells of another player leaves my seat as it is', (_name, reply) => {
  // With 2 everywhere it tells of the second player, the third seat, and two of everything.
  expect(mySeatAfter(filledWith(2, reply))).toEqual(mySeatAfter());
});

test('a player who comes takes their own seat, and leaves mine as it is', () => {
  const guest = { userID: 9, nickName: 'Rithy', money: 500, levelUserInfo: 4, deskStation: 3 };
  expect(mySeatAfter(RoomReplies.userComeMin.encode(guest))).toEqual(mySeatAfter());
});
