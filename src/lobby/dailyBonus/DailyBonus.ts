/** The coins of one week, a gift for every day that the player comes back. */
export interface DailyBonus {
  /** The day whose gift is next, or was taken today. */
  Day: number;
  /** Today's gift was taken. */
  IsReceived: boolean;
  ListBonus: { Day: number; Coin: number }[];
}

/** Portals answer in different formats; only this one can be shown. */
export function isDailyBonus(data: unknown): data is DailyBonus {
  const { Day, ListBonus } = (data ?? {}) as Partial<DailyBonus>;
  return Number.isFinite(Day) && Array.isArray(ListBonus) && ListBonus.every((gift) => Number.isFinite(gift?.Coin));
}
