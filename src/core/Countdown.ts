import { gsap } from 'gsap';
import { now, sinceFrame } from './clock.ts';

/** Seconds that a frame may come too early, by rounding. */
const TOLERANCE = 0.001;

/** Whole seconds that run down by the time that has really passed, also while the phone stalls or sleeps. */
export class Countdown {
  private _endsAt = 0;
  private _next?: gsap.core.Tween | undefined;

  constructor(
    /** At the start and whenever the number has changed, at last to 0. A pause skips numbers. */
    private readonly _onSecond: (secondsLeft: number) => void,
    private readonly _onEnd?: () => void,
  ) {}

  get isRunning(): boolean {
    return this._next !== undefined;
  }

  /** Begins anew, with one second at least. */
  start(seconds: number): void {
    this._endsAt = now() + Math.max(Math.round(seconds) || 0, 1);
    this._tick();
  }

  stop(): void {
    this._next?.kill();
    this._next = undefined;
  }

  private _tick(): void {
    const time = this._endsAt - now();
    const left = Math.max(0, Math.ceil(time - TOLERANCE));
    if (left > 0) this._arm(time - (left - 1));
    const armed = this._next;
    this._onSecond(left);
    // The callback may have stopped the count or begun another one.
    if (left > 0 || this._next !== armed) return;
    this.stop();
    this._onEnd?.();
  }

  private _arm(seconds: number): void {
    this._next?.kill();
    // The tween engine never makes a call that is overdue from the start.
    this._next = gsap.delayedCall(Math.max(0, seconds + sinceFrame()), () => this._tick());
  }
}
