import { readRoomUserInfo } from '../../net/rooms/RoomUserInfo.ts';
import type { PlayerItem } from './AvatarItem.ts';

const BETWEEN_USERS = '@!!!@';

/** The users of a game's waiting room, from one text or from a list of records, as the server has it. */
export function readLobbyUsers(users: unknown): PlayerItem[] {
  if (typeof users === 'string') return users.split(BETWEEN_USERS).filter(Boolean).map(fromText);
  return Array.isArray(users) ? users.map((record: Record<string, unknown>) => fromRecord(record)) : [];
}

function fromText(entry: string): PlayerItem {
  const fields = entry.split(',');
  const whole = (index: number): number => Number.parseInt(fields[index] ?? '', 10) || 0;
  return {
    userId: whole(0),
    nickName: fields[1],
    coin: whole(3),
    userType: whole(6),
    category: whole(12),
    exp: whole(13),
    nextExp: whole(14),
  };
}

function fromRecord(record: Record<string, unknown>): PlayerItem {
  const { userId = 0, nickName, avatar, coin, level, userKind, categoryUser, exp, nextExp } = readRoomUserInfo(record);
  return {
    userId,
    nickName,
    avatar,
    coin,
    level,
    userType: userKind,
    category: Number(categoryUser) || 0,
    exp,
    nextExp,
  };
}
