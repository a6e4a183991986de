import { whenOnline, whenWorthATry } from './whenOnline.ts';

const TRIES = 3;

/** The modules that broke off, and how often each has been asked for under another address in vain. */
const failures = new Map<string, number>();

/** `tell` hears of a module that this page couldn't get, by its address or by the error that names it. */
export const lostCode = { tell: (_module: string): void => {} };

/** Loads a part of the app's code, also when the network is lost meanwhile. */
export async function loadCode<T>(load: () => Promise<T>): Promise<T> {
  let address: string | undefined;
  for (let tries = 1; ; tries++) {
    await whenOnline();
    try {
      return await (address ? loadAgain<T>(address) : load());
    } catch (error) {
      if (tries === TRIES) {
        // Its styles may be gone as well, and they are asked for first.
        lostCode.tell(address ?? String(error));
        throw error;
      }
      const wasAsked = address !== undefined;
      address ??= /dynamically imported module: (\S+)/.exec(String(error))?.[1];
      // Nothing was sent for a module that broke off earlier.
      if (wasAsked || !address || !failures.has(address)) await whenWorthATry();
    }
  }
}

/** Chromium never asks again for a module that it could not fetch, unless under another address. */
async function loadAgain<T>(address: string): Promise<T> {
  const failed = failures.get(address) ?? 0;
  failures.set(address, failed);
  try {
    return (await import(/* @vite-ignore */ `${address}?again=${failed}`)) as T;
  } catch (error) {
    failures.set(address, failed + 1);
    throw error;
  }
}
