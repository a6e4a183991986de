import { RequestKeys } from './RequestKeys.ts';

/** Commands of the jackpot ticket game; all travel inside `RequestKeys.GAME`. */
export const JackpotCommand = {
  START_GAME: RequestKeys.START_GAME,
  SELECT_JACKPOT_TYPE: RequestKeys.SELECT_JACKPOT_TYPE,
  OPEN_ITEM: RequestKeys.OPEN_ITEM,
  END_MATCH_JACKPOT: RequestKeys.END_MATCH_JACKPOT,
  ERROR_MESSAGE: RequestKeys.ERROR_MESSAGE,
  GET_TOP_WIN: RequestKeys.GET_TOP_WIN,
  UPDATE_POTS: 7,
} as const;

/** The keys of the game's messages. The socket and the web API carry the same records. */
export const JackpotWireKeys = {
  JACKPOT_TYPE: 'JackpotType',
  ITEM_INDEX: 'IndexOpen',
  JACKPOT_LIST_USER_WIN_TYPE: 'ListType',

  JACKPOT_CODE: 'Code',
  JACKPOT_MESSAGE: 'Message',
  JACKPOT_NUMBER_JACKPOT: 'NumberJackpot',
  JACKPOT_TICKET_ID: 'TicketID',
  JACKPOT_ARR_MD5: 'ArrMD5',
  JACKPOT_JACKPOT_TYPE: 'JackpotType',
  JACKPOT_NUM_ITEM_OPEN: 'NumItemOpen',
  JACKPOT_INDEX_OPEN: 'IndexOpen',
  JACKPOT_ITEM_AT_INDEX: 'ItemAtIndex',
  JACKPOT_IS_END: 'IsEnd',
  JACKPOT_MD5_TEXT: 'MD5Text',
  JACKPOT_KEY_TEXT: 'KeyText',
  JACKPOT_ARR_RESULT: 'ArrResult',
  JACKPOT_WIN_COIN: 'WinCoin',
  JACKPOT_IS_WIN: 'IsWin',

  JACKPOT_NUM_SPIN_WIN: 'NumSpinWin',
  JACKPOT_POTS: 'jp',
  JACKPOT_LOCKS: 'jpl',
  JACKPOT_OPEN_DRAW: 'Open',
  JACKPOT_LAST_DRAW: 'Last',
  JACKPOT_OPENED_ITEMS: 'Opened',
  JACKPOT_LIST_USER_WIN: 'List',
  JACKPOT_ERROR: 'msg',
} as const;

const Key = JackpotWireKeys;

/** `JACKPOT_CODE` of a page-mode reply that succeeded. */
export const JACKPOT_SUCCESS = 1;
export const COIN_COUNT = 12;

/** In the order of the list of pots. */
export const tierNames = ['Mini', 'Minor', 'Major', 'Grand'] as const;
export type TierName = (typeof tierNames)[number];

export const TopWinKind = { RECENT: 1, MONTH: 2 } as const;

/** `Level` is the text on a locked tier's banner. */
export type TierLocks = Record<TierName, { Enable: boolean; Level?: string | number }>;

export interface TierRecord {
  [Key.JACKPOT_JACKPOT_TYPE]: number;
  [Key.JACKPOT_NUM_ITEM_OPEN]: number;
  [Key.JACKPOT_ARR_MD5]?: string;
}

export interface ItemRecord {
  [Key.JACKPOT_INDEX_OPEN]: number;
  [Key.JACKPOT_ITEM_AT_INDEX]: number;
}

export interface EndRecord {
  [Key.JACKPOT_MD5_TEXT]: string;
  [Key.JACKPOT_KEY_TEXT]: string;
  /** The item under each coin. */
  [Key.JACKPOT_ARR_RESULT]: number[];
  [Key.JACKPOT_WIN_COIN]: number;
  [Key.JACKPOT_IS_WIN]: boolean;
  [Key.JACKPOT_JACKPOT_TYPE]?: number;
  /** Turns on the prize wheel that were won with the pot. */
  [Key.JACKPOT_NUM_SPIN_WIN]?: number;
}

/** The web API answers a pick with the item and, when it ends the draw, the end in one record. */
export type PickRecord = ItemRecord & Partial<EndRecord> & { [Key.JACKPOT_IS_END]: boolean };

/** A draw as far as it was played, for an app that has missed a part of it. */
export interface DrawRecord extends TierRecord {
  [Key.JACKPOT_OPENED_ITEMS]: ItemRecord[];
}

export interface TicketRecord {
  /** Tickets held, the one being played included. */
  [Key.JACKPOT_NUMBER_JACKPOT]: number;
  [Key.JACKPOT_TICKET_ID]?: number;
  [Key.JACKPOT_ARR_MD5]?: string;
  [Key.JACKPOT_LOCKS]?: TierLocks;
  /** Present once a tier has been chosen for the ticket. */
  [Key.JACKPOT_OPEN_DRAW]?: DrawRecord;
  /** The draw that ended last. Its `JACKPOT_ARR_MD5` is the digest that the app was last sent for it. */
  [Key.JACKPOT_LAST_DRAW]?: DrawRecord & EndRecord;
}

export interface TopWinner {
  nickName: string;
  /** Tier id. */
  type: number;
  coin: number;
  date: string;
}

/** Command to content, from the app to the server. */
export interface JackpotRequests {
  [JackpotCommand.SELECT_JACKPOT_TYPE]: { [Key.JACKPOT_TYPE]: number };
  [JackpotCommand.OPEN_ITEM]: { [Key.ITEM_INDEX]: number };
  [JackpotCommand.GET_TOP_WIN]: { [Key.JACKPOT_LIST_USER_WIN_TYPE]: number };
}

/** Command to content, from the server to the app. */
export interface JackpotReplies {
  /** At every join. */
  [JackpotCommand.START_GAME]: TicketRecord & { [Key.JACKPOT_POTS]: number[] };
  [JackpotCommand.SELECT_JACKPOT_TYPE]: TierRecord;
  [JackpotCommand.OPEN_ITEM]: ItemRecord;
  /** After the last `OPEN_ITEM`. */
  [JackpotCommand.END_MATCH_JACKPOT]: EndRecord;
  [JackpotCommand.ERROR_MESSAGE]: { [Key.JACKPOT_ERROR]: string };
  [JackpotCommand.GET_TOP_WIN]: { [Key.JACKPOT_LIST_USER_WIN_TYPE]: number; [Key.JACKPOT_LIST_USER_WIN]: TopWinner[] };
  [JackpotCommand.UPDATE_POTS]: { [Key.JACKPOT_POTS]: number[] };
}
