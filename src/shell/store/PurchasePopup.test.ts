import { expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { CoinPackages } from './CoinPackages.ts';
import { PurchasePopup } from './PurchasePopup.ts';

test.each([
  ['a phone', ['Store'], false, [1, 0]],
  ['a phone', ['Coins'], false, [0, 1]],
  ['a phone', ['key_iap', 'Store'], false, [1, 0]],
  ['a browser', ['Store'], true, [0, 1]],
  ['a browser', undefined, true, [0, 1]],
])('%s with the ways %j leads to coins', (_device, ListTabPopupPurchase, isBrowser, opened) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  usePlatform({ isBrowser } as Platform);
  Object.assign(PreLoaderConfig, {
    ListTabPopupPurchase,
    languageConfig: { key_iap: 'Store', key_buy_coins: 'Coins' },
  });
  const store = vi.spyOn(ClientInstantHelper, 'GetProductIapInstant').mockReset().mockReturnValue();
  const portal = vi.spyOn(ClientWebHelper, 'showDepositBrisaV3').mockReset().mockReturnValue();
  const onHidePopup = vi.fn();
  const popup = new PurchasePopup({ onHidePopup });
  popup.init();
  popup.show();
  expect([store.mock.calls.length, portal.mock.calls.length]).toEqual(opened);
  expect(onHidePopup).toHaveBeenCalledTimes(opened[1]!);
});

test("the shop's tabs stand in the operator's order", () => {
  usePlatform({ isBrowser: false } as Platform);
  vi.spyOn(ClientInstantHelper, 'GetProductIapInstant').mockReturnValue();
  vi.spyOn(ClientWebHelper, 'showDepositBrisaV3').mockReturnValue();
  const popup = new PurchasePopup({ onHidePopup: vi.fn() });
  popup.init();
  for (const names of [
    ['Coins', 'Store'],
    ['Store', 'Coins'],
  ]) {
    Object.assign(PreLoaderConfig, {
      ListTabPopupPurchase: names,
      languageConfig: { key_iap: 'Store', key_buy_coins: 'Coins' },
    });
    popup.show();
    const tabs = popup.getChildByLabel('tabs', true)!.children.toSorted((a, b) => a.x - b.x);
    expect(tabs.map(({ label }) => label)).toEqual(names);
  }
});

test('a phone with no way to buy coins says so', () => {
  usePlatform({ isBrowser: false } as Platform);
  PreLoaderConfig.ListTabPopupPurchase = [];
  const [showPopupNotify, onHidePopup] = [vi.fn(), vi.fn()];
  AppInfo.preLoader = { popUpController: { showPopupNotify } } as never;
  const popup = new PurchasePopup({ onHidePopup });
  popup.init();
  popup.show();
  expect([popup.visible, onHidePopup.mock.calls.length, showPopupNotify.mock.calls.length]).toEqual([false, 1, 1]);
});

test("the popup is out of sight while the portal's page lies above it", () => {
  const querySelector = vi.fn<() => unknown>();
  vi.stubGlobal('document', { querySelector });
  const popup = new PurchasePopup({ onHidePopup: vi.fn() });
  const isSeen = (page: unknown): boolean => {
    querySelector.mockReturnValue(page);
    (popup.onRender as () => void)();
    return popup.renderable;
  };
  expect([{}, null].map(isSeen)).toEqual([false, true]);
  vi.unstubAllGlobals();
});

test('a tap on a package buys this one', () => {
  const packages = new CoinPackages();
  const onBuy = vi.fn();
  const ids = ['coins_1m', 'coins_3m', 'coins_6m'];
  packages.showProducts(
    ids.map((ProductID) => ({ ProductID, Amount: 1000 as never })),
    onBuy,
  );
  for (const id of ids) packages.getChildByLabel(id, true)!.emit('pointertap', { button: 0 } as never);
  expect(onBuy.mock.calls.flat()).toEqual(ids);
});

test('a short list of packages can be seen after a long one was scrolled', () => {
  const packages = new CoinPackages();
  const showProducts = (count: number): void =>
    packages.showProducts(
      Array.from({ length: count }, (_, i) => ({ ProductID: `coins_${i}`, Amount: 1000 as never })),
      vi.fn(),
    );
  showProducts(12);
  packages.focusPosition({ x: 0, y: 900 });
  expect(packages.innerContainer.y).toBeLessThan(0);
  showProducts(1);
  const cards = packages.getChildrenByLabel(/^coins_/, true);
  expect([packages.innerContainer.y, cards.length]).toEqual([0, 1]);
});
