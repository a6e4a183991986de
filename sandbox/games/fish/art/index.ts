/*
 * Gathers the fish game's art into the three exports that other code can use: the atlases, the
 * skeletons and the single pictures of the items.
 */
import type { AtlasTable } from '../../../art/frames.ts';
import type { SkeletonTable } from '../../../art/skeletons/Skeleton.ts';
import { bossCentaur } from './bossCentaur.ts';
import { bossFestive } from './bossFestive.ts';
import { bossFish } from './bossFish.ts';
import { bossMedusa } from './bossMedusa.ts';
import { bossSevenSeas } from './bossSevenSeas.ts';
import { fishEffects } from './fishEffects.ts';
import { fishGuns } from './fishGuns.ts';
import { fishSea } from './fishSea.ts';
import { fishSeats } from './fishSeats.ts';
import { fishShoal } from './fishShoal.ts';
import { gunsBoss } from './gunsBoss.ts';
import { gunsSkill } from './gunsSkill.ts';
import { sideGames } from './sideGames.ts';
import { dragon } from './skeletons/dragon.ts';
import { guns } from './skeletons/guns.ts';
import { koi } from './skeletons/koi.ts';
import { splitCoarsePages } from './splitCoarsePages.ts';

export { items as pictures } from './items.ts';

/**
 * On equal atlas names the later spread replaces the earlier atlas as a whole, without merging
 * frames, so names must differ between the tables. The split runs on the merged table.
 */
export const atlases: AtlasTable = splitCoarsePages({
  ...bossCentaur,
  ...bossFestive,
  ...bossFish,
  ...bossMedusa,
  ...bossSevenSeas,
  ...fishEffects,
  ...fishGuns,
  ...fishSea,
  ...fishSeats,
  ...fishShoal,
  ...gunsBoss,
  ...gunsSkill,
  ...sideGames,
});

/**
 * These do not pass through `splitCoarsePages`.
 */
export const skeletons: SkeletonTable = { ...dragon, ...guns, ...koi };
