import type { DecodedPlayer } from './DecodedPlayer.ts';

/** Milliseconds until a new context runs for sure. */
const STARTED = 500;

/**
 * The way out for decoded sounds. iOS shuts it for a call, a pulled plug or another app, and some versions then never let
 * the same context sound again, though it says that it runs. So the next tap replaces one that stands still.
 */
export class Loudspeaker {
  readonly players = new Set<DecodedPlayer>();
  /** None while the app is silent: an open one costs power. */
  context: AudioContext | undefined;
  private _lookedAt = 0;
  /** What the context's clock showed then. */
  private _clock = 0;

  constructor() {
    // In these a page may begin to sound. One tap sends both.
    for (const tap of ['touchend', 'click']) addEventListener(tap, this._onTap, true);
  }

  set isSilent(silent: boolean) {
    if (silent) this._close();
    else if (!this.context) this._open();
  }

  private _open(): void {
    this._close();
    this.context = new AudioContext();
    this._look(0);
    this._resume();
    this._wakePlayers();
  }

  private _close(): void {
    void this.context?.close().catch(() => undefined);
    this.context = undefined;
  }

  /** Outside a tap this may fail, or never settle. */
  private _resume(): void {
    void this.context?.resume().catch(() => undefined);
  }

  private readonly _onTap = (): void => {
    if (!this.context) return;
    const { state, currentTime } = this.context;
    if (performance.now() - this._lookedAt < STARTED) {
      this._resume();
    } else if (state === 'running' && currentTime !== this._clock) {
      this._look(currentTime);
      this._wakePlayers();
    } else {
      this._open();
    }
  };

  private _look(clock: number): void {
    this._clock = clock;
    this._lookedAt = performance.now();
  }

  private _wakePlayers(): void {
    for (const player of this.players) player.wake();
  }
}
