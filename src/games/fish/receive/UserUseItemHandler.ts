import { ItemReplies } from '../../../net/protocol/fish/itemReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';

/** Items that players win and use. */
export const UserUseItemHandler = (room: BanCa): Reader[] => [
  reads(ItemReplies.won, ({ userId, fishId, itemId, quantity }) =>
    room.displayController.extras.getItemBag(userId, fishId, itemId, quantity),
  ),
  reads(ItemReplies.used, ({ userId, ...use }) => {
    room.seats.getUserSeatByUserID(userId)?.compoItem?.startUserItem(use);
  }),
];
