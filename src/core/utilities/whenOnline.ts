import { platform } from '../../platform/Platform.ts';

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
