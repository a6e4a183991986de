import { now } from '../../core/clock.ts';

/** Seconds after which every server has noticed that a connection is gone. */
const LONGEST_HOLD = 30;

/**
 * A server that still holds a lost connection refuses its player's next one, as if somebody else were coming. So the
 * refusal of somebody who was in counts only if it lasts.
 */
export class HeldSession {
  private _isIn = false;
  private _refusedAt: number | undefined;

  /** `_longestHold`: seconds from the first refusal until one counts. */
  constructor(private readonly _longestHold = LONGEST_HOLD) {}

  /** The server has let the player in. */
  begin(): void {
    this._isIn = true;
    this._refusedAt = undefined;
  }

  /** The player was in when the app was last closed. */
  resume(): void {
    this._isIn = true;
  }

  end(): void {
    this._isIn = false;
    this._refusedAt = undefined;
  }

  /** Since the player was last in. */
  get isRefused(): boolean {
    return this._refusedAt !== undefined;
  }

  /** For a refused login. */
  isTriedAgain(): boolean {
    if (!this._isIn) return false;
    this._refusedAt ??= now();
    return now() - this._refusedAt < this._longestHold;
  }
}
