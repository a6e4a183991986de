import { Base64 } from '../../core/utilities/Base64.ts';
import { LONG_LINE, oneLine } from '../../core/utilities/oneLine.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import {
  anything,
  flag,
  id,
  maybe,
  must,
  nameText,
  named,
  number,
  orElsewhere,
  otherwise,
  readJson,
  record,
  some,
  text,
  tuple,
} from './json.ts';
import type { JsonField, Read, Written } from './json.ts';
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
  ownerId?: number,
];

export type UserArray = readonly [
  id: number,
  name: string,
  privilegeId: number,
  playerId: number,
  variables: readonly Variable[],
];

const variable: JsonField<Variable, Variable> = tuple(must(text), number, anything);
export const room: JsonField<RoomArray, RoomArray> = tuple(
  must(id),
  text,
  text,
  flag,
  flag,
  flag,
  number,
  number,
  some(variable),
  number,
  number,
  id,
);
const user: JsonField<UserArray, UserArray> = tuple(must(id), nameText, number, number, some(variable));

/** What each event of the system part carries. `r` is a room or its id, `u` a user or the user's id. */
export const systemEvents = {
  /** With a text in `ep` the login is refused. Else the server sends `JOINED` next, without being asked. */
  LOGIN: record({ u: id, un: text, rl: some(room), ep: maybe(text) }),
  ROOM_LIST: record({ rl: some(room) }),
  /** The player is in the room; one that is a game table opens the game. */
  JOINED: record({ r: room, ul: some(user) }),
  USER_ENTERED: record({ r: must(id), u: user }),
  USER_LEFT: record({ r: must(id), u: must(id) }),
  /** `p` is the owner before. */
  OWNER_CHANGED: record({ r: must(id), p: id, u: id }),
  /** `p` is the seat that the player had. */
  PLAYER_TO_SPECTATOR: record({ r: must(id), u: must(id), p: number }),
  ROOM_CREATED: record({ r: room }),
  ROOM_LOST: record({ r: must(id) }),
  USER_VARIABLES: record({ r: id, u: must(id), vl: some(variable) }),
};
export type SystemEvents = { [A in keyof typeof systemEvents]: Read<(typeof systemEvents)[A]> };
export type WrittenSystemEvents = { [A in keyof typeof systemEvents]: Written<(typeof systemEvents)[A]> };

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

const Key = VariableKeys;

/** A room's variables by their names in the app. */
export const roomVariables = {
  betCoin: named(Key.BET_COIN, maybe(number)),
  maxBet: named(Key.MAX_BET, maybe(number)),
  matchId: named(Key.MATCH_ID, id),
  /** Whether the table is locked, as a number; -2 when the server hasn't told. */
  oKhoa: named(Key.IS_LOCKED, otherwise(number, -2)),
  boardType: named(Key.BOARD_TYPE, anything),
  boardStatus: named(Key.BOARD_STATUS, anything),
  hasPassword: named(Key.HAS_PASSWORD, flag),
  rules: named(Key.RULES, text),
  isSolo: named(Key.IS_SOLO, maybe(flag)),
  isGopGa: named(Key.IS_GOPGA, maybe(flag)),
  customMaxPlayer: named(Key.CUSTOM_MAX_PLAYER, maybe(number)),
  ownerCoin: named(Key.OWNER_COIN, maybe(number)),
  totalPlayer: named(Key.TOTAL_PLAYER, maybe(number)),
  listUserTLMNTD: named(Key.LIST_USER_TLMNTD, anything),
  roomType: named(Key.ROOM_TYPE, number),
  /** Seconds for a move. */
  betTime: named(Key.TIME_OUT, number),
  betScore: named(Key.MARK, number),
  isFree: named(Key.IF_FREE, flag),
  isPlaying: named(Key.IS_PLAYING, flag),
};

/** A user's variables by their names in the app. */
export const userVariables = {
  userId: named(Key.USER_ID, maybe(id)),
  /** The same id, as the player's own records spell it. */
  userID: named(Key.USER_ID, maybe(id)),
  nickName: named(Key.NICK_NAME, maybe(nameText)),
  /** Address of the user's picture. */
  emotionPath: named(Key.EMOTION_PATH, maybe(text)),
  userKind: named(Key.USER_TYPE, maybe(number)),
  gender: named(Key.GENDER, maybe(number)),
  coinInRoom: named(Key.COIN, maybe(number)),
  levelUser: named(Key.LEVEL, maybe(number)),
  expScore: named(Key.EXP_SCORE, maybe(number)),
  vipLevel: named(Key.VIP_LEVEL, maybe(number)),
  vipPoint: named(Key.VIP_LEVEL_POINT, maybe(number)),
  categoryUser: named(Key.CATEGORY_USER, maybe(number)),
  /** The place that the server gave the user, seated or not. */
  pos: named(Key.POSITION, maybe(number)),
  /** How many times the bet a player must hold. */
  condition: named(Key.BET_CONDITION, maybe(number)),
  freeBet: named(Key.FREE_BET, maybe(number)),
  transferNo: named(Key.TRANSFER_NO, maybe(number)),
  pubId: named(Key.PUB_ID, maybe(number)),
  associationID: named(Key.ASSOCIATION_ID, maybe(number)),
  levelAss: named(Key.ASSOCIATION_LEVEL, maybe(number)),
  assName: named(Key.ASSOCIATION_NAME, maybe(nameText)),
  levelName: named(Key.ASSOCIATION_LEVEL_NAME, maybe(text)),
  ownsAssociation: named(Key.IS_ASS_OWNER, flag),
};

/** In the jackpot information of a table game: the list of records whose bets (`betCoin`) play for a jackpot. */
export const JACKPOT_BETS_KEY = 'ljp';

const chatLine = record({
  from: named(JSONKeys.USER_ID_SEND, id),
  name: orElsewhere(named(JSONKeys.NICK_SEND, nameText), (line) => line[JSONKeys.NICK_NAME]),
  /** A user's id for a private line, below 0 for rooms. */
  to: named(JSONKeys.USER_ID, id),
  text: orElsewhere(named(JSONKeys.MESSAGE, text), (line) => line[JSONKeys.CONTENT_CHAT]),
  /** The text is Base64. */
  isEncoded: named(JSONKeys.IS_ENCRYPT, flag),
});

/** The writer's own app leaves links out, unless somebody has changed it. */
export function readChatLine(content: object): Pick<Read<typeof chatLine>, 'from' | 'name' | 'to' | 'text'> {
  const line = readJson(chatLine, content, 'chat line');
  const text = line.isEncoded ? Base64.decode(line.text) : line.text;
  return { ...line, text: StringUtils.removeLinkInString(oneLine(text, LONG_LINE)) };
}
