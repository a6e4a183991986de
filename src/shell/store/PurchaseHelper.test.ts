import { expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import { PurchaseHelper } from './PurchaseHelper.ts';

test('the lobby asks for the packages until it has them, one question at a time', () => {
  const store = { register: vi.fn(), when: vi.fn(), refresh: vi.fn() };
  usePlatform({ store } as unknown as Platform);
  AppInfo.preLoader = {} as PreLoaderPort;
  const ask = vi.spyOn(ClientInstantHelper, 'GetProductIapInstant').mockReturnValue(undefined);
  const answer = (Code?: number): void => {
    const [onReply, onEnd] = ask.mock.lastCall!;
    if (Code !== undefined) onReply({ Code, Message: '', Data: [{ ProductID: 'coins_1', Amount: 1000 }] });
    onEnd?.();
  };
  for (const code of [undefined, 0, 1]) {
    PurchaseHelper.updateStore();
    PurchaseHelper.updateStore();
    answer(code);
  }
  PurchaseHelper.updateStore();
  expect(ask).toHaveBeenCalledTimes(3);
});
