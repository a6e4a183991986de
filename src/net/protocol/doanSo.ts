import { isNumber, isValidPlace } from '../../rules/betting/doanso.ts';
import {
  betFields,
  BettingCommand,
  bettingFields,
  BettingWireKeys,
  grouped,
  readInteger,
  resultInEnd,
} from './betting.ts';
import { amount, flag, id, joined, list, named, only, orElsewhere, record, some, text } from './json.ts';
import type { Read } from './json.ts';
import { JSONKeys } from './JSONKeys.ts';
import { RequestKeys } from './RequestKeys.ts';

/* The messages of the Doan So room, beyond those of `betting.ts`. Times are in seconds. */

export const DoanSo = {
  GAME: RequestKeys.GAME,
  /** Down: also the `CUOC_ID` and `NUMBER_BET` of a refused bet. */
  ERROR: BettingCommand.ERROR,
  /** Both ways with `NUMBER_BET`. */
  USER_BET: BettingCommand.USER_BET,
  /** Up: nothing. Down: `CUOC_INFO` as in the snapshot. */
  GET_LIST_CUOC: 1,
  START_GAME: BettingCommand.START_GAME,
  WAITING_BET_TIME_OUT: BettingCommand.WAITING_BET_TIME_OUT,
  CANCEL_GAME: BettingCommand.CANCEL_GAME,
  /** Up: nothing. Down: `CUOC_INFO` lists user id, nick name and coins. */
  LIST_USER_IN_ROOM: 10,
  /** Up: nothing. The bets come back one by one as `USER_BET`, or as a list in `CUOC_INFO`. */
  RE_BET: 11,
  DOUBLE_BET: 21,
  /** Down, after the snapshot: `LIST_5_RECENT_RESULT` holds the past rounds as "numbers|id|key", oldest first. */
  LIST_5_RECENT_RESULT: 99,
  SET_RESULT: BettingCommand.SET_RESULT,
} as const;

export const DoanSoWireKeys = {
  ...BettingWireKeys,
  COMMAND: JSONKeys.COMMAND,
  USER_ID: JSONKeys.USER_ID,
  USER_ID_REBET: JSONKeys.USER_ID,
  NICK_NAME: JSONKeys.NICK_NAME,
  COIN: JSONKeys.COIN,
  CUOC_ID_DOAN_SO: BettingWireKeys.CUOC_ID,
  BET_COIN_DOAN_SO: BettingWireKeys.BET_COIN,
  IS_PLAYING: 'ip',
  /** One of `RoundPhase`. */
  STATUS_INGAME: 'sta',
  /** The rest of the betting time while `IS_PLAYING`, else the time until the next round. */
  REMAIN_TIME_BET: 'reti',
  LIST_5_RECENT_RESULT: 'l5rr',
  PLAYER_NO: 'pn',
  ARRAY_USER: 'aru',
  AVATAR_PATH: 'ap',
  HAS_USER_WIN: 'huw',
  ITEM_PHASE: 'ph',
  ERROR_CODE: 'ec',
  SET_RESULT_LUCKY: 'srlk',
  DAY: 'day',
  TIME_WAIT_TO_NEW_MATCH: 'twtnm',
} as const;

/** Values of `TYPE_END_MATCH`. */
export const DoanSoEndType = { NORMAL_END_MATCH: 0, CAN_HET_END_MATCH: 1, OWNER_LEAVE_END_MATCH: 2 } as const;

/** Stands between the numbers of a bet in the end string, where a bet is "kind:numbers:net result". */
export const NUMBER_SEPARATOR = '*';

const Key = DoanSoWireKeys;

const numbers = named(Key.NUMBER_BET, list(id));
export const doanSoBet = only(record({ ...betFields, numbers }), isValidPlace);
export type DoanSoBet = Read<typeof doanSoBet>;

/** All bets on the table. The message sorts them by user, and then by kind. */
export const doanSoBets = grouped<DoanSoBet, 'userId'>(
  'userId',
  betFields.userId,
  Key.CUOC_INFO,
  grouped('betId', betFields.betId, Key.LIST_CUOC_INFO, some(record({ coin: betFields.coin, numbers }))),
);

export const doanSoBody = record({
  ...bettingFields,
  [Key.ORIGINAL_RESULT]: orElsewhere(joined, resultInEnd(1)),
  [Key.CUOC_INFO]: doanSoBets,
  [Key.LIST_CUOC_TRA_VE]: some(doanSoBet),
  [Key.CUOC_ID]: id,
  [Key.NUMBER_BET]: list(id),
  [Key.IS_PLAYING]: flag,
  [Key.STATUS_INGAME]: id,
  [Key.REMAIN_TIME_BET]: amount,
  [Key.LIST_5_RECENT_RESULT]: some(only(text, (round) => readPastRound(round).drawn.length > 0)),
});
export type DoanSoBody = Read<typeof doanSoBody>;

/** The drawn numbers, the special one last; none when one of them is broken. */
export function readDraw(text: string): number[] {
  const drawn = text.split(',').map((number) => readInteger(number) ?? Number.NaN);
  return drawn.every(isNumber) ? drawn : [];
}

/** "numbers|match id", with or without a further field. */
export function readPastRound(text: string): { drawn: number[]; matchId: string } {
  const [numbers, matchId = ''] = text.split('|');
  return { drawn: readDraw(numbers ?? ''), matchId };
}
