import { SideGameReplies } from '../../../net/protocol/fish/sideGameReplies.ts';
import type { Values } from '../../../net/protocol/fields.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';

const splitList = (text: string): string[] => (text ? text.split(',') : []);

/** Games inside the room. */
export const BonusGameHandler = (room: BanCa): Reader[] => [
  reads(SideGameReplies.luckySpin, (spin) => room.displayController.sideGames.addCompoLuckySpin(spin)),
  reads(SideGameReplies.luckyBox, ({ game }) => room.displayController.sideGames.addBonusGame(game)),
  reads(SideGameReplies.luckyBoxResult, ({ choice, box }) =>
    room.displayController.sideGames.showResultMiniGame(choice, box),
  ),
  ...collectReaders(room),
  ...matchReaders(room),
];

const collectReaders = (room: BanCa): Reader[] => {
  const answer = (found: Values<(typeof SideGameReplies)['coinAnswer']['fields']> & { values?: string }): void => {
    const values = splitList(found.values ?? '');
    room.displayController.sideGames.onChoiceItemBonusGame({ ...found, values });
  };
  return [
    reads(SideGameReplies.collected, (news) => room.displayController.sideGames.updateCollectMiniGame(news)),
    reads(SideGameReplies.startCollect, ({ userId, kind, bonusId, point, ratios }) =>
      room.displayController.sideGames.addCollectGame(userId, kind, { bonusId, point, ratios: splitList(ratios) }),
    ),
    reads(SideGameReplies.coinAnswer, answer),
    reads(SideGameReplies.shellAnswer, answer),
    reads(SideGameReplies.chestAnswer, answer),
  ];
};

/** Shots and catches as usual, with points in place of coins. */
const matchReaders = (room: BanCa): Reader[] => [
  reads(SideGameReplies.startMatch, (match) => room.displayController.sideGames.startTransferScreenForFishArea(match)),
  reads(SideGameReplies.endMatch, ({ players, ...result }) =>
    room.displayController.sideGames.endMatch({
      ...result,
      players: players.map((player) => ({ ...player, isWin: player.isWin === 1 })),
    }),
  ),
  reads(SideGameReplies.matchShot, (shot) =>
    room.displayController.firing.others.onUserFire({ ...shot, seat: parseUserSeatClient(shot.seat), isMatch: true }),
  ),
  reads(SideGameReplies.matchCatch, ({ seat, fishId, won, money, extra }) =>
    room.displayController.catches.onCatchFish({
      seat: parseUserSeatClient(seat),
      fishId,
      won,
      money,
      isMatch: true,
      ...extra,
    }),
  ),
  reads(SideGameReplies.matchBlast, (blast) =>
    room.displayController.blasts.onCatchFishSpecial({ ...blast, isMatch: true }),
  ),
  reads(SideGameReplies.matchHit, ({ bulletId, fishId, seat }) =>
    room.displayController.hits.onHitFish(bulletId, fishId, parseUserSeatClient(seat)),
  ),
];
