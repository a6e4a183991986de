import { BettingCommand, bettingFields, BettingWireKeys, readEndString, readInteger, readNumber } from './betting.ts';
import type { EndRecord } from './betting.ts';
import { id, record } from './json.ts';
import type { Read } from './json.ts';

/* The messages of the Tai Xiu room, beyond those of `betting.ts`. Times are in whole seconds. */

/** Values of `cmd` inside the command "g". The result comes with the end string, in "em". */
export const TaiXiu = {
  /** Up: `CUOC_ID_TAIXIU`, `BET_COIN_TAIXIU`, `MATCH_ID`. */
  DAT_CUOC: BettingCommand.USER_BET,
  GET_LIST_CUOC: 1,
  START_GAME: BettingCommand.START_GAME,
  WAITING_BET_TIME_OUT: BettingCommand.WAITING_BET_TIME_OUT,
  CANCEL_GAME: BettingCommand.CANCEL_GAME,
  /** Up: nothing. Down: `CUOC_INFO` lists user id, nick name and `COIN_IN_GAME`. */
  LIST_USER_IN_ROOM: 10,
  LIST_5_RECENT_RESULT: 99,
  THACH_DAU_TX: 1998,
  /** Up: `GROUP_EVENT_VUATX`. */
  VUA_TAI_XIU: 1999,
  BUY_ITEM: 2000,
} as const;

export const TaiXiuWireKeys = {
  ...BettingWireKeys,
  CHARACTER_ID: 'chid',
  CUOC_ID_TAIXIU: BettingWireKeys.CUOC_ID,
  BET_COIN_TAIXIU: BettingWireKeys.BET_COIN,
  GROUP_EVENT_VUATX: 'grp',
} as const;

export const taiXiuBody = record({ ...bettingFields, [TaiXiuWireKeys.CHARACTER_ID]: id });
export type TaiXiuBody = Read<typeof taiXiuBody>;

/** A bet of a record, with the coins that it won, or lost when negative. */
export interface BetResult {
  betId: number;
  net: number;
}

export interface TaiXiuRecord extends Omit<EndRecord, 'bets'> {
  /** Absent in the banker's record. */
  bets?: BetResult[];
}

export interface TaiXiuEnd {
  records: TaiXiuRecord[];
  /** The bet ids that the dice hit. */
  hits: string[];
  dice: string[];
  matchId: number;
}

function readBetResult([id, result]: readonly unknown[]): BetResult | [] {
  const [betId, net] = [readInteger(id), readNumber(result)];
  return betId === undefined || net === undefined ? [] : { betId, net };
}

/** "records#hit ids#dice#match id". A record's bets are "id:result". */
export function readTaiXiuEnd(text: string): TaiXiuEnd {
  const { fields, records } = readEndString(text);
  const list = (field = ''): string[] => field.split(',').filter(Boolean);
  return {
    records: records.map(({ userId, net, bets }) => ({ userId, net, bets: bets?.flatMap(readBetResult) })),
    hits: list(fields[1]),
    dice: list(fields[2]),
    matchId: readInteger(fields[3]) ?? 0,
  };
}
