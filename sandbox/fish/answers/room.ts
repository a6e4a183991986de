import { FishKeys } from '../../../src/net/protocol/fish/FishKeys.ts';
import { RoomReplies } from '../../../src/net/protocol/fish/roomReplies.ts';
import { FishRequests } from '../../../src/net/protocol/fishRequests.ts';
import { serverSeat } from '../../../src/rules/fish/seats.ts';
import type { Answers } from './Answers.ts';

const { ERR_GR_SIT_SUCCESS } = FishKeys.UserActionInfo.HandleCode;

export const roomAnswers: Answers = (peer, table, player) => {
  peer.on(FishRequests.startGame, () => {});
  peer.on(FishRequests.sendUserLog, () => {});
  peer.on(FishRequests.sendRenewalRecharge, () => {});
  peer.on(FishRequests.userUp, () => {
    const place = { lock: 0, deskNO: table.desk, deskStation: serverSeat(player.seat), userState: 0, isDeskOwner: 0 };
    player.tell(RoomReplies.userUp, { userID: player.id, ...place }, ERR_GR_SIT_SUCCESS);
    table.leave(player);
  });
};
