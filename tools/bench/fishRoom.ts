import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../src/core/PreLoaderConfig.ts';
import type { BanCa } from '../../src/games/fish/room/BanCa.ts';
import { openRoom, takeTheClock } from '../../src/gallery/fishRoom.ts';
import { loadGame } from '../../src/net/resources/fishRooms.ts';
import { openStage } from '../stage/openStage.ts';

// A room that keeps the numbers of fish and bullets given in the address.
const asked = new URLSearchParams(location.search);
const [fish, bullets] = [Number(asked.get('fish')), Number(asked.get('bullets'))];
const FRAME = 1 / 60;
const KINDS = 17;
/** Pixels a second. At this pace bullets need about four seconds, so four players with 80 of them fire 20 a second. */
const BULLET_SPEED = 120;
/** The odds of a hit, and what it pays. */
const HITS_PER_CATCH = 8;
const WON = 250;

const { stage, renderer } = await openStage();
await loadGame('RoomThuong');
const room = stage.addChild(openRoom());
// Rooms open without them.
PreLoaderConfig.GameSettingConfig!.listSetting['enableFishShadow']!.defaultValue = true;
PreLoaderConfig.TimeBulletMove = BULLET_SPEED;
const pass = takeTheClock();
let lastFish = 0;
let lastBullet = 0;
let hits = 0;

/** It swims across the screen, but ends before the edge, so that all are seen all the time. */
function addFish({ displayController }: BanCa): void {
  const id = ++lastFish;
  // The first ones are on their way already.
  const x = id < fish ? 60 + ((id * 397) % 1100) : 60;
  const path = [
    { x, y: 60 + ((id * 211) % 600) },
    { x: (x + 1220) / 2, y: 360 },
    { x: 1220, y: 60 + ((id * 307) % 600) },
  ];
  displayController.arrivals.addGroupFish({ id, type: id % KINDS, path: id % 2 ? path : path.toReversed() });
}

/** At a fish that has just come; the shot flies past all others. */
function shoot({ seats, gameBoard }: BanCa): void {
  const seat = seats.listBaseStation[++lastBullet % seats.listBaseStation.length]!;
  const target = gameBoard.listFish.at(-1)!;
  seat.fireAtPoint(target.stageX, target.stageY);
  gameBoard.listBullet.at(-1)!.lockFishID = target.id;
}

Object.assign(room.requestController, {
  catchFish(seat: number, fishId: number) {
    if (++hits % HITS_PER_CATCH) return;
    room.displayController.catches.onCatchFish({ seat, fishId, won: WON, money: 1_000_000 });
  },
});

gsap.ticker.add(() => {
  const { listFish, listBullet } = room.gameBoard;
  for (let missing = fish - listFish.length; missing > 0; missing--) addFish(room);
  for (let missing = bullets - listBullet.length; missing > 0; missing--) shoot(room);
  pass(FRAME);
});
Object.assign(globalThis, { __PIXI_DEVTOOLS__: { stage, renderer }, gsap, room });
