import { gsap } from 'gsap';
import { Ticker } from 'pixi.js';

const STEP = 0.05;

// Only `passTime` moves the clocks. Left running, the real ticker would set the tweens' time forward or back between calls.
gsap.ticker.remove(gsap.updateRoot);
let now = gsap.globalTimeline.time();
Ticker.shared.lastTime = now * 1000;

/** Advances a test room by a time in seconds: swims and delays first, then the movies. */
export function passTime(seconds: number): void {
  for (const end = now + seconds; now < end;) {
    now += STEP;
    gsap.updateRoot(now);
    Ticker.shared.update(now * 1000);
  }
}
