import { JSONKeys } from './JSONKeys.ts';
import { readNumber } from './readers.ts';
import { VariableKeys } from './rooms.ts';

export { readNumber };

/*
 * The messages that all betting rooms share. Each room has a file of its own for the rest.
 * Amounts are server coins. The readers return nothing, or leave an entry out, where a message is broken.
 */

/** Values of `cmd` inside the command "g". */
export const BettingCommand = {
  /** Down: `ERROR_MSG`, `ERROR_COMMAND`. */
  ERROR: -1,
  /** Up: `CUOC_ID`, `BET_COIN`. Down, to everybody: also the user id and `MY_COIN`, the bettor's new balance. */
  USER_BET: 0,
  /** Down, after "umi": `WAITING_BET_TIME`, `MD5_RESULT`, `OWNER_ID`. */
  START_GAME: 2,
  /** Down: betting is closed. */
  WAITING_BET_TIME_OUT: 3,
  /** Down: every bet goes back. `LIST_CUOC_TRA_VE` lists the bets, "rd" the balances. */
  CANCEL_GAME: 6,
  /** Down: one user's bets go back; the same fields as `CANCEL_GAME`. */
  CANCEL_BET: 12,
  /** Down: `OWNER_ID`, `IS_NHA_CAI_LEAVE`. */
  CHANGE_OWNER: 15,
  /** Down: `ORIGINAL_RESULT`, `MD5_RESULT`, `ENCRYPT_KEY`, `RESULT_TIME_OUT`, `TYPE_END_MATCH`, `OWNER_ID`. */
  SET_RESULT: 1000,
} as const;

export const BettingWireKeys = {
  WAITING_BET_TIME: 'wbt',
  MD5_RESULT: JSONKeys.MD5R,
  ORIGINAL_RESULT: 'or',
  ENCRYPT_KEY: JSONKeys.ENCRYPT_KEY,
  CUOC_INFO: 'cif',
  CUOC_ID: 'cid',
  BET_COIN: 'bco',
  MY_COIN: 'mco',
  ALREADY_BET: 'ab',
  NUMBER_BET: 'nb',
  RESULT_TIME_OUT: 'rto',
  TYPE_END_MATCH: 'tem',
  ERROR_MSG: 'em',
  ERROR_COMMAND: 'ecmd',
  OWNER_ID: 'oid',
  IS_NHA_CAI_LEAVE: 'incl',
  LIST_RESULT_MATCH: 'lrm',
  LIST_CUOC_TRA_VE: 'lctv',
  MIN_BET_COIN: JSONKeys.MIN_BET_COIN,
  MAX_BET_COIN: JSONKeys.MAX_BET_COIN,
  COIN_IN_GAME: 'cig',
  MATCH_ID: VariableKeys.MATCH_ID,
} as const;

const Key = BettingWireKeys;

export type BettingBody = Record<string, unknown>;

export interface Bet {
  userId: number;
  /** The door, cell or kind of bet. */
  betId: number;
  coin: number;
  /** For a bet that names numbers. */
  numbers?: readonly number[];
}

/** An entry of "brd". Ids count from 1, in the order of the list. */
export interface BetRange {
  brid: number;
  brmc: number;
  brxc: number;
  brn: string;
}

/** An entry of "rd". */
export type BalanceRow = readonly [userId: number, net: number, balance: number];

/** An entry of the list of the room's users. */
export interface ListedUser {
  userId: number;
  nickName: string;
  coin: number;
}

/** A user's record in the end string. */
export interface EndRecord {
  userId: number;
  /** Coins won, or lost when negative. */
  net: number;
  /** The ":"-separated parts of each bet; absent where the record has no field for bets. */
  bets?: readonly (readonly (string | number)[])[];
}

export function readInteger(value: unknown): number | undefined {
  const number = readNumber(value);
  return Number.isInteger(number) ? number : undefined;
}

export const readText = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** The objects of a list. */
export function readList(value: unknown): BettingBody[] {
  return Array.isArray(value) ? (value.filter((entry) => typeof entry === 'object' && entry) as BettingBody[]) : [];
}

