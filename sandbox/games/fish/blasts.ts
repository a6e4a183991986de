import { CatchReplies } from '../../../src/net/protocol/fish/catchReplies.ts';
import { BOMB, isBoss } from '../../../src/rules/fish/fishTypes.ts';
import { oddsOf } from './bosses/odds.ts';
import type { FishPlayer } from './FishPlayer.ts';
import type { FishTable } from './FishTable.ts';
import type { SeaFish } from './Sea.ts';

/** The price of each shot that caught a bomb or a red fish; their victims pay by it. */
const shots = new WeakMap<FishPlayer, Map<number, number>>();

/** After the catch of a bomb or a red fish, the player's app may report its victims. */
export function allowBlast(player: FishPlayer, { id, type, isRed }: SeaFish, power: number): void {
  if (type !== BOMB && !isRed) return;
  const own = shots.get(player) ?? new Map<number, number>();
  shots.set(player, own.set(id, power));
}

/** Once for each bomb or red fish, and only for fish that are still there. */
export function blast(table: FishTable, player: FishPlayer, source: number, fishIds: readonly number[]): void {
  const power = shots.get(player)?.get(source);
  shots.get(player)?.delete(source);
  if (power === undefined) return;
  const fish = [...new Set(fishIds)].flatMap((id) => {
    const victim = table.sea.get(id);
    if (!victim || isBoss(victim.type)) return [];
    table.sea.remove(id);
    return [{ id, score: power * oddsOf(victim.type).multiple }];
  });
  player.pay(fish.reduce((sum, { score }) => sum + score, 0));
  table.tellAll(CatchReplies.blast, { userId: player.id, source, fish, money: player.coins });
}
