import { FishReports } from '../../../../src/net/protocol/fish/reports.ts';
import { isGreatBoss } from '../../../../src/rules/fish/fishTypes.ts';
import { gunsOf } from '../arsenal/GunRack.ts';
import { skillsOf } from '../arsenal/SkillMeter.ts';
import { collectBonusOf } from '../bonus/CollectBonus.ts';
import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import { hitFish } from '../hits.ts';
import { itemsOf } from '../items/ItemBelt.ts';
import type { Answers } from './Answers.ts';
import { onReport } from './onReport.ts';

/** A shot is charged when it hits, and the hit decides the catch. */
export const shotAnswers: Answers = (peer, table, player) => {
  onReport(peer, player, FishReports.userFire, ({ gunType, angle, power, lockedFish, bulletId }) => {
    player.stakes.set(bulletId, player.shootsFree ? 0 : power);
    gunsOf(table, player).onShot(gunType);
    skillsOf(table, player).power = power;
    table.showShot(player, { gunType, bulletId, angle, power, lockedFish });
  });
  onReport(peer, player, FishReports.catchFish, ({ fishId, bulletId, power }) => {
    if (player.charge(bulletId)) landShot(table, player, fishId, power);
  });
};

/** The shot is paid. Its catch fills the skills, and brings items and side games. */
export function landShot(table: FishTable, player: FishPlayer, fishId: number, power: number): void {
  const type = table.sea.get(fishId)?.type ?? Infinity;
  const isOrdered = !isGreatBoss(type) && table.portal.outcomes.take('fish') === 'catch';
  const won = hitFish(table, player, fishId, power, isOrdered ? Infinity : 1);
  if (won === undefined) return;
  skillsOf(table, player).earn(won / power);
  itemsOf(table, player).find(fishId);
  collectBonusOf(table, player).collect();
}
