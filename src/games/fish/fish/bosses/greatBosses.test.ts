import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { addTestFrames } from '../../../../../test/fishRoom/addTestFrames.ts';
import { createTestRoom } from '../../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../../test/fishRoom/passTime.ts';

let room: BanCa;
let sent: string[];
let played: string[];

beforeEach(() => {
  ({ room, sent } = createTestRoom());
  played = [];
  vi.spyOn(room.soundController, 'playSound').mockImplementation((name) => void played.push(name));
  passTime(0.1);
});
afterEach(() => {
  room.dispose();
  vi.restoreAllMocks();
});

const boss = () => room.gameBoard.currentBoss!;
const come = (type: number, id = 900): void =>
  room.displayController.bossProcess.playEffectBossComing({ id, type, path: 0 });
const fishOf = (id: number) => room.gameBoard.getFishByID(id)!;

/** So slow that it stays where it is for a whole boss. */
function addFish(id: number, type: number, x: number, y = 300): void {
  const path = [0, 1000, 4000].map((way) => ({ x: x + way, y }));
  room.displayController.arrivals.addGroupFish({ id, type, path });
  fishOf(id)?.runTween?.timeScale(0.001);
}

/** Advances time until a condition holds, up to a limit in seconds. */
function passUntil(isSo: () => boolean, seconds: number): void {
  for (let i = 0; i < seconds * 20 && !isSo(); i++) passTime(0.05);
  expect(isSo()).toBe(true);
}

test("Poseidon's thunder stuns the fish in sight, from the left on every path", () => {
  come(103, 901);
  expect(boss().position.x).toBeLessThan(1);
  addFish(1, 1, 300);
  addFish(2, 1, -400);
  passUntil(() => played.includes('PoseidonNo'), 22);
  expect(boss().position.x).toBeCloseTo(640);
  passTime(0.2);
  expect([1, 2].map((id) => fishOf(id).states.has('stun'))).toEqual([true, false]);
  passUntil(() => boss().position.x > 700, 10);
});

test('a Poseidon killed in his attack throws no more thunder and gives the music back when he is gone', () => {
  addTestFrames('AtlasBossSevenSeaFish103', 'fish103Die');
  const release = vi.spyOn(room.soundController.playlist, 'playGameBGSound');
  come(103);
  addFish(1, 1, 300);
  passUntil(() => played.includes('PoseidonGong'), 22);
  const killed = boss();
  killed.die();
  passTime(9);
  expect(release).not.toHaveBeenCalled();
  expect(played).not.toContain('PoseidonNo');
  expect(killed.destroyed).toBe(false);
  passTime(2);
  expect(killed.destroyed).toBe(true);
  expect(release).toHaveBeenCalledWith(killed);
});

test('Cerberus slows the fish down, and explosions follow each other until he dies', () => {
  come(105, 901);
  expect(boss().position.x).toBeGreaterThan(1270);
  addFish(1, 1, 300);
  passUntil(() => played.includes('bom'), 20);
  expect(fishOf(1).runTween!.timeScale()).toBe(0.1);
  passTime(0.9);
  boss().die();
  const explosions = played.filter((name) => name === 'bom').length;
  expect(explosions).toBeGreaterThan(2);
  passTime(2);
  expect(played.filter((name) => name === 'bom')).toHaveLength(explosions);
});

test('a Mermaid keeps new fish, plays them as notes to their places, and gives the others back', () => {
  come(104);
  for (const [id, type] of [
    [5, 3],
    [4, 0],
    [3, 9],
    [2, 12],
  ] as const) {
    addFish(id, type, -300);
  }
  addFish(6, 3, 500);
  addFish(1, 2, -300);
  expect(room.gameBoard.listFish).toEqual([boss()]);
  // Somebody else had already shot at it.
  room.displayController.catches.onCatchFish({ seat: 0, fishId: 1, won: 20, money: 1020 });
  for (let round = 0; round < 4; round++) {
    passTime(1);
    // The frame at which she plucks a string, and the next round.
    for (const frame of [24, 0]) boss().movie.onFrameChange?.(frame);
  }
  passTime(12);
  const notes = room.gameBoard.listFish.filter(({ isNote }) => isNote);
  expect(notes.map(({ id }) => id)).toEqual([2, 5]);
  notes.forEach((note, i) => expect(Math.abs(note.position.x - ((i + 1) * 1280) / 21)).toBeLessThan(45));
  passTime(70);
  expect(room.gameBoard.currentBoss).toBeUndefined();
  expect(room.gameBoard.listFish).toHaveLength(0);
  // The three that she never played are there for the next ones of their kind.
  const pool = room.displayController.poolManger;
  expect([0, 9, 3].map((type) => pool.getFish(type, 50).isNote)).toEqual([false, false, false]);
});

