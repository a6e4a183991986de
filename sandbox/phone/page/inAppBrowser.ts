import { element, showCard } from './dialogs.ts';
import { OPEN } from './Service.ts';
import type { Service } from './Service.ts';

// The app replaces the page's own with this browser.
const openTab = window.open.bind(window);

/** What the system takes over from the window by itself. */
const systemLinks = { Android: /^(tel|geo|mailto|market|sms):/, iOS: /^(itms-appss?|tel|sms|mailto|geo):/ };
const isWeb = (address: string): boolean => /^(https?|about):/.test(address);

/** A link that is no page leads to another app, from which the player comes back. */
export const otherApp = {
  onChange: (_isOpen: boolean): void => undefined,
  open(link: string): void {
    otherApp.onChange(true);
    showCard('Another app', link, { Back: () => otherApp.onChange(false) });
  },
};

let close = (): void => undefined;
let run = (_code: string): void => undefined;

/** The window of a page that runs above the app; a link for the system opens a tab. */
export function inAppBrowser(isIOS: boolean): Service {
  return (action, [address, target], tell) => {
    if (action === 'close') return close();
    if (action === 'injectScriptCode') return run(String(address));
    if (action !== 'open') return undefined;
    const link = String(address);
    if (target === '_system' || (isIOS && new URL(link).host === 'itunes.apple.com')) {
      if (isWeb(link)) openTab(link, '_blank', 'noopener');
      else otherApp.open(link);
      tell('');
    } else {
      showPage(link, isIOS, tell);
    }
    return OPEN;
  };
}

function showPage(address: string, isIOS: boolean, tell: (event: object | string) => void): void {
  const cover = element(
    'div',
    'position:fixed;inset:0;z-index:90000;background:#fff;display:flex;flex-direction:column;',
  );
  const bar = element(
    'button',
    'padding:8px 16px;border:0;background:#12062e;color:#ffd95c;font:bold 28px/1 sans-serif;text-align:left;',
    '✕',
  );
  const frame = document.createElement('iframe');
  frame.style.cssText = 'flex:1;border:0;';
  frame.src = address;
  const report = (type: string, url = frame.src, more = {}): void => tell({ type, url, ...more });
  const follow = (link: string): void => {
    if (systemLinks[isIOS ? 'iOS' : 'Android'].test(link)) return otherApp.open(link);
    // An iPhone stays on the page. Android shows an error page for it.
    report(isIOS ? 'loadstart' : 'loaderror', link, { code: -10, message: 'net::ERR_UNKNOWN_URL_SCHEME' });
    if (isIOS) return;
    frame.srcdoc = `<h1>Webpage not available</h1><p>The webpage at <b>${encodeURI(link)}</b> could not be loaded</p>`;
  };
  close = () => {
    if (!cover.isConnected) return;
    cover.remove();
    report('exit');
  };
  run = (code) => {
    const script = document.createElement('script');
    script.textContent = code;
    frame.contentDocument?.head.append(script);
  };
  bar.addEventListener('click', close);
  frame.addEventListener('load', () => {
    const postMessage = (data: string): void => report('message', frame.src, { data: JSON.parse(data) as unknown });
    // A browser keeps other sites' pages closed to this one.
    const page = frame.contentDocument;
    if (page?.defaultView)
      Object.assign(page.defaultView, { webkit: { messageHandlers: { cordova_iab: { postMessage } } } });
    page?.addEventListener('click', (event) => {
      const { href = '' } = (event.target as Element).closest('a') ?? {};
      if (!href || isWeb(href)) return;
      event.preventDefault();
      follow(href);
    });
    report('loadstop');
  });
  cover.append(bar, frame);
  document.body.append(cover);
  tell('');
  report('loadstart');
}
