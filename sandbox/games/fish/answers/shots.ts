import { FishReports } from '../../../../src/net/protocol/fish/reports.ts';
import { GIFT_BOX } from '../../../../src/rules/fish/fishTypes.ts';
import { ITEM_KIND } from '../../../../src/rules/fish/items.ts';
import { gunsOf } from '../arsenal/GunRack.ts';
import { skillsOf } from '../arsenal/SkillMeter.ts';
import { allowBlast } from '../blasts.ts';
import { collectBonusOf } from '../bonus/CollectBonus.ts';
import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import { openGiftBox } from '../giftBox.ts';
import { itemsOf } from '../items/ItemBelt.ts';
import type { Answers } from './Answers.ts';
import { onReport } from './onReport.ts';

/** A shot is charged when it hits, and the hit decides the catch. */
export const shotAnswers: Answers = (peer, table, player) => {
  onReport(peer, player, FishReports.userFire, ({ gunType, angle, power, lockedFish, bulletId }) => {
    player.stakes.set(bulletId, player.shootsFree ? 0 : power);
    gunsOf(table, player).onShot(gunType);
    skillsOf(table, player).power = power;
    table.showShot(player, { gunType, bulletId, angle, power, lockedFish, money: player.coinsInHand });
  });
  onReport(peer, player, FishReports.catchFish, ({ fishId, bulletId, power }) => {
    if (player.charge(bulletId)) hitFish(table, player, fishId, power);
  });
};

/** The shot is paid. */
export function hitFish(table: FishTable, player: FishPlayer, fishId: number, power: number): void {
  const fish = table.sea.get(fishId);
  const items = itemsOf(table, player);
  const value = items.isRunning(ITEM_KIND.DOUBLE_GOLD) ? 2 : 1;
  // A test may order "catch" for the next hit.
  const won = fish && table.sea.hit(fish, power * value, table.portal.outcomes.take('fish') === 'catch');
  if (!fish || won === undefined) return;
  allowBlast(player, fish, power);
  skillsOf(table, player).earn(won / power);
  if (fish.type === GIFT_BOX) {
    openGiftBox(table, player, fishId, won);
  } else {
    player.pay(won);
    table.showCatch(player, fishId, won);
  }
  items.find(fishId);
  collectBonusOf(table, player).collect();
}
