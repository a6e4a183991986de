import { Texture } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Atlases } from '../../../net/resources/Atlases.ts';
import type { BanCa } from '../room/BanCa.ts';
import { createTestRoom } from '../testing/createTestRoom.ts';
import { passTime } from '../testing/passTime.ts';
import type { EntityFish } from './EntityFish.ts';

let room: BanCa;
const frames = Array.from({ length: 40 }, () => new Texture({ source: Texture.WHITE.source }));

beforeEach(() => {
  const lists = new Map([['fish3Swim', frames]]).set('fish3Die', frames);
  Atlases.set('AtlasFish', { frames: new Map(), lists });
  const config = {
    TimeFishMove: { 3: 100 },
    TimeStunFish: 2,
    TimeFrozenFish: 3,
    TimeStoneFish: 2,
    ListFishIDHaveDieTexture: [3],
  };
  ({ room } = createTestRoom({ config }));
});
afterEach(() => {
  room.dispose();
  Atlases.delete('AtlasFish');
  vi.restoreAllMocks();
});

function addFish(id = 1): EntityFish {
  const path = [0, 900, 1800].map((way) => ({ x: 100 + way, y: 300 }));
  room.displayController.arrivals.addGroupFish({ id, type: 3, path });
  return room.gameBoard.getFishByID(id)!;
}

/** Pixels that it swims in so many seconds; 100 a second when nothing holds it up. */
function swum(fish: EntityFish, seconds: number): number {
  const { x } = fish.position;
  passTime(seconds);
  return Math.round((fish.position.x - x) / 50) * 50;
}

test.each<[string, (fish: EntityFish) => void, number]>([
  ['a stun', ({ states }) => states.stun(), 200],
  ['a second stun', ({ states }) => [1, 2].forEach(() => states.stun()), 200],
  ['stone', ({ states }) => states.stone(), 200],
  ['ice', ({ states }) => states.frozen(), 100],
  ['ice over a stun', ({ states }) => [states.stun(), states.frozen()], 100],
  ['a slow stretch', ({ states }) => states.effectSlow(), 50],
  ['a pause', (fish) => [fish.pause(), room.after(1, () => fish.play())], 300],
])('%s holds a fish up for its time', (_, hold, way) => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const fish = addFish();
  hold(fish);
  expect(swum(fish, 4)).toBe(way);
  passTime(1.5);
  expect([swum(fish, 1), fish.movie.playing]).toEqual([100, true]);
});

test('ice that comes after the catch does not stop the death, and the next life is free of it', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.4);
  const fish = addFish();
  fish.states.frozen();
  passTime(0.5);
  room.displayController.catches.onCatchFish({ seat: 0, fishId: 1, won: 10, money: 1010 });
  passTime(3);
  expect(addFish(2) === fish).toBe(true);
  expect(swum(fish, 3)).toBe(300);
});

test('a fish that may be chosen hangs where touches reach it, and swims among the others again afterwards', () => {
  const fish = addFish();
  const { lockChoice } = room.displayController;
  const { layerFish, shoal } = room;
  const homes = [fish.parent];
  lockChoice.onReadyLockFish();
  homes.push(fish.parent);
  lockChoice.onUnreadyLockFish();
  expect([...homes, fish.parent]).toEqual([shoal.members, layerFish, shoal.members]);
});
