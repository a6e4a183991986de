import { isEither, isNumber, isText } from '../../net/protocol/checks.ts';
import { readAmount, reading, readList, readRecord, readText } from '../../net/protocol/readers.ts';

/** What can be given, by the numbers that the portal's pages send. There is no 4. */
export const ItemComplete = { Xu: 0, EXP: 1, Item: 2, VipPoint: 3, VongQuay: 5 } as const;

export const readAwards = readList(
  readRecord({
    /** One of `ItemComplete`; anything else counts as a turn of the wheel. */
    Type: readAmount,
    Value: readAmount,
    /** Address of the reward's picture. */
    Image: readText,
    /** Takes the place of the amount. */
    Text: readText,
    /** A caption on the plate above the reward. */
    Title: readText,
  }),
);

/** `VipPoint` are the points that the level needs. */
const readVipLevel = readRecord(
  { VipPoint: readAmount, VipName: readText, VipLevel: readAmount },
  'VipPoint',
  'VipName',
  'VipLevel',
);

const readBenefit = readRecord({ Title: readText, Value: reading(isEither(isText, isNumber)) }, 'Title', 'Value');

const readAwardRecord = readRecord({
  Award: readAwards,
  CurrentVip: readVipLevel,
  NextVip: readVipLevel,
  /** The player's VIP points now. */
  CurrentVipPoint: readAmount,
  /** The VIP points that this record gave. */
  VipPoint: readAmount,
  /** A level that was just reached, and what it brings. */
  NewLevelVip: readRecord({ VipName: readText, Info: readList(readBenefit) }, 'VipName'),
});

/** The portal sends one record or a list of them. */
export const readAwardRecords = (records: unknown): AwardRecord[] =>
  readList(readAwardRecord)(Array.isArray(records) ? records : [records]) ?? [];

export type Award = NonNullable<ReturnType<typeof readAwards>>[number];
export type VipLevel = NonNullable<ReturnType<typeof readVipLevel>>;
/** What the portal credited in one go, as its web API delivers it. */
export type AwardRecord = NonNullable<ReturnType<typeof readAwardRecord>>;
export type NewVipLevel = NonNullable<AwardRecord['NewLevelVip']>;
