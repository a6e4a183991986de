import type { PhoneCall } from './services.ts';

export interface InAppWindow {
  addEventListener(event: string, callback: (event: never) => void): void;
  executeScript(script: { code: string }): void;
  close(): void;
}

/** The social network signs nobody in within another app. */
const isNetwork = (host: string): boolean => /(^|\.)(facebook\.com|messenger\.com|m\.me)$/.test(host);

/** What a window of this app can't show. */
export function isForOtherApp(link: string): boolean {
  const { protocol, hostname } = new URL(link, document.baseURI);
  return !['http:', 'https:'].includes(protocol) || isNetwork(hostname);
}

/** Pages may write such links too, and none of them leads to an app. */
const OWN = /^(https?|about|blob|data|file|content|javascript):/i;

/** Payment pages lead on to the apps of banks and wallets, which the window can't open by itself. */
export function followAppLinks(page: InAppWindow, call: PhoneCall): void {
  const follow = ({ url }: { url: string }): void => {
    if (!OWN.test(url)) openApp(url, call);
  };
  // For the schemes that the package allows.
  page.addEventListener('customscheme', follow);
  // For all others. An iPhone begins to load them and stays on its page.
  page.addEventListener('loadstart', follow);
  page.addEventListener('loaderror', (event: { url: string }) => {
    if (OWN.test(event.url)) return;
    follow(event);
    // Android shows an error page in place of the bank's, to which the player comes back.
    document.addEventListener('resume', goBack);
  });
  const forget = (): void => document.removeEventListener('resume', goBack);
  const goBack = (): void => {
    forget();
    page.executeScript({ code: 'history.back()' });
  };
  page.addEventListener('exit', forget);
}

/** Android may write a link as "intent://pay#Intent;scheme=bank;package=com.bank;end". */
function openApp(link: string, call: PhoneCall): void {
  const [, path, intent] = /^intent:(.*?)#Intent;(.*)$/.exec(link) ?? [];
  const value = (name: string): string | undefined => new RegExp(`(?:^|;)${name}=([^;]*)`).exec(intent ?? '')?.[1];
  const open = (address: string, onFailure?: () => void): void =>
    // Android gives the error back as if it were a success.
    call('InAppBrowser', 'open', [address, '_system', ''], (error) => error && onFailure?.());
  if (path === undefined) return open(link);
  const fallback = value('S\\.browser_fallback_url');
  open(`${value('scheme')}:${path}`, () =>
    open(fallback ? decodeURIComponent(fallback) : `market://details?id=${value('package')}`),
  );
}
