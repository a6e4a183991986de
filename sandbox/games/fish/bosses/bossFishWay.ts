import { DANCING_BOSS } from '../../../../src/rules/fish/fishTypes.ts';
import type { PathPlace } from '../../../../src/rules/fish/paths.ts';
import { bossRules } from '../config/bosses.ts';

const {
  timeShowWarningBossComing: WARNING,
  timeBossMove: SWIM,
  timeBoss33MoveToShowEffect: TO_MIDDLE,
  timeBoss33Dance: DANCE,
} = bossRules.BossConfig;
const OUTSIDE = 200;

/** Where the apps show a boss fish, by its age in seconds: it crosses the sea and comes back, or dances in the middle. */
export const bossFishWay =
  (type: number) =>
  (seconds: number): PathPlace | undefined => {
    const swum = seconds - WARNING;
    const place = { x: 640, y: 360, rotation: 0 };
    if (type === DANCING_BOSS) return swum > TO_MIDDLE && swum < TO_MIDDLE + DANCE ? place : undefined;
    const share = swum / SWIM;
    if (share < 0 || share > 1) return undefined;
    return { ...place, x: (1 - Math.abs(1 - 2 * share)) * (1280 + 2 * OUTSIDE) - OUTSIDE };
  };
