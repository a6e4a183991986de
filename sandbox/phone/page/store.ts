import { OPEN } from './Service.ts';
import type { Service } from './Service.ts';

/** What becomes of an order in the store's window. Who pays later does so in cash, or asks the parents. */
export type Outcome = 'paid' | 'later' | 'cancelled' | 'declined';

/** The player, and the shop behind the counter. */
export interface Shop {
  askToPay: (productId: string, onEnd: (outcome: Outcome) => void) => void;
  sells: (productId: string) => boolean;
  /** A silent one gives no answer at all. */
  state: () => 'open' | 'closed' | 'silent';
}

export interface Payment {
  token: string;
  productId: string;
  /** Came with the order. */
  payload: string;
  time: number;
  isPaid: boolean;
}

type Actions = Record<string, (values: never, tell: Parameters<Service>[2]) => unknown>;

/** A store, behind the purchase plugin's native half for its phone. */
interface Store {
  actions: Actions;
  report: (payment: Payment) => void;
}

const PURCHASES = 'phone-purchases';
const RUN = 'phone-run';
const CURRENCY = 'USD';

/** The plugin's codes. */
const failures = { setUp: 6777001, load: 6777002, purchase: 6777003, cancelled: 6777006, finish: 6777013 };

/** Apple keeps no other account ids. */
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

const read = <T>(store: Storage, key: string): T[] => JSON.parse(store.getItem(key) ?? '[]') as T[];

/** What the store has on its books for this phone, until the app finishes it. */
const payments = {
  all: () => read<Payment>(localStorage, PURCHASES),
  find: (wanted: string) => payments.all().find(({ token }) => token === wanted),
  end(ended: string) {
    const others = payments.all().filter(({ token }) => token !== ended);
    localStorage.setItem(PURCHASES, JSON.stringify(others));
  },
  keep(payment: Payment) {
    payments.end(payment.token);
    localStorage.setItem(PURCHASES, JSON.stringify([...payments.all(), payment]));
    return payment;
  },
};

/** What the native half remembers until the app is closed, also when its page is loaded anew. */
const noted = {
  has: (note: string) => read<string>(sessionStorage, RUN).includes(note),
  add: (note: string) => sessionStorage.setItem(RUN, JSON.stringify([...read<string>(sessionStorage, RUN), note])),
};

const order = (productId: string, payload: string, outcome: Outcome): Payment =>
  payments.keep({ token: crypto.randomUUID(), productId, payload, time: Date.now(), isPaid: outcome === 'paid' });

const dollars = (productId: string): number => Number(productId.match(/\d+/)?.[0] ?? 1) - 0.01;

/** Google Play. It repeats all open purchases whenever it is asked, and sells none of them again. */
function googlePlay(shop: Shop): Store {
  let tell = (_message: object): void => undefined;
  /** The native half keeps only the last caller, so an earlier one may wait in vain. */
  let caller: { succeed: (value?: unknown) => void; fail: (reason: Error) => void } | undefined;
  const succeed = (value?: unknown): void => {
    caller?.succeed(value);
    caller = undefined;
  };
  const fail = (code: number, reason: string): void => {
    caller?.fail(new Error(`${code}|${reason}`));
    caller = undefined;
  };
  const serve =
    (action: (...values: never[]) => void) =>
    (values: never[]): unknown =>
      new Promise((onSuccess, onFailure) => {
        caller = { succeed: onSuccess, fail: onFailure };
        if (shop.state() !== 'silent') action(...values);
      });
  const record = ({ token, productId, payload, time, isPaid }: Payment): object => {
    const bill = { productId, purchaseToken: token, obfuscatedAccountId: payload };
    return {
      ...bill,
      productIds: [productId],
      orderId: isPaid ? `GPA.${token}` : undefined,
      purchaseTime: time,
      getPurchaseState: isPaid ? 1 : 2,
      acknowledged: false,
      autoRenewing: false,
      accountId: payload,
      receipt: JSON.stringify(bill),
      signature: 'signed by the sandbox',
    };
  };
  const report = (payment: Payment): void => tell({ type: 'purchasesUpdated', data: { purchases: [record(payment)] } });

  const actions: Actions = {
    setListener(_values, tellPage) {
      tell = tellPage;
      tell({ type: 'ready', data: {} });
      return OPEN;
    },
    getStorefront: () => 'KH',
    init: serve(() => (shop.state() === 'open' ? succeed() : fail(failures.setUp, 'BILLING_UNAVAILABLE'))),
    getAvailableProducts: serve((ids: string[]) => {
      if (shop.state() === 'closed') return fail(failures.load, 'SERVICE_UNAVAILABLE');
      const product = (productId: string): object => ({
        productId,
        title: productId,
        name: productId,
        product_type: 'inapp',
        product_format: 'v11.0',
        formatted_price: `$${dollars(productId)}`,
        price_amount_micros: dollars(productId) * 1e6,
        price_currency_code: CURRENCY,
      });
      succeed(ids.filter(shop.sells).map(product));
    }),
    getPurchases: serve(() => {
      const purchases = payments.all().map(record);
      tell({ type: 'setPurchases', data: { purchases } });
      succeed(purchases);
    }),
    buy: serve((productId: string, { accountId }: { accountId: string }) => {
      const isOwned = payments.all().some((payment) => payment.productId === productId);
      if (isOwned) return fail(failures.purchase, 'ITEM_ALREADY_OWNED');
      shop.askToPay(productId, (outcome) => {
        if (outcome === 'cancelled') return fail(failures.cancelled, 'USER_CANCELED');
        if (outcome === 'declined') return fail(failures.purchase, 'ERROR');
        succeed();
        report(order(productId, accountId, outcome));
      });
    }),
    consumePurchase: serve((token: string) => {
      // One that has failed stays on the list until the app is started anew.
      if (noted.has(token)) return fail(failures.purchase, 'ITEM_ALREADY_CONSUMED');
      const payment = payments.find(token);
      if (!payment || shop.state() === 'closed') {
        noted.add(token);
        return fail(failures.finish, 'ITEM_NOT_OWNED');
      }
      payments.end(token);
      tell({ type: 'purchaseConsumed', data: { purchase: record(payment) } });
      succeed();
    }),
  };
  return { actions, report };
}

