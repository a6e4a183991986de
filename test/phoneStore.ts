import { vi } from 'vitest';
import { OPEN } from '../sandbox/phone/page/Service.ts';
import { openStore } from '../sandbox/phone/page/store.ts';
import type { PhoneStore, Shop } from '../sandbox/phone/page/store.ts';

/** Milliseconds until the phone's own half of a plugin answers. */
const LATENCY = 20;

export function keepOnPhone(name: 'localStorage' | 'sessionStorage'): Map<string, string> {
  const kept = new Map<string, string>();
  vi.stubGlobal(name, {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => void kept.set(key, value),
  });
  return kept;
}

type Answer = (value: unknown) => void;

/** Gives a test's page the phone's store: the purchase plugin's own script, and behind it the simulated store. */
export async function openPhoneStore(platformId: string, shop: Shop): Promise<PhoneStore> {
  // The plugin goes on with an earlier store, and with Cordova it would wait a moment.
  for (const name of ['CdvPurchase', 'cordova']) vi.stubGlobal(name, undefined);
  vi.stubGlobal('window', globalThis);
  // @ts-expect-error It is a script, without exports.
  await import('cordova-plugin-purchase');
  const store = openStore(platformId === 'ios', shop);
  const exec = (onSuccess: Answer, onFailure: Answer, _name: string, action: string, values: unknown[]): void => {
    const answer = async (): Promise<void> => {
      try {
        const last = await store.service(action, values, onSuccess);
        if (last !== OPEN) onSuccess(last);
      } catch (error) {
        onFailure((error as Error).message);
      }
    };
    setTimeout(() => void answer(), LATENCY);
  };
  vi.stubGlobal('cordova', { platformId, exec });
  return store;
}
