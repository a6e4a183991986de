import { gsap } from 'gsap';

/** Tells the seconds that have passed. */
let read = (): number => 0;
let lastFrame = 0;
let lastPause = { length: 0, end: -Infinity };
let past = 0;

/** Seconds without a frame that make a pause, and after it those in which a phone reads what has waited in it. */
const PAUSE = 0.25;
/** Seconds without a frame in which a phone has slept, and its connections may have died. */
const SLEEP = 10;
let woke = -Infinity;

/** From now on the tweens follow this clock, whenever `passFrame` is called. */
export function useClock(clock: () => number): void {
  read = clock;
  lastFrame = read();
}

export function passFrame(): void {
  const time = read();
  if (time - lastFrame > PAUSE) lastPause = { length: time - lastFrame, end: time };
  wokeAt();
  lastFrame = time;
  gsap.updateRoot(lastFrame);
}

/**
 * Seconds since the last frame, where the tweens stand. After a stall or a sleep that is long ago, so whatever begins
 * now and must last its full time has to begin that much after it.
 */
export const sinceFrame = (): number => (read() - lastFrame) * gsap.globalTimeline.timeScale() - past;

/** This very moment, in seconds on the tweens' clock. */
export const now = (): number => gsap.globalTimeline.time() + sinceFrame();

/** When the phone last woke up, on the same clock. What has waited in it may come before the first frame. */
export function wokeAt(): number {
  if (read() - lastFrame > SLEEP && woke <= gsap.globalTimeline.time()) woke = now();
  return woke;
}

/** Does something as if it had been so many seconds ago: a count-down that it starts has already lost them. */
export function asOf(secondsAgo: number, act: () => void): void {
  past = secondsAgo;
  try {
    act();
  } finally {
    past = 0;
  }
}

/** Seconds without a frame, until now or until the phone woke up a moment ago. */
export function pauseBefore(): number {
  const hasJustEnded = read() - lastPause.end < PAUSE;
  return hasJustEnded ? lastPause.length : read() - lastFrame;
}
