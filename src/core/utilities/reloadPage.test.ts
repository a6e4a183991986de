import { afterEach, expect, test, vi } from 'vitest';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform } from '../../platform/Platform.ts';
import { reloadPage } from './reloadPage.ts';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a page that gets no answer stays, and is loaded anew as soon as it can be', async () => {
  vi.useFakeTimers();
  usePlatform({ network: { type: 'wifi' } } as unknown as Platform);
  const reload = vi.fn();
  vi.stubGlobal('location', { protocol: 'https:', href: 'https://example.org/', reload });
  // The line is dead: the request neither comes back nor fails by itself.
  vi.stubGlobal('fetch', (_address: string, { signal }: { signal: AbortSignal }) => {
    return new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('stopped'))));
  });
  void reloadPage();
  void reloadPage();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(reload).not.toHaveBeenCalled();

  vi.stubGlobal('fetch', async () => new Response());
  await vi.advanceTimersByTimeAsync(15_000);
  expect(reload).toHaveBeenCalledOnce();
});
