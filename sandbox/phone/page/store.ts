import { showCard } from './dialogs.ts';

type Listener = (value: unknown) => void;

interface Purchase {
  id: string;
  purchaseToken: string;
}

interface Product {
  id: string;
  type: string;
}

const place = 'phone-purchases';
const products = new Map<string, Product>();
const listeners: { id: string; event: string; listener: Listener }[] = [];

const unfinished = (): Purchase[] => JSON.parse(localStorage.getItem(place) ?? '[]') as Purchase[];
const keep = (purchases: Purchase[]): void => localStorage.setItem(place, JSON.stringify(purchases));

function tell(id: string, event: string, value: unknown): void {
  setTimeout(() => {
    for (const known of listeners) if (known.id === id && known.event === event) known.listener(value);
  }, 0);
}

function productRecord(product: Product, purchase?: Purchase): object {
  const record = {
    ...product,
    title: product.id,
    valid: true,
    currency: 'USD',
    price: `$${(Number(product.id.match(/\d+/)?.[0] ?? 1) - 0.01).toFixed(2)}`,
    transaction: purchase && { type: 'sandbox', purchaseToken: purchase.purchaseToken },
    verify: () => tell(product.id, 'verified', record),
    finish: () => {
      keep(unfinished().filter((known) => known.purchaseToken !== purchase?.purchaseToken));
      tell(product.id, 'finished', record);
    },
  };
  return record;
}

function approve(purchase: Purchase): void {
  const product = products.get(purchase.id);
  if (product) tell(purchase.id, 'approved', productRecord(product, purchase));
}

/** The phone's store. A paid purchase that was never finished is reported again at each refresh, as real ones do. */
export const store = {
  CONSUMABLE: 'consumable',
  register: (product: Product): void => void products.set(product.id, product),
  when: (id: string): object =>
    new Proxy({}, { get: (_target, event: string) => (listener: Listener) => listeners.push({ id, event, listener }) }),
  refresh: (): void => {
    for (const product of products.values()) tell(product.id, 'loaded', productRecord(product));
    unfinished().forEach(approve);
  },
  order: (id: string, { developerPayload }: { developerPayload: string }): Promise<void> =>
    new Promise((resolve, reject) => {
      showCard('Store', `Buy ${id}?`, {
        Cancel: () => reject(new Error('The purchase was cancelled')),
        Buy: () => {
          const purchase = { id, purchaseToken: `${developerPayload}.${crypto.randomUUID()}` };
          keep([...unfinished(), purchase]);
          approve(purchase);
          resolve();
        },
      });
    }),
};
