import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { UpdateStatus } from '../platform/Platform.ts';
import { platform } from '../platform/Platform.ts';
import * as reloading from '../core/utilities/reloadPage.ts';
import { updateBundle } from './updateBundle.ts';

const restart = vi.fn();
let report: (status: UpdateStatus, code: number) => void;
let receive: (received: number, total: number) => void;

vi.mock('../platform/Platform.ts', () => ({ platform: { network: { type: 'wifi' }, device: {} } }));
vi.mock('../core/utilities/deviceLog.ts', () => ({ saveInfoDevice() {} }));

const sync = (onStatus: typeof report, onProgress: typeof receive): void => {
  [report, receive] = [onStatus, onProgress];
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('window', globalThis);
  restart.mockClear();
  Object.assign(platform, { update: { sync, restart } });
});

afterEach(() => vi.useRealTimers());

test('an update restarts the app while it starts, but not once it may be in a game', async () => {
  const inTime = updateBundle();
  report('installed', 1);
  await inTime;
  expect(restart).toHaveBeenCalledOnce();

  const late = updateBundle();
  await vi.advanceTimersByTimeAsync(30_000);
  await late;
  report('installed', 1);
  expect(restart).toHaveBeenCalledOnce();
});

test.each([
  ['km', 'កំពុងពិនិត្យ'],
  ['en', 'Checking'],
])('a new version tells in the chosen language (%s) that it comes, and how much of it is there', (language, text) => {
  const line = { textContent: '' };
  const box = { style: { display: 'none' }, querySelector: () => line };
  const bar = { style: { clipPath: '' } };
  const seen: string[] = [];
  const look = (): void => void seen.push(`${box.style.display} ${bar.style.clipPath}`);
  vi.stubGlobal('document', { cookie: `lang=${language}`, getElementById: () => box, querySelector: () => bar });
  void updateBundle();
  look();
  report('downloading', 1);
  look();
  for (const received of [25, 100]) {
    receive(received, 100);
    look();
  }
  expect(seen).toEqual(['none ', 'flex inset(0 100% 0 0)', 'flex inset(0 75% 0 0)', 'flex inset(0 0% 0 0)']);
  expect(line.textContent).toContain(text);
});

test('without a network the player is told so, and the app begins anew with the next one', async () => {
  const reload = vi.spyOn(reloading, 'reloadPage').mockResolvedValue(undefined as never);
  let comeBack = (): void => {};
  const tell = vi.fn();
  const network = { type: 'none', onOnline: (callback: () => void) => (comeBack = callback) };
  Object.assign(platform, { network, alert: tell });
  const isStarted = vi.fn();
  void updateBundle().then(isStarted);
  await vi.advanceTimersByTimeAsync(60_000);
  expect([tell.mock.calls.length, reload.mock.calls.length, isStarted.mock.calls.length]).toEqual([1, 0, 0]);
  comeBack();
  expect(reload).toHaveBeenCalledOnce();
});
