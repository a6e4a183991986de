import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { FishEntry } from '../../../lobby/fish/FishEntry.ts';
import type { Values } from '../../../net/protocol/fields.ts';
import { FishKeys } from '../../../net/protocol/fish/FishKeys.ts';
import { ProfileReplies } from '../../../net/protocol/fish/profileReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import type { BanCa } from '../room/BanCa.ts';
import { buyCoins } from '../room/buyCoins.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { toRoomSeat } from './toRoomSeat.ts';
import type { UserOnlineModel } from './UserOnlineList.ts';

type Profile = Values<(typeof ProfileReplies)['login']['fields']>;

const { NOT_ENOUGHT_COIN, ERR_GP_ERROR_ROOM_FUIL, ERR_GP_ERROR_UNKNOW: SUCCESS } = RequestKeys.LoginGame.HandleCode;

/** The server lets the player in, or not. */
export const loginReaders = (room: BanCa): Reader[] => {
  const enter = (user: UserOnlineModel): UserOnlineModel => {
    const me = { ...user, deskStation: toRoomSeat(user.deskStation) };
    const { userID, nickName, money, levelUserInfo: level } = me;
    Object.assign(AppInfo.MyInfo, { userID, nickName, money, level });
    AppInfo.myInfo.userID = userID;
    room.players.addUserOnlineModel(me);
    openRoom();
    const { listNickNameBot, GameInfo } = AppInfo;
    if (listNickNameBot.length && !GameInfo.tournamentRoom) room.displayController.bots.updateBotInfo(listNickNameBot);
    return me;
  };
  // Its seat comes with the news that the player has sat down.
  const enterWithProfile = (profile: Profile, code: number): void => {
    if (code === SUCCESS) enter(profile);
    else refuse(code);
  };

  return [
    reads(RoomReplies.login, ({ userId, balance, level, ...user }) => {
      const me = enter({ ...user, userID: userId, money: balance, levelUserInfo: level });
      room.seats.addUserSeat(me);
    }),
    reads(ProfileReplies.login, enterWithProfile),
    reads(ProfileReplies.rawLogin, enterWithProfile),
    reads(RoomReplies.loginRefused, (_, code) => refuse(code)),
    reads(RoomReplies.otherSession, (_, code) => {
      if (code !== FishKeys.KickUserOutGameInfo.HandleCode.ERR_GP_ERROR_OTHER_SESSION) return;
      AppInfo.outGameFishing();
      AppInfo.onOtherLoginSession();
    }),
    reads(RoomReplies.bots, ({ bots }) => {
      AppInfo.listNickNameBot = bots.map(({ name }) => name);
      room.displayController.bots.updateBotInfo(AppInfo.listNickNameBot);
    }),
  ];
};

/** The screen opens the scene; from here on the room is there. */
function openRoom(): void {
  const { preLoader, gameSetting, GameInfo } = AppInfo;
  preLoader.StopTimeConnectGame();
  const language = gameSetting.language?.key ?? '';
  preLoader.requestController?.setLanguageGame(language.length, language);
  preLoader.disconnectGameHTML();
  preLoader.screenController.showGameScreen();
  // The invitation may have come in the lobby.
  if (GameInfo.tourRunning && !GameInfo.tournamentRoom) {
    preLoader.globalCompoController.compoTourInfo?.updateStatusRegister();
  }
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
