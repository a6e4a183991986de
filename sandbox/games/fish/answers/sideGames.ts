import { FishReports } from '../../../../src/net/protocol/fish/reports.ts';
import { FishRequests } from '../../../../src/net/protocol/fishRequests.ts';
import { blast } from '../blasts.ts';
import { collectBonusOf } from '../bonus/CollectBonus.ts';
import { chooseBox } from '../bonus/luckyBox.ts';
import { hitFish } from '../hits.ts';
import type { Answers } from './Answers.ts';
import { onReport } from './onReport.ts';

export const sideGameAnswers: Answers = (peer, table, player) => {
  const bonus = collectBonusOf(table, player);
  peer.on(FishRequests.userChoiceCoin, ({ bonusId, itemId }) => bonus.pick(1, bonusId, itemId));
  peer.on(FishRequests.userChoiceShell, ({ bonusId, itemId }) => bonus.pick(2, bonusId, itemId));
  peer.on(FishRequests.userChoiceChest, ({ bonusId, itemId }) => bonus.pick(3, bonusId, itemId));
  peer.on(FishRequests.userChoiceBox, ({ box }) => chooseBox(table, player, box));

  peer.on(FishRequests.userFireInFishAreaMessage, ({ gunType, angle, power, lockedFish, bulletId }) => {
    // After its end no hit counts, and the others would see coins in place of the points.
    if (!table.areInMatch(player)) return;
    player.stakes.set(bulletId, power);
    table.showShot(player, { gunType, bulletId, angle, power, lockedFish });
  });
  onReport(peer, player, FishReports.catchFishInArea, ({ fishId, bulletId }) => {
    const stake = player.stakes.get(bulletId);
    player.stakes.delete(bulletId);
    if (stake && table.match?.shoot(player, stake)) hitFish(table, player, fishId, stake);
  });
  onReport(peer, player, FishReports.catchBoomFishInFishArea, ({ bombFish, fishIds }) =>
    blast(table, player, bombFish, fishIds),
  );
};
