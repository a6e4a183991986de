import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { UpdateStatus } from '../platform/Platform.ts';
import { platform } from '../platform/Platform.ts';
import { updateBundle } from './updateBundle.ts';

const restart = vi.fn();
let report: (status: UpdateStatus, code: number) => void;

vi.mock('../platform/Platform.ts', () => ({ platform: { network: { type: 'wifi' }, device: {} } }));
vi.mock('../core/utilities/deviceLog.ts', () => ({ saveInfoDevice() {} }));

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('window', globalThis);
  restart.mockClear();
  Object.assign(platform, { update: { sync: (onStatus: typeof report) => (report = onStatus), restart } });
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
