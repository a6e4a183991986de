import { isNumber, isValidPlace } from '../../rules/betting/doanso.ts';
import { BettingCommand, BettingWireKeys, readBet, readInteger, readList, readText, writeBet } from './betting.ts';
import type { Bet, BettingBody } from './betting.ts';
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
  /** Up: nothing. The bets come back one by one as `USER_BET`. */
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
  LIST_CUOC_INFO: 'lcia',
  IS_PLAYING: 'ip',
  STATUS_INGAME: 'sta',
  /** Of the betting time while `IS_PLAYING`, else until the next round. */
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

/** Values of `STATUS_INGAME`. */
export const DoanSoPhase = {
  WAITING_BET_TIME_OUT: 0,
  BAN_CUA: 1,
  TIME_BET_MORE: 2,
  FINISH_GAME: 3,
  NOT_PLAYING: 4,
} as const;

/** Values of `TYPE_END_MATCH`. */
export const DoanSoEndType = { NORMAL_END_MATCH: 0, CAN_HET_END_MATCH: 1, OWNER_LEAVE_END_MATCH: 2 } as const;

/** Stands between the numbers of a bet in the end string, where a bet is "kind:numbers:net result". */
export const NUMBER_SEPARATOR = '*';

const Key = DoanSoWireKeys;

export type DoanSoBet = Required<Bet>;

/** An entry that is no whole number becomes NaN, which names no cell. */
export const readNumbers = (list: unknown): number[] =>
  Array.isArray(list) ? list.map((entry) => readInteger(entry) ?? Number.NaN) : [];

/** The drawn numbers, the special one last; none when one of them is broken. */
export function readDraw(text: unknown): number[] {
  const drawn = readNumbers(readText(text).split(','));
  return drawn.every(isNumber) ? drawn : [];
}

export function readDoanSoBet(body: BettingBody, user?: unknown): DoanSoBet | undefined {
  const stake = readBet(body, user);
  const bet = stake && { ...stake, numbers: readNumbers(body[Key.NUMBER_BET]) };
  return bet && isValidPlace(bet) ? bet : undefined;
}

export const writeDoanSoBet = (bet: Bet): BettingBody => ({ ...writeBet(bet), [Key.NUMBER_BET]: bet.numbers });

/** The bets of a snapshot, which lists them by user and then by kind. */
export const readBetsByKind = (snapshot: BettingBody): DoanSoBet[] =>
  readList(snapshot[Key.CUOC_INFO]).flatMap((user) =>
    readList(user[Key.CUOC_INFO]).flatMap((kind) =>
      readList(kind[Key.LIST_CUOC_INFO]).flatMap(
        (bet) => readDoanSoBet({ ...bet, [Key.CUOC_ID]: kind[Key.CUOC_ID] }, user[Key.USER_ID]) ?? [],
      ),
    ),
  );

function groupBy(bets: readonly Bet[], field: 'userId' | 'betId'): [number, Bet[]][] {
  return [...new Set(bets.map((bet) => bet[field]))].map((id) => [id, bets.filter((bet) => bet[field] === id)]);
}

export const writeBetsByKind = (bets: readonly Bet[]): BettingBody[] =>
  groupBy(bets, 'userId').map(([userId, ofUser]) => ({
    [Key.USER_ID]: userId,
    [Key.CUOC_INFO]: groupBy(ofUser, 'betId').map(([kind, ofKind]) => ({
      [Key.CUOC_ID]: kind,
      [Key.LIST_CUOC_INFO]: ofKind.map(({ coin, numbers }) => ({ [Key.BET_COIN]: coin, [Key.NUMBER_BET]: numbers })),
    })),
  }));

/** "numbers|match id", with or without a further field. */
export function readPastRound(text: string): { drawn: number[]; matchId: string } {
  const [numbers, matchId = ''] = text.split('|');
  return { drawn: readDraw(numbers), matchId };
}

/** The entries of `LIST_5_RECENT_RESULT` that hold a draw. */
export function readPastRounds(body: BettingBody): string[] {
  const list = body[Key.LIST_5_RECENT_RESULT];
  return (Array.isArray(list) ? list.map(readText) : []).filter((text) => readPastRound(text).drawn.length > 0);
}
