import { CatchReplies } from '../../../net/protocol/fish/catchReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';

/** What is caught, and what it pays. */
export const catchReaders = (room: BanCa): Reader[] => [
  reads(RoomReplies.catchFish, ({ seat, fishId, won, money, extra }) => {
    if (extra?.skill && parseUserSeatClient(seat) === room.mySeat) {
      room.displayController.skills.handlerActiveSkill({ skillKind: extra.skill, total: 0, power: 0, seconds: 0 });
    }
    room.displayController.catches.onCatchFish({
      seat: parseUserSeatClient(seat),
      fishId,
      won,
      money,
      gift: extra?.gift,
      skillScore: extra?.skillScore,
    });
  }),
  reads(CatchReplies.blast, (blast) => room.displayController.blasts.onCatchFishSpecial(blast)),
  reads(CatchReplies.chained, (fish) => room.displayController.chains.skillCatchFishResult(fish)),
  reads(CatchReplies.chainedInBattle, (fish) => room.displayController.chains.skillCatchFishResult(fish)),
];
