import { platform } from '../../platform/Platform.ts';

/** Milliseconds after which a phone has surely noticed that it has no network. Requests fail before that. */
const NOTICED = 500;

let waiting: Promise<void> | undefined;

/** At once, or as soon as the phone has a network again. */
export function whenOnline(): Promise<void> {
  const { network } = platform;
  if (network.type !== 'none') return Promise.resolve();
  waiting ??= new Promise((resolve) => {
    const stop = network.onOnline(() => {
      stop();
      waiting = undefined;
      resolve();
    });
  });
  return waiting;
}

/** When a failed request is worth another try. */
export async function whenWorthATry(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, NOTICED));
  await whenOnline();
}

/** Asks once more after a failure. Most are a lost network, and the screens ask only once. */
export const askTwice = <T>(ask: () => Promise<T>): Promise<T> => ask().catch(() => whenWorthATry().then(ask));
