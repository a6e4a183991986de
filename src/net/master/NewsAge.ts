import { now, pauseBefore } from '../../core/clock.ts';

/** How old a server's news is when it is read: as old as its last answer was, and what waited in a pause is older. */
export class NewsAge {
  /** When the open questions were asked. Answers come in the same order. */
  private _asked: number[] = [];
  private _seconds = 0;

  /** Questions before it are lost, and the login is a new one. */
  onLogin(): void {
    this._asked = [now()];
  }

  onQuestion(): void {
    this._asked.push(now());
  }

  onAnswer(): void {
    const askedAt = this._asked.shift();
    if (askedAt !== undefined) this._seconds = now() - askedAt - pauseBefore();
  }

  /** The moment to which the news belongs that arrives now, in seconds on the clock. */
  get sentAt(): number {
    return now() - this._seconds - pauseBefore();
  }
}
