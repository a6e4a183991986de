import { VariableKeys } from '../src/net/protocol/rooms.ts';
import type { RoomArray, UserArray } from '../src/net/protocol/rooms.ts';

/** A table with so many players, as its server announces it. */
export const tableArray = (id: number, seated: number, bet = 100, isSolo = false, isGame = true): RoomArray => [
  id,
  `Table ${id}`,
  'tables',
  isGame,
  false,
  false,
  seated,
  4,
  [
    [VariableKeys.BET_COIN, 0, bet],
    [VariableKeys.IS_SOLO, 0, isSolo],
    [VariableKeys.IS_PLAYING, 0, seated > 2],
    [VariableKeys.ARR_NICK, 0, JSON.stringify(Array.from({ length: seated }, (_, uid) => ({ uid })))],
  ],
];

/** A player of the waiting room, as its server announces one. */
export const userArray = (userId: number, nickName: string, coins: number): UserArray => [
  userId,
  nickName,
  0,
  -1,
  [
    [VariableKeys.USER_ID, 0, userId],
    [VariableKeys.NICK_NAME, 0, nickName],
    [VariableKeys.COIN, 0, coins],
    [VariableKeys.LEVEL, 0, userId % 50],
  ],
];
