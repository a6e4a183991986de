import { gsap } from 'gsap';
import { BuiltCompo } from '../../ui/widgets/BuiltCompo.ts';

/** A scheduled call that can be cancelled. */
export interface Delay {
  kill(): unknown;
}

/**
 * The base of a game's components. `init` builds it once, and destroying it stops all that it had running,
 * so that nothing of a game happens after the game has been left.
 */
export abstract class GameCompo extends BuiltCompo {
  private readonly _running = new Set<gsap.core.Animation>();

  protected abstract override build(): void;

  /** Runs `call` later, unless this component has been destroyed by then. */
  protected after(seconds: number, call: () => void): Delay {
    const delay: gsap.core.Tween = gsap.delayedCall(seconds, () => {
      this._running.delete(delay);
      call();
    });
    return this.keep(delay);
  }

  /** Kills the animation together with this component. Tweens of scene nodes don't need it: they end with their node. */
  protected keep<A extends gsap.core.Animation>(animation: A): A {
    for (const old of this._running) if (!old.parent) this._running.delete(old);
    this._running.add(animation);
    return animation;
  }

  override dispose(): void {
    if (!this.destroyed) this.destroy();
  }

  /** Subclasses release here whatever is not one of their children. */
  override destroy(): void {
    if (this.destroyed) return;
    super.dispose();
    for (const animation of this._running) animation.kill();
    this._running.clear();
    super.destroy({ children: true });
  }
}
