import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';

/** Replaces any other movement of the object. */
export function slideTo(object: Container, { x, y }: PointData, duration: number, ease = 'power1.out'): void {
  gsap.killTweensOf(object, 'x,y');
  gsap.to(object, { x, y, duration, ease });
}
