import { now, pauseBefore } from './clock.ts';

/** Seconds without messages and frames after which the phone counts as having slept. */
const SLEEP = 2;

/** Notices by a server's messages that the phone has slept. */
export class SleepWatch {
  private _lastNews = now();

  /** To be asked once for each message: the seconds slept right before it, or 0. */
  sleptBefore(): number {
    const sinceNews = now() - this._lastNews;
    this._lastNews = now();
    // Hidden pages get few frames, but still receive messages. The first frame may come before them.
    const slept = Math.min(sinceNews, pauseBefore());
    return slept > SLEEP ? slept : 0;
  }
}
