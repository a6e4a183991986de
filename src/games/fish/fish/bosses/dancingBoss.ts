/*
 * Scripts a boss who dances twice, with a pull on the fish in the first dance only. dance and rest
 * are a pair that switch the light, the ring and the clip together; both call next at once, so the
 * state they set holds through the steps between them.
 */
import { AppInfo } from '../../../../core/AppInfo.ts';
import { BaseRing } from './BaseRing.ts';
import { bossTimes } from './bossConfig.ts';
import type { BossRecord } from './BossRecord.ts';
import { DanceLight, endDance, pullFish } from './Dance.ts';
import type { Step } from './RouteRunner.ts';
import { appear, swimTo, wait } from './steps.ts';

/** Dances in the middle and draws all fish into itself, goes out, and dances once more on its way back. */
export const dancingBoss: BossRecord = {
  atlas: 'AtlasBoss33',
  swim: 'fish33Swim',
  die: 'fish33Die',
  isBossMap: true,
  play(boss) {
    const light = new DanceLight(boss);
    const ring = new BaseRing(boss, boss.frames('fish33Base')[0]!);
    ring.position.set(10, 40);

    const dance: Step = (_, next) => {
      light.shine(true);
      boss.show(boss.frames('fish33Dance'));
      ring.spin();
      next();
    };
    const rest: Step = (_, next) => {
      light.shine(false);
      ring.rest();
      boss.showSwim();
      next();
    };
    return {
      route: () => {
        // The wait after pullFish is shorter by timeBoss33Attractive, while the second dance waits
        // in full: with a dance of 10 and 3 for the pull, the waits are 7 and 10.
        const { timeBossMove, timeBoss33MoveToShowEffect, timeBoss33Attractive, timeBoss33Dance } = bossTimes();
        const { appRealWidth, appRealHeight } = AppInfo;
        // One movie width beyond the edge: 200 wide on a stage of 1280, he starts at x -200, turns
        // at 1480 and dances again at 740.
        const [outside, y] = [boss.movie.width, appRealHeight / 2];
        const leg = timeBossMove / 4;
        return [
          appear(-outside, y),
          swimTo(appRealWidth / 2, y, timeBoss33MoveToShowEffect),
          dance,
          pullFish,
          wait(timeBoss33Dance - timeBoss33Attractive),
          rest,
          swimTo(appRealWidth + outside, y, leg),
          swimTo((appRealWidth + outside) / 2, y, leg),
          dance,
          wait(timeBoss33Dance),
          rest,
          swimTo(-outside, y, leg),
        ];
      },
      onHit: () => ring.turn(),
      end: () => endDance(boss.room),
    };
  },
};
