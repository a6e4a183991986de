import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import { bossFish } from './bossFish.ts';
import type { BossRecord } from './BossRecord.ts';
import { centaur } from './centaur/centaur.ts';
import { cerberus } from './cerberus/cerberus.ts';
import { dancingBoss } from './dancingBoss.ts';
import { dragon } from './dragon/dragon.ts';
import { luckyGiftBox } from './gifts/luckyGiftBox.ts';
import { luckyGod } from './gifts/luckyGod.ts';
import { santa } from './gifts/santa.ts';
import { medusa } from './medusa/medusa.ts';
import { mermaid } from './mermaid/mermaid.ts';
import { miniBoss } from './miniBoss.ts';
import { poseidon } from './poseidon/poseidon.ts';

/** All bosses by their type. */
export const bossRecords: Record<number, BossRecord> = {
  32: bossFish(32),
  33: dancingBoss,
  34: bossFish(34),
  51: bossFish(32, true),
  52: dancingBoss,
  53: dragon(true),
  54: dragon(false),
  57: santa,
  58: luckyGiftBox,
  59: luckyGod,
  [BanCaConstants.BOSS.MEDUSA]: medusa,
  [BanCaConstants.BOSS.CENTAUR]: centaur,
  [BanCaConstants.BOSS.POSEIDON]: poseidon,
  [BanCaConstants.BOSS.MERMAID]: mermaid,
  [BanCaConstants.BOSS.CERBERUS]: cerberus,
};
for (let type = 35; type <= 50; type++) bossRecords[type] = miniBoss(type);
