import { gsap } from 'gsap';

/** Tells the seconds that have passed. */
let read = (): number => 0;
let lastFrame = 0;

/** From now on the tweens follow this clock, whenever `passFrame` is called. */
export function useClock(clock: () => number): void {
  read = clock;
  lastFrame = read();
}

export function passFrame(): void {
  lastFrame = read();
  gsap.updateRoot(lastFrame);
}

/**
 * Seconds since the last frame, where the tweens stand. After a stall or a sleep that is long ago, so whatever begins
 * now and must last its full time has to begin that much after it.
 */
export const sinceFrame = (): number => (read() - lastFrame) * gsap.globalTimeline.timeScale();

/** This very moment, in seconds on the tweens' clock. */
export const now = (): number => gsap.globalTimeline.time() + sinceFrame();
