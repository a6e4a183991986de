import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { platform } from '../../platform/Platform.ts';
import type { StoreProduct } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';

/** A package of coins, as the portal sells it. */
export interface CoinProduct {
  id: string;
  /** Coins that the portal credits. */
  amount: number;
}

const { SUCCESS } = ErrorCode.WEBHelper;
const { SYSTEM, APIFAIL, TOKENTIMEOUT } = ErrorCode.WSError;
/** The portal had a fault of its own: the purchase is neither credited nor refused. */
const faults: number[] = [SYSTEM, APIFAIL, TOKENTIMEOUT];

/** Milliseconds until the store is asked to report a purchase again to which the portal gave no answer. */
const nextTry = 10_000;

let products: readonly CoinProduct[] = [];
const registered = new Set<string>();
/** What the phone's store asks for each product, in the player's money. */
export const prices = new Map<string, string>();
/** Purchases whose answer is awaited, and those that are settled but not yet finished at the store. */
const purchases = new Map<string, 'sent' | 'settled'>();

/**
 * Coins bought in the phone's store. A paid purchase stays open at the store until the portal has answered,
 * so that the store reports it again after a lost reply and the player gets what was paid for.
 */
export const PurchaseSession = {
  initStore(list: readonly CoinProduct[]): void {
    const { store } = platform;
    if (!store) return;
    products = [...list];
    for (const { id } of list) {
      if (registered.has(id)) continue;
      registered.add(id);
      store.register({ id, type: store.consumable });
      store.when(id, {
        loaded: ({ price }) => {
          if (price) prices.set(id, price);
        },
        approved: onApproved,
        verified: (product) => product.finish(),
      });
    }
    store.refresh();
  },

  createSession(productId: string): void {
    ClientInstantHelper.InitIapInstant(productId, ({ Code, Message, Data }) => {
      if (Code === SUCCESS) PurchaseSession.order(productId, Data.Payload);
      else AppInfo.preLoader.popUpController.showPopupNotify(Message);
    });
  },

  order(productId: string, payload: string): void {
    // The player may think better of it; a purchase that was made is reported by the store.
    platform.store?.order(productId, payload).catch(() => undefined);
  },
};

function onApproved(product: StoreProduct): void {
  // Without a player there is nobody to credit; the store reports the purchase again at the next sign-in.
  if (AppInfo.myInfo.userID === 0) return;
  const token = product.transaction?.purchaseToken ?? '';
  const purchase = `${product.id} ${token}`;
  const known = purchases.get(purchase);
  if (known === 'settled') product.verify();
  if (known) return;
  purchases.set(purchase, 'sent');
  logCheckout(product);
  ClientInstantHelper.PurchaseIapInstant(
    product.id,
    token,
    product,
    PreLoaderConfig.PackageName,
    (reply) => settle(purchase, product, reply),
    () => {
      if (purchases.get(purchase) === 'settled') return;
      purchases.delete(purchase);
      setTimeout(() => platform.store?.refresh(), nextTry);
    },
  );
}

function settle(
  purchase: string,
  product: StoreProduct,
  { Code, Message, Data }: ApiReply<{ GoldReal: number }>,
): void {
  const { popUpController } = AppInfo.preLoader;
  if (Code !== SUCCESS) popUpController.showPopupNotify(Message);
  if (faults.includes(Code)) return;
  purchases.set(purchase, 'settled');
  if (Code !== SUCCESS) {
    product.finish();
    return;
  }
  product.verify();
  AppInfo.setBalance(Data.GoldReal);
  platform.social?.logPurchase(amountOf(product), product.currency);
}

function logCheckout(product: StoreProduct): void {
  const { FacebookSDK } = GlobalConstants;
  const parameters = {
    [FacebookSDK.EVENT_PARAM_CONTENT_ID]: product.id,
    [FacebookSDK.EVENT_PARAM_CONTENT_TYPE]: product.type,
    [FacebookSDK.EVENT_PARAM_NUM_ITEMS]: 1,
    [FacebookSDK.EVENT_PARAM_PAYMENT_INFO_AVAILABLE]: product.valid ? 1 : 0,
    [FacebookSDK.EVENT_PARAM_CURRENCY]: product.currency,
  };
  platform.social?.logEvent(FacebookSDK.EVENT_NAME_INITIATED_CHECKOUT, parameters, amountOf(product));
}

function amountOf({ id }: StoreProduct): number {
  return products.find((product) => product.id === id)?.amount ?? 0;
}
