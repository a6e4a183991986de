import { PortalAddresses } from './addresses.ts';
import { loadDialogs } from './loadDialogs.ts';
import type { Dialogs } from './loadDialogs.ts';
import { portalMarkup } from './markup.ts';
import type { Markup } from './markup.ts';
import { page } from './page.ts';
import { send } from './web/send.ts';
import type { Hooks } from './web/send.ts';

/** Where the pages of the dialogs may come from: the portal's hosts and the page's own. */
export function isPortalAddress(address: string): boolean {
  const own = document.baseURI;
  const hosts = [PortalAddresses.ApiRoot, PortalAddresses.ApiRootUrl, '/'].map(
    (host) => new URL(host || '/', own).origin,
  );
  return URL.canParse(address, own) && hosts.includes(new URL(address, own).origin);
}

/** Fetches a page of the portal. It is inserted unchanged, scripts included, so other origins are never requested. */
export function loadPage(address: string, hooks: Hooks<Markup>, form?: Record<string, string>): void {
  if (!isPortalAddress(address)) {
    console.error(`not a page of the portal: ${address}`);
    hooks.onEnd?.();
    return;
  }
  const init: RequestInit = form ? { method: 'POST', body: new URLSearchParams(form) } : {};
  void send(address, init, readPage, hooks);
}

async function readPage(response: Response): Promise<Markup> {
  if (!isPortalAddress(response.url)) throw new Error('the page led away from the portal');
  return portalMarkup(await response.text(), response.url);
}

type Query = Record<string, string | number | undefined>;

export function withQuery(address: string, query: Query): string {
  const given = Object.entries(query).filter(([, value]) => value !== undefined);
  if (given.length === 0) return address;
  return `${address}?${new URLSearchParams(given.map(([name, value]) => [name, String(value)]))}`;
}

/** The query that most pages get: how they are to be laid out. */
export const popupStyle = (): Query => ({ type: page.STYLE_POPUP });
/** The same for pages that have a form of their own in the 3D client. */
export const popupStyleOr3D = (): Query => ({ type: page.IS_BC3D ? 1 : page.STYLE_POPUP });

/** Fetches a page while the dialogs load, then shows it. */
export function openPage(
  address: string,
  query: Query,
  show: (dialogs: Dialogs, fragment: Markup) => void,
  hooks: Hooks<Markup> = { busy: true },
): void {
  const dialogs = loadDialogs();
  const onReply = (fragment: Markup): void => {
    dialogs.then((loaded) => show(loaded, fragment)).catch((reason: unknown) => console.error(reason));
  };
  loadPage(withQuery(address, query), { ...hooks, onReply });
}
