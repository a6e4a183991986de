import { expect, test } from 'vitest';
import { AppInfo } from '../../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';

test('after enough slow frames the room drops its extra effects, and restores them later', () => {
  AppInfo.visibility = true;
  const { room } = createTestRoom();
  const { quality, arrivals } = room.displayController;
  arrivals.addGroupFish({ id: 1, type: 0, path: [300, 900, 1500].map((x) => ({ x, y: 300 })) });
  const [fish] = room.gameBoard.listFish;
  const run = (frames: number, length: number): unknown[] => {
    for (let i = 0; i < frames; i++) quality.performanceTracing(length * EnterFrameInfo.mlpf);
    return [quality.settled, room.showBubbles, fish!.movie.playing];
  };
  expect(run(15, 2.5)).toEqual([0, true, true]);
  expect(run(1, 2.5)).toEqual([1, false, true]);
  expect(run(20, 1.8)).toEqual([1, false, true]);
  expect(run(31, 4)).toEqual([2, false, false]);
  expect(run(16, 1)).toEqual([0, true, true]);
  room.dispose();
});
