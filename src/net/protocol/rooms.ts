import { JSONKeys } from './JSONKeys.ts';

/* The system part of the JSON game servers: the sign-in, the rooms and their users, and the variables of both. */

/** Actions of the system part of the JSON game servers: requests, then events. */
export const SystemAction = {
  LOGIN: 1,
  JOIN_LOBBY: 2,
  SUBSCRIBE_LOBBY: 3,

  ROOM_LIST: 10,
  JOINED: 11,
  USER_ENTERED: 12,
  USER_LEFT: 13,
  OWNER_CHANGED: 14,
  PLAYER_TO_SPECTATOR: 15,
  ROOM_CREATED: 16,
  ROOM_LOST: 17,
  USER_VARIABLES: 18,
} as const;

/** Name, type (not read) and value. */
export type Variable = readonly [name: string, type: number, value: unknown];

/** A room as the servers send it; what follows the variables stands only behind game tables. */
export type RoomArray = readonly [
  id: number,
  name: string,
  groupId: string,
  isGame: boolean,
  isHidden: boolean,
  isPasswordProtected: boolean,
  userCount: number,
  maxUser: number,
  variables: readonly Variable[],
  spectatorCount?: number,
  maxSpectator?: number,
  ownerId?: number | string,
];

export type UserArray = readonly [
  id: number,
  name: string,
  privilegeId: number,
  playerId: number,
  variables: readonly Variable[],
];

/** What each action of the system part carries. */
export interface SystemEvents {
  LOGIN: { u: number; un: string; rl: RoomArray[] } | { ep: string };
  ROOM_LIST: { rl: RoomArray[] };
  JOINED: { r: RoomArray; ul: UserArray[] };
  USER_ENTERED: { r: number; u: UserArray };
  USER_LEFT: { r: number; u: number };
  /** `p` is the owner before. */
  OWNER_CHANGED: { r: number; p: number; u: number };
  /** `p` is the seat that the player had. */
  PLAYER_TO_SPECTATOR: { r: number; u: number; p: number };
  ROOM_CREATED: { r: RoomArray };
  ROOM_LOST: { r: number };
  USER_VARIABLES: { r: number; u: number; vl: Variable[] };
}

/** Variables of rooms and of the users in them. */
export const VariableKeys = {
  BET_COIN: JSONKeys.BET_COIN,
  MAX_BET: JSONKeys.MAX_BET_COIN,
  MATCH_ID: 'mid',
  IS_LOCKED: JSONKeys.LOCK_BOARD,
  BOARD_TYPE: 'bty',
  BOARD_STATUS: 'bst',
  HAS_PASSWORD: 'hpw',
  RULES: JSONKeys.RULES,
  IS_SOLO: JSONKeys.IS_SOLO,
  IS_GOPGA: JSONKeys.IS_GOPGA,
  CUSTOM_MAX_PLAYER: JSONKeys.CUSTOM_MAX_PLAYER,
  OWNER_COIN: 'ownc',
  TOTAL_PLAYER: JSONKeys.TOTAL_PLAYER,
  LIST_USER_TLMNTD: 'lutd',
  ROOM_TYPE: 'rt',
  TIME_OUT: JSONKeys.TIME_OUT,
  MARK: JSONKeys.MARK,
  ARR_NICK: JSONKeys.USER_INFO_LIST,
  IF_FREE: 'free',
  IS_PLAYING: 'ispl',

  USER_ID: JSONKeys.USER_ID,
  USER_TYPE: 'utid',
  GENDER: 'gd',
  COIN: JSONKeys.COIN,
  NICK_NAME: JSONKeys.NICK_NAME,
  LEVEL: JSONKeys.LEVEL_UP_LEVEL,
  EMOTION_PATH: 'ava',
  POSITION: JSONKeys.POSITION,
  EXP_SCORE: JSONKeys.LEVEL_UP_EXP,
  CATEGORY_USER: 'cu',
  PUB_ID: 'pub',
  ASSOCIATION_ID: 'bhi',
  ASSOCIATION_LEVEL: 'bhl',
  ASSOCIATION_NAME: 'an',
  ASSOCIATION_LEVEL_NAME: 'bhln',
  IS_ASS_OWNER: 'ibc',
  TRANSFER_NO: 'tno',
  FREE_BET: 'fbet',
  ITEM_BAR_INFO: 'ibi',
  BET_CONDITION: JSONKeys.BET_CONDITION,
  VIP_LEVEL: 'vip',
  VIP_LEVEL_POINT: 'vipp',
} as const;

/** In the jackpot information of a table game: the list of records whose bets (`betCoin`) play for a jackpot. */
export const JACKPOT_BETS_KEY = 'ljp';
