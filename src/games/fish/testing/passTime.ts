import { gsap } from 'gsap';
import { Ticker } from 'pixi.js';

const STEP = 0.05;
let now = 0;

/** Lets a test room live for so many seconds: swims and delays first, then the movies. */
export function passTime(seconds: number): void {
  for (const end = now + seconds; now < end;) {
    now += STEP;
    gsap.updateRoot(now);
    Ticker.shared.update(now * 1000);
  }
}
