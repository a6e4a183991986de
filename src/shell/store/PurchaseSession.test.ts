import { beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform, StoreHandlers, StoreProduct } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import { PurchaseSession } from './PurchaseSession.ts';

let handlers: StoreHandlers;
/** What the portal's answer does: called by the test when it arrives. */
let answer: (code?: number) => void;
const setBalance = vi.fn();
AppInfo.setBalance = setBalance;
const showPopupNotify = vi.fn();
const sent = vi.spyOn(ClientInstantHelper, 'PurchaseIapInstant');

const store = {
  consumable: 'consumable',
  register: vi.fn(),
  when: vi.fn((_id: string, given: StoreHandlers) => (handlers = given)),
  refresh: vi.fn(),
};
usePlatform({ store } as unknown as Platform);
PurchaseSession.initStore([{ id: 'coins_1', amount: 1000 }]);
PurchaseSession.initStore([{ id: 'coins_1', amount: 1000 }]);

const finish = vi.fn();

/** A paid purchase as the store reports it, until it is finished. */
function report(purchaseToken: string): void {
  const product = {
    id: 'coins_1',
    transaction: { purchaseToken },
    verify: () => handlers.verified?.(product),
    finish,
  } as unknown as StoreProduct;
  handlers.approved?.(product);
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  AppInfo.myInfo.userID = 1001;
  AppInfo.preLoader = {
    popUpController: { showPopupNotify },
  } as unknown as PreLoaderPort;
  sent.mockImplementation((_id, _token, _transaction, _package, reply, end) => {
    answer = (Code) => {
      if (Code !== undefined) reply({ Code, Message: 'Refused', Data: { GoldReal: 5000 } });
      end?.();
    };
  });
});

test('a purchase without an answer stays open, and the next report brings the coins once', () => {
  report('token 1');
  report('token 1');
  expect(sent).toHaveBeenCalledTimes(1);
  answer();
  expect(finish).not.toHaveBeenCalled();

  vi.runAllTimers();
  expect(store.refresh).toHaveBeenCalled();
  report('token 1');
  answer(1);
  expect(setBalance.mock.calls).toEqual([[5000]]);
  expect(finish).toHaveBeenCalledTimes(1);

  // The store may not have noticed yet.
  report('token 1');
  expect(sent).toHaveBeenCalledTimes(2);
});

test('a refusal ends the purchase, a fault of the portal does not', () => {
  report('token 2');
  answer(9999);
  expect(finish).not.toHaveBeenCalled();
  report('token 2');
  answer(5);
  expect(finish).toHaveBeenCalledTimes(1);
  expect(showPopupNotify).toHaveBeenCalledWith('Refused');
  expect(setBalance).not.toHaveBeenCalled();
});

test('a purchase reported before anybody has signed in waits', () => {
  AppInfo.myInfo.userID = 0;
  report('token 3');
  expect(sent).not.toHaveBeenCalled();
});
