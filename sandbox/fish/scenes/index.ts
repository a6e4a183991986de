import { quiet } from './quiet.ts';
import type { Scene } from './Scene.ts';

/** What a table can play, by name. */
export const scenes: Record<string, Scene> = { quiet };
