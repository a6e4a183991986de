import { isBoss, isGreatBoss } from '../../../../src/rules/fish/fishTypes.ts';
import { FISH_DIE_RATIO, FISH_POINT_RATIO } from '../../../../src/rules/fish/odds.ts';

interface Odds {
  chance: number;
  /** What a kill pays for each coin of the shot. */
  multiple: number;
}

/** The payback is 90 %. */
const fair = (multiple: number): Odds => ({ chance: 0.9 / multiple, multiple });

/** The koi, which simulated players of the apps leave alone. */
const KOI = 29;

export const GREAT_BOSS_ODDS = fair(300);

export function oddsOf(type: number): Odds {
  // Great bosses are defeated, not caught.
  if (isGreatBoss(type)) return { chance: 0, multiple: 0 };
  if (type === KOI) return fair(60);
  return isBoss(type) ? fair(100) : { chance: FISH_DIE_RATIO[type] ?? 0, multiple: FISH_POINT_RATIO[type] ?? 0 };
}