export function readBet(body: BettingBody, user: unknown = body[JSONKeys.USER_ID]): Bet | undefined {
  const [userId, betId, coin] = [readInteger(user), readInteger(body[Key.CUOC_ID]), readNumber(body[Key.BET_COIN])];
  const isWhole = userId !== undefined && betId !== undefined && coin !== undefined && coin >= 0;
  return isWhole ? { userId, betId, coin } : undefined;
}

export const writeBet = ({ userId, betId, coin }: Bet): BettingBody => ({
  [JSONKeys.USER_ID]: userId,
  [Key.CUOC_ID]: betId,
  [Key.BET_COIN]: coin,
});

/** The bets of a snapshot, which lists them by user. */
export function readStandingBets(snapshot: BettingBody, read = readBet): Bet[] {
  return readList(snapshot[Key.CUOC_INFO]).flatMap((user) =>
    readList(user[Key.CUOC_INFO]).flatMap((bet) => read(bet, user[JSONKeys.USER_ID]) ?? []),
  );
}

export function writeStandingBets(bets: readonly Bet[], write = writeBet): BettingBody[] {
  return [...new Set(bets.map(({ userId }) => userId))].map((userId) => ({
    [JSONKeys.USER_ID]: userId,
    [Key.CUOC_INFO]: bets.filter((bet) => bet.userId === userId).map((bet) => write(bet)),
  }));
}

export function readRanges(list: unknown): BetRange[] {
  return readList(list).flatMap((range) => {
    const [brid, brmc, brxc] = [range['brid'], range['brmc'], range['brxc']].map(readNumber);
    const isWhole = brid !== undefined && brmc !== undefined && brxc !== undefined;
    return isWhole ? { brid, brmc, brxc, brn: readText(range['brn']) } : [];
  });
}

export function readBalances(list: unknown): BalanceRow[] {
  const rows: unknown[] = Array.isArray(list) ? list : [];
  return rows.flatMap((row) => {
    const [userId, net = 0, balance] = Array.isArray(row) ? row.map(readNumber) : [];
    return userId !== undefined && balance !== undefined ? [[userId, net, balance] as const] : [];
  });
}

export function readUsers(message: BettingBody | undefined): ListedUser[] {
  return readList(message?.[Key.CUOC_INFO]).map((user) => ({
    userId: readNumber(user[JSONKeys.USER_ID]) ?? 0,
    nickName: readText(user[JSONKeys.NICK_NAME]),
    coin: readNumber(user[Key.COIN_IN_GAME]) ?? 0,
  }));
}

export const writeUsers = (users: readonly ListedUser[]): BettingBody => ({
  [Key.CUOC_INFO]: users.map(({ userId, nickName, coin }) => ({
    [JSONKeys.USER_ID]: userId,
    [JSONKeys.NICK_NAME]: nickName,
    [Key.COIN_IN_GAME]: coin,
  })),
});

/** Cuts the end string "records#…". `fields[0]` is the records' text; the other fields differ from room to room. */
export function readEndString(text: string): { fields: string[]; records: EndRecord[] } {
  const fields = text.split('#');
  const records = (fields[0] ?? '').split('|').flatMap((record): EndRecord | [] => {
    const [user, , result, , betsText] = record.split(',');
    const [userId, net] = [readInteger(user), readNumber(result)];
    if (userId === undefined || net === undefined) return [];
    if (betsText === undefined) return { userId, net };
    return { userId, net, bets: betsText === '' ? [] : betsText.split('@').map((bet) => bet.split(':')) };
  });
  return { fields, records };
}

/** Fields 1 and 3 of a record are read by no room and are written as 0. */
export function writeEndString(records: readonly EndRecord[], ...fields: (string | number)[]): string {
  const texts = records.map(({ userId, net, bets }) =>
    [userId, 0, net, 0, ...(bets ? [bets.map((bet) => bet.join(':')).join('@')] : [])].join(','),
  );
  return [texts.join('|'), ...fields].join('#');
}
