import { i32, u32 } from '../fields.ts';
import { Message } from '../Message.ts';
import { RequestKeys } from './RequestKeys.ts';

const { ItemInGame } = RequestKeys;

/** Items from the players' bags. `kind` is one of `ITEM_KIND` in `src/rules/fish/items.ts`. */
export const ItemReplies = {
  /** An item dropped by a fish; `quantity` is the winner's new count. */
  won: new Message(ItemInGame, ItemInGame.Sub.userGetItem, {
    userId: u32,
    fishId: i32,
    itemId: i32,
    kind: i32,
    quantity: i32,
  }),
  /** A player uses an item. `quantity` is the count left; the target is 0 for items that aren't thrown. */
  used: new Message(ItemInGame, ItemInGame.Sub.status, {
    userId: u32,
    itemId: i32,
    kind: i32,
    seconds: i32,
    power: i32,
    quantity: i32,
    unused: i32,
    targetUserId: u32,
  }),
};
