import { isAmount, isList, isRecord } from '../../net/protocol/checks.ts';
import type { Checked } from '../../net/protocol/checks.ts';

/** Portals answer in different formats; only this one can be shown. */
export const isDailyBonus = isRecord({
  /** The day whose gift is next, or was taken today. */
  Day: isAmount,
  ListBonus: isList(isRecord({ Day: isAmount, Coin: isAmount })),
});

/** The coins of one week, a gift for every day that the player comes back. */
export type DailyBonus = Checked<typeof isDailyBonus> & {
  /** Today's gift was taken. */
  IsReceived?: boolean;
};
