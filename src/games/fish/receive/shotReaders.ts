import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The server tells where the bullets of the others hit. */
    EnableHitFishMessage?: boolean;
  }
}

/** What the others shoot. */
export const shotReaders = (room: BanCa): Reader[] => [
  reads(RoomReplies.bulletTrace, (shot) => {
    room.displayController.firing.others.onUserFire({ ...shot, seat: parseUserSeatClient(shot.seat) });
  }),
  reads(RoomReplies.userHitFish, ({ bulletId, fishId, seat }) => {
    if (!PreLoaderConfig.EnableHitFishMessage) return;
    room.gameBoard.enableHitFishMessage = true;
    room.displayController.hits.onHitFish(bulletId, fishId, parseUserSeatClient(seat));
  }),
];
