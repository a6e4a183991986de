import { ProfileReplies } from '../../../net/protocol/fish/profileReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';
import type { UserOnlineModel } from './UserOnlineList.ts';

/** The players who are in the room when I come. */
export const JoinServerGameInfoHandler = (room: BanCa): Reader[] => [
  reads(RoomReplies.players, ({ players }) => players.forEach((user) => seatPlayer(room, user))),
  reads(ProfileReplies.players, ({ players }) => players.forEach((user) => listPlayer(room, user))),
];

/** A player in the short form has a seat at once. */
export function seatPlayer({ players, seats }: BanCa, user: UserOnlineModel): void {
  const seated = { ...user, deskStation: parseUserSeatClient(user.deskStation) };
  players.addUserOnlineModel(seated);
  seats.addUserSeat(seated);
}

/** A player in the long form sits down later. */
export function listPlayer({ players }: BanCa, user: UserOnlineModel): void {
  const nickName = user.nickName || `user ${user.userID}`;
  players.addUserOnlineModel({ ...user, nickName, deskStation: parseUserSeatClient(user.deskStation) });
}
