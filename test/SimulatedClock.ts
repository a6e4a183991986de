import { gsap } from 'gsap';
import { Ticker } from 'pixi.js';
import { passFrame, useClock } from '../src/core/clock.ts';

/**
 * Parts of a second to which the time is rounded, since rounding errors would add up until tweens miss their ends. All
 * benches' frames are whole numbers of them.
 */
const GRID = 60_000;

/** Takes the tweens off the real clock: they move only when a test advances this one. Times are in seconds. */
export class SimulatedClock {
  private _time = gsap.globalTimeline.time();

  constructor() {
    gsap.ticker.remove(gsap.updateRoot);
    useClock(() => this._time);
  }

  get time(): number {
    return this._time;
  }

  /** One frame of the tweens, and of the movies, which run on the renderer's ticker. */
  advance(seconds: number): void {
    this.advanceTweens(seconds);
    Ticker.shared.update(this._time * 1000);
  }

  advanceTweens(seconds: number): void {
    this.stall(seconds);
    passFrame();
  }

  /** Time without a frame. */
  stall(seconds: number): void {
    this._time = Math.round((this._time + seconds) * GRID) / GRID;
  }

  /** Calls `passFrame` until the condition holds, and throws when it doesn't within `longest` seconds. */
  passUntil(isSo: () => boolean, longest: number, passFrame: () => void): void {
    const end = this._time + longest;
    while (!isSo()) {
      if (this._time > end) throw new Error(`Not so after ${longest} seconds: ${isSo.toString()}`);
      passFrame();
    }
  }
}
