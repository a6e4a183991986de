import type { RunningScene } from './Scene.ts';

/** Seconds after the last action. The last cue of a scene may only wait. */
export type Cue = readonly [seconds: number, action?: () => void];

/** Something that takes its time. */
export interface Show<Stage> {
  seconds: number;
  start: (stage: Stage) => void;
}

/** One thing after another, and from the start again. */
export function script(...cues: readonly Cue[]): RunningScene {
  let timer: NodeJS.Timeout;
  const wait = (at: number): void => {
    const [seconds, action] = cues[at]!;
    timer = setTimeout(() => {
      action?.();
      wait((at + 1) % cues.length);
    }, seconds * 1000);
    timer.unref();
  };
  wait(0);
  return { stop: () => clearTimeout(timer) };
}

/** One show after another, with a pause before each. */
export const inTurn = <Stage>(stage: Stage, pause: number, shows: readonly Show<Stage>[]): RunningScene =>
  script(...shows.flatMap(({ seconds, start }): Cue[] => [[pause, () => start(stage)], [seconds]]));
