import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import { BossFish } from './BossFish.ts';
import type { BossRecord } from './BossRecord.ts';
import { CentaurBoss } from './centaur/CentaurBoss.ts';
import { CerberusBoss } from './cerberus/CerberusBoss.ts';
import { dancingBoss } from './dancingBoss.ts';
import { DragonBoss } from './dragon/DragonBoss.ts';
import { LuckyGiftBoxBoss } from './gifts/LuckyGiftBoxBoss.ts';
import { LuckyGodBoss } from './gifts/LuckyGodBoss.ts';
import { SantaClausBoss } from './gifts/SantaClausBoss.ts';
import { MedusaBoss } from './medusa/MedusaBoss.ts';
import { MermaidBoss } from './mermaid/MermaidBoss.ts';
import { BossMiniFish } from './BossMiniFish.ts';
import { PoseidonBoss } from './poseidon/PoseidonBoss.ts';

/** All bosses by their type. */
export const bossRecords: Record<number, BossRecord> = {
  32: BossFish(32),
  33: dancingBoss,
  34: BossFish(34),
  51: BossFish(32, true),
  52: dancingBoss,
  53: DragonBoss(true),
  54: DragonBoss(false),
  57: SantaClausBoss,
  58: LuckyGiftBoxBoss,
  59: LuckyGodBoss,
  [BanCaConstants.BOSS.MEDUSA]: MedusaBoss,
  [BanCaConstants.BOSS.CENTAUR]: CentaurBoss,
  [BanCaConstants.BOSS.POSEIDON]: PoseidonBoss,
  [BanCaConstants.BOSS.MERMAID]: MermaidBoss,
  [BanCaConstants.BOSS.CERBERUS]: CerberusBoss,
};
for (let type = 35; type <= 50; type++) bossRecords[type] = BossMiniFish(type);
