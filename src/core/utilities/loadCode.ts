import { whenOnline } from './whenOnline.ts';

/** Loads a part of the app's code, also when the network is lost meanwhile. */
export async function loadCode<T>(load: () => Promise<T>): Promise<T> {
  await whenOnline();
  return load().catch(async (error: unknown) => {
    await whenOnline();
    // Chromium never asks again for a module that it could not fetch, unless under another address.
    const [, address] = /dynamically imported module: (\S+)/.exec(String(error)) ?? [];
    return address ? ((await import(/* @vite-ignore */ `${address}?again`)) as T) : load();
  });
}
