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
