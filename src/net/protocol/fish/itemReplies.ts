import { i32 } from '../fields.ts';
import { Message } from '../Message.ts';
import { RequestKeys } from './RequestKeys.ts';

const { ItemInGame } = RequestKeys;

/** Items from the players' bags. */
export const ItemReplies = {
  /** A fish had one with it; `quantity` is what its winner has now. */
  won: new Message(ItemInGame, ItemInGame.Sub.userGetItem, {
    userId: i32,
    fishId: i32,
    itemId: i32,
    kind: i32,
    quantity: i32,
  }),
  /** Somebody uses one. `quantity` is what he has left, the target is 0 for all that isn't thrown. */
  used: new Message(ItemInGame, ItemInGame.Sub.status, {
    userId: i32,
    itemId: i32,
    kind: i32,
    seconds: i32,
    power: i32,
    quantity: i32,
    unused: i32,
    targetUserId: i32,
  }),
};
