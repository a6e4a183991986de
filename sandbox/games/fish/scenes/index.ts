import { bossScenes } from './bosses.ts';
import { catchScenes } from './catches.ts';
import { formationScenes } from './formations.ts';
import { gunScenes } from './guns.ts';
import { alone, empty, quiet } from './quiet.ts';
import { reef } from './reef.ts';
import type { Scene } from './Scene.ts';
import { sideGameScenes } from './sideGames.ts';
import { timetable } from './timetable.ts';
import { tournamentScenes } from './tournament.ts';

/** What a table can play, by name. */
export const scenes: Record<string, Scene> = {
  default: reef,
  quiet,
  empty,
  alone,
  timetable,
  ...catchScenes,
  ...formationScenes,
  ...bossScenes,
  ...gunScenes,
  ...sideGameScenes,
  ...tournamentScenes,
};
