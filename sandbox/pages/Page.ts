import type { Language } from '../lang/Texts.ts';
import type { Portal } from '../Portal.ts';
import type { SignIn } from '../http/SignIn.ts';

export interface PageCall {
  portal: Portal;
  signIn: SignIn;
  /** The player's choice, by the cookie that the app writes. */
  language: Language;
  query: URLSearchParams;
  /** The fields of a posted form; empty for a GET. */
  form: URLSearchParams;
}

/** Gives a text or `Html`, sent as an HTML fragment, or anything else, sent as JSON. */
export type Page = (call: PageCall) => unknown;
