import { FishReports } from '../../../../src/net/protocol/fish/reports.ts';
import type { Answers } from './Answers.ts';
import { onReport } from './onReport.ts';
import { landShot } from './shots.ts';

export const bossAnswers: Answers = (peer, table, player) => {
  onReport(peer, player, FishReports.catchBossMap, ({ bossId, bulletId, power }) => {
    if (player.charge(bulletId)) landShot(table, player, bossId, power);
  });
};
