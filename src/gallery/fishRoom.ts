/*
 * Opens a fish room on a clock that moves only when told to, stages one named moment in it and
 * leaves the controls on the global object. Loading comes first, then the room with substitute
 * services and four seated players, then the takeover of time. From there each call of the
 * returned function runs whole frames of tweens, frame callbacks and the shared ticker. The
 * moments add fish under ids they choose and then report catches or skills for those same ids, so
 * the ids have to match.
 */
import { gsap } from 'gsap';
import { Container, Ticker } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { EnterFrameInfo } from '../core/frames.ts';
import type { PreLoaderPort } from '../core/ports/shell.ts';
import { loadGreatBosses } from '../games/fish/fish/bosses/bossRecords.ts';
import { EntityFish } from '../games/fish/fish/EntityFish.ts';
import { BanCa } from '../games/fish/room/BanCa.ts';
import { loadGame } from '../net/resources/fishRooms.ts';
import { writeGift } from '../rules/fish/gifts.ts';
import { stage as bareStage } from '../ui/stage.ts';
import { fishEffectViews } from './fishEffectViews.ts';

// A fish room whose time passes only when it is told to:
//   npm run look -- "src/gallery/fishRoom.ts?view=thunder" --eval "pass(2)" --shot a.png --eval "pass(0.4)" b.png
const STEP = 1000 / 60;
const PLAYERS = ['Me', 'Malis', 'Dara', 'Sokha'];

/**
 * A flat path of three points 900 apart: level(640, 330) runs through x 640, 1540 and 2440.
 */
const level = (x: number, y: number) => [0, 900, 1800].map((way) => ({ x: x + way, y }));

function addFish(room: BanCa, id: number, type: number, x: number, y: number, isRed = false): void {
  room.displayController.arrivals.addGroupFish({ id, type, path: level(x, y) }, isRed);
}

/** Some of each kind, from fish 1 on. */
function addShoal(room: BanCa, types: readonly number[], from = 1): void {
  // Five to a row, so the eighth type stands at x 600, y 330. Ids follow the order of the types,
  // beginning at from.
  types.forEach((type, i) => addFish(room, from + i, type, 200 + (i % 5) * 200, 180 + Math.floor(i / 5) * 150));
}

/**
 * The reported balance is a million plus the win, whatever was reported before.
 */
const catchFish = ({ displayController }: BanCa, fishId: number, won: number, seat = 0, gift?: string): void =>
  displayController.catches.onCatchFish({ seat, fishId, won, money: 1_000_000 + won, gift });

const SMALL = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Moments of a fish room by name. */
const views: Record<string, (room: BanCa) => void> = {
  ...fishEffectViews,
  shoal: (room) => addShoal(room, SMALL),
  wins(room) {
    addShoal(room, [1, 6, 12, 16, 19]);
    // Fish i + 1 matches the ids that addShoal gave, and the catches alternate between seats 0 and
    // 1.
    [60, 450, 1200, 9000, 72_000].forEach((won, i) => catchFish(room, i + 1, won, i % 2));
  },
  coins(room) {
    addFish(room, 1, 15, 640, 330);
    catchFish(room, 1, 250);
  },
  big(room) {
    addFish(room, 1, 20, 640, 330);
    catchFish(room, 1, 2000);
  },
  super(room) {
    addFish(room, 1, 21, 640, 330);
    catchFish(room, 1, 30_000);
  },
  freeze(room) {
    addShoal(room, SMALL);
    // The shoal holds ids 1 to 10, so 20 is free for the special fish.
    addFish(room, 20, 18, 640, 560);
    catchFish(room, 20, 500);
  },
  stun(room) {
    addShoal(room, SMALL);
    addFish(room, 20, 17, 640, 560);
    catchFish(room, 20, 400);
  },
  thunder(room) {
    addFish(room, 1, 8, 600, 330, true);
    [
      [300, 200],
      [900, 180],
      [1000, 480],
      [350, 520],
    ].forEach(([x, y], i) => addFish(room, 2 + i, 8, x!, y!));
    catchFish(room, 1, 90);
    const fish = [2, 3, 4, 5].map((id) => ({ id, score: 90 }));
    // The balance fits five wins of 90: the red fish caught just before and the four struck here,
    // 450 in all.
    room.displayController.blasts.onCatchFishSpecial({ userId: 1, source: 1, fish, money: 1_000_450 });
  },
  chain(room) {
    addShoal(room, [4, 8, 11, 6]);
    const tie = (fishId: number): void =>
      room.displayController.chains.skillCatchFishResult({ userId: 1, fishId, score: 80, money: 1_000_000 });
    // The fish are tied one after another, at 0, 1.3, 2.6 and 3.9 seconds.
    [1, 2, 3, 4].forEach((id, i) => void room.after(i * 1.3, () => tie(id)));
  },
  gift(room) {
    room.displayController.gifts.bonusGif(35, 0, writeGift({ type: 0, value: 8000, message: '' }));
  },
  bomb(room) {
    addShoal(room, SMALL);
    addFish(room, 20, 23, 640, 400);
    catchFish(room, 20, 0);
  },
  beams(room) {
    addShoal(room, SMALL);
    const fishIds = [1, 7, 3, 9, 5];
    const { bossGuns } = room.displayController.skills;
    bossGuns.playGunBossEffectForUser({ seat: 1, bulletId: 1, bulletType: 103, fishIds });
    // The even ids go to this effect and the odd ones to the gun above. All lie within the shoal's
    // 1 to 10, so each lookup finds its fish.
    bossGuns.playEffectBulletCeberus([6, 2, 8, 4, 10].map((id) => room.gameBoard.getFishByID(id)!));
  },
  states(room) {
    addShoal(room, [2, 3, 7, 9, 29, 2, 3, 7, 9, 29, 2, 3, 7, 9, 29]);
    const ways = ['frozen', 'stone', 'stun'] as const;
    // Fifteen fish make three groups of five: indexes 0 to 4 freeze, 5 to 9 turn to stone and 10
    // to 14 are stunned. A sixteenth fish would have no entry in ways.
    room.gameBoard.listFish.forEach(({ states }, i) => states[ways[Math.floor(i / 5)]!]());
  },
  /** The one that "type" in the address names. Those from 101 on need their "room" too, such as RoomMedusa. */
  boss(room) {
    const type = Number(new URLSearchParams(location.search).get('type') ?? 59);
    addShoal(room, SMALL);
    room.displayController.bossProcess.playEffectBossComing({ id: 900, type, path: 0 });
  },
  formationTitle: (room) => room.displayController.compoCaTranComming?.showEffect(),
  lock(room) {
    addShoal(room, [...SMALL, 12, 14, 16]);
    room.displayController.lockChoice.onReadyLockFish();
  },
};

