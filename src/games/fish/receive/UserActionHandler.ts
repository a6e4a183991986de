import { AppInfo } from '../../../core/AppInfo.ts';
import { RequestKeys } from '../../../net/protocol/fish/RequestKeys.ts';
import { ProfileReplies } from '../../../net/protocol/fish/profileReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { listPlayer, seatPlayer } from './JoinServerGameInfoHandler.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';
import type { UserOnlineModel } from './UserOnlineList.ts';

const { ERR_GR_SIT_SUCCESS, ERR_GR_LEFT_SUCCESS } = RequestKeys.UserActionInfo.HandleCode;

/** Players come, sit down, stand up and leave. */
export const UserActionHandler = (room: BanCa): Reader[] => {
  const remove = (userID: number): void => {
    room.players.removeUserOnlineModel(userID);
    room.seats.removeUserSeatByUserID(userID);
  };

  return [
    reads(RoomReplies.userComeMin, (user) => seatPlayer(room, user)),
    reads(ProfileReplies.userCome, (user) => listPlayer(room, user)),
    reads(RoomReplies.userSit, ({ userID, deskStation, ...place }, code) => {
      const user = room.players.getUserOnlineModel(userID);
      if (code !== ERR_GR_SIT_SUCCESS || !user) return;
      Object.assign(user, place, {
        deskStation: parseUserSeatClient(deskStation),
        nickName: user.nickName || `user ${userID}`,
      });
      if (userID === AppInfo.MyInfo.userID) sitDown(room, user);
      else if (user.deskNO === room.players.myUserOnlineModel?.deskNO) {
        room.seats.addUserSeat(user);
      }
    }),
    reads(RoomReplies.userUp, ({ userID }, code) => {
      if (code !== ERR_GR_SIT_SUCCESS) return;
      if (userID === AppInfo.MyInfo.userID) AppInfo.outGameFishing();
      else remove(userID);
    }),
    reads(RoomReplies.userLeft, ({ userID }, code) => {
      if (code === ERR_GR_LEFT_SUCCESS) remove(userID);
    }),
  ];
};

/** I sit at my table now, and see who else does. */
function sitDown(room: BanCa, me: UserOnlineModel): void {
  room.gameBoard.coinStartGame = me.money;
  for (const user of room.players.getAllUsers()) if (user.deskNO === me.deskNO) room.seats.addUserSeat(user);
  room.requestController.startGame();
}
