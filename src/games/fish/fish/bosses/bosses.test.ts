import { gsap } from 'gsap';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SEAT_PLACES } from '../../../../rules/fish/seats.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { createTestRoom } from '../../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../../test/fishRoom/passTime.ts';
import { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { bossRecords, loadGreatBosses } from './bossRecords.ts';
import { frezzePath } from './medusa/frezzePath.ts';

const ACROSS = [
  { x: 300, y: 300 },
  { x: 640, y: 300 },
  { x: 1400, y: 300 },
];

let { room, sent } = {} as ReturnType<typeof createTestRoom>;
let toasts: string[];

beforeEach(() => {
  ({ room, sent } = createTestRoom());
  // Slow enough that no fish leaves during a test.
  PreLoaderConfig.TimeFishMove = { 1: 1, 36: 1 };
  toasts = [];
  vi.spyOn(BanCaPrototype(room), 'componentController', 'get').mockReturnValue({
    compoToast: { addMessage: (text: string) => toasts.push(text) },
  } as unknown as BanCa['componentController']);
  passTime(0.1);
});
afterEach(() => {
  room.dispose();
  vi.restoreAllMocks();
});

const BanCaPrototype = (instance: BanCa): BanCa => Object.getPrototypeOf(instance) as BanCa;
const process = () => room.displayController.bossProcess;
const canTouch = () => AppInfo.preLoader.interactiveChildren;

function addFish(...ids: number[]): void {
  for (const id of ids) room.displayController.arrivals.addGroupFish({ id, type: 1, path: ACROSS });
}

test('the dancing boss swallows all fish; a shot at it may still win one of them', () => {
  addFish(1, 2, 3);
  const [first] = room.gameBoard.listFish;
  process().addBossFish({ id: 9, type: 33, path: ACROSS });
  expect(canTouch()).toBe(false);
  // A shot from before its announcement.
  const showWin = vi.spyOn(room.displayController.wins, 'effectWinCoinCatchFish');
  room.displayController.catches.onCatchFish({ seat: 0, fishId: 3, won: 20, money: 1020 });
  expect(showWin).toHaveBeenCalledWith(1, { x: first!.stageX, y: first!.stageY }, 20, 0);
  addFish(4);
  passTime(3.1 + 5.1 + 4.2);
  expect(canTouch()).toBe(true);
  expect(first!.destroyed).toBe(true);
  const boss = room.gameBoard.currentBoss!;
  expect(room.gameBoard.listFish).toEqual([boss]);

  sent.length = 0;
  const bullet = room.seats.myBaseStation!.compoGun.fireBullet(0);
  room.displayController.hits.onCollision(bullet, boss);
  expect(sent).toEqual(['180/3']);
  const showDeath = vi.spyOn(room.displayController.wins, 'effectFishDie');
  room.displayController.catches.onCatchFish({ seat: 0, fishId: 2, won: 50, money: 1070 });
  expect(room.seats.myBaseStation!.coin).toBe(1070);
  // The boss dies at its place, and the coins come out over its head.
  const [[, death], [, coins]] = [showDeath.mock.lastCall!, showWin.mock.lastCall!];
  expect([death.y, coins.y < boss.stageY]).toEqual([boss.stageY, true]);
  passTime(60);
  expect(room.gameBoard.currentBoss).toBeUndefined();
  expect(room.gameBoard.listFishBoss33Run).toHaveLength(0);
});

test('a fish that is still outside when the dancing boss pulls does not swim in', () => {
  PreLoaderConfig.TimeFishMove = { 1: 100 };
  const path = ACROSS.map(({ x, y }) => ({ x: x - 1300, y }));
  room.displayController.arrivals.addGroupFish({ id: 1, type: 1, path });
  const late = room.gameBoard.getFishByID(1)!;
  process().addBossFish({ id: 9, type: 33, path: ACROSS });
  passTime(10.5);
  expect(late.visible).toBe(false);
});

test('a fish that swims off before the dancing boss comes is still paid', () => {
  PreLoaderConfig.TimeFishMove = { 1: 1000 };
  addFish(1);
  process().addBossFish({ id: 9, type: 33, path: ACROSS });
  passTime(2);
  const showWin = vi.spyOn(room.displayController.wins, 'effectWinCoinCatchFish');
  room.displayController.catches.onCatchFish({ seat: 0, fishId: 1, won: 20, money: 1020 });
  expect(showWin).toHaveBeenCalledWith(1, { x: AppInfo.appRealWidth, y: 300 }, 20, 0);
  expect(room.seats.myBaseStation!.coin).toBe(1020);
});

test.each(['announced', 'on its way'])('a dancing boss that is replaced while %s gives the input back', (when) => {
  addFish(1);
  process().addBossFish({ id: 9, type: 33, path: ACROSS });
  if (when === 'on its way') passTime(4);
  process().addBossFish({ id: 10, type: 32, path: ACROSS });
  expect(canTouch()).toBe(true);
  expect(room.gameBoard.boss33Dance).toBe(false);
  passTime(4);
  expect(room.gameBoard.listFish.map(({ id }) => id)).toEqual([10]);
});

test.each([
  { type: 32, moments: [1, 5] },
  { type: 33, moments: [1, 5, 10, 14] },
  { type: 36, moments: [1] },
  { type: 101, moments: [1, 20] },
  { type: 102, moments: [1, 21] },
  { type: 104, moments: [1] },
])('a room that closes under boss $type, alive or dying, leaves nothing behind', ({ type, moments }) => {
  for (const moment of moments) {
    for (const dies of [false, true]) {
      const { room: own } = createTestRoom();
      const { bossProcess, arrivals } = own.displayController;
      arrivals.addGroupFish({ id: 1, type: 1, path: ACROSS });
      if (type > 100) bossProcess.playEffectBossComing({ id: 9, type, path: 0 });
      else if (type > 34) bossProcess.addBossMini({ id: 9, type, path: ACROSS });
      else bossProcess.addBossFish({ id: 9, type, path: ACROSS });
      passTime(moment);
      const boss = own.gameBoard.getFishByID(9);
      if (dies && boss) {
        own.displayController.catches.lift(boss);
        boss.die();
      }
      passTime(0.5);
      own.dispose();
      expect(canTouch()).toBe(true);
    }
  }
  room.dispose();
  expect(gsap.globalTimeline.getChildren().map((child) => child.vars)).toEqual([]);
});

test('a boss on a lightning chain makes way for the next one, and still pays', () => {
  process().addBossFish({ id: 9, type: 32, path: ACROSS });
  passTime(5);
  room.displayController.chains.skillCatchFishResult({ userId: 1, fishId: 9, score: 500, money: 1500 });
  process().addBossFish({ id: 10, type: 34, path: ACROSS });
  passTime(6);
  expect(room.gameBoard.currentBoss?.id).toBe(10);
  expect(room.seats.myBaseStation!.coin).toBe(1500);
});

test('a caught mini boss glides to the middle, shows what it holds there and goes', () => {
  process().addBossMini({ id: 5, type: 36, path: ACROSS });
  const boss = room.gameBoard.getFishByID(5)!;
  const shown = vi.fn(() => expect(boss.position).toMatchObject({ x: 640, y: 290 }));
  boss.callBackShowEffect = shown;
  room.displayController.catches.onCatchFish({ seat: 0, fishId: 5, won: 0, money: 1000 });
  passTime(1.1);
  expect(shown).toHaveBeenCalledOnce();
  passTime(2.1);
  expect(boss.destroyed).toBe(true);
});

test('a mini boss that swims off in a tournament is reported like any fish', () => {
  const report = vi.spyOn(room.requestController, 'fishAttackUserTournament');
  AppInfo.GameInfo.tournamentRoom = true;
  process().addBossMini({ id: 5, type: 40, path: ACROSS });
  passTime(16);
  expect(report.mock.calls).toEqual([[5]]);
  expect(room.gameBoard.listFish).toEqual([]);
});

test('a Medusa follows her light, turns fish to stone, and her death empties the sea', () => {
  addFish(1);
  const fish = room.gameBoard.getFishByID(1)!;
  process().playEffectBossComing({ id: 7, type: 101, path: 0 });
  passTime(2.2);
  expect(fish.states.has('stone')).toBe(true);
  passTime(5.5);
  expect(room.gameBoard.currentBoss).toBeUndefined();
  passTime(0.5);
  const boss = room.gameBoard.currentBoss!;
  expect(boss.position.x).toBeGreaterThan(1200);
  passTime(15);

  process().onBossMapDie({ id: 7, type: 101, killer: 1, killerName: 'Me', won: 300, money: 1300 });
  expect(room.seats.myBaseStation!.coin).toBe(1300);
  expect(fish.states.standsStill).toBe(false);
  expect(room.gameBoard.medusaDie).toBe(true);
  passTime(5.2);
  expect(boss.destroyed).toBe(true);
  passTime(10);
  expect(room.gameBoard.medusaDie).toBe(false);
  expect(canTouch()).toBe(true);
});

test.each(SEAT_PLACES.map(({ x, y }, seat) => ({ seat: seat as 0 | 1 | 2 | 3, x, y })))(
  'a Medusa who glares at seat $seat meets the fish on that side',
  ({ seat, x, y }) => {
    process().playEffectBossComing({ id: 7, type: 101, path: 0 });
    passTime(8.5);
    const boss = room.gameBoard.currentBoss!;
    boss.runTween?.kill();
    boss.position.set(640, 360);
    addFish(1, 2, 3, 4);
    // Pictures are one pixel wide here, and so is what she sees.
    SEAT_PLACES.forEach((place, i) => {
      const fish = room.gameBoard.getFishByID(i + 1)!;
      fish.runTween?.kill();
      fish.position.set(640 + Math.sign(place.x - 640) / 2, 360 + Math.sign(place.y - 360) / 2);
    });
    frezzePath(seat)(boss, () => undefined);
    passTime(0.5);
    const stoned = room.gameBoard.listFish.filter(({ states }) => states.has('stone'));
    expect(stoned.map(({ position }) => [position.x > 640, position.y > 360])).toEqual([[x > 640, y > 360]]);
  },
);

/** Each look that turns a seat to stone while a great boss comes and leaves, and for how many seconds it does. */
function looksOf(type: number, path: number): string[] {
  const look = vi.spyOn(CompoBaseStation.prototype, 'medusaCrowdControl');
  const stone = [0, 0, 0, 0];
  const isAnyStone = (): boolean => room.seats.listBaseStation.some(({ state }) => state.medusaCC);
  process().playEffectBossComing({ id: 8, type, path });
  const begin = gsap.globalTimeline.time();
  for (let now = begin; now < begin + 10 || room.gameBoard.currentBoss || isAnyStone();) {
    passTime(0.1);
    const passed = gsap.globalTimeline.time() - now;
    now += passed;
    for (const { basePosition, state } of room.seats.listBaseStation)
      if (state.medusaCC) stone[basePosition]! += passed;
  }
  const seats = (look.mock.contexts as CompoBaseStation[]).map(({ basePosition }) => basePosition);
  return seats.map((seat) => `seat ${seat}: ${Math.round(stone[seat]!)} s`);
}

test.each([
  { type: 101, path: 0, seats: [2, 3, 1, 0] },
  { type: 101, path: 1, seats: [1, 0, 3, 2] },
  ...[51, 52, 57, 58, 59, 102, 103, 104, 105].map((type) => ({ type, path: 0, seats: [] })),
])('boss $type on path $path turns the seats $seats to stone, each once and for ten seconds', (visit) => {
  room.dispose();
  ({ room } = createTestRoom({ players: 4 }));
  expect(looksOf(visit.type, visit.path)).toEqual(visit.seats.map((seat) => `seat ${seat}: 10 s`));
  expect(canTouch()).toBe(true);
});

test('stone outlives the Medusa who brought it, and goes with its player', () => {
  const stoned = (): (boolean | undefined)[] =>
    [0, 1].map((seat) => room.seats.getUserSeatByPosition(seat)?.state.medusaCC);
  process().playEffectBossComing({ id: 7, type: 101, path: 1 });
  for (let tenth = 0; tenth < 500 && !stoned().every(Boolean); tenth++) passTime(0.1);
  process().onBossMapDie({ id: 7, type: 101, killer: 1, killerName: 'Me', won: 300, money: 1300 });
  room.seats.addUserSeat({ userID: 5, nickName: 'Eve', money: 500, levelUserInfo: 1, deskStation: 1 });
  passTime(9);
  expect(stoned()).toEqual([true, false]);
  passTime(1.1);
  expect(stoned()).toEqual([false, false]);
});

test('a Medusa who dies on a lightning chain leaves no gun, and does not keep new fish away', () => {
  process().playEffectBossComing({ id: 7, type: 101, path: 0 });
  passTime(9);
  room.displayController.chains.skillCatchFishResult({ userId: 1, fishId: 7, score: 500, money: 1500 });
  passTime(20);
  expect(room.gameBoard.medusaDie).toBe(false);
});

test('a Medusa that is killed before she has come stays away', () => {
  process().playEffectBossComing({ id: 7, type: 101, path: 1 });
  passTime(2);
  process().onBossMapDie({ id: 7, type: 101, killer: 99, killerName: '', won: 300, money: 1300 });
  passTime(8);
  expect(room.gameBoard.currentBoss).toBeUndefined();
  expect(toasts).toHaveLength(1);
});

test("a Centaur's storm stuns the fish, and after his death the sea is swept", () => {
  addFish(1);
  process().playEffectBossComing({ id: 8, type: 102, path: 0 });
  passTime(20.2);
  expect(room.gameBoard.getFishByID(1)!.states.has('stun')).toBe(true);
  process().onBossMapDie({ id: 8, type: 102, killer: 2, killerName: 'Ann', won: 300, money: 1300 });
  expect(room.seats.getUserSeatByUserID(2)!.coin).toBe(1370);
  expect(room.gameBoard.medusaDie).toBe(true);
  passTime(8);
  expect(room.gameBoard.medusaDie).toBe(false);
  expect(room.gameBoard.listFish).toHaveLength(0);
});

test('a great boss comes as soon as its code is there, unless it has died meanwhile', async () => {
  const announce = (id: number): void => {
    delete bossRecords[103];
    process().playEffectBossComing({ id, type: 103, path: 0 });
  };
  announce(7);
  expect(room.gameBoard.currentBoss).toBeUndefined();
  process().onBossMapDie({ id: 7, type: 103, killer: 2, killerName: 'Ann', won: 300, money: 1300 });
  await loadGreatBosses();
  expect(room.gameBoard.currentBoss).toBeUndefined();

  announce(8);
  await loadGreatBosses();
  expect(room.gameBoard.currentBoss).toMatchObject({ id: 8, type: 103 });
});
