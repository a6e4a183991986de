import { AppInfo } from '../../core/AppInfo.ts';
import { now, recentSleep, wokeAt } from '../../core/clock.ts';
import { PATIENCE } from '../../net/sockets/SilenceWatch.ts';

/** Seconds for which any table may be silent, even if it hasn't been so far, and one whose rounds aren't known yet. */
const [SHORT_SILENCE, FIRST_SILENCE] = [15, 48];
/** Rounds, with the running one, whose silences count: a dead spot's is forgotten. */
const ROUNDS = 2;

/**
 * Tells how old the start of a round is, since it may have waited in a phone that slept. Messages carry no time, but
 * the rounds of a table last equally long, so it follows from the start before. For the same reason a table that is
 * silent for much longer than in the rounds before has lost its connection.
 */
export class RoundStarts {
  private _last = NaN;
  private _length = NaN;
  private _lastNews = now();
  /** The longest one of each round, the running one first. */
  private _silences = [0];

  /** To be called for each message of the table. */
  onMessage(): void {
    const silence = now() - Math.max(this._lastNews, wokeAt());
    this._silences[0] = Math.max(this._silences[0]!, silence);
    this._lastNews = now();
    this._expectRound();
  }

  /** Seconds since the round has begun whose start is being read. */
  next(): number {
    const sinceLast = now() - this._last;
    const slept = recentSleep()?.length ?? 0;
    // A connection that died in a sleep has missed some.
    if (slept === 0 && this._last > wokeAt()) this._length = sinceLast;
    // Nothing is known of the first rounds.
    const age = Math.min(Math.max(0, sinceLast - this._length), slept) || 0;
    this._last = now() - age;
    this._silences = [0, ...this._silences].slice(0, ROUNDS);
    this._expectRound();
    return age;
  }

  /** To be called when the clock has run down before the table has closed betting, which it does at once. */
  onTimeOver(): void {
    // A table whose rounds are known may be slower.
    this._expectNews(this._length > 0 ? FIRST_SILENCE : 0, 0);
  }

  private _expectRound(): void {
    const longest = this._length > 0 ? Math.max(SHORT_SILENCE, ...this._silences) : FIRST_SILENCE;
    this._expectNews(longest, this._last + this._length - now() || SHORT_SILENCE);
  }

  /** `due`: seconds until the table surely has news. */
  private _expectNews(longest: number, due: number): void {
    const { preLoader, GameInfo } = AppInfo;
    preLoader.socketController?.watch(GameInfo.serverAndPortMiniGame).expectNews(longest + PATIENCE, due);
  }
}
