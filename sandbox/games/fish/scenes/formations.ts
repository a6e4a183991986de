import { FormationReplies } from '../../../../src/net/protocol/fish/formationReplies.ts';
import { formationSeconds, planFormation } from '../../../../src/rules/fish/formations/planFormation.ts';
import { sizeOfFish } from '../art/fishShoal.ts';
import { FORMATION_SECONDS } from '../config/formations.ts';
import { SKELETON_FISH } from '../config/room.ts';
import type { FishTable } from '../FishTable.ts';
import { WAVE } from '../Sea.ts';
import { across } from './paths.ts';
import { quiet } from './quiet.ts';
import { every, together } from './Scene.ts';
import type { RunningScene, Scene } from './Scene.ts';
import { inTurn, script } from './script.ts';
import type { Show } from './script.ts';

/** The number of fish of each type, by layout. */
const FORMATIONS: readonly Record<number, number>[] = [
  { 0: 24, 1: 24, 3: 20, 4: 20, 6: 14, 7: 12, 11: 8, 12: 6, 15: 4 },
  { 1: 48, 4: 40, 18: 2, [SKELETON_FISH]: 2 },
  { 1: 12, 3: 12, 4: 12, 17: 4 },
  { 0: 160, 5: 48, 11: 12, 14: 8, 18: 4 },
  { 0: 36, 1: 8, 2: 8, 3: 8, 4: 8, 5: 8, 17: 1 },
  { 0: 30, 1: 22, 3: 16, 8: 2, 10: 2, 12: 2, 13: 2, 14: 2, 18: 1 },
  { 0: 20, 1: 20, 5: 12, 6: 12, 17: 1, 18: 1 },
  { 2: 8, 4: 8, 6: 8, 7: 8, 8: 8, 11: 8, 12: 8, 15: 8 },
  { 0: 20, 1: 20, 2: 18, 3: 18, 4: 14, 5: 14, 6: 10, 7: 10, 17: 1, 18: 1 },
];

/** Seconds between two formations. */
const QUIET = 50;
/** Seconds from the announcement to the first fish: a second of calm, and the wave. */
const CALM = 1;
const SWEEP = CALM + WAVE;

/** What the app finds out by itself. */
const setting = { time: FORMATION_SECONDS, spin: 0.3, sizeOf: sizeOfFish };

const typesOf = (id: number): number[] =>
  Object.entries(FORMATIONS[id]!).flatMap(([type, count]) => Array.from({ length: count }, () => Number(type)));

/** Announces a formation, and gives up the fish that the wave takes. While there is a boss, the apps take none. */
export function sendFormation(table: FishTable, id: number): void {
  const { sea } = table;
  if (table.hasBoss || sea.isClosed) return;
  const fishType = typesOf(id);
  const fishId = fishType.map((type) => sea.add(type, () => undefined).id);
  // An odd number keeps all fish on their bellies.
  const record = { id, idBackground: 1, fishId, fishType };
  for (const { id: swimmer, start, seconds, swim } of planFormation(record, setting)) {
    sea.get(swimmer)!.way = (passed) => {
      const own = passed - SWEEP - start;
      if (own < 0 || own > seconds) return undefined;
      const place = { x: 0, y: 0, rotation: 0 };
      swim(own, place);
      return place;
    };
  }
  const types = fishType.map((type) => ({ type }));
  const news = { ...record, count: types.length, types };
  table.formation = { news, until: Date.now() + secondsOf(id) * 1000 };
  table.tellAll(FormationReplies.start, news);
  sea.awaitWave(CALM, fishId);
  sea.close(secondsOf(id));
}

/** Seconds from the announcement until the last fish has left. */
export function secondsOf(id: number): number {
  const fishType = typesOf(id);
  return SWEEP + formationSeconds(planFormation({ id, idBackground: 1, fishId: fishType, fishType }, setting));
}

export const formationShow = (id: number): Show<FishTable> => ({
  seconds: secondsOf(id),
  start: (table) => sendFormation(table, id),
});

const shots = (table: FishTable): RunningScene => every(300, () => table.simulated.forEach((player) => player.play()));

/** A few fish for the wave to take away, then the formation, and again. */
const formationScene =
  (id: number): Scene =>
  (table) => {
    const sendFish = (): void => {
      for (let type = 0; type < 8; type++) table.addFish(type, across(table.random));
    };
    sendFish();
    return together(shots(table), script([4, () => sendFormation(table, id)], [secondsOf(id), sendFish]));
  };

/** The quiet sea, and every now and then the next formation. */
const tides: Scene = (table) =>
  together(
    quiet(table),
    inTurn(
      table,
      QUIET,
      FORMATIONS.map((_, id) => formationShow(id)),
    ),
  );

/** "formation-0" to "formation-8", and all of them in turn. */
export const formationScenes: Record<string, Scene> = {
  tides,
  ...Object.fromEntries(FORMATIONS.map((_, id) => [`formation-${id}`, formationScene(id)])),
};
