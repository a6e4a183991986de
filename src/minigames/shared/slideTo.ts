import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';

/** Replaces any other movement of the object. */
export function slideTo(object: Container, { x, y }: PointData, duration: number, ease = 'power1.out'): void {
  stopTweensOf(object, 'x,y');
  gsap.to(object, { x, y, duration, ease });
}