/** The page's end of Apple's half. */
interface StoreKit {
  transactionUpdated(state: string, code: number, text: string, token: string, id: string, ...more: unknown[]): void;
}

/** The App Store. It tells of an open purchase once in each run of the app, and only to the page of that moment. */
function appStore(shop: Shop): Store {
  const tell = (state: string, productId: string, token = '', code = 0, time = 0): void => {
    const { storekit } = window as { storekit?: StoreKit };
    const rest = ['', '', String(time), '', 1];
    storekit?.transactionUpdated(`PaymentTransactionState${state}`, code, state, token, productId, ...rest);
  };
  const report = ({ token, productId, time }: Payment): void => {
    if (!noted.has('set up')) return;
    noted.add(token);
    tell('Purchased', productId, token, 0, time);
  };
  const actions: Actions = {
    setup: () => noted.add('set up'),
    canMakePayments: () => 'yes',
    getStorefront: () => 'KHM',
    processPendingTransactions() {
      for (const payment of payments.all()) if (payment.isPaid && !noted.has(payment.token)) report(payment);
    },
    load([ids]: [string[]]) {
      if (shop.state() === 'silent') return OPEN;
      if (shop.state() === 'closed') throw new Error('Cannot connect to iTunes Store');
      const product = (id: string): object => ({
        id,
        title: id,
        description: id,
        price: `$${dollars(id)}`,
        priceMicros: dollars(id) * 1e6,
        currency: CURRENCY,
        countryCode: 'KH',
      });
      return [ids.filter(shop.sells).map(product), ids.filter((id) => !shop.sells(id))];
    },
    /** The file that lies on the phone. It lists the purchases of this moment. */
    appStoreReceipt() {
      const paid = payments.all().filter(({ isPaid }) => isPaid);
      const bills = paid.map(({ token, productId, payload }) => ({
        transaction_id: token,
        product_id: productId,
        app_account_token: UUID.test(payload) ? payload : undefined,
      }));
      return [btoa(JSON.stringify({ in_app: bills })), 'portal.simulated', '1', 1, ''];
    },
    purchase([productId, , payload]: [string, number, string]) {
      tell('Purchasing', productId);
      shop.askToPay(productId, (outcome) => {
        if (outcome === 'cancelled') return tell('Failed', productId, '', failures.cancelled);
        if (outcome === 'declined') return tell('Failed', productId, '', failures.purchase);
        // What isn't finished comes again, free of charge.
        const open = payments.all().find((one) => one.isPaid && one.productId === productId);
        if (open) return report(open);
        const payment = order(productId, payload, outcome);
        if (payment.isPaid) report(payment);
        else tell('Deferred', productId);
      });
    },
    finishTransaction([token]: [string]) {
      const payment = noted.has(token) && payments.find(token);
      if (!payment) throw new Error('Cannot finish transaction [#CdvPurchase:100]');
      payments.end(token);
      tell('Finished', payment.productId, token);
    },
  };
  return { actions, report };
}

export interface PhoneStore {
  service: Service;
  /** Now comes the money for what was to be paid later. */
  payRest: () => void;
}

/** The store of either phone, as the purchase plugin's own script finds it. */
export function openStore(isIOS: boolean, shop: Shop): PhoneStore {
  const { actions, report } = isIOS ? appStore(shop) : googlePlay(shop);
  return {
    service: (action, values, tell) => actions[action]!(values as never, tell),
    payRest() {
      for (const payment of payments.all()) if (!payment.isPaid) report(payments.keep({ ...payment, isPaid: true }));
    },
  };
}
