import { gsap } from 'gsap';

export interface Timing {
  seconds: number;
  delay: number;
  ease: string;
}

interface Passenger {
  move: (done: number) => void;
  onArrive?: () => void;
}

/**
 * Moves that begin in the same frame with the same timing, made by one tween.
 * A settlement sends a thousand chips at once, and a tween for each would take most of the frame.
 */
export class SharedTween {
  /** By timing, the tweens that were made at `_boardingTime` and can still be joined. */
  private static readonly _boarding = new Map<string, SharedTween>();
  private static _boardingTime?: number;

  private readonly _passengers = new Map<object, Passenger>();
  private readonly _way = { done: 0 };
  private readonly _tween: gsap.core.Tween;

  static startingNow(timing: Timing): SharedTween {
    const now = gsap.globalTimeline.time();
    if (now !== SharedTween._boardingTime) SharedTween._boarding.clear();
    SharedTween._boardingTime = now;
    const key = `${timing.seconds} ${timing.delay} ${timing.ease}`;
    let shared = SharedTween._boarding.get(key);
    // An empty one has ended.
    if (!shared?._passengers.size) SharedTween._boarding.set(key, (shared = new SharedTween(timing)));
    return shared;
  }

  private constructor({ seconds, delay, ease }: Timing) {
    this._tween = gsap.to(this._way, {
      done: 1,
      duration: seconds,
      delay,
      ease,
      immediateRender: false,
      onUpdate: () => this._move(),
      onComplete: () => this._arrive(),
    });
  }

  /** `move` gets the part of the way that is done, up to 1. */
  join(passenger: object, move: Passenger['move'], onArrive?: () => void): void {
    this._passengers.set(passenger, { move, onArrive });
  }

  /** The passenger stays where it is, and its `onArrive` is never called. */
  leave(passenger: object): void {
    if (this._passengers.delete(passenger) && this._passengers.size === 0) this._tween.kill();
  }

  private _move(): void {
    for (const { move } of this._passengers.values()) move(this._way.done);
  }

  private _arrive(): void {
    for (const [passenger, { move, onArrive }] of this._passengers) {
      this._passengers.delete(passenger);
      move(1);
      onArrive?.();
    }
  }
}
