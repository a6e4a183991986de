import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import { BLACK_DRAGON, GOLD_DRAGON, LUCKY_GIFBOX, LUCKY_GOD, SANTA_CLAUS } from '../../../../rules/fish/fishTypes.ts';
import type { BossRecord } from './BossRecord.ts';
import { CentaurBoss } from './centaur/CentaurBoss.ts';
import { CerberusBoss } from './cerberus/CerberusBoss.ts';
import { DragonBoss } from './dragon/DragonBoss.ts';
import { LuckyGiftBoxBoss } from './gifts/LuckyGiftBoxBoss.ts';
import { LuckyGodBoss } from './gifts/LuckyGodBoss.ts';
import { SantaClausBoss } from './gifts/SantaClausBoss.ts';
import { MedusaBoss } from './medusa/MedusaBoss.ts';
import { MermaidBoss } from './mermaid/MermaidBoss.ts';
import { PoseidonBoss } from './poseidon/PoseidonBoss.ts';

const { MEDUSA, CENTAUR, POSEIDON, MERMAID, CERBERUS } = BanCaConstants.BOSS;

/** A download of its own, which comes behind the open room. */
export const greatBosses: Record<number, BossRecord> = {
  [BLACK_DRAGON]: DragonBoss,
  [GOLD_DRAGON]: DragonBoss,
  [SANTA_CLAUS]: SantaClausBoss,
  [LUCKY_GIFBOX]: LuckyGiftBoxBoss,
  [LUCKY_GOD]: LuckyGodBoss,
  [MEDUSA]: MedusaBoss,
  [CENTAUR]: CentaurBoss,
  [POSEIDON]: PoseidonBoss,
  [MERMAID]: MermaidBoss,
  [CERBERUS]: CerberusBoss,
};