test('Santa throws the youngest small fish that nobody sees; as a gift it keeps its id and bursts', () => {
  addTestFrames('AtlasBoss57', 'fish57Attack');
  addFish(1, 2, -400);
  addFish(2, 2, -400);
  addFish(3, 8, -400);
  addFish(4, 2, 600);
  come(57);
  passUntil(() => fishOf(2).isGift, 12);
  expect([1, 3, 4].map((id) => fishOf(id).isGift)).toEqual([false, false, false]);
  passTime(0.7);
  const gift = fishOf(2);
  expect(gift.scale.x).toBeCloseTo(0.5);
  room.displayController.catches.onCatchFish({ seat: 0, fishId: 2, won: 20, money: 1020 });
  expect(played).toContain('HopQuaNo');
  passTime(1);
  expect(gift.destroyed).toBe(true);
});

test.each([
  { types: [3, 1, 1, 1, 1], bars: 3 },
  { types: [0, 1, 1], bars: 1 },
  { types: [5, 1], bars: 2 },
])('the god of luck throws $bars gold bars when the types are $types', ({ types, bars }) => {
  addTestFrames('AtlasBoss59', 'fish59Attack');
  types.forEach((type, i) => addFish(i + 1, type, -400));
  come(59);
  passUntil(() => fishOf(1).isGift, 12);
  expect(room.gameBoard.listFish.filter(({ isGift }) => isGift)).toHaveLength(bars);
});

test('a dragon has four boxes, ignores the ice, and dies after its sixth round', () => {
  come(54);
  const dragon = boss();
  expect(dragon.getNodeTree()).toHaveLength(4);
  const { firing, frameLoop } = room.displayController;
  firing.lastPoint.set(640, 360);
  firing.onTickToFireGun(true);
  for (let i = 0; i < 120 && room.gameBoard.listBullet.length; i++) frameLoop.step(16);
  expect(sent).toContain('180/152');
  room.displayController.wins.freezeFish();
  passTime(28);
  expect(dragon.hasDie).toBe(false);
  passTime(3);
  expect([dragon.hasDie, dragon.destroyed]).toEqual([true, false]);
  passTime(2);
  expect(dragon.destroyed).toBe(true);
  expect(room.gameBoard.currentBoss).toBeUndefined();
});

test.each([
  ['', 900],
  ['mirrored ', 901],
])('a %sdragon is hit where its body is drawn', (_mirrored, id) => {
  come(54, id);
  const body = boss().children.find((part) => part instanceof SkeletonView)!;
  const pieces = body.children.map((piece, i) => Object.assign(piece, { x: 100 + 150 * i, y: 40 * i }));
  passTime(0.2);
  const centres = boss()
    .getNodeTree()
    .map((node) => node.getBoundingCollision())
    .map(({ x, y, width, height }) => ({ x: x + width / 2, y: y + height / 2 }));
  expect(centres).toMatchObject(pieces.map((piece) => piece.getGlobalPosition()).map(({ x, y }) => ({ x, y })));
});

test.each([51, 52, 57, 59, 102, 103, 105])('boss %i is hit whichever way it faces', (type) => {
  come(type);
  passTime(4);
  const { firing, frameLoop } = room.displayController;
  const hits = [-1, 1].map((side) => {
    boss().face(side);
    boss().position.set(640, 300);
    sent.length = 0;
    firing.lastPoint.set(640, 300);
    firing.onTickToFireGun(true);
    for (let i = 0; i < 120 && room.gameBoard.listBullet.length; i++) frameLoop.step(16);
    passTime(1);
    return sent.includes('180/152');
  });
  expect(hits).toEqual([true, true]);
});

test.each([
  { type: 51, atlas: 'AtlasBoss32', list: 'fish32Die', isListed: true, seconds: 1 },
  { type: 51, atlas: 'AtlasBoss32', list: 'fish32Die', isListed: false, seconds: 2 },
  { type: 52, isListed: true, seconds: 2 },
  { type: 57, atlas: 'AtlasBoss57', list: 'fish57Die', seconds: 0.5 },
  { type: 58, seconds: 2 },
  { type: 105, seconds: 0.5 },
])('boss $type takes $seconds s to die with the death frames $list', ({ type, atlas, list, isListed, seconds }) => {
  if (atlas) addTestFrames(atlas, list, 15);
  PreLoaderConfig.ListFishIDHaveDieTexture = isListed ? [type] : [];
  come(type);
  const killed = boss();
  killed.die();
  passTime(seconds - 0.2);
  expect(killed.destroyed).toBe(false);
  passTime(0.4);
  expect(killed.destroyed).toBe(true);
});
