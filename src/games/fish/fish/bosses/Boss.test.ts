import { afterEach, beforeEach, expect, test } from 'vitest';
import type { BanCa } from '../../room/BanCa.ts';
import { addTestFrames } from '../../../../../test/fishRoom/addTestFrames.ts';
import { createTestRoom } from '../../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../../test/fishRoom/passTime.ts';
import type { BossRecord } from './BossRecord.ts';
import { bossRecords } from './bossRecords.ts';
import { gallop } from './steps.ts';

const TYPE = 99;
let room: BanCa;
let log: string[];

const galloper: BossRecord = {
  atlas: 'none',
  isBossMap: true,
  play: (boss) => ({
    route: () => {
      const attack = (_: unknown, next: () => void): void => {
        log.push(`attack at ${boss.position.x}`);
        boss.after(1, next);
      };
      return gallop(boss, { fromLeft: boss.id % 2 === 0, y: 330, seconds: 20, attack });
    },
    end: () => log.push('end'),
  }),
};

beforeEach(() => {
  ({ room } = createTestRoom());
  bossRecords[TYPE] = galloper;
  log = [];
  passTime(0.1);
});
afterEach(() => {
  delete bossRecords[TYPE];
  room.dispose();
});

test('a boss gallops in and out twice, attacks in the middle each time and leaves where it came from', () => {
  room.displayController.bossProcess.playEffectBossComing({ id: 3, type: TYPE, path: 0 });
  const boss = room.gameBoard.currentBoss!;
  expect(boss.movie.scale.x).toBe(-1);
  passTime(40.5);
  expect(boss.position.x).toBeLessThan(20);
  passTime(3);
  expect(boss.movie.scale.x).toBe(1);
  passTime(35);
  expect(boss.position.x).toBeGreaterThan(900);
  passTime(7);
  expect(log).toEqual(['attack at 640', 'attack at 640', 'end']);
  expect(room.gameBoard.currentBoss).toBeUndefined();
  expect(room.gameBoard.listFish).toHaveLength(0);
});

test('a killed boss stops on its way and leaves the next one in peace', () => {
  const { bossProcess } = room.displayController;
  bossProcess.playEffectBossComing({ id: 2, type: TYPE, path: 0 });
  const first = room.gameBoard.currentBoss!;
  passTime(20.5);
  first.die();
  bossProcess.playEffectBossComing({ id: 4, type: TYPE, path: 0 });
  const second = room.gameBoard.currentBoss;
  passTime(5);
  expect(first.destroyed).toBe(true);
  expect(room.gameBoard.currentBoss).toBe(second);
  expect(log).toEqual(['attack at 640', 'end']);
});

test('a boss who leaves the view in the middle of his throw throws nothing from there', () => {
  const frames = addTestFrames('none', 'throw', 20);
  room.displayController.bossProcess.playEffectBossComing({ id: 2, type: TYPE, path: 0 });
  const boss = room.gameBoard.currentBoss!;
  passTime(10);
  boss.show(frames, { speed: 0.5, cue: { frame: 12, action: () => log.push('throw') } });
  passTime(0.3);
  boss.hasInView = false;
  passTime(0.1);
  expect(log).toEqual([]);
  boss.hasInView = true;
  passTime(0.5);
  expect(log).toEqual(['throw']);
});
