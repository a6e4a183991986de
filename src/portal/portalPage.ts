import { AppInfo } from '../core/AppInfo.ts';
import { hostOf, PortalAddresses, webAddressOf } from './addresses.ts';
import { loadDialogs } from './loadDialogs.ts';
import type { Dialogs } from './loadDialogs.ts';
import { Loading } from './Loading.ts';
import { portalMarkup } from './markup.ts';
import type { Markup } from './markup.ts';
import { page } from './page.ts';
import { tellFailure } from './tellFailure.ts';
import { withSession } from './web/callApi.ts';
import { send } from './web/send.ts';
import type { Hooks } from './web/send.ts';

/** Where the pages of the dialogs may come from: the portal's hosts and the page's own, which an empty address means. */
export function isPortalAddress(address: string): boolean {
  const { ApiRoot, ApiRootUrl } = PortalAddresses;
  const hosts = [ApiRoot, ApiRootUrl, document.baseURI].map(hostOf);
  const page = webAddressOf(address || document.baseURI, ApiRootUrl);
  return page !== undefined && hosts.includes(hostOf(page));
}

/** Fetches a page of the portal. It is inserted unchanged, scripts included, so other origins are never requested. */
export function loadPage(address: string, hooks: Hooks<Markup>, form?: Record<string, string>): void {
  requestPage(address, readPage, hooks, form);
}

function requestPage<T>(
  address: string,
  read: (response: Response) => Promise<T>,
  hooks: Hooks<T>,
  form?: Record<string, string>,
): void {
  if (!isPortalAddress(address)) {
    console.error(`not a page of the portal: ${address}`);
    hooks.onEnd?.();
    return;
  }
  const init: RequestInit = form ? { method: 'POST', body: new URLSearchParams(form) } : {};
  const onReply = unlessGone((reply: T) => hooks.onReply?.(reply));
  withSession(() => void send(address, init, read, { ...hooks, onReply }), hooks.busy);
}

/** Does nothing once the player is on another screen: a page would lie over the game there. */
export function unlessGone<A extends unknown[]>(show: (...values: A) => void): (...values: A) => void {
  const screen = currentScreen();
  return (...values) => {
    if (!screen || screen === currentScreen()) show(...values);
  };
}

/** There is none before the canvas app has started. */
const currentScreen = (): unknown =>
  (AppInfo.preLoader as typeof AppInfo.preLoader | undefined)?.screenController.currentScreen;

async function readPage(response: Response): Promise<Markup> {
  if (!isPortalAddress(response.url)) throw new Error('the page led away from the portal');
  if (!response.ok) throw new Error('a refusal in place of the page');
  return portalMarkup(await response.text(), response.url);
}

type Query = Record<string, string | number | undefined>;

export function withQuery(address: string, query: Query): string {
  const given = Object.entries(query).filter(([, value]) => value !== undefined);
  const fields = new URLSearchParams(given.map(([name, value]) => [name, String(value)]));
  return given.length === 0 ? address : withFields(address, fields);
}

/** The address may have a query already. */
export const withFields = (address: string, fields: URLSearchParams): string =>
  `${address}${address.includes('?') ? '&' : '?'}${fields}`;

/** The query that most pages get: how they are to be laid out. */
export const popupStyle = (): Query => ({ type: page.STYLE_POPUP });
/** The same for pages that have a form of their own in the 3D client. */
export const popupStyleOr3D = (): Query => ({ type: page.IS_BC3D ? 1 : page.STYLE_POPUP });

export type Show = (dialogs: Dialogs, fragment: Markup) => void;

/** Without the busy sign. */
export const quietly = { busy: false };

/** The page that the player waits for: the last one asked for, by one tap or more. */
let awaited: { address: string; busy: boolean; requests: number } | undefined;
/** How many pages the player has asked for. */
let asked = 0;

/** Does nothing once the player has asked for another page. */
export function unlessAsked(show: () => void): () => void {
  const before = asked;
  return () => {
    if (asked === before) show();
  };
}

/**
 * Shows a page that the player has asked for, unless another one was asked for since. Whoever taps again and again on a
 * slow line gets the first answer.
 */
export function openPage(path: string, query: Query, show: Show, { busy = true } = {}): void {
  const address = withQuery(path, query);
  const own = (awaited = awaited?.address === address ? awaited : { address, busy, requests: 0 });
  own.requests++;
  asked++;
  const showOnce: Show = (dialogs, fragment) => {
    if (own !== awaited) return;
    awaited = undefined;
    show(dialogs, fragment);
  };
  const onFail = unlessGone(() => {
    if (own === awaited && own.requests === 1) tellFailure();
  });
  const onEnd = (): void => {
    own.requests--;
    if (own === awaited && own.requests === 0) awaited = undefined;
    // The end of this request has hidden the sign.
    else if (awaited?.busy) Loading.Show();
  };
  fetchPage(address, showOnce, { busy, onFail, onEnd });
}

/** Shows news of the portal. They don't take the place of a page that the player waits for. */
export function announcePage(address: string, query: Query, show: Show): void {
  fetchPage(withQuery(address, query), show, {});
}

/** The busy sign stays until the dialogs have been loaded, too. */
function fetchPage(address: string, show: Show, hooks: Hooks<unknown>): void {
  const dialogs = loadDialogs();
  const read = (response: Response) => Promise.all([dialogs, readPage(response)]);
  requestPage(address, read, { ...hooks, onReply: (shown) => show(...shown) });
}
