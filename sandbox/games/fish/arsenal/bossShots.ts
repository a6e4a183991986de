import { SkillReplies } from '../../../../src/net/protocol/fish/skillReplies.ts';
import { BanCaConstants } from '../../../../src/rules/fish/BanCaConstants.ts';
import type { Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

const { MEDUSA, POSEIDON, MERMAID, CERBERUS } = BanCaConstants.BOSS;
/** What these do to their fish is seen by everybody. */
const SHOWN: readonly number[] = [MEDUSA, POSEIDON, MERMAID, CERBERUS];
/** Pixels a millisecond, from fish to fish. */
const BLADE_SPEED = 1.2;

interface BossShot {
  /** The type of the gun. */
  kind: number;
  bulletId: number;
  /** In the order in which the shot met them. */
  fishIds: readonly number[];
}

/** Shows whom a special shot has met. A blade then goes from one to the next, and each is struck when it arrives. */
export function landBossShot(
  table: FishTable,
  by: Seated,
  { kind, bulletId, fishIds }: BossShot,
  strike: (fishId: number) => void,
): void {
  if (SHOWN.includes(kind)) {
    table.tellAll(SkillReplies.gunEffect, { seat: table.seatOf(by), bulletId, bulletType: kind, fishIds });
  }
  let arrival = 0;
  fishIds.forEach((id, i) => {
    if (kind !== CERBERUS) {
      strike(id);
      return;
    }
    const [from, to] = [table.sea.placeOf(fishIds[i - 1]), table.sea.placeOf(id)];
    if (from && to) arrival += Math.hypot(to.x - from.x, to.y - from.y) / BLADE_SPEED;
    setTimeout(() => strike(id), arrival).unref();
  });
}
