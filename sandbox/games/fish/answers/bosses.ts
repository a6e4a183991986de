import { FishRequests } from '../../../../src/net/protocol/fishRequests.ts';
import { greatBossOf } from '../bosses/GreatBoss.ts';
import type { Answers } from './Answers.ts';
import { hitFish } from './shots.ts';

export const bossAnswers: Answers = (peer, table, player) => {
  peer.on(FishRequests.catchBossMap, ({ bossId, bulletId, power }) => {
    if (!player.charge(bulletId)) return;
    const boss = greatBossOf(table);
    if (boss?.id === bossId) boss.hit(player, power);
    else hitFish(table, player, bossId, power);
  });
};
