import { gsap } from 'gsap';
import { MotionPathPlugin } from 'gsap/MotionPathPlugin';
import type { Container } from 'pixi.js';

gsap.registerPlugin(MotionPathPlugin);

export interface Waypoint {
  x: number;
  y: number;
  scale: number;
}

interface Flight {
  duration: number;
  ease?: string;
  curviness?: number;
}

/** Moves a node from where it is along a smooth curve, passing each point at its scale. */
export function flyThrough(node: Container, points: Waypoint[], flight: Flight): gsap.core.Timeline {
  const { duration, ease = 'none', curviness = 1 } = flight;
  const path = points.map(({ x, y }) => ({ x, y }));
  const keyframes = points.map(({ scale }) => ({ x: scale, y: scale, ease: 'none' }));
  return gsap
    .timeline()
    .to(node, { motionPath: { path, curviness }, duration, ease }, 0)
    .to(node.scale, { keyframes, duration, ease }, 0);
}
