import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import { allowBlast } from '../blasts.ts';
import { greatBossOf } from '../bosses/GreatBoss.ts';
import { oddsOf } from '../bosses/odds.ts';

/** A special shot gets several chances to kill, a plain one only one. It is already paid. */
export function strike(table: FishTable, player: FishPlayer, fishId: number, power: number, tries: number): void {
  const fish = table.sea.get(fishId);
  if (!fish) return;
  const boss = greatBossOf(table);
  if (boss?.id === fishId) {
    boss.hit(player, power);
    return;
  }
  const { chance, multiple } = oddsOf(fish.type);
  if (!table.random.chance(1 - (1 - chance) ** tries)) return;
  table.sea.remove(fishId);
  player.pay(power * multiple);
  allowBlast(player, fish, power);
  table.showCatch(player, fishId, power * multiple);
}
