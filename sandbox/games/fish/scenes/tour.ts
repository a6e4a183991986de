import type { RunningScene, Scene } from './Scene.ts';
import { script } from './script.ts';

type Stop = readonly [scene: Scene, seconds: number];

/** One scene after another, and from the start again. */
export const tour =
  (...stops: readonly Stop[]): Scene =>
  (table) => {
    let running: RunningScene | undefined;
    const visit = (at: number): void => {
      running?.stop();
      running = stops[at % stops.length]![0](table);
    };
    visit(0);
    const course = script(...stops.map(([, seconds], at) => [seconds, () => visit(at + 1)] as const));
    return {
      stop() {
        course.stop();
        running?.stop();
      },
    };
  };
