import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import type { TestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';

let { room, sent } = {} as TestRoom;

beforeEach(() => {
  ({ room, sent } = createTestRoom({ players: 1 }));
  PreLoaderConfig.UseBotConfig = { enable: true };
});
afterEach(() => {
  vi.restoreAllMocks();
  room.dispose();
});

const seated = (): [number, string][] =>
  room.seats.listBaseStation.map(({ basePosition, nickName }) => [basePosition, nickName]);

test('simulated players take the free seats, shoot and win, and nothing is sent to the server', () => {
  // As many as there are seats, and every hit of theirs kills.
  vi.spyOn(Math, 'random').mockReturnValue(0.35);
  const { bots, arrivals, frameLoop } = room.displayController;
  bots.updateBotInfo(['Ann', 'Ben', 'Cora']);
  expect(seated().map(([position]) => position)).toEqual([0, 1, 2]);
  arrivals.addGroupFish({ id: 1, type: 0, path: [300, 640, 1400].map((x) => ({ x, y: 300 })) });
  const before = room.seats.getUserSeatByPosition(1)!.coin;
  for (let i = 0; i < 80; i++) {
    passTime(0.05);
    frameLoop.step(50);
  }
  expect(room.gameBoard.listFish).toHaveLength(0);
  expect(room.seats.getUserSeatByPosition(1)!.coin).not.toBe(before);
  expect(sent).toEqual([]);
});

test('simulated players catch nothing while another real player, who would still see the fish, is at the table', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const { bots, arrivals } = room.displayController;
  bots.updateBotInfo(['Ann']);
  const catches = (id: number): boolean => {
    arrivals.addGroupFish({ id, type: 0, path: [300, 640, 1400].map((x) => ({ x, y: 300 })) });
    const fish = room.gameBoard.getFishByID(id)!;
    bots.botHitFish(fish, room.seats.getUserSeatByPosition(1)!.compoGun.fireBullet(0));
    return fish.hasDie;
  };
  expect(catches(1)).toBe(true);
  room.seats.addUserSeat({ userID: 7, nickName: 'Dara', money: 10, levelUserInfo: 1, deskStation: 3 });
  expect(catches(2)).toBe(false);
  room.seats.removeUserSeatByUserID(7);
  expect(catches(3)).toBe(true);
});

test('a real player takes the seat of a simulated one, which does not come back', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const { bots } = room.displayController;
  bots.updateBotInfo(['Ann', 'Ben', 'Cora']);
  expect(seated()).toHaveLength(4);
  room.seats.addUserSeat({ userID: 2, nickName: 'Dara', money: 10, levelUserInfo: 1, deskStation: 1 });
  bots.dispose();
  expect(seated()).toEqual([
    [0, 'Me'],
    [1, 'Dara'],
  ]);
});

test('simulated players sit nearer to the sides, and a full table uses up none of their names', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  room.displayController.bots.updateBotInfo(['Ann', 'Ben', 'Cora', 'Dan']);
  expect(room.seats.listBaseStation.map(({ x }) => x)).toEqual([310, 1050, 1050, 230]);
  passTime(41);
  room.seats.removeUserSeatByPosition(2);
  passTime(40);
  expect(seated()).toHaveLength(4);
});
