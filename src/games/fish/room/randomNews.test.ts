import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { addTestFrames } from '../../../../test/fishRoom/addTestFrames.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';
import { playerOf, seeds } from '../../../../test/seeds.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { FormationReplies } from '../../../net/protocol/fish/formationReplies.ts';
import { bossRecords } from '../fish/bosses/bossRecords.ts';
import { EntityFish } from '../fish/EntityFish.ts';

const STEPS = 60;
const PATH = [-100, 640, 1400].map((x) => ({ x, y: 300 }));
/** Seconds; no boss, formation or effect takes so long. */
const CALM = 260;

test.each(seeds)('whatever comes and dies in whatever order, the sea is empty and open again (seed %i)', (seed) => {
  const random = playerOf(seed);
  Object.assign(PreLoaderConfig, { ListFishIDHaveDieTexture: [3], ListFishIDStun: [16], ListFishIDFrozen: [18] });
  addTestFrames('AtlasFish', 'fish3Die', 80);
  addTestFrames('AtlasBossCentaur', 'fish102Die', 30);
  const { room } = createTestRoom({ players: 3 });
  const { gameBoard, displayController } = room;
  const { arrivals, bossProcess, catches, chains, skills, transfers } = displayController;
  let id = 0;
  const news = { won: 50, money: 1000 };
  const anyFish = (): number => random.pick([0, ...gameBoard.listFish.map((fish) => fish.id)]);
  const happenings = [
    () => {
      for (const type of [1, 3, 3, 3, 16, 18]) arrivals.addGroupFish({ id: ++id, type, path: PATH });
    },
    () => bossProcess.addBossMini({ id: ++id, type: 35, path: PATH }),
    () => bossProcess.addBossFish({ id: ++id, type: random.pick([32, 33, 34]), path: PATH }),
    () => {
      const type = Number(random.pick(Object.keys(bossRecords)));
      bossProcess.playEffectBossComing({ id: ++id, type, path: random.between(0, 1) });
    },
    () => {
      const boss = gameBoard.currentBoss;
      if (boss) bossProcess.onBossMapDie({ id: boss.id, type: boss.type, killer: 1, killerName: '', ...news });
    },
    () => {
      const types = [1, 2, 3].map((type) => ({ type }));
      const record = { id: random.between(0, 8), idBackground: 1, count: 3, fishId: types.map(() => ++id), types };
      room.receiveController.handleMessage(FormationReplies.start.encode(record));
    },
    () => skills.bossGuns.playEffectLightningFish(gameBoard.listFish.slice(-8)),
    () => catches.onCatchFish({ seat: random.between(0, 3), fishId: anyFish(), ...news }),
    () => chains.skillCatchFishResult({ userId: random.between(1, 4), fishId: anyFish(), score: 5, money: 1000 }),
    () => transfers.startTransferScreen(),
  ];
  for (let step = 0; step < STEPS; step++) {
    random.pick(happenings)();
    passTime(random.pick([0.1, 0.5, 1, 10]));
  }

  passTime(CALM);
  const { medusaDie, boss33Dance, currentBoss, currentCaTran, listFish } = gameBoard;
  expect({ medusaDie, boss33Dance, currentBoss, currentCaTran, listFish }).toEqual({
    medusaDie: false,
    boss33Dance: false,
    currentBoss: undefined,
    currentCaTran: undefined,
    listFish: [],
  });
  expect(room.inputGate.isClosed).toBe(false);
  const fishIn = (layer: Container): string[] =>
    layer.children.filter((child) => child instanceof EntityFish && child.visible).map(({ label }) => label);
  expect([room.layerFish, room.layerEffect, room.shoal.members].flatMap(fishIn)).toEqual([]);
  room.dispose();
});
