import { gsap } from 'gsap';
import { sinceFrame } from '../clock.ts';

/** Ticks in seconds on the clock of the tween engine and tells how long it has run. */
export class TimerNew {
  /** Seconds up to the tick before, as `onUpdate` gets them. */
  currentTimePlay = 0;

  private _tween?: gsap.core.Tween;

  constructor(
    private _delay = 1,
    /** Ticks before the last one, which completes the timer; -1 for an endless timer. */
    private _repeat = -1,
    public onUpdate?: (seconds: number) => void,
    public onComplete?: () => void,
  ) {}

  get running(): boolean {
    return Boolean(this._tween?.parent);
  }

  isStarted(): boolean {
    return this.running;
  }

  get repeat(): number {
    return this._repeat;
  }

  set repeat(count: number) {
    if (count === this._repeat) return;
    this._repeat = count;
    if (this.running) this._play();
  }

  get delay(): number {
    return this._delay;
  }

  set delay(seconds: number) {
    if (seconds === this._delay) return;
    this._delay = seconds;
    if (this.running) this._play();
  }

  get restRepeat(): number {
    return this._repeat - Math.floor(this._tween?.totalTime() ?? 0);
  }

  Start(): void {
    if (this.running) return;
    this.currentTimePlay = 0;
    this._play();
  }

  Stop(): void {
    this._tween?.kill();
  }

  reset(): void {
    this.Stop();
    this.Start();
  }

  dispose(): void {
    this.Stop();
    this.onUpdate = this.onComplete = undefined;
  }

  private _play(): void {
    this._tween?.kill();
    const before = this.currentTimePlay;
    const tween = gsap.to(
      {},
      {
        delay: sinceFrame(),
        duration: this._delay,
        repeat: this._repeat,
        onRepeat: () => {
          // Several cycles may have passed since the last frame.
          const cycles = tween.iteration() - 1;
          this.currentTimePlay = before + cycles * this._delay;
          this.onUpdate?.(this.currentTimePlay - this._delay);
        },
        onComplete: () => this.onComplete?.(),
      },
    );
    this._tween = tween;
  }
}
