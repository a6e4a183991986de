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

/** The web method that buys turns. It takes a `PurchaseRequest` and answers a `Purchase`. */
export const BUY_SPIN_METHOD = 'BuySpin';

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

export interface SpinItem {
  [Key.API_LIST_ITEMS_TYPE]: number;
  [Key.API_LIST_ITEMS_ID]: number;
  /** In coins. A prize of another kind may have none. */
  [Key.API_LIST_ITEMS_VALUE]?: number | null;
  [Key.API_LIST_ITEMS_NAME]: string;
}

export interface SpinItemList {
  [Key.API_LIST_SPIN_ITEMS]: SpinItem[];
}

export interface WheelUserInfo {
  /** 0 when no match can start. */
  MatchID: number;
  NickName: string;
  Coin: number;
  RemainSpinCount: number;
  Md5: string;
  Avatar: string;
}

export interface AwardNote {
  AwardType?: number;
  /** Names the prize on the award page. */
  LogUserPlayGameId?: number;
  WinItemID: number;
}

export interface SpinResult extends AwardNote {
  IsWin: boolean;
  Coin: number;
  RemainSpinCount: number;
  Key: string;
}

/** The server knows the price of each pack. */
export interface PurchaseRequest {
  Turn: number;
}

export interface Purchase {
  /** 1 or true when the turns were bought. */
  Success?: number | boolean | string;
  Message: string;
  Coin: number;
  RemainSpinCount: number;
}

export interface DepositEntry {
  Coin: number;
  SpinCount: number;
}

export interface DepositInfo {
  depositInfo?: DepositEntry[];
}

export interface TopEntry {
  NickName: string;
  Coin: number;
  Time: string;
}

export interface TopList {
  listUser?: TopEntry[];
}

export interface HistoryEntry {
  Bet: string | number;
  IsWin: boolean;
  ItemResultAward: string;
  CreateDate: string;
}

export interface SpinHistory {
  list?: HistoryEntry[];
}
