import { gsap } from 'gsap';
import { Ticker } from 'pixi.js';

/** Takes the tweens off the real clock: they move only when a test advances this one. Times are in seconds. */
export class SimulatedClock {
  private _time = gsap.globalTimeline.time();

  constructor() {
    gsap.ticker.remove(gsap.updateRoot);
    gsap.ticker.sleep();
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
    gsap.updateRoot((this._time += seconds));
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
