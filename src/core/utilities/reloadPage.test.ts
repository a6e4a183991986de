import { afterEach, expect, test, vi } from 'vitest';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform } from '../../platform/Platform.ts';
import { fetchFile } from './fetchFile.ts';
import { reloadPage } from './reloadPage.ts';

const PIECE = new Uint8Array(1);

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a page that gets no answer stays, and is loaded anew as soon as it can be', async () => {
  vi.useFakeTimers();
  usePlatform({ network: { type: 'wifi' } } as unknown as Platform);
  const reload = vi.fn();
  vi.stubGlobal('location', { protocol: 'https:', href: 'https://example.org/', reload });
  // The page's server neither answers nor refuses, while the content server goes on sending a large file.
  vi.stubGlobal('fetch', async (address: string, { signal }: { signal: AbortSignal }) => {
    if (address === '/atlas') {
      return new Response(new ReadableStream({ start: (file) => void setInterval(() => file.enqueue(PIECE), 1000) }));
    }
    return new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('stopped'))));
  });
  void fetchFile('/atlas');
  void reloadPage();
  void reloadPage();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(reload).not.toHaveBeenCalled();

  vi.stubGlobal('fetch', async () => new Response());
  await vi.advanceTimersByTimeAsync(15_000);
  expect(reload).toHaveBeenCalledOnce();
});
