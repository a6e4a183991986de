import { gsap } from 'gsap';
import { onTestFinished } from 'vitest';

/** Helpers of all floors. What they start belongs to whoever has called them. */
const HELPERS = /\/src\/(core|ui|popups)\//;

const engine = { ...gsap };
/** The function that has started each animation. */
const makers = new WeakMap<object, string>();
/** That of the delayed call that is running. A timer starts its next tick from the one before. */
let caller: string | undefined;

/** Reads no source maps, which would take longer than to play. */
function makerNow(): string | undefined {
  const format: unknown = Reflect.get(Error, 'prepareStackTrace');
  Error.prepareStackTrace = (_error, calls) =>
    calls.find((call) => {
      const file = call.getFileName();
      return file?.includes('/src/') && !HELPERS.test(file);
    });
  const call = new Error().stack as unknown as NodeJS.CallSite | undefined;
  Reflect.set(Error, 'prepareStackTrace', format);
  return call ? `${call.getFileName()} ${call.getFunctionName()}` : caller;
}

/** Watches who starts animations, until the test ends. */
export function watchMakers(): void {
  const watched = (['to', 'from', 'fromTo', 'timeline'] as const).map((name) => {
    const make = engine[name] as (...args: unknown[]) => gsap.core.Animation;
    return [name, (...args: unknown[]) => note(make(...args), makerNow())];
  });
  const delayedCall: typeof gsap.delayedCall = (seconds, call, ...more) => {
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
  };
  // Spies would keep a record of all of them.
  Object.assign(gsap, Object.fromEntries(watched), { delayedCall });
  onTestFinished(() => void Object.assign(gsap, engine));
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
