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
 * Stops the tweens of these properties. A tween that loses all its properties before its first frame would otherwise
 * never leave the timeline.
 */
export function stopTweensOf(target: object, properties: string): void {
  const stopped = properties.split(',');
  for (const tween of gsap.getTweensOf(target)) {
    const moved = Object.keys(tween.vars).filter((name) => name in target);
    const isAlone = tween.targets().length === 1;
    if (isAlone && moved.every((name) => stopped.includes(name))) tween.kill();
    else tween.kill(target, properties);
  }
}
