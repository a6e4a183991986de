import { FormationReplies } from '../../../net/protocol/fish/formationReplies.ts';
import type { Reader } from '../receive/Reader.ts';
import { reads } from '../receive/Reader.ts';
import type { BanCa } from '../room/BanCa.ts';

export const formationReaders = (room: BanCa): Reader[] => [
  reads(FormationReplies.start, ({ id, idBackground, count, fishId, types }) => {
    const { gameBoard, displayController } = room;
    const fishType = types.slice(0, Math.min(count, fishId.length)).map(({ type }) => type);
    const record = { id, idBackground, fishId: fishId.slice(0, fishType.length), fishType };
    if (gameBoard.boss33Dance) displayController.caTranManager.addFishCaTranInBoss(record);
    else if (!gameBoard.currentBoss) displayController.transfers.startTransferScreenToBattleField(record);
  }),
];
