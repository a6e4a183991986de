import { gsap } from 'gsap';

/** Tells the seconds that have passed. */
let read = (): number => 0;
let lastFrame = 0;
let lastPause = { length: 0, end: -Infinity };
let past = 0;

/** Seconds without a frame that make a pause, and after it those in which a phone reads what has waited in it. */
const PAUSE = 0.25;
/** Seconds in which nothing runs, so that messages have waited, and in which connections may have died. */
const [SHORT_SLEEP, LONG_SLEEP] = [2, 10];
/** Seconds within which a phone that woke up has read what had waited in it. */
const BURST = 1;
let lastRun = 0;
let sleep = { length: 0, end: -Infinity };
let woke = -Infinity;

/** From now on the tweens follow this clock, whenever `passFrame` is called. */
export function useClock(clock: () => number): void {
  read = clock;
  lastFrame = lastRun = read();
}

export function passFrame(): void {
  const time = read();
  if (time - lastFrame > PAUSE) lastPause = { length: time - lastFrame, end: time };
  noticeSleep();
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

/** For whatever shows that the phone is awake: frames, and messages, which a hidden page still gets. */
export function noticeSleep(): void {
  const length = read() - lastRun;
  lastRun = read();
  if (length > SHORT_SLEEP) sleep = { length, end: now() };
  if (length > LONG_SLEEP) woke = now();
}

/** The sleep that has just ended, or some seconds in which the phone stood still. What is read now may have waited. */
export const recentSleep = (): Readonly<typeof sleep> | undefined => (now() - sleep.end < BURST ? sleep : undefined);

/** When the phone last woke up so late that its connections may have died. A tap may come before anything else. */
export function wokeAt(): number {
  noticeSleep();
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
