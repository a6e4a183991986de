import { gsap } from 'gsap';
import type { Boss } from './Boss.ts';

const SECONDS = 10;

/** The rulers of the seven seas show their last frames and fade for a long time. */
export function sinkAway(boss: Boss, frames: string, gone: () => void): void {
  boss.show(boss.frames(frames), { onEnd: () => undefined });
  gsap.to(boss, { alpha: 0, duration: SECONDS, ease: 'power1.in', onComplete: gone });
}
