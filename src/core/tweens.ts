import { gsap } from 'gsap';
import { Observable } from './Observable.ts';

/** Marks, as its `data`, a tween or delayed call of the shell that goes on while games are left. */
export const OUTLIVES_GAMES = 'outlives games';

/** For whatever was half-way through an effect and must now get back into order. */
export const onAllTweensStopped = new Observable();

/** Takes every tween and delayed call off the clock, but not those of the shell. */
export function stopAllTweens(): void {
  for (const child of gsap.globalTimeline.getChildren(false)) {
    // Not kill(), which would empty a tween that its owner keeps to play again.
    if (child.data !== OUTLIVES_GAMES) gsap.globalTimeline.remove(child);
  }
  onAllTweensStopped.notifyObservers();
}
