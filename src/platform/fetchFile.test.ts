import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchFile } from './fetchFile.ts';

const MINUTE = 60_000;

/** Sends one letter every `pause` milliseconds. */
function serve(letters: string, pause: number): void {
  vi.stubGlobal('fetch', async (_address: string, { signal }: RequestInit) => {
    const body = new ReadableStream<Uint8Array>({
      async start(stream) {
        signal?.addEventListener('abort', () => stream.error(new Error('given up')));
        for (const letter of letters) {
          await new Promise((resolve) => setTimeout(resolve, pause));
          if (signal?.aborted) return;
          stream.enqueue(new TextEncoder().encode(letter));
        }
        stream.close();
      },
    });
    return new Response(body, { status: 203 });
  });
}

beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a silent server is given up', async () => {
  serve('never', 10 * MINUTE);
  const loading = fetchFile('/atlas', MINUTE);
  const refused = expect(loading).rejects.toThrow('given up');
  await vi.advanceTimersByTimeAsync(1.1 * MINUTE);
  await refused;
});

test('a file may take minutes while it keeps coming', async () => {
  serve('slow', 0.9 * MINUTE);
  const loading = fetchFile('/atlas', MINUTE);
  await vi.advanceTimersByTimeAsync(4 * MINUTE);
  const reply = await loading;
  expect([reply.status, await reply.text()]).toEqual([203, 'slow']);
});

test('a file whose turn comes late is not given up while others arrive', async () => {
  serve('others', 0.9 * MINUTE);
  const first = fetchFile('/first', MINUTE);
  serve('z', 3 * MINUTE);
  const last = fetchFile('/last', MINUTE);
  await vi.advanceTimersByTimeAsync(6 * MINUTE);
  expect(await Promise.all([first, last].map(async (reply) => (await reply).text()))).toEqual(['others', 'z']);
});

test('a file is the one that the server has now, also where the browser still keeps an older one', async () => {
  const asksServer = ['no-cache', 'no-store', 'reload'];
  vi.stubGlobal('fetch', async (_address: string, { cache = 'default' }: RequestInit) => {
    return new Response(asksServer.includes(cache) ? 'new' : 'old');
  });
  expect(await (await fetchFile('/AtlasLobby.webp', MINUTE)).text()).toBe('new');
});
