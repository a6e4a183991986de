import { browserStore, keepInBrowser } from '../../core/utilities/browserStore.ts';
import type { StoreProduct } from '../../platform/Platform.ts';

const KEY = 'purchases';
/** Orders that are remembered. */
const LONGEST = 50;

interface Order {
  productId: string;
  payload: string;
  buyer: number;
  time: number;
}

/** A payment whose coins are still to come, or which is still open at the phone's store. */
export interface Purchase {
  product: StoreProduct;
  /** Who may have paid. Nobody is known when it was ordered on another phone, or before the app was installed anew. */
  buyers: number[];
  /** Players to whom the portal has refused it for good. */
  refused: number[];
  /** The coins are there, or nobody is left who could get them. */
  isSettled: boolean;
}

/** What was ordered and paid on this phone, also after the page was loaded anew or the app was closed. */
interface Book {
  orders: Order[];
  purchases: Purchase[];
}

let book: Book | undefined;

function open(): Book {
  try {
    book ??= JSON.parse(browserStore('localStorage')?.getItem(KEY) ?? '') as Book;
  } catch {
    book = { orders: [], purchases: [] };
  }
  return book;
}

function change(values: Partial<Book>): void {
  Object.assign(open(), values);
  keepInBrowser(KEY, JSON.stringify(book));
}

/** A paid purchase is told apart from the next one of the same product by its token. */
export const tokenOf = ({ transaction }: StoreProduct): string => transaction?.purchaseToken ?? '';

export const purchaseBook = {
  get purchases(): readonly Purchase[] {
    return open().purchases;
  },

  /** Also one that is given up: the player may pay after all, when the store has asked for something first. */
  order(order: Order): void {
    change({ orders: [...open().orders, order].slice(-LONGEST) });
  },

  /** The store has told of a payment. On iOS it doesn't tell for which order, so several players may have paid. */
  enter(product: StoreProduct): Purchase {
    const { orders, purchases } = open();
    const { payload, time = Infinity } = product.transaction ?? {};
    const isMeant = (order: Order): boolean =>
      payload ? order.payload === payload : order.productId === product.id && order.time <= time;
    const buyers = new Set(orders.filter(isMeant).map(({ buyer }) => buyer));
    const purchase = { product, buyers: [...buyers], refused: [], isSettled: false };
    change({ purchases: [...purchases, purchase] });
    return purchase;
  },

  /** It ends when the portal has refused it to all who may have paid. */
  refuse(purchase: Purchase, userId: number): void {
    const { buyers, refused } = purchase;
    refused.push(userId);
    purchase.isSettled = buyers.length > 0 && buyers.every((buyer) => refused.includes(buyer));
    change({});
  },

  settle(purchase: Purchase): void {
    purchase.isSettled = true;
    change({});
  },

  /** Also at the store nothing of it is open. */
  close(purchase: Purchase): void {
    change({ purchases: open().purchases.filter((one) => one !== purchase) });
  },
};
