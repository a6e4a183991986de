import { GreatBoss, greatBossOf } from '../bosses/GreatBoss.ts';
import type { FishTable } from '../FishTable.ts';
import { secondsOf, sendFormation } from './formations.ts';
import { openSea } from './openSea.ts';
import { across } from './paths.ts';
import { together } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { script } from './script.ts';
import type { Cue } from './script.ts';

/** A special event. The ordinary fish either keep coming or make room for it. */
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

/** The default scene: never empty, with a special event every minute. */
export const reef: Scene = (table) => {
  const sea = openSea(table);
  const cues = EVENTS.flatMap(({ seconds, isAlone = false, start }): Cue[] => [
    [
      PAUSE,
      () => {
        sea.isOpen = !isAlone;
        start(table);
      },
    ],
    [
      seconds,
      () => {
        sea.isOpen = true;
        greatBossOf(table)?.leave();
      },
    ],
  ]);
  return together(script(...cues), sea, { stop: () => greatBossOf(table)?.leave() });
};
