import { readAmount, readFlag, readList, readRecord } from '../../net/protocol/readers.ts';

const readGifts = readList(readRecord({ Day: readAmount, Coin: readAmount }, 'Day', 'Coin'));

/** The coins of one week, a gift for every day that the player comes back. Other portals have other formats. */
export const readDailyBonus = readRecord(
  {
    /** The day whose gift is next, or was taken today. */
    Day: readAmount,
    /** The popup shows the last day as the greatest, so their order matters. */
    ListBonus: (list: unknown) => readGifts(list)?.sort((a, b) => a.Day - b.Day),
    /** Today's gift was taken. */
    IsReceived: readFlag,
  },
  'Day',
  'ListBonus',
);

export type DailyBonus = NonNullable<ReturnType<typeof readDailyBonus>>;
