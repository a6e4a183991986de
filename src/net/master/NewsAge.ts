import { now, pauseBefore } from '../../core/clock.ts';

/** Seconds after which nobody waits for an answer any more. */
const LONGEST_ANSWER = 60;

/** How old a server's news is when it is read: as old as its last answer was, and what waited in a pause is older. */
export class NewsAge {
  /** The answer will tell the balance, and until then a server may ignore questions. */
  isLoggingIn = false;

  /** When the open questions were asked. Answers come in the same order. */
  private _asked: number[] = [];
  /** When the last one was asked that has been answered. What comes after its answer is newer. */
  private _answered = -Infinity;
  private _seconds = 0;

  onLogin(): void {
    this._asked = [now()];
    this.isLoggingIn = true;
  }

  /** A server may skip a question, and the next answer belongs to a later one. What came in a pause isn't read yet. */
  onQuestion(): void {
    const oldest = now() - pauseBefore() - LONGEST_ANSWER;
    this._asked = [...this._asked.filter((askedAt) => askedAt > oldest), now()];
  }

  onAnswer(): void {
    this.isLoggingIn = false;
    const askedAt = this._asked.shift();
    if (askedAt === undefined) return;
    this._answered = askedAt;
    this._seconds = now() - askedAt;
  }

  /** The moment to which the news belongs that arrives now, in seconds on the clock. */
  get sentAt(): number {
    return Math.max(this._answered, now() - this._seconds - pauseBefore());
  }
}
