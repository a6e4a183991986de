import type { RunningScene } from './Scene.ts';

/** Seconds after the last action. */
export type Cue = readonly [seconds: number, action: () => void];

/** One thing after another, and from the start again. */
export function script(...cues: readonly Cue[]): RunningScene {
  let timer: NodeJS.Timeout;
  const wait = (at: number): void => {
    const [seconds, action] = cues[at]!;
    timer = setTimeout(() => {
      action();
      wait((at + 1) % cues.length);
    }, seconds * 1000);
    timer.unref();
  };
  wait(0);
  return { stop: () => clearTimeout(timer) };
}
