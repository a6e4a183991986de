import { expect, test, vi } from 'vitest';
import { fetchFile } from '../../platform/fetchFile.ts';
import { loadCode, lostCode } from './loadCode.ts';

test('code whose download broke off again and again can still be had, and is the same from then on', async () => {
  vi.stubGlobal('failures', 2);
  const address = 'data:text/javascript,if(failures-->0)throw(Error());export{}//';
  const load = (): Promise<object> =>
    Promise.reject(new TypeError(`Failed to fetch dynamically imported module: ${address}`));
  const tell = vi.spyOn(lostCode, 'tell');
  await expect(loadCode(load)).rejects.toThrow();
  expect(tell).toHaveBeenCalledExactlyOnceWith(address);
  const code = await loadCode(load);
  expect(await loadCode(load)).toBe(code);
});

test('code whose styles are gone counts as lost', async () => {
  const error = new Error('Unable to preload CSS for /assets/dialogs-1.css');
  const tell = vi.spyOn(lostCode, 'tell').mockClear();
  await expect(loadCode(() => Promise.reject(error))).rejects.toThrow();
  expect(tell).toHaveBeenCalledExactlyOnceWith(String(error));
});

test('code on a dead connection counts as lost', async () => {
  vi.useFakeTimers();
  const tell = vi.spyOn(lostCode, 'tell').mockClear();
  const lost = expect(loadCode(() => new Promise(() => {}))).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(60_000);
  await lost;
  expect(tell).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test('code may take minutes while other files keep coming', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', () => Promise.resolve(new Response('a picture')));
  const pictures = setInterval(() => void fetchFile('/picture.webp'), 10_000);
  const code = loadCode(() => new Promise((resolve) => setTimeout(() => resolve('code'), 120_000)));
  const arrived = expect(code).resolves.toBe('code');
  await vi.advanceTimersByTimeAsync(120_000);
  await arrived;
  clearInterval(pictures);
  vi.useRealTimers();
});
