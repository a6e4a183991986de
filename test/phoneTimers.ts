type Side = 'phone' | 'server';

/** Whose code runs. */
let side: Side = 'phone';
let isAsleep = false;
/** The phone's timers that were due while it stood still, oldest first. */
let due = new Map<unknown, () => void>();

function on<T>(whose: Side, run: () => T): T {
  const before = side;
  side = whose;
  try {
    return run();
  } finally {
    side = before;
  }
}

/** Timers that are started meanwhile go on while the phone stands still. */
export const onServer = <T>(run: () => T): T => on('server', run);
/** For what arrives at the phone. */
export const onPhone = <T>(run: () => T): T => on('phone', run);
/** For a message. A phone that stands still reads it later. */
export function readOnPhone(read: () => void): void {
  if (isAsleep) due.set(read, () => onPhone(read));
  else onPhone(read);
}

/** Phone and servers share a test's simulated timers. From now on the phone's can stand still. */
export function takePhoneTimers(): void {
  isAsleep = false;
  due = new Map();
  const { setTimeout, setInterval, clearTimeout, clearInterval } = globalThis;
  const take =
    (start: (run: () => void, time?: number) => unknown) =>
    (handler: (...values: unknown[]) => void, time?: number, ...values: unknown[]): unknown => {
      const owner = side;
      const run = (): void => on(owner, () => handler(...values));
      const timer = start(() => (isAsleep && owner === 'phone' ? due.set(timer, run) : run()), time);
      return timer;
    };
  const drop =
    (clear: (timer: never) => void) =>
    (timer: unknown): void => {
      due.delete(timer);
      clear(timer as never);
    };
  // The simulated timers know by their own marks what to restore.
  Object.assign(globalThis, {
    setTimeout: Object.assign(take(setTimeout), setTimeout),
    setInterval: Object.assign(take(setInterval), setInterval),
    clearTimeout: Object.assign(drop(clearTimeout), clearTimeout),
    clearInterval: Object.assign(drop(clearInterval), clearInterval),
  });
}

/** The phone does nothing while `pass` runs; then comes all that was due, with `turn` for the promises in between. */
export async function standStill(pass: () => Promise<void>, turn: () => Promise<void>): Promise<void> {
  isAsleep = true;
  await pass();
  isAsleep = false;
  for (const [timer, run] of due) {
    due.delete(timer);
    run();
    await turn();
  }
}
