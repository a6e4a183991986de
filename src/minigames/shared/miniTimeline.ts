import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';
import { OUTLIVES_GAMES } from '../../core/tweens.ts';

/** Every animation of the bundle is made here, so that it goes on when the shell stops those of a game that is left. */
export const miniTimeline = (vars: gsap.TimelineVars = {}): gsap.core.Timeline =>
  gsap.timeline({ ...vars, data: OUTLIVES_GAMES });

/** Replaces any other movement of the object. */
export function slideTo(object: Container, { x, y }: PointData, duration: number, ease = 'power1.out'): void {
  gsap.killTweensOf(object, 'x,y');
  miniTimeline().to(object, { x, y, duration, ease });
}
