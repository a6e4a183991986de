import { loadCode } from '../../../../core/utilities/loadCode.ts';
import { DANCING_BOSS, MOON_ANGEL, PENNY } from '../../../../rules/fish/fishTypes.ts';
import { BossFish } from './BossFish.ts';
import type { BossRecord } from './BossRecord.ts';

/** The bosses that come one at a time, by their type. Those with a show of their own join when their code has come. */
export const bossRecords: Record<number, BossRecord> = Object.fromEntries(
  [32, DANCING_BOSS, 34, PENNY, MOON_ANGEL].map((type) => [type, BossFish(type)]),
);

export async function loadGreatBosses(): Promise<void> {
  const { greatBosses } = await loadCode(() => import('./greatBosses.ts'));
  Object.assign(bossRecords, greatBosses);
}
