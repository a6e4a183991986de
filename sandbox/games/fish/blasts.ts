import { CatchReplies } from '../../../src/net/protocol/fish/catchReplies.ts';
import { SideGameReplies } from '../../../src/net/protocol/fish/sideGameReplies.ts';
import { BOMB, isBoss } from '../../../src/rules/fish/fishTypes.ts';
import { oddsOf } from './bosses/odds.ts';
import type { Seated } from './FishPlayer.ts';
import type { FishTable } from './FishTable.ts';
import type { SeaFish } from './Sea.ts';

/** How far a bomb reaches. */
const REACH = 170;

/** The price of each shot that caught a bomb or a red fish; their victims pay by it. */
const shots = new WeakMap<Seated, Map<number, number>>();

/** Whether its catch takes other fish along. */
export const isExplosive = ({ type, isRed }: SeaFish): boolean => type === BOMB || isRed === true;

/** After the catch of a bomb or a red fish, its victims may be reported. */
export function allowBlast(winner: Seated, { id }: SeaFish, power: number): void {
  const own = shots.get(winner) ?? new Map<number, number>();
  shots.set(winner, own.set(id, power));
}

/** Once for each bomb or red fish, and only for fish that are still there. */
export function blast(table: FishTable, winner: Seated, source: number, fishIds: readonly number[]): void {
  const power = shots.get(winner)?.get(source);
  shots.get(winner)?.delete(source);
  if (power === undefined) return;
  const fish = [...new Set(fishIds)].flatMap((id) => {
    const victim = table.sea.get(id);
    if (!victim || isBoss(victim.type)) return [];
    table.sea.remove(id);
    return [{ id, score: power * oddsOf(victim.type).multiple }];
  });
  const won = fish.reduce((sum, { score }) => sum + score, 0);
  table.payWin(winner, won, [CatchReplies.blast, SideGameReplies.matchBlast], (money, isSeen) => ({
    userId: winner.id,
    source,
    fish: isSeen ? fish : fish.map(({ id }) => ({ id, score: 0 })),
    money,
  }));
}

/** Whom a simulated player's catch takes along: those around a bomb, or all of a red fish's kind. */
export function victimsOf({ sea }: FishTable, { id, type, isRed }: SeaFish): number[] {
  const place = sea.placeOf(id);
  const isNear = ({ x, y }: { x: number; y: number }): boolean =>
    place !== undefined && Math.hypot(x - place.x, y - place.y) < REACH;
  return sea
    .visible()
    .filter(({ fish, place: at }) => fish.id !== id && (isRed ? fish.type === type : isNear(at)))
    .map(({ fish }) => fish.id);
}
