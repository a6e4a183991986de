import { element } from './dialogs.ts';

// The app replaces the page's own with this browser.
const openTab = window.open.bind(window);

type Listener = (event: unknown) => void;

/** The window of a page that runs above the app; a link for the system opens a tab. */
export function openInAppBrowser(address: string, target = '_blank'): object | undefined {
  if (target === '_system') {
    openTab(address, '_blank', 'noopener');
    return undefined;
  }
  const listeners: [string, Listener][] = [];
  const tell = (type: string, more = {}): void => {
    for (const [event, listener] of listeners) if (event === type) listener({ type, url: frame.src, ...more });
  };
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

  const onMessage = (event: MessageEvent): void => {
    if (event.source === frame.contentWindow) tell('message', { data: event.data as unknown });
  };
  const close = (): void => {
    if (!cover.isConnected) return;
    cover.remove();
    window.removeEventListener('message', onMessage);
    tell('exit');
  };
  bar.addEventListener('click', close);
  frame.addEventListener('load', () => tell('loadstop'));
  window.addEventListener('message', onMessage);
  cover.append(bar, frame);
  document.body.append(cover);
  setTimeout(() => tell('loadstart'), 0);
  return { addEventListener: (event: string, listener: Listener) => listeners.push([event, listener]), close };
}
