import { gsap } from 'gsap';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';

/** Something that is going to happen, and can be called off. */
export interface Delay {
  kill(): unknown;
}

/**
 * The base of every piece of a slot: `init` builds it once, and its end takes everything that it had running with it,
 * so that nothing of a game happens after the game has been left.
 */
export abstract class SlotCompo extends CompoBase {
  private readonly _running = new Set<gsap.core.Animation>();

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.build();
  }

  /** Makes the children. */
  protected abstract build(): void;

  /** Runs something later, unless this piece is gone by then. */
  protected after(seconds: number, call: () => void): Delay {
    const delay: gsap.core.Tween = gsap.delayedCall(seconds, () => {
      this._running.delete(delay);
      call();
    });
    return this.keep(delay);
  }

  /** Ends with this piece. Tweens of scene nodes need no keeping: they end with their node. */
  protected keep<A extends gsap.core.Animation>(animation: A): A {
    for (const old of this._running) if (!old.parent) this._running.delete(old);
    this._running.add(animation);
    return animation;
  }

  override dispose(): void {
    if (!this.destroyed) this.destroy();
  }

  /** Subclasses release here what isn't a child of theirs. */
  override destroy(): void {
    if (this.destroyed) return;
    super.dispose();
    for (const animation of this._running) animation.kill();
    this._running.clear();
    super.destroy({ children: true });
  }
}
