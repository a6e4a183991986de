import { expect, test, vi } from 'vitest';
import { CordovaPush } from './CordovaPush.ts';
import { CordovaStore } from './CordovaStore.ts';
import type { StoreHandlers, StoreProduct } from './services.ts';

test('plugins of a version with other calls count as absent', () => {
  vi.stubGlobal('window', { store: {}, CdvPurchase: { store: {} }, plugins: { OneSignal: { startInit() {} } } });
  expect([CordovaStore.find(), CordovaPush.find()]).toEqual([undefined, undefined]);
  vi.unstubAllGlobals();
});

test('a purchase is told step by step to whoever sells the product, and only what was to be verified counts', async () => {
  const hooks: Record<string, (value: object) => void> = {};
  const events: object = new Proxy({}, { get: (_, name: string) => (hook: never) => ((hooks[name] = hook), events) });
  const asked: string[] = [];
  const ask =
    (name: string, result?: unknown) =>
    (...values: unknown[]): unknown => {
      asked.push(`${name}${JSON.stringify(values)}`);
      return result;
    };
  const payment = (id: string, transactionId: string, state: string): object => ({
    transactionId,
    state,
    purchaseId: `token ${transactionId}`,
    products: [{ id }],
    parentReceipt: {},
    verify: ask(`verify ${transactionId}`),
    finish: ask(`finish ${transactionId}`),
  });
  const [first, second] = [payment('coins', 'GPA.1', 'approved'), payment('gems', 'GPA.2', 'initiated')];
  const offered = { type: 'c', title: 'Coins', pricing: { currency: 'USD', price: '$5.99' }, getOffer: () => 'offer' };
  const store = {
    register: ask('register'),
    when: () => events,
    error: (hook: never) => (hooks['error'] = hook),
    get: (id: string) => (id === 'coins' ? offered : undefined),
    defaultPlatform: () => 'play',
    initialize: ask('initialize'),
    update: ask('update'),
    order: ask('order'),
    isReady: true,
    localTransactions: [first, second],
  };
  const constants = {
    ProductType: { CONSUMABLE: 'c' },
    TransactionState: { APPROVED: 'approved' },
    ErrorCode: { INVALID_PRODUCT_ID: 7 },
  };
  vi.stubGlobal('window', { CdvPurchase: { store, ...constants } });
  const shop = CordovaStore.find()!;
  const heard: [event: string, value: Partial<StoreProduct>][] = [];
  const handlersOf = (id: string): StoreHandlers =>
    Object.fromEntries(
      ['loaded', 'approved', 'verified', 'finished', 'invalid', 'error'].map((event) => [
        event,
        (value: Partial<StoreProduct>) => heard.push([`${id} ${event}`, value]),
      ]),
    );

  shop.refresh();
  for (const id of ['coins', 'gems']) {
    shop.register({ id, type: shop.consumable });
    shop.when(id, handlersOf(id));
  }
  shop.refresh();
  hooks['productUpdated']!({ id: 'coins' });
  await shop.order('coins', 'player 5');
  await expect(shop.order('gems', 'player 5')).rejects.toThrow('gems');
  shop.refresh();
  const [, [, approved]] = heard as [unknown, [string, StoreProduct]];
  approved.verify();
  hooks['verified']!({ sourceReceipt: { transactions: [first, second] } });
  hooks['verified']!({ sourceReceipt: { transactions: [first, second] } });
  approved.finish();
  hooks['finished']!(first);
  hooks['error']!({ productId: 'gems', code: 7 });
  hooks['error']!({ productId: 'coins', code: 8 });

  expect(asked).toEqual([
    'register[{"id":"coins","type":"c","platform":"play"}]',
    'register[{"id":"gems","type":"c","platform":"play"}]',
    'initialize[["play"]]',
    'order["offer",{"googlePlay":{"accountId":"player 5"}}]',
    'update[]',
    'verify GPA.1[]',
    'finish GPA.1[]',
  ]);
  expect(heard.map(([event]) => event)).toEqual(
    'coins loaded,coins approved,coins verified,coins finished,gems invalid,coins error'.split(','),
  );
  expect(heard[0]![1]).toMatchObject({ id: 'coins', valid: true, currency: 'USD', price: '$5.99', title: 'Coins' });
  expect(approved.transaction).toMatchObject({ id: 'GPA.1', purchaseToken: 'token GPA.1' });
  expect(heard[4]![1]).toMatchObject({ id: 'gems', valid: false });
  vi.unstubAllGlobals();
});
