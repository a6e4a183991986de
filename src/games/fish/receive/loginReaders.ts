import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { FishEntry } from '../../../lobby/fish/FishEntry.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import type { BanCa } from '../room/BanCa.ts';
import { buyCoins } from '../room/buyCoins.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { toRoomSeat } from './toRoomSeat.ts';

const { NOT_ENOUGHT_COIN, ERR_GP_ERROR_ROOM_FUIL } = RequestKeys.LoginGame.HandleCode;

/** The server lets the player in, or not. */
export const loginReaders = (room: BanCa): Reader[] => [
  reads(RoomReplies.login, ({ userId, nickName, balance, level, deskStation }) => {
    const { MyInfo, myInfo } = AppInfo;
    Object.assign(MyInfo, { userID: userId, nickName, money: balance, level });
    myInfo.userID = userId;
    const me = {
      userID: userId,
      nickName,
      money: balance,
      levelUserInfo: level,
      deskStation: toRoomSeat(deskStation),
    };
    room.players.addUserOnlineModel(me);
    openRoom();
    room.seats.addUserSeat(me);
  }),
  reads(RoomReplies.loginRefused, (_, code) => refuse(code)),
];

/** The screen opens the scene; from here on the room is there. */
function openRoom(): void {
  const { preLoader, gameSetting } = AppInfo;
  preLoader.StopTimeConnectGame();
  const language = gameSetting.language?.key ?? '';
  preLoader.requestController?.setLanguageGame(language.length, language);
  preLoader.disconnectGameHTML();
  preLoader.screenController.showGameScreen();
}

/** Back to the lobby, where the notice tells why. */
function refuse(code: number): void {
  const { popUpController } = AppInfo.preLoader;
  FishEntry.abandon();
  if (code === NOT_ENOUGHT_COIN) {
    popUpController.showPopupNotifyNapGold(messageText('NotEnoughCoinToJoin'), buyCoins);
  } else if (code === ERR_GP_ERROR_ROOM_FUIL) {
    popUpController.showPopupNotify(messageText('RoomFullToPlay'));
  }
}
