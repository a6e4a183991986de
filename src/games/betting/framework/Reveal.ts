import { gsap } from 'gsap';

/**
 * Holds every timed step of showing a round's result, so that a new round, a snapshot or leaving can end them all.
 * A step that ran on could otherwise collect or pay the chips of the next round.
 */
export class Reveal {
  /** From `begin` until the round is cleared. */
  hasBegun = false;
  private readonly _animations = new Set<gsap.core.Animation>();
  private readonly _owed = new Set<() => void>();

  begin(): void {
    this.hasBegun = true;
  }

  after(seconds: number, step: () => void): void {
    this.keep(gsap.delayedCall(seconds, step));
  }

  keep<A extends gsap.core.Animation>(animation: A): A {
    this._animations.add(animation);
    return animation;
  }

  /**
   * For a step that must happen even when the reveal is cut short, such as writing the history.
   * It runs exactly once: when the returned function is called, or else in `cancel`.
   */
  owe(step: () => void): () => void {
    const settle = (): void => {
      if (this._owed.delete(settle)) step();
    };
    this._owed.add(settle);
    return settle;
  }

  cancel(): void {
    for (const animation of this._animations) animation.kill();
    this._animations.clear();
    for (const settle of this._owed) settle();
    this.hasBegun = false;
  }
}
