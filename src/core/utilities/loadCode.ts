import { whenOnline, whenWorthATry } from './whenOnline.ts';

/** How often each module has been asked for under another address in vain. */
const failures = new Map<string, number>();

/** Loads a part of the app's code, also when the network is lost meanwhile. */
export async function loadCode<T>(load: () => Promise<T>): Promise<T> {
  await whenOnline();
  return load().catch(async (error: unknown) => {
    await whenWorthATry();
    const [, address] = /dynamically imported module: (\S+)/.exec(String(error)) ?? [];
    return address ? loadAgain<T>(address) : load();
  });
}

/** Chromium never asks again for a module that it could not fetch, unless under another address. */
async function loadAgain<T>(address: string): Promise<T> {
  const failed = failures.get(address) ?? 0;
  try {
    return (await import(/* @vite-ignore */ `${address}?again=${failed}`)) as T;
  } catch (error) {
    failures.set(address, failed + 1);
    throw error;
  }
}
