/** The coins of one week, a gift for every day that the player comes back. */
export interface DailyBonus {
  /** The day whose gift is next, or was taken today. */
  Day: number;
  /** Today's gift was taken. */
  IsReceived: boolean;
  ListBonus: { Day: number; Coin: number }[];
}
