import { SkillReplies } from '../../../../src/net/protocol/fish/skillReplies.ts';
import { BanCaConstants } from '../../../../src/rules/fish/BanCaConstants.ts';
import type { Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

const { MEDUSA, POSEIDON, MERMAID, CERBERUS } = BanCaConstants.BOSS;
/** What these do to their fish is seen by everybody. */
const SHOWN: readonly number[] = [MEDUSA, POSEIDON, MERMAID, CERBERUS];

interface BossShot {
  /** The type of the gun. */
  kind: number;
  bulletId: number;
  /** In the order in which the shot met them. */
  fishIds: readonly number[];
}

/** Shows whom a special shot has met. Each of them is hit. */
export function landBossShot(
  table: FishTable,
  by: Seated,
  { kind, bulletId, fishIds }: BossShot,
  hit: (fishId: number) => void,
): void {
  if (SHOWN.includes(kind)) {
    table.tellAll(SkillReplies.gunEffect, { seat: table.seatOf(by), bulletId, bulletType: kind, fishIds });
  }
  for (const id of fishIds) hit(id);
}
