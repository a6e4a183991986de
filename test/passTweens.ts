import { gsap } from 'gsap';

/** Jumps the tweens ahead. A first short step lets new tweens read their start values. */
export function passTweens(seconds: number): void {
  gsap.updateRoot(gsap.globalTimeline.time() + 0.001);
  gsap.updateRoot(gsap.globalTimeline.time() + seconds);
}
