import { Timer } from './Timer.ts';

/** Whole seconds that run down to an end; there is always at least one. */
export class Countdown {
  private readonly _timer: Timer;

  constructor(
    /** At the start and after every second. */
    private readonly _onSecond: (secondsLeft: number) => void,
    onEnd: () => void,
  ) {
    this._timer = new Timer(1000, 1, () => _onSecond(this._timer.counter - this._timer.counterPass), onEnd);
  }

  get isRunning(): boolean {
    return this._timer.running;
  }

  /** A running countdown begins anew. */
  start(seconds: number): void {
    this._timer.counter = Math.max(Math.round(seconds) || 0, 1);
    this._timer.Start(true);
    this._onSecond(this._timer.counter);
  }

  stop(): void {
    this._timer.Stop();
  }
}
