import { AppInfo } from '../../../core/AppInfo.ts';
import { ProfileReplies } from '../../../net/protocol/fish/profileReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { listPlayer, seatPlayer } from './JoinServerGameInfoHandler.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';
import type { UserOnlineModel } from './UserOnlineList.ts';

/** Players come, sit down, stand up and leave. */
export const UserActionHandler = (room: BanCa): Reader[] => {
  const remove = ({ userID }: { userID: number }): void => {
    if (userID === AppInfo.MyInfo.userID) return AppInfo.outGameFishing();
    room.players.removeUserOnlineModel(userID);
    room.seats.removeUserSeatByUserID(userID);
  };

  return [
    reads(RoomReplies.userComeMin, (user) => seatPlayer(room, user)),
    reads(ProfileReplies.userCome, (user) => listPlayer(room, user)),
    reads(RoomReplies.userSit, ({ userID, deskStation, ...place }) => {
      const user = room.players.getUserOnlineModel(userID);
      if (!user) return;
      Object.assign(user, place, {
        deskStation: parseUserSeatClient(deskStation),
        nickName: user.nickName || `user ${userID}`,
      });
      if (userID === AppInfo.MyInfo.userID) sitDown(room, user);
      else if (user.deskNO === room.players.myUserOnlineModel?.deskNO) room.seats.sit(user);
    }),
    reads(RoomReplies.userUp, remove),
    reads(RoomReplies.userLeft, remove),
  ];
};

/** I sit at my table now, and see who else does. */
export function sitDown(room: BanCa, me: UserOnlineModel): void {
  for (const user of room.players.getAllUsers()) if (user.deskNO === me.deskNO) room.seats.sit(user);
  const { gameBoard, requestController } = room;
  // The fish are asked for once a visit.
  if (gameBoard.hasStarted) return;
  gameBoard.hasStarted = true;
  gameBoard.coinStartGame = me.money;
  requestController.startGame();
}
