import { AppInfo } from '../../../../core/AppInfo.ts';
import { DANCING_BOSS, PENNY } from '../../../../rules/fish/fishTypes.ts';
import { atlasOf, lookOf } from '../fishFrames.ts';
import { BaseRing } from './BaseRing.ts';
import type { Boss } from './Boss.ts';
import { bossTimes } from './bossConfig.ts';
import type { BossPlay, BossRecord } from './BossRecord.ts';
import { playDancer } from './playDancer.ts';
import { swimThrough } from './steps.ts';

/** A large fish with a ring under it, on a course of its own. It dies like any fish. */
export const BossFish = (type: number): BossRecord =>
  lookOf(type) === DANCING_BOSS
    ? { atlas: atlasOf(type), isBossMap: true, play: playDancer }
    : { atlas: atlasOf(type), isBossMap: type === PENNY, heading: 'along', play: playCrossing };

/** Crosses the whole sea on its middle line and comes back. */
function playCrossing(boss: Boss): BossPlay {
  const ring = new BaseRing(boss);
  return {
    route() {
      const { appRealWidth, appRealHeight } = AppInfo;
      const outside = boss.movie.width;
      const way = [-outside, appRealWidth / 2, appRealWidth + outside, appRealWidth / 2, -outside];
      const points = way.map((x) => ({ x, y: appRealHeight / 2 }));
      return [swimThrough(points, bossTimes().timeBossMove)];
    },
    onHit: () => ring.turn(),
  };
}
