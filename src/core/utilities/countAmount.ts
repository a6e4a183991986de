import { gsap } from 'gsap';

interface Count {
  from: number;
  to: number;
  seconds: number;
  ease?: string;
  /** Seconds between two figures. */
  pace?: number;
}

const counts = new WeakMap<object, gsap.core.Tween>();

/**
 * Counts from one amount to another. Each new figure of a text is painted and sent to the graphics card, which is too
 * costly for every frame, so `show` gets only some of them, and the last one exactly. The count ends with its owner, or
 * when the owner's next one begins.
 */
export function countAmount(
  owner: object,
  { from, to, seconds, ease = 'none', pace = 0.04 }: Count,
  show: (amount: number) => void,
  onEnd?: () => void,
): gsap.core.Tween {
  counts.get(owner)?.kill();
  let next = 0;
  const count = gsap.to(owner, {
    duration: seconds,
    ease,
    onUpdate(this: gsap.core.Tween) {
      if (this.time() < next) return;
      next = this.time() + pace;
      show(from + (to - from) * this.ratio);
    },
    onComplete() {
      show(to);
      onEnd?.();
    },
  });
  counts.set(owner, count);
  return count;
}
