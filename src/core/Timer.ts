import { gsap } from 'gsap';
import { sinceFrame } from './clock.ts';

/**
 * For what is repeated, and for time-outs: each tick comes one interval after the frame of the one before, so none are
 * made up for after a pause. `Countdown` counts the time that has really passed.
 */
export class Timer {
  counterPass = 0;

  private _interval: number;
  private _pending?: gsap.core.Tween;

  constructor(
    interval?: number | null,
    /** Ticks until the timer completes; 0 for an endless timer. */
    public counter = 0,
    public CallBackFunctionOnUpdate?: (() => void) | null,
    public CallBackFunctionOnComplete?: (() => void) | null,
  ) {
    this._interval = interval ?? 1000;
  }

  get running(): boolean {
    return this._pending !== undefined;
  }

  get Enable(): boolean {
    return this.running;
  }

  get Interval(): number {
    return this._interval;
  }

  set Interval(milliseconds: number) {
    this._interval = milliseconds;
    if (this.running) this._arm(sinceFrame());
  }

  Start(force = false): void {
    if (this.running && !force) return;
    this.counterPass = 0;
    this._arm(sinceFrame());
  }

  Stop(): void {
    this.counterPass = 0;
    this._pending?.kill();
    this._pending = undefined;
  }

  Tick(): void {
    this.counterPass++;
    const isLast = this.counter > 0 && this.counterPass >= this.counter;
    if (!isLast) this._arm();
    this.CallBackFunctionOnUpdate?.();
    // The callback may have stopped or restarted the timer.
    if (isLast && this.counterPass >= this.counter) {
      this.Stop();
      this.CallBackFunctionOnComplete?.();
    }
  }

  private _arm(delay = 0): void {
    this._pending?.kill();
    this._pending = gsap.delayedCall(Math.max(0, this._interval / 1000 + delay), () => this.Tick());
  }
}
