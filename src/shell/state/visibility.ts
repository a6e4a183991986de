import { gsap } from 'gsap';
import { AppInfo } from '../../core/AppInfo.ts';
import { platform } from '../../platform/Platform.ts';
import { stage } from '../../ui/stage.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations extends VisibilityOperations {}
}

type VisibilityOperations = typeof visibility;

/** Browsers give hidden pages no animation frames, so a timer drives the clock meanwhile. */
const HIDDEN_BEAT = 100;
/** The first frames after the return are slow and must not count. */
const SETTLE = 300;

let beats = 0;
let returning = 0;

export const visibility = {
  checkVisibilityTab: (): boolean => !document.hidden,
  addCallBackWhenVisibilityChange(callback?: () => void): void {
    if (callback) document.addEventListener('visibilitychange', callback);
  },
};

/** Keeps tweens and timers running while the page is hidden, and tells games by `visibility`. */
export function watchVisibility(): void {
  visibility.addCallBackWhenVisibilityChange(() => {
    window.clearTimeout(returning);
    // Whoever leaves an app on a phone doesn't want to hear it any longer.
    if (stage.isMobilePage) platform.media.rest(document.hidden);
    if (document.hidden) {
      AppInfo.visibility = false;
      beats ||= window.setInterval(() => gsap.ticker.tick(), HIDDEN_BEAT);
      return;
    }
    returning = window.setTimeout(() => {
      window.clearInterval(beats);
      beats = 0;
      AppInfo.visibility = true;
    }, SETTLE);
  });
}
