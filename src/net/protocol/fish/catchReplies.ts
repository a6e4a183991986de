import { i32, list, text, u16, u32, u64, utf8Text } from '../fields.ts';
import { Message } from '../Message.ts';
import { padded, tail } from './fields.ts';
import { RequestKeys } from './RequestKeys.ts';
import { pathFields } from './roomReplies.ts';

const { GameNotifyInfo, GemInfo, TickerGame } = RequestKeys;

const chained = { userId: u32, fishId: padded(i32, 4), score: padded(i32, 8), money: u64 };

/** What catches bring besides the coins for one fish. Coins are in the server's units. */
export const CatchReplies = {
  /** A red fish appears. Its path is in stage coordinates. */
  redFish: new Message(GameNotifyInfo, GameNotifyInfo.Sub.specialFish, { ...pathFields, type: i32, id: i32 }),
  /** The fish caught by a bomb or a red fish. */
  blast: new Message(GameNotifyInfo, GameNotifyInfo.Sub.specialDieFish, {
    userId: u32,
    source: i32,
    fish: list({ id: i32, score: i32 }),
    money: padded(u64, 8),
  }),
  /** A fish on a player's lightning chain. */
  chained: new Message(GameNotifyInfo, GameNotifyInfo.Sub.skillCatchFishResult, chained),
  chainedInBattle: new Message(GameNotifyInfo, GameNotifyInfo.Sub.skillCatchFishBattleResult, {
    ...chained,
    unused: text(50),
  }),

  gift: new Message(GameNotifyInfo, GameNotifyInfo.Sub.bonusGif, {
    seat: u16,
    fishId: i32,
    fishType: padded(i32, 0, 29),
    extra: tail({ gift: padded(text(100), 8) }),
  }),
  item: new Message(GameNotifyInfo, GameNotifyInfo.Sub.catchFishItem, {
    userId: u32,
    fishId: i32,
    itemId: padded(text(50), 12),
  }),
  gems: new Message(GemInfo, GemInfo.Sub.gemUp, { seat: padded(u16, 4), count: padded(i32, 8) }),
  tickets: new Message(TickerGame, TickerGame.Sub.getTicker, { userId: u32, won: i32, count: i32 }),

  levelUp: new Message(
    GameNotifyInfo,
    GameNotifyInfo.Sub.levelUp,
    { userId: u32, level: i32, award: i32, money: i32 },
    [0],
  ),
  /** The portal has corrected a balance. */
  money: new Message(GameNotifyInfo, GameNotifyInfo.Sub.updateMoneyUser, {
    userId: u32,
    money: padded(u64, 8),
    message: utf8Text(200),
  }),
};
