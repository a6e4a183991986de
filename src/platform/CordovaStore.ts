import type { StoreHandlers, StoreProduct, StoreService } from './services.ts';

type Handler<T> = (callback: (value: T) => void) => unknown;

interface StorePlugin {
  CONSUMABLE: string;
  register(product: { id: string; type: string }): void;
  when(productId: string): Record<Exclude<keyof StoreHandlers, 'error'>, Handler<StoreProduct>> & {
    error: Handler<unknown>;
  };
  refresh(): void;
  order(productId: string, extra: { developerPayload: string }): PromiseLike<unknown>;
}

export class CordovaStore implements StoreService {
  private constructor(private readonly _plugin: StorePlugin) {}

  static find(): CordovaStore | undefined {
    const { store } = window as unknown as { store?: StorePlugin };
    return store && new CordovaStore(store);
  }

  get consumable(): string {
    return this._plugin.CONSUMABLE;
  }

  register(product: { id: string; type: string }): void {
    this._plugin.register(product);
  }

  when(productId: string, handlers: StoreHandlers): void {
    for (const event of ['loaded', 'approved', 'verified', 'finished', 'invalid'] as const) {
      const handler = handlers[event];
      if (handler) this._plugin.when(productId)[event]((product) => handler(product));
    }
    this._plugin.when(productId).error((reason) => handlers.error?.(reason));
  }

  refresh(): void {
    this._plugin.refresh();
  }

  async order(productId: string, payload: string): Promise<void> {
    await this._plugin.order(productId, { developerPayload: payload });
  }
}
