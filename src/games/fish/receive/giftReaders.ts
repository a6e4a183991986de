import { CatchReplies } from '../../../net/protocol/fish/catchReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';

/** Gifts, items, levels and corrected balances. */
export const giftReaders = (room: BanCa): Reader[] => [
  reads(CatchReplies.gift, ({ seat, fishType, extra }) =>
    room.displayController.gifts.bonusGif(fishType, parseUserSeatClient(seat), extra?.gift),
  ),
  reads(CatchReplies.item, ({ userId, fishId, itemId }) =>
    room.displayController.extras.catchFishItem(userId, fishId, Number(itemId)),
  ),
  reads(CatchReplies.levelUp, (level) => room.displayController.extras.onUserLevelUp(level)),
  reads(CatchReplies.money, ({ userId, money, message }) =>
    room.displayController.extras.updateMoneyUserInGame(userId, money, message),
  ),
];
