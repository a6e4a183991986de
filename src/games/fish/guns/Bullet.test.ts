import { expect, test } from 'vitest';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import type { EntityFish } from '../fish/EntityFish.ts';

test.each([
  [60, 40],
  [1220, 40],
  [1220, 680],
])('a bullet follows its locked fish to %i, %i, but not off the screen', (x, y) => {
  const { room } = createTestRoom();
  const fish = { id: 7, stageX: x, stageY: y } as EntityFish;
  room.gameBoard.listFish.push(fish);
  const bullet = room.displayController.poolManger.getBullet(0, 0, 10, fish.id);
  const fly = (): void => {
    for (let frame = 0; frame < 120; frame++) bullet.moveFollowAngle(16);
  };
  bullet.fireFollowAngle(300, 600, 0);
  fly();
  expect([bullet.stageX, bullet.stageY]).toEqual([x, y]);

  Object.assign(fish, { stageX: x < 640 ? -90 : 1370 });
  fly();
  expect([bullet.lockFishID, bullet.stageX >= 0 && bullet.stageX <= 1280]).toEqual([0, true]);
  room.gameBoard.listFish.length = 0;
  room.dispose();
});
