/// <reference types="cordova-plugin-purchase" />
import { pause } from './pause.ts';
import type { StoreHandlers, StoreProduct, StoreService } from './services.ts';

type Plugin = typeof CdvPurchase;
type Transaction = CdvPurchase.Transaction;
type PlayStore = CdvPurchase.GooglePlay.Adapter;
type AppStore = CdvPurchase.AppleAppStore.Adapter;

/** Milliseconds that the store gets to tell its products. */
const LONGEST_LOAD = 5000;
const STEP = 100;

let instance: CordovaStore | undefined;

/** The in-app store through version 13 of the purchase plugin, which leaves much undone when anything goes wrong. */
export class CordovaStore implements StoreService {
  private readonly _registered = new Map<string, CdvPurchase.IRegisterProduct>();
  private _handlers: StoreHandlers = {};
  /** Tokens of purchases. The plugin may be late with telling that they are paid. */
  private readonly _finished = new Set<string>();
  private _isRefreshing = false;
  /** Google's half of the plugin answers only the last question, so nothing else may be asked meanwhile. */
  private _isOrdering = false;

  private constructor(private readonly _plugin: Plugin) {
    const { store } = _plugin;
    store
      .when()
      .productUpdated(({ id }) => this._handlers.loaded?.(this._toProduct(id)))
      .approved((transaction) => void this._onApproved(transaction))
      .finished((transaction) => this._handlers.finished?.(this._toProduct(transaction.products[0]!.id, transaction)));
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
    const product = { id, type: type as CdvPurchase.ProductType, platform: store.defaultPlatform() };
    this._registered.set(id, product);
    store.register(product);
  }

  when(handlers: StoreHandlers): void {
    this._handlers = handlers;
  }

  refresh(): void {
    if (this._registered.size === 0 || this._isRefreshing || this._isOrdering) return;
    this._isRefreshing = true;
    const work = this._adapter ? this._catchUp(this._adapter) : this._start();
    const end = (): boolean => (this._isRefreshing = false);
    // Some of the plugin's promises never end.
    Promise.race([work, pause(LONGEST_LOAD)]).then(end, end);
  }

  async sells(productId: string): Promise<boolean> {
    const { store } = this._plugin;
    await this._waitUntil(() => store.get(productId) !== undefined);
    if (!store.get(productId) || !store.checkSupport(store.defaultPlatform(), 'order')) return false;
    // While Google's service is away, an order would get no answer.
    const answer = this._adapter!.loadReceipts().then(() => true);
    return Promise.race([answer, pause(LONGEST_LOAD).then(() => false)]);
  }

  /** The stores have no developer payload any more; the account id of the purchase carries it. */
  async order(productId: string, payload: string): Promise<void> {
    const { store, ErrorCode } = this._plugin;
    const offer = store.get(productId)?.getOffer();
    if (!offer) throw new Error(`The store does not offer ${productId}`);
    store.applicationUsername = payload;
    this._isOrdering = true;
    const error = await store.order(offer, { googlePlay: { accountId: payload } });
    this._isOrdering = false;
    if (error && error.code !== ErrorCode.PAYMENT_CANCELLED) throw new Error(error.message);
  }

  async finish({ transaction }: StoreProduct): Promise<void> {
    const { store, TransactionState } = this._plugin;
    const token = transaction?.purchaseToken ?? '';
    await this._waitUntil(() => this._adapter?.ready === true);
    const adapter = this._adapter;
    if (!adapter?.ready) throw new Error('The store is not ready');
    // An open order gets no answer after other questions.
    this._isOrdering = false;
    // By then the store has told what is open. On iOS nothing else can be finished.
    await adapter.loadReceipts();
    if (this._isApple) {
      await new Promise<void>((resolve) => (adapter as AppStore).bridge.finish(token, resolve, () => resolve()));
    } else {
      const isOpen = store.localTransactions.some(
        ({ purchaseId, state }) => purchaseId === token && state === TransactionState.APPROVED,
      );
      if (!isOpen) return;
      // The plugin itself finishes no product that isn't sold any more.
      const { bridge } = adapter as PlayStore;
      await new Promise<void>((resolve, reject) =>
        bridge.consumePurchase(resolve, (reason) => reject(new Error(reason)), token),
      );
    }
    this._finished.add(token);
  }

  private async _waitUntil(isSo: () => boolean): Promise<void> {
    for (let waited = 0; !isSo() && waited < LONGEST_LOAD; waited += STEP) {
      this.refresh();
      await pause(STEP);
    }
  }

  private get _isApple(): boolean {
    return this._plugin.store.defaultPlatform() === this._plugin.Platform.APPLE_APPSTORE;
  }

  private get _adapter(): CdvPurchase.Adapter | undefined {
    return this._plugin.store.getAdapter(this._plugin.store.defaultPlatform());
  }

  private _start(): Promise<unknown> {
    const platform = this._plugin.store.defaultPlatform();
    // Else the app itself counts as a purchase on iOS.
    const options = { needAppReceipt: false };
    return this._plugin.store.initialize([{ platform, options } as CdvPurchase.PlatformWithOptions]);
  }

  /** Asks again for what the plugin asks only once: its set-up, open purchases, and the products of its start. */
  private async _catchUp(adapter: CdvPurchase.Adapter): Promise<void> {
    const { store } = this._plugin;
    if (!adapter.ready) {
      // Else the plugin waits for the set-up that has failed.
      (adapter as PlayStore)['initializationPromise'] = undefined;
      await adapter.initialize();
      adapter.ready = true;
    }
    await adapter.loadReceipts();
    const missing = [...this._registered.values()].filter(({ id }) => !store.get(id));
    if (missing.length === 0) return store.update();
    await adapter.loadProducts(missing);
    for (const { id } of missing) if (store.get(id)) this._handlers.loaded?.(this._toProduct(id));
  }

  private async _onApproved(transaction: Transaction): Promise<void> {
    const product = this._toProduct(transaction.products[0]!.id, transaction);
    // The plugin's own copy is as old as the app's start, and lacks the purchase.
    if (this._isApple) {
      const { bridge } = this._adapter as AppStore;
      const receipt = await new Promise<CdvPurchase.AppleAppStore.ApplicationReceipt>((resolve, reject) =>
        bridge.loadReceipts(resolve, reject),
      );
      Object.assign(product.transaction!, { appStoreReceipt: receipt.appStoreReceipt });
    }
    if (!this._finished.has(product.transaction!.purchaseToken!)) this._handlers.approved?.(product);
  }

  private _onError(error: CdvPurchase.IError): void {
    const { ErrorCode } = this._plugin;
    if (error.code === ErrorCode.INVALID_PRODUCT_ID) this._handlers.invalid?.(this._toProduct(error.productId ?? ''));
    else this._handlers.error?.(error);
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
    };
  }
}

/** What the portal needs to check a purchase with either store. Only Android has a purchase token of its own. */
function transactionRecord(transaction: Transaction): StoreProduct['transaction'] {
  const { nativePurchase } = transaction as Partial<CdvPurchase.GooglePlay.Transaction>;
  return {
    type: transaction.platform,
    id: transaction.transactionId,
    purchaseToken: transaction.purchaseId ?? transaction.transactionId,
    payload: nativePurchase?.accountId,
    time: transaction.purchaseDate?.getTime(),
    receipt: nativePurchase?.receipt,
    signature: nativePurchase?.signature,
  };
}
