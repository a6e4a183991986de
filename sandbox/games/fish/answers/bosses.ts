import { FishReports } from '../../../../src/net/protocol/fish/reports.ts';
import { greatBossOf } from '../bosses/GreatBoss.ts';
import type { Answers } from './Answers.ts';
import { onReport } from './onReport.ts';
import { hitFish } from './shots.ts';

export const bossAnswers: Answers = (peer, table, player) => {
  onReport(peer, player, FishReports.catchBossMap, ({ bossId, bulletId, power }) => {
    if (!player.charge(bulletId)) return;
    const boss = greatBossOf(table);
    if (boss?.id === bossId) boss.hit(player, power);
    else hitFish(table, player, bossId, power);
  });
};
