import { bossScenes } from './bosses.ts';
import { formationScenes } from './formations.ts';
import { quiet } from './quiet.ts';
import type { Scene } from './Scene.ts';

/** What a table can play, by name. */
export const scenes: Record<string, Scene> = { quiet, ...formationScenes, ...bossScenes };
