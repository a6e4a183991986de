import { AppInfo } from '../../core/AppInfo.ts';
import { JSONKeys as Key } from '../protocol/JSONKeys.ts';
import { readAmount, readList, readRecord } from '../protocol/readers.ts';
import { RequestKeys } from '../protocol/RequestKeys.ts';
import { VariableKeys } from '../protocol/rooms.ts';
import type { RoomArray } from '../protocol/rooms.ts';
import { RoomManager } from '../rooms/RoomManager.ts';
import { KingHandleController } from './KingHandleController.ts';

type Content = Record<string, unknown>;

/** A server without levels may send nothing in place of the table. */
const readLevels = readList(readRecord({ level: readAmount, exp: readAmount }, 'level', 'exp'));

/** Keeps a value of the current room that came by a command of its own. */
const setRoomVariable = (name: string, value: unknown): void => RoomManager.roomOwner?.setVariable(name, value);

/** What the shell itself does with the commands that all games share. */
export const listClasses: Record<string, (content: Content) => void> = {
  [RequestKeys.ERRROR](content) {
    const message = content[Key.ERROR_MESSAGE];
    if (typeof message === 'string') AppInfo.preLoader.popUpController.showPopupNotify(message);
  },

  [RequestKeys.PLAY_MOVE](content) {
    const host = AppInfo.preLoader.screenController.bettingGameScreen?.game ?? AppInfo.gameMovie;
    host?.playMove?.(content);
  },

  [RequestKeys.MAINTAIN_MES]() {
    AppInfo.isCanPlay = false;
  },

  [RequestKeys.BROADCAST_MESSAGE](content) {
    AppInfo.preLoader.receiveController?.addNotice({
      message: content[Key.MSG_BROADCAST] as string,
      repeat: Number(content[Key.REPEAT_TIME] ?? 1),
      isGameMessage: true,
    });
  },

  [RequestKeys.USER_LEVEL_TABLE]: (content) =>
    KingHandleController.updateInfoLevelUser(readLevels(content[Key.USER_LEVEL_TABLE]) ?? []),
  [RequestKeys.RECONNECT]: (content) => KingHandleController.reconectHandler(content),

  [RequestKeys.UPDATE_ROOM_DATA]: (content) => void RoomManager.fromJSON(content[Key.ROOM] as RoomArray),
  [RequestKeys.UPDATE_MATCHID](content) {
    setRoomVariable(VariableKeys.MATCH_ID, content[VariableKeys.MATCH_ID]);
    AppInfo.preLoader.screenController.updateMatchMiniGame(RoomManager.roomOwner?.matchId ?? 0);
  },
  [RequestKeys.UPDATE_MAX_PLAYER]: (content) =>
    setRoomVariable(VariableKeys.CUSTOM_MAX_PLAYER, content[Key.CUSTOM_MAX_PLAYER]),
  [RequestKeys.LOCK_BOARD]: (content) => setRoomVariable(VariableKeys.IS_LOCKED, content[Key.LOCK_BOARD]),
  [RequestKeys.GET_LOCK_BOARD]: (content) => setRoomVariable(VariableKeys.IS_LOCKED, content[Key.LOCK_BOARD]),
};
