import { oddsOf } from '../bosses/odds.ts';

const bosses = [32, 33, 34, 51, 52, 57, 58, 59, 101, 102, 103, 104, 105];
const ratiosOf = (types: number[]) =>
  types.flatMap((type) => {
    const { multiple } = oddsOf(type);
    return multiple ? [{ type, minRatio: multiple, maxRatio: multiple }] : [];
  });

/** What a player sees of his catches when he leaves, and what each fish pays. */
export const statisticsConfig = {
  IsEnablePopupUserLeaveGame: true,
  LayoutBotConfig: { SingleButton: { Recharge: { enable: true } } },
  ListBossInRoom: bosses,
  ListFishRatio: ratiosOf(Array.from({ length: 30 }, (_, type) => type)),
  ListBossRatio: ratiosOf(bosses),
};
