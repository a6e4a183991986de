import { page } from '../page.ts';
import { callApi } from '../web/callApi.ts';
import type { ApiHooks, ReplyCallback } from '../web/callApi.ts';

type Arguments<A extends unknown[]> = (...values: A) => object;

/**
 * A call of the web API whose values go out as `arrange` names them; the callback comes last and gets each reply whole.
 * Without `arrange` the request has no arguments at all.
 */
export function method<A extends unknown[] = [], T = unknown>(
  MethodName: string,
  arrange?: Arguments<A>,
  hooks: ApiHooks<T> = {},
): <R = T>(...valuesAndCallback: [...A, ReplyCallback<R>]) => void {
  return (...given) => {
    const callback = given.at(-1) as ReplyCallback<T>;
    const Data = arrange?.(...(given.slice(0, -1) as A));
    callApi<T>(Data ? { MethodName, Data } : { MethodName }, { ...hooks, onReply: callback });
  };
}

/** The same for the objects that take the callback first; further values may be left out. */
export function methodCallbackFirst<A extends unknown[] = []>(
  MethodName: string,
  arrange: Arguments<A> = () => ({}),
  hooks: { once?: boolean } = {},
): <R>(callback: ReplyCallback<R>, ...values: A) => void {
  return (callback, ...values) => callApi({ MethodName, Data: arrange(...values) }, { ...hooks, onReply: callback });
}

export const is3D = (): { Is3D: boolean } => ({ Is3D: page.IS_BC3D });
export const nothing = (): object => ({});
