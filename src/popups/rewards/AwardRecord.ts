/** What can be given, by the numbers that the portal's pages send. There is no 4. */
export const ItemComplete = { Xu: 0, EXP: 1, Item: 2, VipPoint: 3, VongQuay: 5 } as const;

export interface Award {
  /** One of `ItemComplete`; anything else counts as a turn of the wheel. */
  Type: number;
  Value?: number;
  /** Address of the reward's picture. */
  Image?: string;
  /** Takes the place of the amount. */
  Text?: string;
  /** A caption on the plate above the reward. */
  Title?: string;
}

export interface VipLevel {
  /** The points that the level needs. */
  VipPoint: number;
  VipName: string;
  VipLevel: number;
}

/** A level that was just reached, and what it brings. */
export interface NewVipLevel {
  VipName: string;
  Info?: { Title: string; Value: string }[];
}

/** What the portal credited in one go, as its web API delivers it. */
export interface AwardRecord {
  Award: Award[];
  CurrentVip?: VipLevel;
  NextVip?: VipLevel;
  /** The player's VIP points now. */
  CurrentVipPoint?: number;
  /** The VIP points that this record gave. */
  VipPoint?: number;
  NewLevelVip?: NewVipLevel;
}
