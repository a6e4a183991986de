import { GreatBoss, greatBossOf } from '../bosses/GreatBoss.ts';
import type { FishTable } from '../FishTable.ts';
import { GIFT_BOX } from '../giftBox.ts';
import { sendRed } from './catches.ts';
import { secondsOf, sendFormation } from './formations.ts';
import { across, beside, restOf } from './paths.ts';
import type { ThreePoints } from './paths.ts';
import { sendShoal } from './quiet.ts';
import { every, together } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { script } from './script.ts';
import type { Cue } from './script.ts';

const FIRST_SHOALS = 13;
const BOMB = 23;
const SCHOOL = 8;

/** Something worth a shout, which the sea goes on around, or makes room for. */
interface Event {
  seconds: number;
  isAlone?: boolean;
  start: (table: FishTable) => void;
}

const formation = (id: number): Event => ({
  seconds: secondsOf(id),
  isAlone: true,
  start: (table) => sendFormation(table, id),
});

const swimmer = (type: number, seconds: number, isAlone = false): Event => ({
  seconds,
  isAlone,
  start: (table) => void table.addFish(type, across(table.random)),
});

/** Nobody has to beat it: it leaves by itself. */
const guest = (type: number, seconds: number): Event => ({
  seconds,
  start(table) {
    new GreatBoss(table, type, table.random.between(0, 1));
  },
});

const EVENTS: readonly Event[] = [
  swimmer(32, 26),
  formation(0),
  guest(57, 56),
  formation(2),
  swimmer(33, 26, true),
  formation(7),
  guest(54, 40),
  formation(5),
  swimmer(34, 26),
  formation(8),
  guest(59, 84),
  formation(1),
];
/** Seconds of open sea between them. */
const PAUSE = 35;

/** One after another, close together. */
function sendSchool(table: FishTable): void {
  const path = across(table.random);
  const type = table.random.between(0, 4);
  const back = path[0].x < path[2].x ? -1 : 1;
  for (let i = 0; i < SCHOOL; i++) table.addFish(type, beside(path, back * i * 62, (i % 2) * 26));
}

/** A red one, and those of its kind that its thunder will reach. */
function sendRedShoal(table: FishTable): void {
  const type = table.random.between(5, 9);
  const path = across(table.random);
  sendRed(table, type, path);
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
  [31, sendRedShoal],
  [43, single(() => GIFT_BOX)],
  [53, single(() => BOMB)],
];

/** Whoever comes finds the sea full already. */
function fill(table: FishTable): void {
  const { random } = table;
  for (let i = 0; i < FIRST_SHOALS; i++) {
    sendShoal(table, (path: ThreePoints) => restOf(path, random.between(12, 60) / 100));
  }
}

/** The sea of every day: never empty, and something new every minute. */
export const reef: Scene = (table) => {
  let isOpen = true;
  const cues = EVENTS.flatMap(({ seconds, isAlone = false, start }): Cue[] => [
    [
      PAUSE,
      () => {
        isOpen = !isAlone;
        start(table);
      },
    ],
    [
      seconds,
      () => {
        isOpen = true;
        greatBossOf(table)?.leave();
        table.sea.forgetOld();
      },
    ],
  ]);
  fill(table);
  return together(
    script(...cues),
    ...VISITORS.map(([seconds, send]) => every(seconds * 1000, () => isOpen && send(table))),
    every(300, () => table.simulated.forEach((player) => player.play())),
    { stop: () => greatBossOf(table)?.leave() },
  );
};
