import { isText } from '../../net/protocol/checks.ts';
import type { Reader } from '../../net/protocol/readers.ts';
import { PortalAddresses } from '../addresses.ts';
import { createApiRequest } from './createApiRequest.ts';
import type { ApiRequest } from './createApiRequest.ts';
import { readJson, send } from './send.ts';
import type { Hooks } from './send.ts';

/** A reply of the web API; `Code` 1 is success. */
export interface ApiReply<T = unknown> {
  Code: number;
  /** A text for the player. */
  Message: string;
  Data: T;
}

export type ReplyCallback<T = unknown> = (reply: ApiReply<T>) => void;

export interface ApiHooks<T> extends Hooks<ApiReply<T>> {
  /** Makes the `Data` of a success safe to use. Without anything that it can read, the request has failed. */
  readData?: Reader<T | null>;
  headers?: Record<string, string>;
  /** Milliseconds after which the request counts as failed; 30 seconds without it. */
  timeout?: number;
}

/** Calls a method of the web API. A refusal is a reply like any other. */
export function callApi<T>(request: ApiRequest, hooks: ApiHooks<T> = {}): void {
  const address = request.ApiName ? PortalAddresses.ApiMobileUrl : PortalAddresses.ApiUrl;
  const init: RequestInit = { method: 'POST', body: new URLSearchParams(createApiRequest(request)) };
  if (hooks.headers) init.headers = hooks.headers;
  if (hooks.timeout) init.signal = AbortSignal.timeout(hooks.timeout);
  const method = request.MethodName ?? request.ApiName ?? '';
  void send(address, init, (response) => readReply(response, method, hooks.readData), hooks);
}

async function readReply<T>(response: Response, method: string, readData?: Reader<T | null>): Promise<ApiReply<T>> {
  const reply = await readJson<ApiReply>(response);
  const { Code, Message, Data } = reply;
  const readable = { ...reply, Message: isText(Message) ? Message : '' } as ApiReply<T>;
  if (Code !== 1 || !readData) return readable;
  const data = readData(Data);
  if (data === undefined) throw new Error(`not the data of ${method}`);
  return { ...readable, Data: data as T };
}
