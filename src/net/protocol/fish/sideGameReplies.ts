import { i32, inOneLine, list, sizedUtf8Text, text, u32, u64, utf8Text } from '../fields.ts';
import { Message } from '../Message.ts';
import { CatchReplies } from './catchReplies.ts';
import { RequestKeys } from './RequestKeys.ts';
import { luckyBoxField } from './luckyBoxField.ts';
import { RoomReplies } from './roomReplies.ts';

const { BonusGame } = RequestKeys;
const { FishAreaGame, BonusCollectGame } = BonusGame.Sub;

/** `state` is 0 while the game goes on, 1 when it is won, 2 when the shells' next floor begins. */
const answer = { userId: u32, itemId: i32, value: i32, state: i32, won: u64, money: u64 };
/** At the end of a round also what all items hid, with commas. */
const answerWithAll = { ...answer, values: text(50) };
const name = inOneLine(utf8Text(50));

/** Games inside a fish room. */
export const SideGameReplies = {
  /** A draw among the players; the winner has been paid. */
  luckySpin: new Message(BonusGame, BonusGame.Sub.BonusLuckySpin, {
    unused: i32,
    prize: i32,
    winner: u32,
    players: list({ userId: u32, userName: inOneLine(sizedUtf8Text) }),
  }),

  /** Goes to everybody at the table. */
  luckyBox: new Message(BonusGame, BonusGame.Sub.BonusLuckyBox, { game: luckyBoxField }),
  /** `choice` is the owner's, `money` the owner's balance. */
  luckyBoxResult: new Message(BonusGame, BonusGame.Sub.ResultBonusLuckyBox, { choice: i32, box: i32, money: i32 }),

  /** What a player's catches have gathered for the next collect game. */
  collected: new Message(BonusGame, BonusCollectGame.CollectInfo, { userId: u32, count: i32, coins: i32, needed: i32 }),
  /** `kind` is 1 for coins, 2 for shells, 3 for chests. `ratios` is a list with commas, for the coins only. */
  startCollect: new Message(BonusGame, BonusCollectGame.StartGame, {
    userId: u32,
    kind: i32,
    bonusId: i32,
    point: i32,
    ratios: text(20),
  }),
  coinAnswer: new Message(BonusGame, BonusCollectGame.ResponseItemChoice, answer),
  shellAnswer: new Message(BonusGame, BonusCollectGame.ResponseItemShellChoice, answerWithAll),
  chestAnswer: new Message(BonusGame, BonusCollectGame.ResponseItemChestChoice, answerWithAll),

  /** A match for all players at the table. Times are in milliseconds; a 0 stands for the usual one. `awardType` isn't read. */
  startMatch: new Message(BonusGame, FishAreaGame.FishArea, {
    awardType: i32,
    award: i32,
    startScore: i32,
    timeReady: i32,
    timePlay: i32,
    players: list({ userId: u32, name }),
  }),
  /** `money` is the player's balance without the award. */
  endMatch: new Message(BonusGame, FishAreaGame.EndFishArea, {
    timeShown: i32,
    award: i32,
    players: list({ userId: u32, name, score: i32, isWin: i32, money: u64 }),
  }),
  /** In a match all coins are points. */
  matchShot: new Message(BonusGame, FishAreaGame.UserFireReceiveFishArea, RoomReplies.bulletTrace.fields),
  matchCatch: new Message(BonusGame, FishAreaGame.UserCatchFishTraceFishArea, RoomReplies.catchFish.fields),
  matchBlast: new Message(BonusGame, FishAreaGame.FishSpecialDie, CatchReplies.blast.fields),
  matchHit: new Message(BonusGame, FishAreaGame.UserHitFishInArea, RoomReplies.userHitFish.fields),
};
