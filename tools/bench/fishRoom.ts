import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../src/core/PreLoaderConfig.ts';
import type { BanCa } from '../../src/games/fish/room/BanCa.ts';
import { openRoom, takeTheClock } from '../../src/gallery/fishRoom.ts';
import { loadFishRoom } from '../../src/net/resources/fishRooms.ts';
import { openStage } from '../stage/openStage.ts';

// A room in which always as many fish swim and bullets fly as the address says.
const asked = new URLSearchParams(location.search);
const [fish, bullets] = [Number(asked.get('fish')), Number(asked.get('bullets'))];
const FRAME = 1 / 60;
const KINDS = 17;
/** The odds of a hit, and what it pays. */
const HITS_PER_CATCH = 8;
const WON = 250;

const { stage, renderer } = await openStage();
await loadFishRoom('RoomThuong');
const room = stage.addChild(openRoom());
// Rooms open without them.
PreLoaderConfig.GameSettingConfig!.listSetting['enableFishShadow']!.defaultValue = true;
const pass = takeTheClock();
let lastFish = 0;
let lastBullet = 0;
let hits = 0;

/** It swims across the screen, but ends before the edge, so that all are seen all the time. */
function addFish({ displayController }: BanCa): void {
  const id = ++lastFish;
  const [x, y] = [60 + ((id * 397) % 1160), 60 + ((id * 211) % 600)];
  const path = [
    { x, y },
    { x: 640, y: 360 },
    { x: 1280 - x, y },
  ];
  displayController.arrivals.addGroupFish({ id, type: id % KINDS, path });
}

function shoot({ seats }: BanCa): void {
  const seat = seats.listBaseStation[++lastBullet % seats.listBaseStation.length]!;
  seat.fireAtPoint((lastBullet * 173) % 1280, 360);
}

room.requestController.catchFish = (seat, fishId) => {
  if (++hits % HITS_PER_CATCH) return;
  room.displayController.catches.onCatchFish({ seat, fishId, won: WON, money: 1_000_000 });
};

gsap.ticker.add(() => {
  const { listFish, listBullet } = room.gameBoard;
  for (let missing = fish - listFish.length; missing > 0; missing--) addFish(room);
  for (let missing = bullets - listBullet.length; missing > 0; missing--) shoot(room);
  pass(FRAME);
});
Object.assign(globalThis, { __PIXI_DEVTOOLS__: { stage, renderer }, gsap, room });
