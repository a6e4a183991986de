import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Timer } from '../../core/Timer.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations extends PlayTimeOperations {}
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** What a report of the time played says. */
    TimeToUpdateTimePlay?: number;
  }
}

type PlayTimeOperations = typeof playTime;

let played = 0;

const timer = new Timer(1000, 0, () => {
  if (!AppInfo.isPlaying) return;
  played++;
  if (played !== AppInfo.secondsToUpdate) return;
  played = 0;
  AppInfo.preLoader.requestController?.sendUpdatePlayTime(PreLoaderConfig.TimeToUpdateTimePlay ?? 0);
});

/** Tells a table's server now and then how long the player has been playing. */
export const playTime = {
  /** Seconds of play between two reports; 0 for none. */
  secondsToUpdate: 0,
  startTimerToUpdateTimePlay(): void {
    timer.Start();
  },
  stopTimerToUpdateTimePlay(): void {
    timer.Stop();
  },
};
