import { GreatBoss } from '../bosses/GreatBoss.ts';
import { stayOf } from '../bosses/stays.ts';
import type { FishTable } from '../FishTable.ts';
import { formationShow } from './formations.ts';
import { openSea } from './openSea.ts';
import { across } from './paths.ts';
import { together } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { inTurn } from './script.ts';
import type { Show } from './script.ts';

const swimmer = (type: number): Show<FishTable> => ({
  seconds: stayOf(type),
  start: (table) => void table.addFish(type, across(table.random)),
});

/** Nobody has to beat it: it leaves by itself. */
const guest = (type: number): Show<FishTable> => ({
  seconds: stayOf(type),
  start(table) {
    new GreatBoss(table, type, table.random.between(0, 1));
  },
});

const EVENTS = [
  swimmer(32),
  formationShow(0),
  guest(57),
  formationShow(2),
  swimmer(33),
  formationShow(7),
  guest(54),
  formationShow(5),
  swimmer(34),
  formationShow(8),
  guest(59),
  formationShow(1),
];
/** Seconds of open sea between them. */
const PAUSE = 35;

/** The default scene: never empty, with a special event every minute. */
export const reef: Scene = (table) => together(openSea(table), inTurn(table, PAUSE, EVENTS));
