import type { Point } from 'pixi.js';
import { expect, onTestFinished, test, vi } from 'vitest';
import { AppInfo } from '../../../core/AppInfo.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';
import type { BanCa } from './BanCa.ts';

test('the fire goes on until the last finger leaves the water, at a finger that lies there', () => {
  const page = new EventTarget();
  for (const name of ['addEventListener', 'removeEventListener'] as const) vi.stubGlobal(name, page[name].bind(page));
  const { room, sent } = createTestRoom();
  passTime(0.1);
  const { firing } = room.displayController;
  const fireAt = vi.spyOn(firing, 'fireAt');
  /** Each finger comes down at a place of its own. */
  const press = (pointerId: number, isPrimary = false): void => {
    const getLocalPosition = (_room: unknown, point: Point): unknown => point.set(100 * pointerId, 300);
    firing.onMouseDownLayerFish({ pointerId, isPrimary, getLocalPosition } as never);
  };
  const release = (pointerId: number): boolean =>
    page.dispatchEvent(Object.assign(new Event('pointerup'), { pointerId }));
  const firesOn = (): boolean => {
    const before = sent.length;
    passTime(1);
    return sent.length > before;
  };
  press(1, true);
  press(2);
  release(2);
  // A tap beside the water.
  release(3);
  expect(firesOn()).toBe(true);
  expect(fireAt).toHaveBeenLastCalledWith(100, 300);
  release(1);
  expect(firesOn()).toBe(false);
  // The release of the first finger was missed.
  press(4, true);
  press(5, true);
  release(5);
  expect(firesOn()).toBe(false);
  room.dispose();
});

const FRAME = 50;
/** Milliseconds between two shots: for quick taps, for a finger that is held down, and for automatic fire. */
const PACE = { taps: 200, hold: 300, automatic: 250 };
const FAST_PACE = { taps: 100, hold: 150, automatic: 150 };

test.each([0, 2, 101, 102, 103, 104, 105, 106, 107])(
  'gun %i keeps its pace, whoever pulls the trigger, with a locked fish and with fast bullets too',
  (gun) => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const config = { TimeIntervalFireGun: PACE.hold, TimeSpaceBetween2Bullet: PACE.taps, MaxBulletOnScreen: 1000 };
    const { room } = createTestRoom({ coins: 1e6, config });
    const { gameBoard, seats, displayController } = room;
    const { firing, skills, arrivals } = displayController;
    arrivals.addGroupFish({ id: 1, type: 1, path: [300, 640, 900].map((x) => ({ x, y: 300 })) });
    skills.bossGuns.dragonGunInfo = { limitTimeUse: 1000, limitBullet: 3 };
    gameBoard.fastBulletValue = 2;
    const me = seats.myBaseStation!;
    me.changeGun(gun, false);

    const press = (): void => firing.onMouseDownLayerFish({ getLocalPosition: () => undefined } as never);
    const lift = firing.onMouseUpToStopFire;
    const paceOf = (begin: () => void, onFrame: () => void, end: () => void): number => {
      const shots: number[] = [];
      const fire = vi.spyOn(me.compoGun, 'playFire').mockImplementation(() => void shots.push(performance.now()));
      begin();
      for (let passed = 0; passed < 3000; passed += FRAME) {
        vi.advanceTimersByTime(FRAME);
        passTime(FRAME / 1000);
        onFrame();
      }
      end();
      fire.mockRestore();
      const average = (shots.at(-1)! - shots[0]!) / (shots.length - 1);
      return Math.round(average / FRAME) * FRAME;
    };
    const nothing = (): void => {};
    const paces = (): typeof PACE => ({
      taps: paceOf(nothing, () => (press(), lift()), nothing),
      hold: paceOf(press, nothing, lift),
      automatic: paceOf(
        () => firing.autoFire.autoFire(),
        nothing,
        () => firing.autoFire.stopAutoFire(),
      ),
    });
    const free = paces();
    gameBoard.lockFish = gameBoard.getFishByID(1);
    const locked = paces();
    me.change({ gift: BanCaConstants.GIFT_BOX_REWARD_TYPE.SPEED_BULLET });
    expect({ free, locked, fast: paces() }).toEqual({ free: PACE, locked: PACE, fast: FAST_PACE });
    room.dispose();
  },
);

test.each<[string, (room: BanCa) => void, gun: number, isOffered: boolean]>([
  ['in a room for coins takes a gun that the coins suffice for', () => {}, 1, false],
  ['in a tournament keeps the gun and is offered coins', () => (AppInfo.GameInfo.tournamentRoom = true), 2, true],
  ['in a match keeps the gun', ({ seats }) => seats.myBaseStation!.change({ isInMatch: true }), 2, false],
])('whoever can no longer pay for a shot %s', (_, begin, gun, isOffered) => {
  const { room } = createTestRoom({ coins: 30 });
  const offer = vi.fn();
  Object.defineProperty(room, 'popupController', { value: { showPopupNotifyNapGold: offer, hidePopupNotify() {} } });
  const me = room.seats.myBaseStation!;
  me.changeGun(2, false);
  begin(room);
  room.displayController.firing.fireAt(300, 300);
  expect([me.state.baseGun, offer.mock.calls.length]).toEqual([gun, isOffered ? 1 : 0]);
  room.dispose();
});

test('whoever loses the last coins in a battle, where they are the health, is offered none', () => {
  const { room } = createTestRoom({ coins: 5 });
  const offer = vi.fn();
  Object.defineProperty(room, 'popupController', { value: { showPopupNotifyNapGold: offer, hidePopupNotify() {} } });
  const { firing } = room.displayController;
  room.gameBoard.isFightingBoss = true;
  firing.fireAt(300, 300);
  expect(offer).not.toHaveBeenCalled();
  room.gameBoard.isFightingBoss = false;
  firing.fireAt(300, 300);
  expect(offer).toHaveBeenCalledOnce();
  room.dispose();
});
