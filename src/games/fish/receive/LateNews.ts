import { EnterFrameInfo } from '../../../core/frames.ts';

/** Milliseconds without messages and frames after which the phone counts as having slept. */
const SLEEP = 2000;
/** Milliseconds within which the queued messages arrive after waking. */
const BURST = 250;
/** Seconds after which a shot is too old to be shown. */
const OLD = 1;

/** A phone that wakes up receives all queued messages at once. Each message's age is estimated from its turn. */
export class LateNews {
  /** The age in seconds of the message being read. */
  age = 0;
  private _lastNews = performance.now();
  private _waiting?: (() => void)[];

  get isOld(): boolean {
    return this.age > OLD;
  }

  take(read: () => void): void {
    const slept = this._sleepBefore(performance.now());
    if (this._waiting) {
      this._waiting.push(read);
    } else if (slept > SLEEP) {
      this._waiting = [read];
      setTimeout(() => this._readAll(slept / 1000), BURST);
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

  /** Hidden pages get few frames, but still receive messages. The first frame may come before them. */
  private _sleepBefore(now: number): number {
    const sinceNews = now - this._lastNews;
    this._lastNews = now;
    const { lastTimeTick, elapsedMS } = EnterFrameInfo;
    const sinceFrame = now - lastTimeTick;
    return Math.min(sinceNews, sinceFrame < BURST ? sinceFrame + elapsedMS : sinceFrame);
  }
}
