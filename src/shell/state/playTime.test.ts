import { gsap } from 'gsap';
import { afterEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { playTime } from './playTime.ts';

afterEach(() => playTime.stopTimerToUpdateTimePlay());

test('only the seconds of a running match count towards a report', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const sendUpdatePlayTime = vi.fn();
  PreLoaderConfig.TimeToUpdateTimePlay = 3;
  Object.assign(AppInfo, { preLoader: { requestController: { sendUpdatePlayTime } }, secondsToUpdate: 2 });
  let now = gsap.ticker.time;
  const pass = (seconds: number): void => {
    for (let i = 0; i < seconds; i++) gsap.updateRoot((now += 1.01));
  };
  gsap.updateRoot(now);
  playTime.startTimerToUpdateTimePlay();
  pass(5);
  expect(sendUpdatePlayTime).not.toHaveBeenCalled();
  AppInfo.isPlaying = true;
  pass(5);
  expect(sendUpdatePlayTime.mock.calls).toEqual([[3], [3]]);
});
