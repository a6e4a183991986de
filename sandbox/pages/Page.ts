import type { Portal } from '../Portal.ts';
import type { SignIn } from '../http/SignIn.ts';

export interface PageCall {
  portal: Portal;
  signIn: SignIn;
  query: URLSearchParams;
  /** The fields of a posted form; empty for a GET. */
  form: URLSearchParams;
}

/** Gives a text, sent as an HTML fragment, or anything else, sent as JSON. */
export type Page = (call: PageCall) => unknown;
