/// <reference types="cordova-plugin-purchase" />
import type { StoreHandlers, StoreProduct, StoreService } from './services.ts';

type Plugin = typeof CdvPurchase;
type Transaction = CdvPurchase.Transaction;

let instance: CordovaStore | undefined;

/** The in-app store through version 13 of the purchase plugin, whose events cover all products at once. */
export class CordovaStore implements StoreService {
  private readonly _handlers = new Map<string, StoreHandlers>();
  /** Ids of the transactions that the app asked to verify. A receipt may hold others that are not credited yet. */
  private readonly _verifying = new Set<string>();
  private _isStarted = false;

  private constructor(private readonly _plugin: Plugin) {
    const { store } = _plugin;
    store
      .when()
      .productUpdated(({ id }) => this._handlers.get(id)?.loaded?.(this._toProduct(id)))
      .approved((transaction) => this._report('approved', transaction))
      .verified(({ sourceReceipt }) => this._onVerified(sourceReceipt.transactions))
      .finished((transaction) => this._report('finished', transaction));
    store.error((error) => this._onError(error));
  }

  static find(): CordovaStore | undefined {
    const plugin = (window as { CdvPurchase?: Partial<Plugin> }).CdvPurchase;
    if (typeof plugin?.store?.register !== 'function') return undefined;
    return (instance ??= new CordovaStore(plugin as Plugin));
  }

  get consumable(): string {
    return this._plugin.ProductType.CONSUMABLE;
  }

  register({ id, type }: { id: string; type: string }): void {
    const { store } = this._plugin;
    store.register({ id, type: type as CdvPurchase.ProductType, platform: store.defaultPlatform() });
  }

  when(productId: string, handlers: StoreHandlers): void {
    this._handlers.set(productId, handlers);
  }

  /** The plugin starts only once, with the products it knows by then, and doesn't repeat open purchases on request. */
  refresh(): void {
    const { store, TransactionState } = this._plugin;
    if (this._handlers.size === 0) return;
    if (!this._isStarted) {
      this._isStarted = true;
      void store.initialize([store.defaultPlatform()]);
      return;
    }
    if (store.isReady) void store.update();
    for (const transaction of store.localTransactions) {
      if (transaction.state === TransactionState.APPROVED) this._report('approved', transaction);
    }
  }

  /** The stores have no developer payload any more; the account id of the purchase carries it. */
  async order(productId: string, payload: string): Promise<void> {
    const { store } = this._plugin;
    const offer = store.get(productId)?.getOffer();
    if (!offer) throw new Error(`The store does not offer ${productId}`);
    store.applicationUsername = payload;
    const error = await store.order(offer, { googlePlay: { accountId: payload } });
    if (error) throw new Error(error.message);
  }

  private _onVerified(transactions: Transaction[]): void {
    for (const transaction of transactions) {
      if (this._verifying.delete(transaction.transactionId)) this._report('verified', transaction);
    }
  }

  private _onError(error: CdvPurchase.IError): void {
    const id = error.productId ?? '';
    const handlers = this._handlers.get(id);
    if (error.code === this._plugin.ErrorCode.INVALID_PRODUCT_ID) handlers?.invalid?.(this._toProduct(id));
    else handlers?.error?.(error);
  }

  private _report(event: 'approved' | 'verified' | 'finished', transaction: Transaction): void {
    for (const { id } of transaction.products) this._handlers.get(id)?.[event]?.(this._toProduct(id, transaction));
  }

  private _toProduct(id: string, transaction?: Transaction): StoreProduct {
    const product = this._plugin.store.get(id);
    return {
      id,
      type: product?.type ?? this.consumable,
      valid: product !== undefined,
      currency: product?.pricing?.currency ?? '',
      price: product?.pricing?.price,
      title: product?.title,
      transaction: transaction && transactionRecord(transaction),
      verify: () => {
        if (!transaction) return;
        this._verifying.add(transaction.transactionId);
        void transaction.verify();
      },
      finish: () => void transaction?.finish(),
    };
  }
}

/** What the portal needs to check a purchase with either store. Only Android has a purchase token of its own. */
function transactionRecord(transaction: Transaction): StoreProduct['transaction'] {
  const { nativePurchase } = transaction as Partial<CdvPurchase.GooglePlay.Transaction>;
  const { nativeData } = transaction.parentReceipt as Partial<CdvPurchase.AppleAppStore.SKApplicationReceipt>;
  return {
    type: transaction.platform,
    id: transaction.transactionId,
    purchaseToken: transaction.purchaseId ?? transaction.transactionId,
    receipt: nativePurchase?.receipt,
    signature: nativePurchase?.signature,
    appStoreReceipt: nativeData?.appStoreReceipt,
  };
}
