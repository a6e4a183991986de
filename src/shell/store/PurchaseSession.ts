import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { inChosenLanguage } from '../../core/inChosenLanguage.ts';
import { shownToMaster } from '../../core/money.ts';
import type { ShownCoins } from '../../core/money.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ErrorCode, isRefusal } from '../../net/protocol/ErrorCode.ts';
import { platform } from '../../platform/Platform.ts';
import type { StoreProduct } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import { pageText } from '../../portal/pageText.ts';
import { buyers } from './buyers.ts';

/** What a player reads who orders a package that waits for somebody else. */
const heldForOther = {
  en: 'Another player has paid for this package on this phone and gets the coins at the next sign-in. Until then, please choose another package.',
  km: 'អ្នកលេងម្នាក់ទៀតបានបង់ប្រាក់សម្រាប់កញ្ចប់នេះនៅលើទូរស័ព្ទនេះ ហើយនឹងទទួលបានកាក់ពេលចូលគណនីលើកក្រោយ។ ក្នុងពេលនេះ សូមជ្រើសរើសកញ្ចប់ផ្សេង។',
  th: 'ผู้เล่นอีกคนชำระเงินค่าแพ็กเกจนี้บนโทรศัพท์เครื่องนี้แล้ว และจะได้รับเหรียญเมื่อเข้าสู่ระบบครั้งต่อไป ระหว่างนี้กรุณาเลือกแพ็กเกจอื่น',
};

/** A package of coins, as the portal sells it. */
export interface CoinProduct {
  id: string;
  /** Coins that the portal credits. */
  amount: number;
}

const { SUCCESS } = ErrorCode.WEBHelper;

/** Milliseconds until the store is asked to report a purchase again to which the portal gave no answer. */
const nextTry = 10_000;
/** Milliseconds that a new sign-in may take before the refusal is shown. */
const longestSignIn = 15_000;

let products: readonly CoinProduct[] = [];
const registered = new Set<string>();
/** The store's price of each product, in the player's currency. */
export const prices = new Map<string, string>();
/** Who has paid for the open purchase of a product. The store doesn't sell the product again before that has ended. */
const heldFor = new Map<string, number>();
/** Purchases that wait for an answer, a sign-in or another try, and those that are settled but not yet finished. */
const purchases = new Map<string, 'sent' | 'signingIn' | 'unanswered' | 'settled'>();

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
        verified: finish,
      });
    }
    store.refresh();
    AppInfo.preLoader.receiveController?.onLoginMasterObservable.add(sendAgain);
  },

  createSession(productId: string): void {
    if ((heldFor.get(productId) ?? AppInfo.myInfo.userID) !== AppInfo.myInfo.userID) {
      AppInfo.preLoader.popUpController.showPopupNotify(inChosenLanguage(heldForOther));
      return;
    }
    ClientInstantHelper.InitIapInstant(productId, ({ Code, Message, Data }) => {
      if (Code === SUCCESS) PurchaseSession.order(productId, Data.Payload ?? '');
      else AppInfo.preLoader.popUpController.showPopupNotify(Message);
    });
  },

  order(productId: string, payload: string): void {
    const { store } = platform;
    // A web page has none, and a tap must not seem lost.
    if (!store) {
      AppInfo.preLoader.popUpController.showPopupNotify(pageText('NotifiMess3'));
      return;
    }
    const earlier = buyers.of(productId);
    buyers.keep(productId, AppInfo.myInfo.userID);
    // The player may cancel, and the store refuses a package whose payment is still open.
    // A completed purchase is reported by the store.
    store.order(productId, payload).catch(() => {
      if (earlier) buyers.keep(productId, earlier);
      else buyers.forget(productId);
    });
  },
};

/** After a new sign-in: the line had died, and answers with it. */
function sendAgain(): void {
  const lost = [...purchases].filter(([, state]) => state === 'sent');
  for (const [purchase] of lost) purchases.set(purchase, 'unanswered');
  if (lost.length > 0) platform.store?.refresh();
}

