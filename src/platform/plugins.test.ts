import { expect, test, vi } from 'vitest';
import { CordovaPush } from './CordovaPush.ts';
import { CordovaStore } from './CordovaStore.ts';

test('plugins of a version with other calls count as absent', () => {
  vi.stubGlobal('window', { store: {}, CdvPurchase: { store: {} }, plugins: { OneSignal: { startInit() {} } } });
  expect([CordovaStore.find(), CordovaPush.find()]).toEqual([undefined, undefined]);
  vi.unstubAllGlobals();
});
