import { gsap } from 'gsap';
import { Observable } from './Observable.ts';

/** Marks, as its `data`, a tween or delayed call of the shell that goes on while games are left. */
export const OUTLIVES_GAMES = 'outlives games';

/** Notifies components whose effects were interrupted, so that they can reset themselves. */
export const onAllTweensStopped = new Observable();

/** Takes every tween and delayed call off the clock, but not those of the shell. */
export function stopAllTweens(): void {
  for (const child of gsap.globalTimeline.getChildren(false)) {
    // Not kill(), which would empty a tween that its owner keeps to play again.
    if (child.data !== OUTLIVES_GAMES) gsap.globalTimeline.remove(child);
  }
  onAllTweensStopped.notifyObservers();
}

/**
 * Stops all tweens of an object, or those of some properties, such as "x,alpha". `gsap.killTweensOf` would leave tweens
 * with keyframes running, and a tween that has lost all its properties before its first frame on the timeline for good.
 */
export function stopTweensOf(target: object | null, properties?: string): void {
  // Pooled objects are released many times a second, so only those are searched for that were ever tweened.
  if (!target || !(target as { _gsap?: object })._gsap) return;
  const stopped = properties?.split(',');
  for (const tween of gsap.getTweensOf(target)) {
    // GSAP leaves an empty "parent" in what `fromTo` makes.
    const tweened = Object.keys(tween.vars).filter((name) => tween.vars[name] !== undefined && name in target);
    const losesAll = !stopped || tweened.every((name) => stopped.includes(name));
    if (losesAll && tween.targets().length === 1) tween.kill();
    else tween.kill(target, properties);
  }
}
