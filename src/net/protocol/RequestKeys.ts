import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';

/** A group of binary messages: one Main id, a Sub id for each kind, the result codes of its replies. */
export interface MessageGroup {
  /** The Main id before the configured offset is added. */
  readonly base: number;
  /** The Main id on the wire. */
  readonly Main: number;
}

export function messageGroup<S extends object, C extends object = object>(
  base: number,
  Sub: S,
  HandleCode: C = {} as C,
): MessageGroup & { readonly Sub: Readonly<S>; readonly HandleCode: Readonly<C> } {
  return {
    base,
    get Main() {
      return base + PreLoaderConfig.Dizurera;
    },
    Sub,
    HandleCode,
  };
}

const masterGroups = {
  LoginMaster: messageGroup(
    100,
    { loginMasterSuccess: 5, loginOtherSession: 6, loginWeb: 12, loginMasterSuccessMin: 505 },
    { ERR_GP_ERROR_UNKNOW: 1, ERR_GP_ERROR_OTHER_SESSION: 28 },
  ),
  // `LoginMaster` has the same number. They come on different connections, which tells them apart.
  LoginGame: messageGroup(
    100,
    {
      loginGameSuccess: 2,
      loginGameSuccessRaw: 202,
      loginGameFail: 3,
      loginWeb: 5,
      iniciarJuego: 14,
      loginGameSuccessMin: 501,
    },
    { ERR_GP_ERROR_UNKNOW: 0, ERR_GP_ERROR_ROOM_FUIL: 20, NOT_ENOUGHT_COIN: 59 },
  ),
  GetServerGameInfo: messageGroup(
    101,
    { getRoomInfo: 8, getRoomBossInfo: 9, getIniciarJuego: 14 },
    { ERR_GP_LIST_PART: 10, ERR_GP_LIST_FINISH: 11 },
  ),
  GetUserCoin: messageGroup(115, { getUserCoin: 106, updateUserWallet: 107 }),
  GetUserAvatar: messageGroup(7, { getUserAvatar: 0 }),
  PingServerMaster: messageGroup(228, { getRoomInfo: 0 }),
  KickUserInfo: messageGroup(221, { loginOtherSession: 1 }, { ERR_GP_ERROR_OTHER_SESSION: 0 }),
  GetUserOnline: messageGroup(119, {}),
  PopupMission: messageGroup(
    220,
    { getListMission: 1, getRewardMission: 2, levelUp: 161 },
    { ERR_GR_LEVEL_SUCCESS: 0, SUCCESS: 1, ERROR_SYSTEM: 999, NOT_DATA: 5 },
  ),
  PopupNotify: messageGroup(223, { popupNotifyNormal: 1, popupNotifyBigFishDie: 2, notifyBigWin: 3 }),
  PopupTopBoss: messageGroup(225, { infoTopHitFish: 2, infoTopHitBoss: 151, infoBossOfRoom: 152 }),
  GuildInfoLobby: messageGroup(450, { guildInfo: 1 }),
  Chat: messageGroup(501, { chatHandler: 1 }),
  NotiAchievement: messageGroup(502, { bonusFreeSpin: 1, bonusBeginner: 2, showNotify: 3 }),
  Recharge: messageGroup(503, { sussess: 1 }),
  Tournament: messageGroup(700, {
    timeStartGame: 1,
    acceptGame: 2,
    leaderBoard: 3,
    getSeverGame: 4,
    leaderBoarLive: 5,
    userWaiting: 6,
    userPlay: 7,
    cancelTour: 8,
    findingUser: 9,
    listUserEndGame: 10,
    getUsersComplete: 11,
    myIndexBoar: 12,
  }),
  LanguageSetting: messageGroup(2050, { setLanguage: 1 }),
  BotInfo: messageGroup(1200, { listBot: 1 }),
};

/** Commands of the JSON game servers that all games share. */
const commands = {
  START_GAME: 1,
  SELECT_JACKPOT_TYPE: 2,
  OPEN_ITEM: 3,
  END_MATCH_JACKPOT: 4,
  ERROR_MESSAGE: 5,
  GET_TOP_WIN: 6,
  START_BONUS_GAME: 20,
  SET_BET_RANGE: 21,
  GROUP_COMMAND: 1000,

  GAME: 'g',
  CREATE_ROOM: 'cr',
  JOIN_ROOM: 'jr',
  JACKPOT_INFO_NEW: 'jpin',
  MINIGAME_RECIVE: 'girev',
  ERRROR: 'err',
  PLAY_MOVE: 'pm',
  RESPONSE_START_GAME: 'resg',
  LOBBY_USER: 'gauil',
  AUTO_JOIN: 'qp',
  HU_JACKPOT_INFO: 'hbcf',
  EXPLOSIVE_COIN_MESSAGE: 'hin',
  EXPLOSIVE_WIN_MESSAGE: 'nhi',
  REWARD_JACKPOT_RATE: 'hwr',
  UPDATE_MATCHID: 'umi',
  BROADCAST_MESSAGE: 'bcms',
  UPDATE_ROOM_DATA: 'urd',
  GAME_DATA: 'gd',
  UPDATE_MAX_PLAYER: 'ump',
  END_MATCH: 'em',
  USER_LEVEL_TABLE: 'ult',
  MENU_LIST_ROOM: 'lgi',
  MAINTAIN_MES: 'mt',
  GET_LOCK_BOARD: 'glb',
  LOCK_BOARD: 'lb',
  RECONNECT: 'recodt',
  GET_EXT_COMMAND_REQUEST: 'gecr',
  KICK_USER_AFTER_MATCH: 'kam',
  LEVELUP_REWARD: 'lvui',
  INVITE_JOIN_BOARD: 'iv',
  CONFIRM_INVITE_JOIN_BOARD: 'cfi',
  PLAY_EMOTION: 'ple',
  DEALER_USER: 'du',
  REQUEST_START_GAME: 'rsg',
  CHAT: 'ch',
  SEND_CHAT: 'sc',
  REFRESH_USER_IN_BOARD: 'ruib',
  TIMER_START_GAME: 'sg',
  TOP_USER_ONLINE: 'tuso',
  CONSECUTIVE_WIN: 'tltt',
  TOP_WIN_JACKPOT_LIST: 'tth',
} as const;

const shellKeys = { ...masterGroups, ...commands };
type ShellKeys = typeof shellKeys;

/**
 * The numbers and names of all messages. A game adds its own table when it loads,
 * with `Object.assign` here and a merged declaration beside its code.
 */
export interface RequestKeys extends ShellKeys {}
export const RequestKeys = shellKeys as RequestKeys;
