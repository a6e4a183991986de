import { AppInfo } from '../../core/AppInfo.ts';
import type { SignInIdentity } from '../../core/AppInfo.ts';
import { JSONKeys as Key, JSONKeysCore as Core } from './JSONKeys.ts';
import { toJsonFrame } from './jsonFrame.ts';
import type { JsonFrame } from './jsonFrame.ts';
import { RequestKeys } from './RequestKeys.ts';
import { SystemAction } from './rooms.ts';

/** Instead of a user id: a chat line for every room. */
const ALL_ROOMS = -3;

export type Command = string | number;

const command = (code: Command, params: object = {}): JsonFrame =>
  toJsonFrame(Core.EXTENSIONS_CONTROLLER_ID, 0, { [Key.C]: code, [Key.P]: params });

/** A number that tells devices apart. It is drawn once, and then sent with every login. */
function machineValue(): string {
  const { gameSetting, preLoader } = AppInfo;
  if (!gameSetting.MachineValue) {
    gameSetting.MachineValue = String(Number.MIN_VALUE + Math.random() * Number.MAX_VALUE);
    preLoader.storageController.save();
  }
  return gameSetting.MachineValue;
}

type LoginUser = Pick<SignInIdentity, 'userID' | 'email' | 'password' | 'zoneName' | 'roomToJoinInfo' | 'loginState'>;

/** How a table is played. */
export interface TableRules {
  bet: number;
  timeOut: number;
  rules: string;
  isSolo?: boolean;
  isGopGa?: boolean;
  mark?: number | null;
}

