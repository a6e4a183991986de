import { afterEach, beforeEach, expect, test } from 'vitest';
import { FormationReplies } from '../../../net/protocol/fish/formationReplies.ts';
import { Boss } from '../fish/bosses/Boss.ts';
import { bossRecords } from '../fish/bosses/bossRecords.ts';
import type { BanCa } from '../room/BanCa.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';

const PATH = [
  { x: 300, y: 300 },
  { x: 640, y: 300 },
  { x: 1400, y: 300 },
];

let room: BanCa;

beforeEach(() => {
  ({ room } = createTestRoom());
});
afterEach(() => room.dispose());

/** Two rings: four fish of type 2, then three of type 7. */
function announce(id = 0): void {
  const types = [2, 7, 2, 7, 2, 7, 2].map((type) => ({ type }));
  const message = { id, idBackground: 1, count: 7, fishId: [1, 2, 3, 4, 5, 6, 7], types };
  room.receiveController.handleMessage(FormationReplies.start.encode(message));
}

const visible = () => room.gameBoard.listFish.filter((fish) => fish.visible).map(({ id }) => id);

test('a formation swims after the wave, without those that are caught, and leaves nothing behind', () => {
  const { gameBoard, displayController, shoal } = room;
  announce();
  expect(gameBoard.listFish).toHaveLength(0);
  passTime(6.5);
  expect(gameBoard.listFish).toHaveLength(7);
  expect(visible()).toEqual([1, 3, 5, 7]);

  const caught = gameBoard.getFishByID(1)!;
  displayController.catches.onCatchFish({ seat: 0, fishId: 1, won: 40, money: 1030 });
  const { x } = caught;
  passTime(1);
  expect(caught.x).toBe(x);
  passTime(27);
  expect(gameBoard.currentCaTran).toBeUndefined();
  expect(gameBoard.listFish).toHaveLength(0);
  expect(shoal.members.children).toEqual([]);
});

test('a formation makes way for the next one, and the older one does not end it', () => {
  announce();
  passTime(6);
  const first = room.gameBoard.currentCaTran;
  announce(7);
  passTime(6);
  const second = room.gameBoard.currentCaTran;
  expect(second).not.toBe(first);
  expect(room.gameBoard.listFish).toHaveLength(7);
  first!.dispose();
  expect(room.gameBoard.currentCaTran).toBe(second);
});

test('no formation comes while a boss is there, and its fish join a dance', () => {
  const { gameBoard, displayController } = room;
  gameBoard.currentBoss = new Boss(room, 34, bossRecords[34]!);
  announce();
  expect(displayController.transfers.isRunning).toBe(false);
  gameBoard.boss33Dance = true;
  announce();
  expect(gameBoard.listFishBoss33Run.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5, 6, 7]);
  expect(displayController.transfers.isRunning).toBe(false);
  gameBoard.currentBoss = undefined;
});

test('no great boss comes while a formation is there', () => {
  const { gameBoard, displayController } = room;
  const comeOn = (id: number): void => displayController.bossProcess.playEffectBossComing({ id, type: 102, path: 0 });
  announce();
  passTime(7);
  comeOn(20);
  passTime(7);
  expect(gameBoard.currentBoss).toBeUndefined();
  passTime(20);
  comeOn(21);
  passTime(7);
  expect(gameBoard.currentBoss?.id).toBe(21);
});

test('a dancing boss that goes before it has swallowed a formation takes it along, and new fish come', () => {
  const { gameBoard, displayController } = room;
  gameBoard.newMessFishTrace = true;
  announce();
  passTime(7);
  displayController.bossProcess.addBossFish({ id: 9, type: 33, path: PATH });
  passTime(9);
  gameBoard.currentBoss!.dispose();
  displayController.arrivals.addGroupFish({ id: 10, type: 1, path: PATH });
  expect(gameBoard.listFish.map(({ id }) => id)).toEqual([10]);
});

test('a formation swims on through the dance of a boss that has called no fish', () => {
  const { gameBoard, displayController } = room;
  announce(6);
  passTime(1);
  displayController.bossProcess.playEffectBossComing({ id: 9, type: 52, path: 0 });
  passTime(14);
  const x = gameBoard.getFishByID(1)?.x;
  passTime(1);
  expect(x).toBeDefined();
  expect(gameBoard.getFishByID(1)?.x).not.toBe(x);
});

test("wheels of fish take the portal's time, and turn at its rate for fish rooms", () => {
  room.dispose();
  ({ room } = createTestRoom({ config: { FPS: { Default: 60, BanCa: 30 }, configCaTran: { time: 20 } } }));
  const { displayController, gameBoard } = room;
  const fish = { fishId: [1, 2, 3, 4, 5, 6], fishType: [1, 1, 2, 2, 3, 3] };
  const begin = (id: number): void => displayController.caTranManager.initCaTran({ id, idBackground: 1, ...fish });
  begin(6);
  passTime(19.5);
  expect(gameBoard.currentCaTran).toBeDefined();
  passTime(1);
  expect(gameBoard.currentCaTran).toBeUndefined();
  begin(8);
  const angle = (): number => {
    const [one, opposite] = [1, 2].map((id) => gameBoard.getFishByID(id)!);
    return Math.atan2(one!.stageY - opposite!.stageY, one!.stageX - opposite!.stageX);
  };
  passTime(5);
  const before = angle();
  passTime(2);
  expect(Math.abs(angle() - before)).toBeCloseTo(0.3, 1);
});

test('an unknown layout brings no fish and ends the formation', () => {
  announce(9);
  passTime(6);
  expect(room.gameBoard.currentCaTran).toBeUndefined();
  expect(room.inputGate.isClosed).toBe(false);
});
