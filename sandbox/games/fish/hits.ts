import { CatchReplies } from '../../../src/net/protocol/fish/catchReplies.ts';
import { GIFT_BOX } from '../../../src/rules/fish/fishTypes.ts';
import { allowBlast, isExplosive } from './blasts.ts';
import { greatBossOf } from './bosses/GreatBoss.ts';
import { oddsOf } from './bosses/odds.ts';
import type { Seated } from './FishPlayer.ts';
import type { FishTable } from './FishTable.ts';
import { openGiftBox } from './giftBox.ts';
import { payCatch } from './payCatch.ts';

/** A paid shot meets a fish. A special one has several tries. Gives the win, unless the fish gets away. */
export function hitFish(table: FishTable, by: Seated, fishId: number, price: number, tries = 1): number | undefined {
  const boss = greatBossOf(table);
  if (boss?.id === fishId) boss.hit(by, price * by.factor);
  const fish = table.sea.get(fishId);
  // In a match a player who never shoots would win otherwise.
  const chances = table.areInMatch(by) ? 2 * tries : tries;
  const isCaught = fish && table.random.chance(1 - (1 - oddsOf(fish.type).chance) ** chances);
  return isCaught ? catchFish(table, by, fishId, price) : undefined;
}

/** For sure, if it is still there. */
export function catchFish(table: FishTable, by: Seated, fishId: number, price: number): number | undefined {
  const { sea } = table;
  const fish = sea.get(fishId);
  if (!fish) return undefined;
  const power = price * by.factor;
  const won = power * oddsOf(fish.type).multiple;
  if (isExplosive(fish)) allowBlast(by, fish, power);
  sea.remove(fishId);
  if (fish.type === GIFT_BOX) openGiftBox(table, by, fishId, won);
  else payCatch(table, by, fishId, won);
  return won;
}

/** Lightning ties the fish to the others on a player's chain. */
export function chainFish(table: FishTable, by: Seated, fishId: number, price: number): void {
  const fish = table.sea.get(fishId);
  if (!fish) return;
  const score = price * by.factor * oddsOf(fish.type).multiple;
  table.sea.remove(fishId);
  by.pay(score);
  for (const player of table.players) {
    // Also in a match, whose points it doesn't change.
    const money = player === by ? by.coins : table.coinsInHand(by);
    player.tell(CatchReplies.chained, { userId: by.id, fishId, score, money });
  }
}
