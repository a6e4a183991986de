import { showCard } from './dialogs.ts';

type Listener = (value: never) => void;

interface Purchase {
  id: string;
  purchaseToken: string;
}

const STORAGE_KEY = 'phone-purchases';
const PLATFORM = 'sandbox';
const APPROVED = 'approved';

const registered = new Map<string, string>();
const listeners: { event: string; listener: Listener }[] = [];

const unfinished = (): Purchase[] => JSON.parse(localStorage.getItem(STORAGE_KEY) ?? '[]') as Purchase[];
const keep = (purchases: Purchase[]): void => localStorage.setItem(STORAGE_KEY, JSON.stringify(purchases));

function emit(event: string, value: unknown): void {
  setTimeout(() => {
    for (const known of listeners) if (known.event === event) known.listener(value as never);
  }, 0);
}

function productRecord(id: string): object {
  const price = `$${(Number(id.match(/\d+/)?.[0] ?? 1) - 0.01).toFixed(2)}`;
  return { id, type: registered.get(id), title: id, pricing: { price, currency: 'USD' }, getOffer: () => ({ id }) };
}

function transactionRecord({ id, purchaseToken }: Purchase): object {
  const transaction = {
    platform: PLATFORM,
    transactionId: purchaseToken,
    state: APPROVED,
    products: [{ id }],
    parentReceipt: {},
    // As on iOS, one receipt holds all open purchases.
    verify: () => emit('verified', { sourceReceipt: { transactions: store.localTransactions } }),
    finish: () => {
      keep(unfinished().filter((known) => known.purchaseToken !== purchaseToken));
      emit('finished', transaction);
    },
  };
  return transaction;
}

const events: object = new Proxy(
  {},
  {
    get: (_target, event: string) => (listener: Listener) => {
      listeners.push({ event, listener });
      return events;
    },
  },
);

const store = {
  isReady: false,
  applicationUsername: '',
  defaultPlatform: () => PLATFORM,
  register: ({ id, type }: { id: string; type: string }): void => void registered.set(id, type),
  get: (id: string) => (registered.has(id) ? productRecord(id) : undefined),
  when: () => events,
  error: (listener: Listener): void => void listeners.push({ event: 'error', listener }),
  get localTransactions(): object[] {
    return unfinished().map(transactionRecord);
  },
  initialize(): void {
    store.isReady = true;
    store.update();
    for (const transaction of store.localTransactions) emit('approved', transaction);
  },
  update(): void {
    for (const id of registered.keys()) emit('productUpdated', productRecord(id));
  },
  order: ({ id }: { id: string }): Promise<{ message: string } | undefined> =>
    new Promise((resolve) => {
      showCard('Store', `Buy ${id}?`, {
        Cancel: () => resolve({ message: 'The purchase was cancelled' }),
        Buy: () => {
          const purchase = { id, purchaseToken: `${store.applicationUsername}.${crypto.randomUUID()}` };
          keep([...unfinished(), purchase]);
          emit('approved', transactionRecord(purchase));
          resolve(undefined);
        },
      });
    }),
};

/** The phone's store as version 13 of the purchase plugin shows it. Unfinished purchases come again at each start. */
export const CdvPurchase = {
  store,
  ProductType: { CONSUMABLE: 'consumable' },
  TransactionState: { APPROVED },
  ErrorCode: {},
};
