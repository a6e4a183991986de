import { gsap } from 'gsap';
import { vi } from 'vitest';

/** Helpers of all floors. What they start belongs to whoever has called them. */
const HELPERS = /\/src\/(core|ui|popups)\//;

const engine = { ...gsap };
/** The line of code that has started each animation. */
const makers = new WeakMap<object, string>();
/** That of the delayed call that is running. A timer starts its next tick from the one before. */
let caller: string | undefined;

const makerNow = (): string | undefined =>
  new Error().stack?.split('\n').find((line) => line.includes('/src/') && !HELPERS.test(line)) ?? caller;

/** Watches who starts animations, until the test ends. */
export function watchMakers(): void {
  for (const name of ['to', 'from', 'fromTo', 'timeline'] as const) {
    const make = engine[name] as (...args: unknown[]) => gsap.core.Animation;
    vi.spyOn(gsap, name).mockImplementation((...args: unknown[]) => note(make(...args), makerNow()) as never);
  }
  vi.spyOn(gsap, 'delayedCall').mockImplementation((seconds, call, ...more) => {
    const maker = makerNow();
    const run = (...args: unknown[]): void => {
      const before = caller;
      caller = maker;
      try {
        (call as (...args: unknown[]) => void)(...args);
      } finally {
        caller = before;
      }
    };
    return note(engine.delayedCall(seconds, run, ...more), maker);
  });
}

/** Where the games have started what is still on the clock. */
export const gameLeftovers = (): string[] =>
  gsap.globalTimeline
    .getChildren(false)
    .map((animation) => makers.get(animation) ?? '')
    .filter((maker) => maker.includes('/src/games/'));

function note<A extends gsap.core.Animation>(animation: A, maker = ''): A {
  makers.set(animation, maker);
  return animation;
}
