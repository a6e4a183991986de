import { now } from '../../core/clock.ts';
import { Timer } from '../../core/Timer.ts';

/** Seconds that an answer may take: a bad line stands still for ten. */
export const LONGEST_ANSWER = 12;
/** Seconds without any news of rounds, jackpots and wins after which a game's connection is doubtful. */
export const LONGEST_CALM = 60;
/** Seconds after an answer in which the rest of it may follow. What comes later the server tells by itself. */
const REST_OF_ANSWER = 10;

/**
 * Notices that a connection has died without a word: a message must come, and none does. A slow server isn't a dead one:
 * it gets twice the time that it has taken lately, and twice as much after each question that was given up. What is known
 * of a server holds for its next connection too.
 */
export class SilenceWatch {
  /** Single seconds, because a phone may sleep through one. */
  private readonly _seconds: Timer;
  private _awaits: 'login' | 'answer' | 'news' = 'news';
  /** Nothing is expected of a closed connection. */
  private _isOpen = false;
  /** Seconds for this connection's login, for the slowest answer of late, and without any message of late. */
  private _login = 0;
  private _slowest = 0;
  private _calmest = 0;
  /** Questions since the last answer that were given up. */
  private _inVain = 0;
  private _answeredAt = Infinity;
  /** The server tells news by itself, or may still owe something to a player who has asked for it. */
  private _tellsNews = false;
  private _isInUse = false;
  isAsked = false;
  hasAnswered = false;

  constructor(onDeath: () => void) {
    this._seconds = new Timer(1000, 0, null, () => {
      if (this._awaits === 'answer') this._inVain++;
      else this._learn(this._seconds.counter);
      onDeath();
    });
    this._seconds.outlivesGames = true;
  }

  /** The first message of a new connection. Nothing that is asked meanwhile can be answered sooner. */
  expectLogin(seconds: number): void {
    this.rest();
    this._isOpen = true;
    this._await('login', seconds);
  }

  /** Anything within these seconds, or else the answer to a question. */
  expect(seconds?: number): void {
    if (seconds) this._await('news', seconds);
    else this._expectAnswer(LONGEST_ANSWER);
  }

  /** A question that not every server answers: an answer is missed only where one has come before. */
  ask(patience = LONGEST_ANSWER): void {
    if (!this._isOpen || this._awaits === 'login') return;
    this.isAsked = true;
    if (this.hasAnswered) this._expectAnswer(patience);
  }

  onAnswer(): void {
    this.hasAnswered ||= this.isAsked;
  }

  /** The next message of a game's server. While nobody plays, many have nothing to say. */
  expectNews(): void {
    const isDue = this._tellsNews || this._isInUse;
    this._await('news', isDue ? Math.max(LONGEST_CALM, 2 * this._calmest) : Infinity);
  }

  onMessage(): void {
    this._learn(this._seconds.counterPass);
    if (this._awaits === 'news') {
      this._tellsNews ||= now() - this._answeredAt > REST_OF_ANSWER;
    } else {
      this._answeredAt = now();
      this._isInUse = this._awaits === 'answer';
      if (this._isInUse) this._inVain = 0;
    }
    this.rest();
  }

  /** What was expected doesn't matter any more. */
  rest(): void {
    this._seconds.Stop();
    this._awaits = 'news';
  }

  /** The connection is closed. */
  stop(): void {
    this.rest();
    this._isOpen = false;
  }

  private _expectAnswer(patience: number): void {
    this._await('answer', Math.max(patience * 2 ** this._inVain, 2 * this._login, 2 * this._slowest));
  }

  private _learn(seconds: number): void {
    if (this._awaits === 'login') this._login = seconds;
    else if (this._awaits === 'answer') this._slowest = Math.max(seconds, this._slowest / 2);
    else this._calmest = Math.max(seconds, this._calmest / 2);
  }

  /** Who asks again in vain gives the server no more time. */
  private _await(what: typeof this._awaits, seconds: number): void {
    const { running, counter, counterPass } = this._seconds;
    if (!this._isOpen || (running && (this._awaits === 'login' || counter - counterPass <= seconds))) return;
    this._awaits = what;
    this._seconds.counter = Math.ceil(seconds);
    this._seconds.Start(true);
  }
}
