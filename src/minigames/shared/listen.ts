import type { Observable } from '../../core/Observable.ts';

/** Adds an observer with the scope that the bundle's `addCallBack…` operations take as their second argument. */
export function listen<T>(observable: Observable<T>, callback: (data: T) => void, scope?: object): void {
  observable.add((data) => callback.call(scope, data));
}
