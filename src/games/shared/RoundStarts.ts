import { now } from '../../core/clock.ts';
import { SleepWatch } from '../../core/SleepWatch.ts';

/** Seconds within which a phone that woke up has read all that waited in it. */
const BURST = 1;

/**
 * Tells how old the start of a round is, since it may have waited in a phone that slept. Messages carry no time, but
 * the rounds of a table last equally long, so it follows from the start before.
 */
export class RoundStarts {
  private readonly _sleep = new SleepWatch();
  private _slept = 0;
  private _wokeAt = -Infinity;
  private _last = NaN;
  private _length = NaN;

  /** To be called for each message of the table. */
  onMessage(): void {
    const slept = this._sleep.sleptBefore();
    if (slept > 0) [this._slept, this._wokeAt] = [slept, now()];
  }

  /** Seconds since the round has begun whose start is being read. */
  next(): number {
    const sinceLast = now() - this._last;
    const hasWaited = now() - this._wokeAt < BURST;
    if (!hasWaited) this._length = sinceLast;
    // Nothing is known of the first rounds.
    const age = Math.min(Math.max(0, sinceLast - this._length), this._slept) || 0;
    this._last = now() - age;
    return age;
  }
}
