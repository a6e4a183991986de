import { sounds } from './atlases.ts';

/** Seconds that snakes and sliding wheels of fish take. */
export const FORMATION_SECONDS = 45;

export const formationConfig = { configCaTran: { time: FORMATION_SECONDS }, ...sounds('wave') };
