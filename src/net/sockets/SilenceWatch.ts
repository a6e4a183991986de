import { Timer } from '../../core/Timer.ts';

/** Seconds that an answer may take: a bad line stands still for ten. */
export const LONGEST_ANSWER = 12;
/** Seconds without any news of rounds, jackpots and wins after which a game's connection is doubtful. */
export const LONGEST_CALM = 60;

/** Notices that a connection has died without a word: a message must come, and none does. */
export class SilenceWatch {
  /** Single seconds, because a phone may sleep through one. */
  private readonly _seconds: Timer;

  constructor(onDeath: () => void) {
    this._seconds = new Timer(1000, 0, null, onDeath);
    this._seconds.outlivesGames = true;
  }

  /** Something must come within these seconds. Who asks again in vain gives the server no more time. */
  expect(seconds = LONGEST_ANSWER): void {
    const { running, counter, counterPass } = this._seconds;
    if (running && counter - counterPass <= seconds) return;
    this._seconds.counter = Math.ceil(seconds);
    this._seconds.Start(true);
  }

  /** A message has come, or the connection is closed. */
  stop(): void {
    this._seconds.Stop();
  }
}
