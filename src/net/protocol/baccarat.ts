import { isBetType } from '../../rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../rules/baccarat/BaccaratTypes.ts';
import { DECK_SIZE } from '../../rules/baccarat/hands.ts';
import { JSONKeys } from './JSONKeys.ts';
import { RequestKeys } from './RequestKeys.ts';

/** The short keys of Baccarat's own messages. */
export const BaccaratWireKeys = {
  ORIGINAL_RESULT: 'or',
  PLAYER_CARDS: 'plc',
  BANKER_CARDS: 'blc',
  PLAYER_POINT: 'plp',
  BANKER_POINT: 'blp',
  MIN_BET_COIN: 'mbc',
  MAX_BET_COIN: 'mxbc',
  LIST_RESULT_MATCH: 'lrm',
  WAITING_BET_TIME: 'wbt',
  CUOC_INFO: 'cif',
  MATCH_ID: 'mid',
  CUOC_ID: 'cid',
  BET_COIN: 'bco',
  USER_COIN: 'mco',
  BET: 'b_',
} as const;

/** The "cmd" of a game move. Moves travel under `RequestKeys.GAME`; refusals come as `RequestKeys.ERRROR`. */
export const BaccaratCommand = { PLAYER_BET: 0, START_GAME: 2, RESULT_INFO: 3 } as const;

const Key = BaccaratWireKeys;

/** A stake on one area. On its own it is the player's `PLAYER_BET` request. */
export interface WireBet {
  [Key.CUOC_ID]: number;
  [Key.BET_COIN]: number;
}

export interface WireRate {
  [JSONKeys.BET_RANGE_DATA_ID]: number;
  [JSONKeys.BET_RANGE_DATA_MINCOIN]: number;
  [JSONKeys.BET_RANGE_DATA_MAXCOIN]: number;
}

/** The server's moves by their "cmd". */
export interface BaccaratMoves {
  [BaccaratCommand.PLAYER_BET]: WireBet & { [JSONKeys.USER_ID]: number; [Key.USER_COIN]: number };
  /** Follows the new match id. The time is in seconds. */
  [BaccaratCommand.START_GAME]: { [JSONKeys.MD5R]: string; [Key.WAITING_BET_TIME]: number };
  [BaccaratCommand.RESULT_INFO]: {
    /** The winning bet types, such as "1,4". */
    [Key.ORIGINAL_RESULT]: string;
    [Key.PLAYER_CARDS]: number[];
    [Key.BANKER_CARDS]: number[];
    [Key.PLAYER_POINT]: number;
    [Key.BANKER_POINT]: number;
    [JSONKeys.MD5R]: string;
    [JSONKeys.ENCRYPT_KEY]: string;
    /** The receiver's net win; negative for a loss. */
    [JSONKeys.WINCOIN]?: number;
  };
}

/** The server's other messages by their command. */
export interface BaccaratMessages {
  /** Sent on every join. After the round's result it has no bets and no time. */
  [RequestKeys.GAME_DATA]: {
    [Key.MIN_BET_COIN]: number;
    [Key.MAX_BET_COIN]: number;
    [JSONKeys.BET_RANGE_DATA]?: WireRate[];
    [Key.LIST_RESULT_MATCH]?: string[];
    /** Seconds. */
    [Key.WAITING_BET_TIME]?: number;
    [JSONKeys.MD5R]?: string;
    [Key.MATCH_ID]?: number;
    [Key.CUOC_INFO]?: { [JSONKeys.USER_ID]: number; [Key.CUOC_INFO]: WireBet[] }[];
  };
  /** Follows the result: net win and balance of everybody who had a stake. */
  [RequestKeys.END_MATCH]: {
    [JSONKeys.RESULT_DATA]: { [JSONKeys.USER_ID]: number; [JSONKeys.WINCOIN]: number; [Key.USER_COIN]: number }[];
  };
}

export interface RoundResult {
  /** The player's net win; negative for a loss, 0 or absent when there is nothing to show. */
  winCoins?: number;
  md5r: string;
  /** The key whose digest is `md5r`. */
  encrypt: string;
  /** The winning bet types, such as "1,4". */
  resultBet: string;
  listCardPlayer: number[];
  listCardBanker: number[];
  playerPoint: number;
  bankerPoint: number;
}

export interface CoinUpdate {
  userId: number;
  coinWin: number;
  /** The balance after the round. */
  userCoin: number;
}

export interface BetRate {
  min: number;
  max: number;
  idBetRate: number;
}

/** The bets that one user has on the table. */
export interface UserBets {
  userId: number;
  listCuocInfo: { idCuoc: BetType; coinCuoc: number }[];
}

/** A message that is broken or comes at the wrong moment. The readers throw it. */
export class BadMessage extends Error {}

/** A payload as it arrives: its keys are known, its values are not checked yet. */
export type Unchecked<T> = { [K in keyof T]?: unknown };
type UncheckedMove<Name extends keyof typeof BaccaratCommand> = Unchecked<
  BaccaratMoves[(typeof BaccaratCommand)[Name]]
