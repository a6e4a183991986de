import { AppInfo } from '../../core/AppInfo.ts';
import { messageText } from '../../core/texts.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { amount, must, number, otherwise, readJson, record, some, text } from '../protocol/json.ts';
import { JSONKeys as Key } from '../protocol/JSONKeys.ts';
import { RequestKeys } from '../protocol/RequestKeys.ts';
import { room, VariableKeys } from '../protocol/rooms.ts';
import { RoomManager } from '../rooms/RoomManager.ts';
import { KingHandleController } from './KingHandleController.ts';

type Content = Record<string, unknown>;

const refusal = record({ [Key.ERROR_MESSAGE]: text });
const broadcast = record({ [Key.MSG_BROADCAST]: text, [Key.REPEAT_TIME]: otherwise(number, 1) });
const maintenance = record({ [Key.TIME_TO_MAINTAIN]: amount });
const levelTable = record({ [Key.USER_LEVEL_TABLE]: some(record({ level: must(amount), exp: must(amount) })) });
const roomData = record({ [Key.ROOM]: room });

/** Keeps a value of the current room that came by a command of its own. */
const setRoomVariable = (name: string, value: unknown): void => RoomManager.roomOwner?.setVariable(name, value);

/** What the shell itself does with the commands that all games share. */
export const listClasses: Record<string, (content: Content) => void> = {
  [RequestKeys.ERRROR](content) {
    const message = readJson(refusal, content, 'error')[Key.ERROR_MESSAGE];
    if (message) AppInfo.preLoader.popUpController.showPopupNotify(message);
  },

  [RequestKeys.PLAY_MOVE](content) {
    const host = AppInfo.preLoader.screenController.bettingGameScreen?.game ?? AppInfo.gameMovie;
    host?.playMove?.(content);
  },

  [RequestKeys.MAINTAIN_MES](content) {
    AppInfo.isCanPlay = false;
    const { [Key.TIME_TO_MAINTAIN]: minutes } = readJson(maintenance, content, 'maintenance');
    const text = minutes
      ? StringUtils.formatString(messageText('MaintainMessage'), minutes)
      : messageText('MaintainDialog');
    AppInfo.preLoader.popUpController.showPopupNotify(text);
  },

  [RequestKeys.BROADCAST_MESSAGE](content) {
    const { [Key.MSG_BROADCAST]: message, [Key.REPEAT_TIME]: repeat } = readJson(broadcast, content, 'broadcast');
    AppInfo.preLoader.receiveController?.addNotice({ message, repeat, isGameMessage: true });
  },

  [RequestKeys.USER_LEVEL_TABLE]: (content) =>
    KingHandleController.updateInfoLevelUser(readJson(levelTable, content, 'levels')[Key.USER_LEVEL_TABLE]),
  [RequestKeys.RECONNECT]: (content) => KingHandleController.reconectHandler(content),

  [RequestKeys.UPDATE_ROOM_DATA]: (content) =>
    void RoomManager.fromJSON(readJson(roomData, content, 'room data')[Key.ROOM]),
  [RequestKeys.UPDATE_MATCHID](content) {
    setRoomVariable(VariableKeys.MATCH_ID, content[VariableKeys.MATCH_ID]);
    AppInfo.preLoader.screenController.updateMatchMiniGame(RoomManager.roomOwner?.matchId ?? 0);
  },
  [RequestKeys.UPDATE_MAX_PLAYER]: (content) =>
    setRoomVariable(VariableKeys.CUSTOM_MAX_PLAYER, content[Key.CUSTOM_MAX_PLAYER]),
  [RequestKeys.LOCK_BOARD]: (content) => setRoomVariable(VariableKeys.IS_LOCKED, content[Key.LOCK_BOARD]),
  [RequestKeys.GET_LOCK_BOARD]: (content) => setRoomVariable(VariableKeys.IS_LOCKED, content[Key.LOCK_BOARD]),
};
