import { isGreatBoss } from '../../../../src/rules/fish/fishTypes.ts';
import { GREAT_BOSS_ODDS, oddsOf } from '../bosses/odds.ts';

/** The page has room for twelve. */
const bosses = [32, 33, 34, 54, 57, 58, 59, 101, 102, 103, 104, 105];
const ratiosOf = (types: number[]) =>
  types.flatMap((type) => {
    const { multiple } = isGreatBoss(type) ? GREAT_BOSS_ODDS : oddsOf(type);
    return multiple ? [{ type, minRatio: multiple, maxRatio: multiple }] : [];
  });

/** The catch statistics shown on leaving, and what each fish pays. */
export const statisticsConfig = {
  IsEnablePopupUserLeaveGame: true,
  LayoutBotConfig: { SingleButton: { Recharge: { enable: true } } },
  ListBossInRoom: bosses,
  ListFishRatio: ratiosOf(Array.from({ length: 30 }, (_, type) => type)),
  ListBossRatio: ratiosOf(bosses),
};
