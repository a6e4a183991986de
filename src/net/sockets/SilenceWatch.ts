import { Timer } from '../../core/Timer.ts';

/** Seconds that an answer may take: a bad line stands still for ten, and then is slow. */
const LONGEST_ANSWER = 20;
/** Seconds without any news of rounds, jackpots and wins after which a game's connection is doubtful. */
export const LONGEST_CALM = 60;
/** Seconds. The watch counts in periods, because a phone may sleep through one. */
const PERIOD = 5;

/** Notices that a connection has died without a word: a message must come, and none does. */
export class SilenceWatch {
  private readonly _periods: Timer;

  constructor(onDeath: () => void) {
    this._periods = new Timer(1000 * PERIOD, 0, null, onDeath);
    this._periods.outlivesGames = true;
  }

  /** Something must come within these seconds. Who asks again in vain gives the server no more time. */
  expect(seconds = LONGEST_ANSWER): void {
    const periods = Math.ceil(seconds / PERIOD);
    const { running, counter, counterPass } = this._periods;
    if (running && counter - counterPass <= periods) return;
    this._periods.counter = periods;
    this._periods.Start(true);
  }

  /** A message has come, or the connection is closed. */
  stop(): void {
    this._periods.Stop();
  }
}
