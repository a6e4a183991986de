import { platform } from '../../platform/Platform.ts';

/** At once, or as soon as the phone has a network again. */
export function whenOnline(): Promise<void> {
  const { network } = platform;
  if (network.type !== 'none') return Promise.resolve();
  return new Promise((resolve) => {
    const stop = network.onOnline(() => {
      stop();
      resolve();
    });
  });
}