>;

type GameData = BaccaratMessages[typeof RequestKeys.GAME_DATA];
type EndMatch = BaccaratMessages[typeof RequestKeys.END_MATCH];

export const readStart = (move: UncheckedMove<'START_GAME'>): { md5: string; betTime: number } => ({
  md5: readText(move[JSONKeys.MD5R]),
  betTime: readNumber(move[Key.WAITING_BET_TIME] ?? 0),
});

export const readResult = (move: UncheckedMove<'RESULT_INFO'>): RoundResult => ({
  winCoins: readNumber(move[JSONKeys.WINCOIN] ?? 0),
  md5r: readText(move[JSONKeys.MD5R]),
  encrypt: readText(move[JSONKeys.ENCRYPT_KEY]),
  resultBet: readWinners(move[Key.ORIGINAL_RESULT]),
  listCardPlayer: readHand(move[Key.PLAYER_CARDS]),
  listCardBanker: readHand(move[Key.BANKER_CARDS]),
  playerPoint: readNumber(move[Key.PLAYER_POINT], 0, 9),
  bankerPoint: readNumber(move[Key.BANKER_POINT], 0, 9),
});

export const readPlayerBet = (move: UncheckedMove<'PLAYER_BET'>) => ({
  userId: readNumber(move[JSONKeys.USER_ID]),
  userCoin: readNumber(move[Key.USER_COIN], 0),
  type: readBetType(move[Key.CUOC_ID]),
  amount: readNumber(move[Key.BET_COIN], 1),
});

export function readGameData(data: Unchecked<GameData>) {
  const rates = readRates(data[JSONKeys.BET_RANGE_DATA]);
  // Where there are rates, the table's own limits are not used and may be missing.
  const readLimit = (value: unknown, min: number): number => (rates.length > 0 ? 0 : readNumber(value, min));
  return {
    minBet: readLimit(data[Key.MIN_BET_COIN], 1),
    maxBet: readLimit(data[Key.MAX_BET_COIN], 0),
    rates,
    betTime: readNumber(data[Key.WAITING_BET_TIME] ?? 0),
    md5: readText(data[JSONKeys.MD5R]),
    bets: readBets(data[Key.CUOC_INFO]),
  };
}

export function readEndMatch(data: Unchecked<EndMatch>): CoinUpdate[] {
  return readRecords<EndMatch[typeof JSONKeys.RESULT_DATA][number]>(data[JSONKeys.RESULT_DATA]).map((entry) => ({
    userId: readNumber(entry[JSONKeys.USER_ID]),
    coinWin: readNumber(entry[JSONKeys.WINCOIN] ?? 0),
    userCoin: readNumber(entry[Key.USER_COIN], 0),
  }));
}

function readRates(value: unknown): BetRate[] {
  return readRecords<WireRate>(value).map((rate) => ({
    idBetRate: readNumber(rate[JSONKeys.BET_RANGE_DATA_ID]),
    min: readNumber(rate[JSONKeys.BET_RANGE_DATA_MINCOIN], 1),
    max: readNumber(rate[JSONKeys.BET_RANGE_DATA_MAXCOIN], 0),
  }));
}

function readBets(value: unknown): UserBets[] {
  return readRecords<NonNullable<GameData[typeof Key.CUOC_INFO]>[number]>(value).map((user) => ({
    userId: readNumber(user[JSONKeys.USER_ID]),
    listCuocInfo: readRecords<WireBet>(user[Key.CUOC_INFO])
      .map((bet) => ({ idCuoc: readBetType(bet[Key.CUOC_ID]), coinCuoc: readNumber(bet[Key.BET_COIN], 0) }))
      .filter(({ coinCuoc }) => coinCuoc > 0),
  }));
}

function bad(value: unknown, expected: string): never {
  throw new BadMessage(`${JSON.stringify(value)} is no ${expected}`);
}

function readNumber(value: unknown, min = -Infinity, max = Infinity): number {
  const isValid = typeof value === 'number' && Number.isFinite(value) && value >= min && value <= max;
  return isValid ? value : bad(value, `number from ${min} to ${max}`);
}

const readText = (value: unknown): string => (typeof value === 'string' ? value : '');

const readBetType = (value: unknown): BetType => (isBetType(value) ? value : bad(value, 'bet type'));

/** An absent list is an empty one. */
function readRecords<T>(value: unknown): Unchecked<T>[] {
  const list = value ?? [];
  const isValid = Array.isArray(list) && list.every((entry) => typeof entry === 'object' && entry !== null);
  return isValid ? (list as Unchecked<T>[]) : bad(value, 'list of records');
}

function readHand(value: unknown): number[] {
  const isValid = Array.isArray(value) && [2, 3].includes(value.length) && value.every(Number.isInteger);
  return isValid ? value.map((id) => readNumber(id, 0, DECK_SIZE - 1)) : bad(value, 'hand');
}

function readWinners(value: unknown): string {
  const types = String(value).split(',');
  return types.map((type) => readBetType(Number(type))).join(',');
}
