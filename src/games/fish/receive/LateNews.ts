import { SleepWatch } from '../../../core/SleepWatch.ts';

/** Milliseconds within which the queued messages arrive after waking. */
const BURST = 250;
/** Seconds after which a shot is too old to be shown. */
const OLD = 1;

/** A phone that wakes up receives all queued messages at once. Each message's age is estimated from its turn. */
export class LateNews {
  /** The age in seconds of the message being read. */
  age = 0;
  private readonly _sleep = new SleepWatch();
  private _waiting?: (() => void)[];

  get isOld(): boolean {
    return this.age > OLD;
  }

  take(read: () => void): void {
    const slept = this._sleep.sleptBefore();
    if (this._waiting) {
      this._waiting.push(read);
    } else if (slept > 0) {
      this._waiting = [read];
      setTimeout(() => this._readAll(slept), BURST);
    } else {
      read();
    }
  }

  private _readAll(slept: number): void {
    const all = this._waiting ?? [];
    this._waiting = undefined;
    all.forEach((read, i) => {
      this.age = slept * (1 - (i + 1) / all.length);
      read();
    });
    this.age = 0;
  }
}