/** Frames for the JSON game servers. The order of the keys is the order on the wire. */
export const jsonBuilders = {
  _kingGetBuffer: toJsonFrame,
  /** Every command of a game travels in this frame, its own ones as `RequestKeys.GAME`. */
  getBufferExtension: command,

  loginToServerMiniGame(
    gameId: number,
    token = AppInfo.GameInfo.flashVars ?? AppInfo.myInfo.flashVars,
    myInfo: LoginUser = AppInfo.myInfo,
  ): JsonFrame {
    const { gameSetting } = AppInfo;
    const loginData = {
      [Key.USER_ID]: myInfo.userID,
      [Key.EMAIL]: myInfo.email,
      [Key.PASSWORD]: myInfo.password,
      [Key.GAME_ID]: gameId,
      [Key.ROOM_INFO]: myInfo.roomToJoinInfo,
      [Key.LOGIN_TYPE]: myInfo.loginState,
      [Key.FLASH_VAR]: token,
      [Key.SET_LANGUAGE_KEY]: gameSetting.language?.key,
      [Key.MACHINE_VALUE]: machineValue(),
    };
    // A room to join is sent once.
    myInfo.roomToJoinInfo = {};
    return toJsonFrame(Core.SYSTEM_CONTROLLER_ID, SystemAction.LOGIN, {
      [Core.USER_NAME]: String(myInfo.userID),
      [Core.PASSWORD]: myInfo.password,
      [Core.ZONE]: myInfo.zoneName,
      [Core.LOGIN_DATA]: loginData,
    });
  },

  joinLobby: (groupId: string | undefined): JsonFrame =>
    toJsonFrame(Core.SYSTEM_CONTROLLER_ID, SystemAction.JOIN_LOBBY, { [Core.GROUP_NAME]: groupId }),
  sendUpdateListRoom: (): JsonFrame => toJsonFrame(Core.SYSTEM_CONTROLLER_ID, SystemAction.SUBSCRIBE_LOBBY, {}),

  joinRoomMiniGame: (roomId: number, position?: unknown): JsonFrame =>
    command(RequestKeys.JOIN_ROOM, {
      [Key.ROOM_ID]: roomId,
      [Key.POSITION]: typeof position === 'number' ? position : -1,
    }),
  sendSetBetRange: (id: number): JsonFrame => command(RequestKeys.SET_BET_RANGE, { [Key.BET_RANGE_DATA_ID]: id }),
  getLockBoard: (): JsonFrame => command(RequestKeys.GET_LOCK_BOARD),
  createRoom: (table: TableRules, maxPlayer: number): JsonFrame =>
    command(RequestKeys.CREATE_ROOM, {
      [Key.TIME_OUT]: table.timeOut,
      [Key.BET_COIN]: table.bet,
      [Key.RULES]: table.rules,
      [Key.CUSTOM_MAX_PLAYER]: maxPlayer,
      [Key.IS_SOLO]: table.isSolo ?? false,
      [Key.IS_GOPGA]: table.isGopGa ?? false,
      [Key.MARK]: table.mark ?? 0,
    }),
  responseStartGame: (answer: boolean): JsonFrame =>
    command(RequestKeys.RESPONSE_START_GAME, { [Key.CONFIRM_ACCEPT_START_MATCH]: answer }),
  requestStartGame: (bet: number, mark: number, timeOut: number, rules: string): JsonFrame =>
    command(RequestKeys.REQUEST_START_GAME, {
      [Key.BET_COIN]: bet,
      [Key.MARK]: mark,
      [Key.TIME_OUT]: timeOut,
      [Key.IS_SOLO]: false,
      [Key.IS_GOPGA]: false,
      [Key.RULES]: rules,
    }),

  sendExtCommandRequest: (): JsonFrame => command(RequestKeys.GET_EXT_COMMAND_REQUEST),
  sendKickBlackList: (): JsonFrame =>
    command(RequestKeys.KICK_USER_AFTER_MATCH, { [Key.SUB_COMMAND]: Key.KICK_BLACKLIST }),
  sendGetLobbyUsers: (): JsonFrame => command(RequestKeys.LOBBY_USER),
  sendRewardJackpotRate: (): JsonFrame => command(RequestKeys.REWARD_JACKPOT_RATE),
  sendAutoJoin: (): JsonFrame => command(RequestKeys.AUTO_JOIN),
  sendGetTopWinJackpot: (): JsonFrame => command(RequestKeys.TOP_WIN_JACKPOT_LIST),

  inviteJoinBoard: (invitation: Invitation, table: TableRules): JsonFrame =>
    command(RequestKeys.INVITE_JOIN_BOARD, {
      [Key.USER_ID]: invitation.userId,
      [Key.POSITION]: invitation.position,
      [Key.BET_COIN]: table.bet,
      [Key.TIME_OUT]: table.timeOut,
      [Key.RULES]: table.rules,
      [Key.EMOTION_NAME]: invitation.emotionName,
      [Key.LEVEL_NO]: invitation.level,
      [Key.CUSTOM_MAX_PLAYER]: invitation.maxPlayer > 0 ? invitation.maxPlayer : AppInfo.maxPlayer,
      [Key.IS_SOLO]: table.isSolo ?? false,
      [Key.IS_GOPGA]: table.isGopGa ?? false,
      [Key.MARK]: table.mark || AppInfo.betScore,
    }),
  confirmInvite: (answer: boolean, userId: number, position: number, table: TableRules): JsonFrame =>
    command(RequestKeys.CONFIRM_INVITE_JOIN_BOARD, {
      [Key.USER_ID]: userId,
      [Key.POSITION]: position,
      [Key.BET_COIN]: table.bet,
      [Key.TIME_OUT]: table.timeOut,
      [Key.CONFIRM_STATUS]: answer,
      [Key.RULES]: table.rules,
      [Key.IS_SOLO]: table.isSolo ?? false,
      [Key.IS_GOPGA]: table.isGopGa ?? false,
      [Key.MARK]: table.mark ?? 0,
    }),

  sendPlayEmotion: (emotionName: string): JsonFrame =>
    command(RequestKeys.PLAY_EMOTION, { [Key.EMOTION_NAME]: emotionName, [Key.USER_ID]: AppInfo.MyInfo.userID }),
  /** The message is Base64 already. */
  sendTextChat: (userId: number, nickName: string, message: string): JsonFrame =>
    command(RequestKeys.CHAT, {
      [Key.IS_ENCRYPT]: true,
      [Key.USER_ID]: userId,
      [Key.NICK_NAME]: nickName,
      [Key.MESSAGE]: message,
    }),
  sendTextChatAllRoom: (nickName: string, message: string): JsonFrame =>
    jsonBuilders.sendTextChat(ALL_ROOMS, nickName, message),
};

export interface Invitation {
  /** A text when the invitation comes from a table, a number from the bet dialog. */
  userId: number | string;
  position: number;
  emotionName: string;
  level: number;
  maxPlayer: number;
}