/** Shows the moment that the address names. */
export async function show(stage: Container): Promise<void> {
  const asked = new URLSearchParams(location.search);
  // Both loads must finish before the room is built.
  await Promise.all([loadGame(asked.get('room') ?? 'RoomThuong'), loadGreatBosses()]);
  const room = openRoom();
  stage.addChild(room);
  // Time is taken over only now; the short pass that follows lets the new room run a few frames
  // before the moment begins.
  const pass = takeTheClock();
  pass(0.1);
  // A missing or unknown name falls back to the shoal.
  (views[asked.get('view') ?? ''] ?? views['shoal']!)(room);
  // A larger value, as in at=2, shows a later state of the moment straight away. Text that is not
  // a number advances nothing.
  pass(Number(asked.get('at') ?? 0.1));
  Object.assign(globalThis, { pass, room, EntityFish });
}

/** With four players and neither sounds nor a server. */
export function openRoom(mySeat = 0): BanCa {
  // Every property read gives the same proxy back, and calling it gives undefined. So silent.a.b()
  // works at any depth, but nothing can be read from a call's result. The target is a function
  // because a proxy can be called only if its target can.
  const silent: object = new Proxy(() => undefined, { get: () => silent });
  AppInfo.preLoader = Object.assign(new Container(), {
    popUpController: silent,
    soundController: silent,
    globalCompoController: silent,
    storageController: silent,
  }) as unknown as PreLoaderPort;
  AppInfo.updateCoin = () => undefined;
  Object.assign(AppInfo.GameInfo, { kindID: 1, tournamentRoom: false, renderingBullet: true });
  Object.assign(AppInfo.MyInfo, { userID: 1, money: 1_000_000 });
  bareStage.isMobilePage = true;
  const room = new BanCa();
  // Sending and playing are replaced before init, so nothing goes out or sounds while the room
  // sets itself up.
  room.socketController.sendMessage = () => undefined;
  room.soundController.play = () => undefined;
  room.init();
  PLAYERS.forEach((nickName, i) => {
    // The first player takes mySeat and the rest follow round the table: with mySeat 2 the
    // stations are 2, 3, 0 and 1.
    const deskStation = (mySeat + i) % PLAYERS.length;
    const user = { userID: i + 1, nickName, money: 1_000_000, levelUserInfo: 9, deskStation };
    room.players.addUserOnlineModel(user);
    room.seats.addUserSeat(user);
  });
  return room;
}

/** Returns the function that advances the time. */
export function takeTheClock(): (seconds: number) => void {
  let now = performance.now();
  let tweens = gsap.ticker.time;
  // Code that reads performance.now from here on sees the held time, which stands still between
  // passes.
  performance.now = () => now;
  // Without this, gsap would go on moving its tweens by real time between passes.
  gsap.ticker.remove(gsap.updateRoot);
  // With autoStart left on, the shared ticker could start again as soon as a listener is added.
  Ticker.shared.autoStart = false;
  Ticker.shared.stop();
  return (seconds) => {
    // Time moves in whole frames, so a remainder costs a full step: pass(0.01) still advances
    // about 16.7 milliseconds. Zero or less does nothing.
    for (let left = seconds * 1000; left > 0; left -= STEP) {
      now += STEP;
      // gsap counts in seconds, while now and the shared ticker use milliseconds.
      tweens += STEP / 1000;
      gsap.updateRoot(tweens);
      // The copy keeps the loop steady when a callback adds or removes others; one added now first
      // runs in the next frame.
      for (const callback of EnterFrameInfo.listEnterFrameFunc.slice()) callback();
      Ticker.shared.update(now);
    }
  };
}
