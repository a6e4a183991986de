import { AppInfo } from '../../../../core/AppInfo.ts';
import { BaseRing } from './BaseRing.ts';
import { bossTimes } from './bossConfig.ts';
import type { BossRecord } from './BossRecord.ts';
import { swimThrough } from './steps.ts';

/** Crosses the whole sea on its middle line and comes back. `look` is the type whose pictures it wears. */
export const BossFish = (look: 32 | 34, isBossMap = false): BossRecord => ({
  atlas: `AtlasBoss${look}`,
  swim: `fish${look}Swim`,
  die: `fish${look}Die`,
  heading: 'along',
  isBossMap,
  play(boss) {
    const ring = new BaseRing(boss, boss.frames(`fish${look}Base`)[0]!);
    return {
      route() {
        const { appRealWidth, appRealHeight } = AppInfo;
        const outside = boss.movie.width;
        const way = [-outside, appRealWidth / 2, appRealWidth + outside, appRealWidth / 2, -outside];
        return [
          swimThrough(
            way.map((x) => ({ x, y: appRealHeight / 2 })),
            bossTimes().timeBossMove,
          ),
        ];
      },
      onHit: () => ring.turn(),
    };
  },
});
