import { FishReports } from '../../../../src/net/protocol/fish/reports.ts';
import { FishRequests } from '../../../../src/net/protocol/fishRequests.ts';
import { collectBonusOf } from '../bonus/CollectBonus.ts';
import { chooseBox } from '../bonus/luckyBox.ts';
import type { Answers } from './Answers.ts';
import { onReport } from './onReport.ts';

export const sideGameAnswers: Answers = (peer, table, player) => {
  const bonus = collectBonusOf(table, player);
  peer.on(FishRequests.userChoiceCoin, ({ bonusId, itemId }) => bonus.pick(1, bonusId, itemId));
  peer.on(FishRequests.userChoiceShell, ({ bonusId, itemId }) => bonus.pick(2, bonusId, itemId));
  peer.on(FishRequests.userChoiceChest, ({ bonusId, itemId }) => bonus.pick(3, bonusId, itemId));
  peer.on(FishRequests.userChoiceBox, ({ box }) => chooseBox(table, player, box));

  /** Points that bullets in a match still have to take. */
  const stakes = new Map<number, number>();
  peer.on(FishRequests.userFireInFishAreaMessage, ({ gunType, angle, power, lockedFish, bulletId }) => {
    stakes.set(bulletId, power);
    table.showShot(player, { gunType, bulletId, angle, power, lockedFish, money: table.match?.scoreOf(player) ?? 0 });
  });
  onReport(peer, player, FishReports.catchFishInArea, ({ fishId, bulletId }) => {
    const stake = stakes.get(bulletId);
    stakes.delete(bulletId);
    const { match } = table;
    if (!stake || !match?.shoot(player, stake)) return;
    const fish = table.sea.get(fishId);
    const won = fish && match.hit(fish, stake);
    if (won !== undefined) table.showCatch(player, fishId, won);
  });
  // In a match, bombs and red fish catch no other fish.
  onReport(peer, player, FishReports.catchBoomFishInFishArea, () => undefined);
};
