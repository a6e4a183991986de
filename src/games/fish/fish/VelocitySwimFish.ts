import { gsap } from 'gsap';

/** The controls that a tween and a lightweight swim have in common. */
export interface SwimControl {
  pause(): unknown;
  resume(): unknown;
  kill(): unknown;
  timeScale(): number;
  timeScale(factor: number): unknown;
}

/** Who swims. */
export interface Swimmer {
  /** How far it has come, from 0 to 1. */
  swimAt: number;
  onFishSwimUpdate(): void;
  onFishSwimComplete(): void;
}

const FOREVER = 1e7;

class Swim implements SwimControl {
  isOver = false;
  private _time: number;
  private _pace = 1;
  private _isPaused = false;

  constructor(
    private readonly _swimmer: Swimmer,
    private readonly _seconds: number,
    delay: number,
  ) {
    this._time = -delay;
  }

  pause(): void {
    this._isPaused = true;
  }
  resume(): void {
    this._isPaused = false;
  }
  kill(): void {
    this.isOver = true;
  }

  timeScale(): number;
  timeScale(factor: number): void;
  timeScale(factor?: number): number | void {
    if (factor === undefined) return this._pace;
    this._pace = factor;
  }

  step(elapsed: number): void {
    if (this._isPaused) return;
    this._time += elapsed * this._pace;
    if (this._time < 0) return;
    const swimmer = this._swimmer;
    swimmer.swimAt = this._time < this._seconds ? this._time / this._seconds : 1;
    swimmer.onFishSwimUpdate();
    if (swimmer.swimAt < 1 || this.isOver) return;
    this.isOver = true;
    swimmer.onFishSwimComplete();
  }
}

/** Moves all small fish of a room from one tween, since hundreds of tweens would cost more than the motion itself. */
export class VelocitySwimFish {
  private readonly _all: Swim[] = [];
  private _last = 0;
  private readonly _clock = gsap.to({}, { duration: FOREVER, onUpdate: () => this._step() });

  start(swimmer: Swimmer, seconds: number, delay = 0): SwimControl {
    const swim = new Swim(swimmer, seconds, delay);
    this._all.push(swim);
    return swim;
  }

  dispose(): void {
    this._clock.kill();
    this._all.length = 0;
  }

  private _step(): void {
    const all = this._all;
    const now = this._clock.time();
    const elapsed = now - this._last;
    this._last = now;
    // Iterates backwards, since a finished swim is replaced by the last one.
    for (let i = all.length - 1; i >= 0; i--) {
      const swim = all[i];
      if (swim && !swim.isOver) swim.step(elapsed);
      if (!swim?.isOver) continue;
      const last = all.pop()!;
      if (last !== swim) all[i] = last;
    }
  }
}
