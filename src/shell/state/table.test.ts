import { Container } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { gameToShown, shownToMaster } from '../../core/money.ts';
import { GameId } from '../../net/protocol/gameIds.ts';
import { VariableKeys as Key } from '../../net/protocol/rooms.ts';
import type { UserArray } from '../../net/protocol/rooms.ts';
import { RoomManager } from '../../net/rooms/RoomManager.ts';
import { table } from './table.ts';

/** Two players at their seats, and somebody who only watches. */
const users: UserArray[] = [
  [7, 'Sokha', 0, 1, [[Key.BET_CONDITION, 0, 3]]],
  [8, 'Dara', 0, 2, [[Key.BET_CONDITION, 0, 9]]],
  [9, 'Malee', 0, -1, []],
];

function enterTable({ type = 0, rules = '' } = {}): void {
  const variables = [
    [Key.BET_COIN, 0, 50],
    [Key.ROOM_TYPE, 0, type],
    [Key.RULES, 0, rules],
  ] as const;
  const room = RoomManager.fromJSON([1, 'Table', 'tables', true, false, false, 2, 4, variables]);
  for (const user of users) room.addUser(user);
  RoomManager.roomOwner = room;
}

beforeEach(() => {
  AppInfo.MyInfo.userID = 7;
  AppInfo.minBet = 20;
  PreLoaderConfig.miniGameConfig = { GameID: GameId.TIEN_LEN_KHMER };
  enterTable();
});

const hold = (coins: number): void => void Object.assign(AppInfo.MyInfo, { money: shownToMaster(gameToShown(coins)) });

test.each([
  ['three times the bet, as the server tells', {}, 150],
  ['five times the bet at a table of the second kind', { type: 1 }, 250],
  ['what the server tells there under other rules', { type: 1, rules: '2' }, 150],
])('who sits down needs %s', (_, room, least) => {
  enterTable(room);
  const mayPlay = [least - 1, least].map((coins) => (hold(coins), table.checkUserCoinWithBetCoin()));
  expect(mayPlay).toEqual([false, true]);
});

test.each([
  [1000, 120],
  [100, 20],
])('of %i coins, at most %i can be the bet of a new table', (coins, bet) => {
  hold(coins);
  expect(table.getMaxBet()).toBe(bet);
});

test('only who has a seat at this table plays with me', () => {
  expect([8, 9, 10].map((id) => table.IsPLayingWith(id))).toEqual([true, false, false]);
});

test('an emotion is played at the seat of who has sent it', () => {
  const played: string[] = [];
  const seats = [1, 2].map((seat) =>
    Object.assign(new Container({ label: `compoUserInfoPlay_${seat}` }), {
      ShowFunnyEmotion: (emotion: number) => void played.push(`${emotion} at ${seat}`),
    }),
  );
  Object.assign(AppInfo, { gameMovie: new Container({ children: seats }) });
  table.playEmotionByUserId(8, 5);
  table.playEmotionByUserId(7, 3);
  expect(played).toEqual(['5 at 2', '3 at 1']);
});

test('the time for a move has its name where the portal gives it one', () => {
  PreLoaderConfig.MessagesConfig = { TimeOutTextDefault: '20,Normal;10,Fast' };
  expect([10, 15].map((seconds) => table.timeOutToText(seconds))).toEqual(['Fast', '15s']);
});

test('the highest jackpot that is open to me is offered', () => {
  const open = [{}, { Grand: { Enable: false } }, { Grand: { Enable: false }, Major: { Enable: false } }].map(
    (locks) => {
      AppInfo.dataLockJackpot = locks;
      return table.findMaxTypeJackpot();
    },
  );
  expect(open).toEqual([3, 2, 1]);
});
