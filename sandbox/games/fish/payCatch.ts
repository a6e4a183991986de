/*
 * Pays the coins of one catch through the table and shapes the reply that goes with it. The table
 * hands back the money and whether the catch is seen, and the reply is built from these.
 */
import { RoomReplies } from '../../../src/net/protocol/fish/roomReplies.ts';
import { SideGameReplies } from '../../../src/net/protocol/fish/sideGameReplies.ts';
import { BanCaConstants } from '../../../src/rules/fish/BanCaConstants.ts';
import { writeGift } from '../../../src/rules/fish/gifts.ts';
import type { Seated } from './FishPlayer.ts';
import type { FishTable } from './FishTable.ts';

const { COIN } = BanCaConstants.GIFT_BOX_REWARD_TYPE;

/** A gift box holds its coins as a gift, with a message to the winner. */
export function payCatch(
  table: FishTable,
  winner: Seated,
  fishId: number,
  coins: number,
  box?: { message: string },
): void {
  // Stays undefined without a box. For 5000 coins, a seen box gives won 0 and the gift text, a
  // seen fish won 5000 and an empty gift.
  const gift = box && writeGift({ type: COIN, value: coins, message: box.message });
  table.payWin(winner, coins, [RoomReplies.catchFish, SideGameReplies.matchCatch], (money, isSeen) => ({
    seat: table.seatOf(winner),
    fishId,
    won: isSeen && !gift ? coins : 0,
    money,
    extra: { skillScore: winner.skillScore ?? 0, skill: 0, gift: (isSeen && gift) || '' },
  }));
}
