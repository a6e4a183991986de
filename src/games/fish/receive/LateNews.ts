import { recentSleep } from '../../../core/clock.ts';

/** Milliseconds within which the queued messages arrive. */
const BURST = 250;
/** Seconds after which a shot is too old to be shown. */
const OLD = 1;

/**
 * When a phone wakes up, or a line that stood still goes on, all queued messages arrive at once. Each message's age is
 * estimated from its turn.
 */
export class LateNews {
  /** The age in seconds of the message being read. */
  age = 0;
  private _sleep = recentSleep();
  private _waiting?: (() => void)[];

  get isOld(): boolean {
    return this.age > OLD;
  }

  /** `silence`: for how many seconds nothing got through, although the phone was awake. */
  take(read: () => void, silence = 0): void {
    const sleep = recentSleep();
    const waited = sleep && sleep !== this._sleep ? sleep.length : silence;
    this._sleep = sleep;
    if (this._waiting) {
      this._waiting.push(read);
    } else if (waited > 0) {
      this._waiting = [read];
      setTimeout(() => this._readAll(waited), BURST);
    } else {
      read();
    }
  }

  private _readAll(waited: number): void {
    const all = this._waiting ?? [];
    this._waiting = undefined;
    all.forEach((read, i) => {
      this.age = waited * (1 - (i + 1) / all.length);
      read();
    });
    this.age = 0;
  }
}
