import type { WebMethod, WrittenReplyOf } from '../../src/net/protocol/webApi.ts';
import type { Portal } from '../Portal.ts';
import type { SignIn } from '../http/SignIn.ts';

export interface ApiCall {
  portal: Portal;
  /** `signIn.player` is who asks; `signIn.start(player)` and `signIn.end()` set the cookie. */
  signIn: SignIn;
  /** The method's arguments; mostly a record, sometimes a bare text. */
  data: unknown;
  /** The whole request record with Lang, HardwareID, PlatformId and the rest. */
  envelope: Record<string, unknown>;
  /** Headers of the request, by lower-case name. */
  headers?: Record<string, unknown>;
}

/** Gives the reply's `Data` (then `Code` is 1), or throws a `Refusal`. */
export type ApiMethod = (call: ApiCall) => unknown;

/** Methods by their wire name. Those whose reply is declared give it as declared. */
export type ApiMethods = Record<string, ApiMethod> & {
  [M in WebMethod]?: (call: ApiCall) => WrittenReplyOf<M> | Promise<WrittenReplyOf<M>>;
};

/** A reply that says no: the app gets `Code` and `Message`. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** Success that has something to say to the player. */
export const successWith = (message: string): Refusal => new Refusal(1, message);

/** One argument out of `data`, or undefined when `data` is no record. */
export function argument(call: ApiCall, name: string): unknown {
  return typeof call.data === 'object' && call.data !== null ? (call.data as Record<string, unknown>)[name] : undefined;
}