function onApproved(product: StoreProduct): void {
  const purchase = keyOf(product);
  const { userID } = AppInfo.myInfo;
  const known = purchases.get(purchase);
  if (known === 'settled') product.verify();
  if (known && known !== 'unanswered') return;
  const buyer = buyers.of(purchase) || buyers.of(product.id) || userID;
  if (buyer !== 0) {
    buyers.keep(purchase, buyer);
    buyers.forget(product.id);
    heldFor.set(product.id, buyer);
  }
  // The portal refuses it to anybody else, and a refusal ends it. The store reports it again when the buyer signs in.
  if (userID === 0 || userID !== buyer) return;
  logCheckout(product);
  sendPurchase(product, (refusal) => signInAndRetry(product, refusal));
}

/** A paid purchase is told apart from the next one of the same product by its token. */
function keyOf({ id, transaction }: StoreProduct): string {
  return `${id} ${transaction?.purchaseToken}`;
}

function sendPurchase(product: StoreProduct, onRefused: (message: string) => void): void {
  const purchase = keyOf(product);
  const buyer = AppInfo.myInfo.userID;
  // The player waits for the first try only, and must not be disturbed by the others.
  const busy = purchases.get(purchase) !== 'unanswered';
  purchases.set(purchase, 'sent');
  ClientInstantHelper.PurchaseIapInstant(
    product.id,
    product.transaction?.purchaseToken ?? '',
    product,
    PreLoaderConfig.PackageName,
    ({ Code, Message, Data }) => {
      if (purchases.get(purchase) === 'settled') return;
      const isHere = buyer === AppInfo.myInfo.userID;
      if (Code === SUCCESS) credit(product, isHere, Data.GoldReal);
      // The portal knows whom to credit, so the next sign-in of the buyer may settle it.
      else if (!isHere) purchases.delete(purchase);
      else if (isRefusal(Code)) onRefused(Message);
      else if (busy) AppInfo.preLoader.popUpController.showPopupNotify(Message);
    },
    () => {
      if (purchases.get(purchase) !== 'sent') return;
      purchases.set(purchase, 'unanswered');
      // Perhaps only the answer was lost. Whoever sees no coins buys them again.
      if (buyer === AppInfo.myInfo.userID) AppInfo.updateCoin();
      setTimeout(() => platform.store?.refresh(), nextTry);
    },
    busy,
  );
}

/** An expired web session is refused like an invalid purchase, so only a refusal after a fresh sign-in is final. */
function signInAndRetry(product: StoreProduct, refusal: string): void {
  const { preLoader, myInfo } = AppInfo;
  const buyer = myInfo.userID;
  const signedIn = preLoader.receiveController?.onLoginMasterObservable;
  purchases.set(keyOf(product), 'signingIn');
  const observer = signedIn?.addOnce(() => {
    clearTimeout(waiting);
    if (myInfo.userID === buyer) sendPurchase(product, (message) => refuse(product, message));
    else purchases.delete(keyOf(product));
  });
  const waiting = setTimeout(() => {
    signedIn?.remove(observer);
    purchases.delete(keyOf(product));
    if (myInfo.userID === buyer) preLoader.popUpController.showPopupNotify(refusal);
  }, longestSignIn);
  preLoader.userAutoLogin();
}

function refuse(product: StoreProduct, message: string): void {
  purchases.set(keyOf(product), 'settled');
  AppInfo.preLoader.popUpController.showPopupNotify(message);
  finish(product);
}

function finish(product: StoreProduct): void {
  buyers.forget(keyOf(product));
  heldFor.delete(product.id);
  product.finish();
}

/** The buyer may have signed out meanwhile. */
function credit(product: StoreProduct, isBuyerHere: boolean, balance?: ShownCoins): void {
  purchases.set(keyOf(product), 'settled');
  product.verify();
  // Without a balance the master server is asked for it.
  if (isBuyerHere) AppInfo.updateCoin(balance && shownToMaster(balance));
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
