import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import { bossFish } from './bossFish.ts';
import type { BossRecord } from './BossRecord.ts';
import { centaur } from './centaur/centaur.ts';
import { dancingBoss } from './dancingBoss.ts';
import { medusa } from './medusa/medusa.ts';
import { miniBoss } from './miniBoss.ts';

/** All bosses by their type. */
export const bossRecords: Record<number, BossRecord> = {
  32: bossFish(32),
  33: dancingBoss,
  34: bossFish(34),
  51: bossFish(32, true),
  52: dancingBoss,
  [BanCaConstants.BOSS.MEDUSA]: medusa,
  [BanCaConstants.BOSS.CENTAUR]: centaur,
};
for (let type = 35; type <= 50; type++) bossRecords[type] = miniBoss(type);
