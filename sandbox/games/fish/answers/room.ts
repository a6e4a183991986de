import { FishRequests } from '../../../../src/net/protocol/fishRequests.ts';
import { RoomReplies } from '../../../../src/net/protocol/fish/roomReplies.ts';
import { sendShoal } from '../scenes/quiet.ts';
import type { Answers } from './Answers.ts';

export const roomAnswers: Answers = (peer, table, player) => {
  peer.on(FishRequests.startGameMessage, () => {});
  peer.on(FishRequests.sendUserLog, () => {});
  peer.on(FishRequests.sendRenewalRecharge, () => {});
  peer.on(FishRequests.userChat, ({ text }) => table.tellAll(RoomReplies.userChat, { userId: player.id, text }));
  // Only tournaments send these.
  peer.on(FishRequests.fishAttackUserTournament, () => {});
  peer.on(FishRequests.sendBonusKillBoss, () => {});
  peer.on(FishRequests.clearFish, () => sendShoal(table));
  peer.on(FishRequests.userUpMessage, () => table.dismiss(player));
};
