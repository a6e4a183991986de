import { BOMB, GIFT_BOX } from '../../../../src/rules/fish/fishTypes.ts';
import { SKELETON_FISH } from '../config/room.ts';
import type { FishTable } from '../FishTable.ts';
import { across, beside, restOf } from './paths.ts';
import type { ThreePoints } from './paths.ts';
import { sendShoal } from './quiet.ts';
import { every, together } from './Scene.ts';
import type { RunningScene } from './Scene.ts';

const FIRST_SHOALS = 13;
const SCHOOL = 8;

/** One after another, close together. */
function sendSchool(table: FishTable): void {
  const path = across(table.random);
  const type = table.random.between(0, 4);
  const back = path[0].x < path[2].x ? -1 : 1;
  for (let i = 0; i < SCHOOL; i++) {
    const [from, ...on] = beside(path, 0, (i % 2) * 26);
    // All of them leave the stage.
    table.addFish(type, [{ ...from, x: from.x + back * i * 62 }, ...on]);
  }
}

/** A red one, and those of its kind that its thunder will reach. */
function sendRedShoal(table: FishTable): void {
  const type = table.random.between(5, 9);
  const path = across(table.random);
  table.addFish(type, path, true);
  for (const [x, y] of [
    [-90, -80],
    [-110, 80],
    [90, 100],
  ] as const) {
    table.addFish(type, beside(path, x, y));
  }
}

const single = (type: (table: FishTable) => number) => (table: FishTable) =>
  void table.addFish(type(table), across(table.random));

/** What comes into the open sea, and every how many seconds. */
const VISITORS: readonly (readonly [seconds: number, send: (table: FishTable) => void])[] = [
  [0.7, sendShoal],
  [7, sendSchool],
  [19, single(({ random }) => random.between(36, 50))],
  [23, single(() => SKELETON_FISH)],
  [31, sendRedShoal],
  [43, single(() => GIFT_BOX)],
  [53, single(() => BOMB)],
];

/** The sea is already full when a player joins. */
function fill(table: FishTable): void {
  const { random } = table;
  for (let i = 0; i < FIRST_SHOALS; i++) {
    sendShoal(table, (path: ThreePoints) => restOf(path, random.between(12, 60) / 100));
  }
}

/** Fish of all sorts, and the other players who shoot at them. */
export function openSea(table: FishTable): RunningScene {
  fill(table);
  return together(
    ...VISITORS.map(([seconds, send]) => every(seconds * 1000, () => send(table))),
    every(300, () => table.simulated.forEach((player) => player.play())),
  );
}
