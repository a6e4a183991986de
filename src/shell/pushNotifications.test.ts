import { expect, test, vi } from 'vitest';
import { CryptoHelper } from '../core/CryptoHelper.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { usePlatform } from '../platform/Platform.ts';
import type { Platform } from '../platform/Platform.ts';
import { ClientWebHelper } from '../portal/ClientWebHelper.ts';
import { reportPush, startPush } from './pushNotifications.ts';

Object.assign(PreLoaderConfig, {
  OneSignalAppId: CryptoHelper.AESEncrypt('id', 'phrase'),
  SROneSignalAppId: 'phrase',
});

test('the push service gets the decrypted id, and its failure does not stop the start', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const start = vi.fn(() => {
    throw new TypeError('initialize is not a function');
  });
  usePlatform({ push: { start } } as unknown as Platform);
  expect(startPush).not.toThrow();
  expect(start).toHaveBeenCalledWith('id', expect.any(Function));
});

test('the portal learns the push id of a phone that has had it since an earlier start', async () => {
  const save = vi.spyOn(ClientWebHelper, 'OneSignalSave').mockReturnValue();
  const state = { permission: {}, subscription: { userId: 'push-7' }, email: {} };
  usePlatform({ push: { start() {}, state: () => Promise.resolve(state) } } as unknown as Platform);
  startPush();
  expect(save).not.toHaveBeenCalled();
  reportPush();
  await vi.waitFor(() => expect(save).toHaveBeenCalledOnce());
  expect(save.mock.calls[0]![0]).toMatchObject({ SubscriptionUserID: 'push-7' });
});
