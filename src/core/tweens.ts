import { gsap } from 'gsap';
import type { Container } from 'pixi.js';

/** Kills a delayed call or a timeline together with the node that it is about. Tweens of the node don't need it. */
export function endWith<A extends gsap.core.Animation>(node: Container, animation: A): A {
  node.once('destroyed', () => void animation.kill());
  return animation;
}

/** The objects that each tween has lost. */
const losses = new WeakMap<gsap.core.Tween, Set<object>>();

/**
 * Stops all tweens of an object, or those of some properties, such as "x,alpha". `gsap.killTweensOf` does the first as
 * well, but with properties, or for each of several objects that move together, it leaves dead tweens on the timeline.
 */
export function stopTweensOf(target: object | null, properties?: string): void {
  // Pooled objects are released many times a second, so only those are searched for that were ever tweened.
  if (!target || !(target as { _gsap?: object })._gsap) return;
  const stopped = properties?.split(',');
  for (const tween of gsap.getTweensOf(target)) {
    // GSAP leaves an empty "parent" in what `fromTo` makes.
    const tweened = Object.keys(tween.vars).filter((name) => tween.vars[name] !== undefined && name in target);
    const lost = losses.get(tween) ?? new Set();
    if (!stopped || tweened.every((name) => stopped.includes(name))) losses.set(tween, lost.add(target));
    if (lost.size === tween.targets().length) tween.kill();
    else tween.kill(target, properties);
  }
}
