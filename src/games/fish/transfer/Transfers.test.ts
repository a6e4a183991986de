/*
 * Runs whole sweeps in a test room and checks what becomes of fish, callbacks, input and tweens.
 * passTime moves the room on by hand, and the moments are chosen around the default sweep: 1
 * second of calm, then 4.5 seconds of wave. Fish taken from the pool afterwards show whether one
 * was put back twice.
 */
import { gsap } from 'gsap';
import { expect, test } from 'vitest';
import { AppInfo } from '../../../core/AppInfo.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';

const PATH = [
  { x: 100, y: 300 },
  { x: 640, y: 300 },
  { x: 5000, y: 300 },
];

test('one wave serves all that wait for it, takes the small fish away and gives the input back', () => {
  const { room } = createTestRoom();
  const { arrivals, transfers } = room.displayController;
  arrivals.addGroupFish({ id: 1, type: 0, path: PATH });
  for (const id of [2, 4]) arrivals.addGroupFish({ id, type: 40, path: PATH });
  // Swims off while the wave is under way.
  arrivals.addGroupFish({ id: 3, type: 0, path: PATH.map(({ x, y }) => ({ x: x / 10, y })) });
  room.gameBoard.medusaDie = true;
  const came: string[] = [];
  transfers.sweep(() => came.push('first'));
  transfers.sweep(() => came.push('second'));
  expect(AppInfo.preLoader.interactiveChildren).toBe(false);

  // One second after the calm, so the wave is already under way.
  passTime(2);
  // Somebody's last shot before the wave.
  const caught = { seat: 1, fishId: 4, won: 1000, money: 0 };
  // Fish 4 has left listFish by now and waits among the swept ones, yet its catch must still
  // count. Its death is why only fish 2 is left at the end.
  room.displayController.catches.onCatchFish(caught);
  passTime(5);
  expect(came).toEqual(['first', 'second']);
  expect(room.gameBoard.listFish.map(({ id }) => id)).toEqual([2]);
  expect(room.gameBoard.medusaDie).toBe(false);
  expect(AppInfo.preLoader.interactiveChildren).toBe(true);
  // A fish pooled twice would be handed out twice, and the set would then hold fewer than three.
  const reused = [5, 6, 7].map((id) => room.displayController.poolManger.getFish(0, id));
  expect(new Set(reused).size).toBe(3);
  room.dispose();
});

test('a room that closes under the wave leaves no tween behind and gives the input back', () => {
  const { room } = createTestRoom();
  const { arrivals, transfers } = room.displayController;
  arrivals.addGroupFish({ id: 1, type: 0, path: PATH });
  room.gameBoard.getFishByID(1)!.onHitBullet(0xff0000);
  transfers.startTransferScreenToBattleField({ id: 0, idBackground: 1, fishId: [2, 3], fishType: [1, 1] });
  // Just after the 1 second of calm, so the room closes while the wave's tweens run and before the
  // sweep has called back.
  passTime(1.2);
  room.dispose();
  // Looks at the whole global timeline, so a tween left by a fish or the banner fails the test as
  // well.
  expect(gsap.globalTimeline.getChildren().map((child) => child.vars)).toEqual([]);
  expect(AppInfo.preLoader.interactiveChildren).toBe(true);
});

test.each(['usual', 'red'])('a %s fish that swims off under the wave is still paid', (kind) => {
  const { room } = createTestRoom();
  const { arrivals, transfers, catches, poolManger } = room.displayController;
  // The x values become 1304, 1325.6 and 1500, a way so short that the fish has reached its end
  // before the wave has passed.
  const path = PATH.map(({ x, y }) => ({ x: 1300 + x / 25, y }));
  arrivals.addGroupFish({ id: 3, type: 0, path }, kind === 'red');
  transfers.startTransferScreen();
  passTime(4);
  // After 4 of about 5.5 seconds the fish is gone while the sweep still runs, which is the moment
  // when its payment arrives.
  expect([room.gameBoard.gone.has(3), transfers.isRunning]).toEqual([true, true]);
  catches.onCatchFish({ seat: 0, fishId: 3, won: 20, money: 1020 });
  expect(room.seats.myBaseStation!.coin).toBe(1020);
  passTime(5);
  const reused = [5, 6].map((id) => poolManger.getFish(0, id));
  expect(new Set(reused).size).toBe(2);
  room.dispose();
});
