import { expect, test, vi } from 'vitest';
import { CryptoHelper } from '../core/CryptoHelper.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { usePlatform } from '../platform/Platform.ts';
import type { Platform } from '../platform/Platform.ts';
import { startPush } from './pushNotifications.ts';

test('the push service gets the decrypted id, and its failure does not stop the start', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const start = vi.fn(() => {
    throw new TypeError('initialize is not a function');
  });
  usePlatform({ push: { start } } as unknown as Platform);
  Object.assign(PreLoaderConfig, {
    OneSignalAppId: CryptoHelper.AESEncrypt('id', 'phrase'),
    SROneSignalAppId: 'phrase',
  });
  expect(startPush).not.toThrow();
  expect(start).toHaveBeenCalledWith('id', expect.any(Function));
});
