import { AppInfo } from '../../../../core/AppInfo.ts';
import type { PathPoint } from '../../../../rules/fish/paths.ts';
import type { Boss } from './Boss.ts';
import type { Step } from './RouteRunner.ts';

/** Takes no time. */
export const act =
  (action: (boss: Boss) => void): Step =>
  (boss, next) => {
    action(boss);
    next();
  };

export const appear = (x: number, y: number): Step => act((boss) => boss.position.set(x, y));

/** Straight on, in its swimming frames. */
export const swimTo =
  (x: number, y: number, seconds: number): Step =>
  (boss, next) => {
    boss.swim(
      [
        { x: boss.position.x, y: boss.position.y },
        { x, y },
      ],
      seconds,
      next,
    );
  };

export const swimThrough =
  (points: readonly PathPoint[], seconds: number): Step =>
  (boss, next) =>
    boss.swim(points, seconds, next);

/** Bends towards the middle one of three points, without passing through it. */
export const swimPast =
  (points: readonly [PathPoint, PathPoint, PathPoint], seconds: number): Step =>
  (boss, next) =>
    boss.swim(points, seconds, next, 'quadratic');

export const wait =
  (seconds: number): Step =>
  (boss, next) => {
    boss.after(seconds, next);
  };

interface Gallop {
  fromLeft: boolean;
  y: number;
  /** For each half of the stage. */
  seconds: number;
  attack: Step;
}

/** Into the middle, where it attacks, out at the far side, and the same way back. */
export function gallop(boss: Boss, { fromLeft, y, seconds, attack }: Gallop): Step[] {
  const { appRealWidth } = AppInfo;
  const outside = boss.movie.width / 2;
  const [start, far] = fromLeft ? [-outside, appRealWidth + outside] : [appRealWidth + outside, -outside];
  const toMiddle = swimTo(appRealWidth / 2, y, seconds);
  return [appear(start, y), toMiddle, attack, swimTo(far, y, seconds), toMiddle, attack, swimTo(start, y, seconds)];
}
