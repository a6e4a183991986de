import { gsap } from 'gsap';
import { MotionPathPlugin } from 'gsap/MotionPathPlugin';
import type { PointData } from 'pixi.js';
import { BallTime } from '../../../../rules/betting/doanso.ts';
import type { DrawnBall } from './DrawnBall.ts';

gsap.registerPlugin(MotionPathPlugin);

/** Times are seconds from the ball's start. */
interface Flight {
  /** Pixels by which the ball shoots up from the mouth. */
  rise: number;
  scales: [at: number, scale: number, seconds: number][];
  curve: { at: number; until: number; ease?: string };
  /** The curve passes at `y`, halfway between this `x` and the cell. */
  over: PointData;
}

const RISE_SECONDS = 0.3;

const ORDINARY: Flight = {
  rise: 250,
  scales: [
    [0, 2.5, 0.2],
    [0.1, 1, 0.2],
  ],
  curve: { at: 0.3, until: BallTime.ORDINARY, ease: 'power1.out' },
  over: { x: 300, y: 20 },
};

const SPECIAL: Flight = {
  rise: 200,
  scales: [
    [0, 2, 0.2],
    [0.1, 1, 0.2],
    [0.3, 2, 0.6],
    [0.6, 1, 0.4],
  ],
  curve: { at: 0.4, until: BallTime.SPECIAL, ease: 'power4.out' },
  over: { x: 100, y: 10 },
};

/** Appends a ball's way from the machine's mouth to its cell. The timeline then ends at the landing. */
export function addBallFlight(timeline: gsap.core.Timeline, ball: DrawnBall, target: PointData): void {
  const { rise, scales, curve, over } = ball.isSpecial ? SPECIAL : ORDINARY;
  const start = timeline.duration() + BallTime.PAUSE;
  const top = { x: ball.x, y: ball.y - rise };
  const path = [top, { x: (target.x + over.x) / 2, y: over.y }, target];
  const motionPath = { path, fromCurrent: false, curviness: 1, autoRotate: true, useRadians: true };
  timeline.to(ball, { y: top.y, duration: RISE_SECONDS }, start);
  for (const [at, scale, duration] of scales) {
    timeline.to(ball.scale, { x: scale, y: scale, duration, overwrite: 'auto' }, start + at);
  }
  timeline.to(ball, { motionPath, duration: curve.until - curve.at, ease: curve.ease }, start + curve.at);
}
