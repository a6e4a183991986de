import { platform } from '../../platform/Platform.ts';
import { pause } from '../../platform/pause.ts';

/** Milliseconds after which a phone has surely noticed that it has no network. Requests fail before that. */
const NOTICED = 500;

let waiting: Promise<void> | undefined;

export const hasNetwork = (): boolean => platform.network.type !== 'none';

/** At once, or as soon as the phone has a network again. */
export function whenOnline(): Promise<void> {
  if (hasNetwork()) return Promise.resolve();
  waiting ??= new Promise((resolve) => {
    const stop = platform.network.onOnline(() => {
      stop();
      waiting = undefined;
      resolve();
    });
  });
  return waiting;
}

/** When a failed request is worth another try. */
export async function whenWorthATry(): Promise<void> {
  await pause(NOTICED);
  await whenOnline();
}

/** Asks once more after a failure. Most are a lost network, and the screens ask only once. */
export const askTwice = <T>(ask: () => Promise<T>): Promise<T> => ask().catch(() => whenWorthATry().then(ask));
