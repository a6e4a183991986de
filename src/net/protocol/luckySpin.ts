import { amount, flag, id, list, maybe, must, nameText, number, orElsewhere, record, some, text } from './json.ts';
import type { Read, Written } from './json.ts';
import { expected, open, orNull } from './webFields.ts';

/** Where the reply of "GetListSpinItem" has its list, and the keys of each item. */
export const LuckySpinApiKeys = {
  API_DATA: 'Data',
  API_LIST_SPIN_ITEMS: 'ListSpinItems',
  API_LIST_ITEMS_TYPE: 'Type',
  API_LIST_ITEMS_ID: 'ID',
  API_LIST_ITEMS_VALUE: 'Value',
  API_LIST_ITEMS_NAME: 'Name',
} as const;

const Key = LuckySpinApiKeys;

/** `AwardType` of a prize that is handed out on a page of the portal. */
export const AWARD_ON_PAGE = 2;

/** The kinds of prizes on the wheel. */
export class LuckySpinItemType {
  static readonly COIN = 0;
  static readonly GIFT_CODE = 1;

  constructor() {
    throw new Error('Cannot instance this class');
  }

  static getType(value: number): number {
    return value === LuckySpinItemType.GIFT_CODE ? LuckySpinItemType.GIFT_CODE : LuckySpinItemType.COIN;
  }
}

const spinItem = record({
  [Key.API_LIST_ITEMS_TYPE]: id,
  [Key.API_LIST_ITEMS_ID]: must(id),
  /** In coins. A prize of another kind may have none. */
  [Key.API_LIST_ITEMS_VALUE]: maybe(number),
  [Key.API_LIST_ITEMS_NAME]: text,
});

/** The wheel's prizes. Some portals give the list another name, or send it without a record around it. */
const spinItems = open({
  [Key.API_LIST_SPIN_ITEMS]: orElsewhere(list(spinItem), (data) => Object.values(data).find(Array.isArray)),
});
const anySpinItems: typeof spinItems = {
  ...spinItems,
  read: (value, at) => spinItems.read(Array.isArray(value) ? { [Key.API_LIST_SPIN_ITEMS]: value } : value, at),
};

const award = {
  AwardType: id,
  /** Names the prize on the award page. */
  LogUserPlayGameId: id,
  /** The slot on which the wheel stops. */
  WinItemID: maybe(id),
};

/** A refused spin has it too, when an earlier prize waits on the portal's page. */
export const awardNote = maybe(record(award));

const winner = record({ NickName: nameText, Coin: must(amount), Time: text });
const topList = orNull(open({ listUser: some(winner) }));

/** What the prize wheel's methods answer. */
export const luckySpinReplies = {
  GetListSpinItem: orNull(anySpinItems),
  getUserInfo: orNull(
    open({
      /** 0 when no match can start. */
      MatchID: id,
      NickName: nameText,
      Avatar: text,
      Coin: expected(amount),
      RemainSpinCount: amount,
      /** The digest of the key that `Spin` tells. */
      Md5: text,
    }),
  ),
  Spin: orNull(
    open({
      ...award,
      IsWin: flag,
      Coin: expected(amount),
      RemainSpinCount: maybe(amount),
      Key: text,
    }),
  ),
  /** Asked with `Turn`, the number of turns; the server knows the price of each pack. */
  BuySpin: orNull(
    open({ Success: maybe(flag), Message: text, Coin: expected(amount), RemainSpinCount: maybe(amount) }),
  ),
  GetDepositInfo: orNull(open({ depositInfo: some(record({ Coin: must(amount), SpinCount: must(amount) })) })),
  GetTopUserRecent: topList,
  GetTopUserInMonth: topList,
  GetListHistorySpin: orNull(
    open({ list: some(record({ Bet: text, IsWin: flag, ItemResultAward: text, CreateDate: text })) }),
  ),
};

type Replies = typeof luckySpinReplies;
type DataOf<M extends keyof Replies> = NonNullable<Read<Replies[M]>>;

export type SpinItem = Read<typeof spinItem>;
export type AwardNote = Required<NonNullable<Written<typeof awardNote>>>;
export type WheelUserInfo = DataOf<'getUserInfo'>;
export type SpinResult = DataOf<'Spin'>;
export type Purchase = DataOf<'BuySpin'>;
export type DepositInfo = DataOf<'GetDepositInfo'>;
export type DepositEntry = DepositInfo['depositInfo'][number];
export type TopList = DataOf<'GetTopUserRecent'>;
export type TopEntry = TopList['listUser'][number];
export type SpinHistory = DataOf<'GetListHistorySpin'>;
