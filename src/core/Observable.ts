export type ObserverCallback<T> = (eventData: T, state: EventState) => unknown;

/** Handed to every callback; one per observable, reused by each notification. */
export class EventState {
  mask!: number;
  skipNextObservers!: boolean;
  target: unknown;
  currentTarget: unknown;
  lastReturnValue: unknown;

  constructor(mask: number, skipNextObservers = false, target?: unknown, currentTarget?: unknown) {
    this.initalize(mask, skipNextObservers, target, currentTarget);
  }

  initalize(mask: number, skipNextObservers = false, target?: unknown, currentTarget?: unknown): this {
    this.mask = mask;
    this.skipNextObservers = skipNextObservers;
    this.target = target;
    this.currentTarget = currentTarget;
    return this;
  }
}

/** One subscription: the handle that `add` returns and `remove` takes. */
export class Observer<T> {
  unregisterOnNextCall = false;
  _willBeUnregistered = false;

  constructor(
    public callback: ObserverCallback<T>,
    public mask: number,
    public scope: object | null = null,
  ) {}
}

/** An ordered list of subscriptions, called one after another by `notifyObservers`. */
export class Observable<T = void> {
  _observers: Observer<T>[] = [];
  _onObserverAdded: ((observer: Observer<T>) => void) | null;
  _eventState = new EventState(0);

  constructor(onObserverAdded?: (observer: Observer<T>) => void) {
    this._onObserverAdded = onObserverAdded ?? null;
  }

  add(
    callback: ObserverCallback<T>,
    mask?: number,
    insertFirst?: boolean,
    scope?: object | null,
    unregisterOnFirstCall?: boolean,
  ): Observer<T>;
  add(
    callback: ObserverCallback<T> | null | undefined,
    mask?: number,
    insertFirst?: boolean,
    scope?: object | null,
    unregisterOnFirstCall?: boolean,
  ): Observer<T> | null;
  add(
    callback: ObserverCallback<T> | null | undefined,
    mask = -1,
    insertFirst = false,
    scope: object | null = null,
    unregisterOnFirstCall = false,
  ): Observer<T> | null {
    if (!callback) return null;
    const observer = new Observer(callback, mask, scope);
    observer.unregisterOnNextCall = unregisterOnFirstCall;
    if (insertFirst) this._observers.unshift(observer);
    else this._observers.push(observer);
    this._onObserverAdded?.(observer);
    return observer;
  }

  addOnce(callback: ObserverCallback<T>, scope?: object | null): Observer<T> {
    return this.add(callback, -1, false, scope, true);
  }

  remove(observer: Observer<T> | null | undefined): boolean {
    if (!observer || !this._observers.includes(observer)) return false;
    this._deferUnregister(observer);
    return true;
  }

  removeCallback(callback: ObserverCallback<T>, scope?: object | null): boolean {
    const observer = this._observers.find((o) => o.callback === callback && (!scope || o.scope === scope));
    if (observer) this._deferUnregister(observer);
    return observer !== undefined;
  }

  /** The list must not change while a notification walks it, so the record leaves it later. */
  _deferUnregister(observer: Observer<T>): void {
    observer.unregisterOnNextCall = false;
    observer._willBeUnregistered = true;
    setTimeout(() => this._remove(observer), 0);
  }

  _remove(observer: Observer<T> | null | undefined): boolean {
    const index = observer ? this._observers.indexOf(observer) : -1;
    if (index < 0) return false;
    this._observers.splice(index, 1);
    return true;
  }

  makeObserverTopPriority(observer: Observer<T>): void {
    this._remove(observer);
    this._observers.unshift(observer);
  }

  makeObserverBottomPriority(observer: Observer<T>): void {
    this._remove(observer);
    this._observers.push(observer);
  }

  /** False when a callback stopped the notification. */
  notifyObservers(eventData: T, mask = -1, target?: unknown, currentTarget?: unknown): boolean {
    if (this._observers.length === 0) return true;
    const state = this._eventState.initalize(mask, false, target, currentTarget);
    state.lastReturnValue = eventData;
    // By position: subscriptions that a callback appends are still reached.
    for (let i = 0; i < this._observers.length; i++) {
      const observer = this._observers[i]!;
      if (observer._willBeUnregistered) continue;
      if (observer.mask & mask) {
        state.lastReturnValue = this._call(observer, eventData);
        if (observer.unregisterOnNextCall) this._deferUnregister(observer);
      }
      if (state.skipNextObservers) return false;
    }
    return true;
  }

  /** Calls the callbacks in turn, awaiting each result before the next call. */
  notifyObserversWithPromise(eventData: T, mask = -1, target?: unknown, currentTarget?: unknown): Promise<T> {
    if (this._observers.length === 0) return Promise.resolve(eventData);
    const state = this._eventState.initalize(mask, false, target, currentTarget);
    let chain: Promise<unknown> = Promise.resolve(eventData);
    for (const observer of this._observers) {
      if (observer._willBeUnregistered || !(observer.mask & mask)) continue;
      chain = chain.then((value) => {
        state.lastReturnValue = value;
        return this._call(observer, eventData);
      });
      if (observer.unregisterOnNextCall) this._deferUnregister(observer);
    }
    return chain.then(() => eventData);
  }

  notifyObserver(observer: Observer<T>, eventData: T, mask = -1): void {
    this._eventState.mask = mask;
    this._eventState.skipNextObservers = false;
    const { callback } = observer;
    callback(eventData, this._eventState);
  }

  hasObservers(): boolean {
    return this._observers.length > 0;
  }

  clear(): void {
    this._observers = [];
    this._onObserverAdded = null;
  }

  clone(): Observable<T> {
    const copy = new Observable<T>();
    copy._observers = this._observers.slice();
    return copy;
  }

  hasSpecificMask(mask = -1): boolean {
    return this._observers.some((o) => (o.mask & mask) !== 0 || o.mask === mask);
  }

  private _call(observer: Observer<T>, eventData: T): unknown {
    const { callback, scope } = observer;
    return scope ? callback.call(scope, eventData, this._eventState) : callback(eventData, this._eventState);
  }
}

/** One callback on several observables, released together. */
export class MultiObserver<T> {
  _observers: Observer<T>[] | null = null;
  _observables: Observable<T>[] | null = null;

  static Watch<T>(
    observables: Observable<T>[],
    callback: ObserverCallback<T>,
    mask = -1,
    scope: object | null = null,
  ): MultiObserver<T> {
    const result = new MultiObserver<T>();
    result._observables = observables;
    result._observers = observables.map((o) => o.add(callback, mask, false, scope));
    return result;
  }

  dispose(): void {
    this._observables?.forEach((observable, i) => observable.remove(this._observers?.[i]));
    this._observers = null;
    this._observables = null;
  }
}
