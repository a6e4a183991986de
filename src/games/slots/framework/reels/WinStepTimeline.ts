import { gsap } from 'gsap';

/** The steps in which wins are shown, one after another and then from the beginning. */
export class WinStepTimeline {
  /** Exists only while there are steps, because a paused timeline is never collected. */
  private _timeline?: gsap.core.Timeline | undefined;

  /** `at` counts from the start of the steps, in seconds. */
  add(at: number, step: () => void): void {
    this._timeline ??= gsap.timeline({ paused: true });
    this._timeline.call(step, undefined, at);
  }

  /** Adds a step at the end of each round, if there are any others. */
  addLast(step: () => void): void {
    this._timeline?.call(step, undefined, this.seconds);
  }

  /** How long one round takes, without the pause after it. */
  get seconds(): number {
    return this._timeline?.duration() ?? 0;
  }

  /** With a pause, the steps loop endlessly. */
  play(pause?: number): void {
    if (pause !== undefined) this._timeline?.repeat(-1).repeatDelay(pause);
    this._timeline?.restart();
  }

  pause(): void {
    this._timeline?.pause();
  }

  resume(): void {
    this._timeline?.resume();
  }

  /** Removes all steps, also those still to come. */
  clear(): void {
    this._timeline?.kill();
    this._timeline = undefined;
  }
}
