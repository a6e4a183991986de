import { expect, test, vi } from 'vitest';
import { followAppLinks, isForOtherApp } from './appLinks.ts';
import type { PhoneCall } from './services.ts';

const page = new EventTarget();
vi.stubGlobal('document', Object.assign(page, { baseURI: 'https://localhost/' }));

test('a link belongs to another app when no web view can show it, or the social network refuses to', () => {
  const outside = (links: string[]): string[] => links.filter(isForOtherApp);
  const apps = ['fb-messenger://share?link=a', 'tel:+85512', 'https://m.facebook.com/portal', 'https://m.me/7'];
  expect(outside(apps)).toEqual(apps);
  expect(outside(['pay', 'https://pay.example.com/?next=https://facebook.com', 'https://notfacebook.com'])).toEqual([]);
});

/** What a payment page opens, event by event as the in-app browser tells it. */
function openedBy(...events: [type: string, url: string][]): { opened: string[]; executeScript: () => void } {
  const hooks: Record<string, (event: never) => void> = {};
  const opened: string[] = [];
  const executeScript = vi.fn();
  const call: PhoneCall = (_service, _action, [link], onSuccess) => {
    opened.push(String(link));
    // Android's words for an app that isn't there.
    onSuccess?.(String(link).startsWith('missing') ? 'android.content.ActivityNotFoundException' : '');
  };
  followAppLinks({ addEventListener: (type, hook) => (hooks[type] = hook), executeScript, close() {} }, call);
  for (const [type, url] of events) hooks[type]?.({ type, url } as never);
  return { opened, executeScript };
}

test("a payment page leads on to the bank's app, however the phone tells of the link", () => {
  const link = 'abamobilebank://pay?sum=1';
  // With the scheme in the package's list; an iPhone without it; Android without it, which shows an error page.
  expect(openedBy(['loadstart', 'https://pay.test/'], ['customscheme', link]).opened).toEqual([link]);
  expect(openedBy(['loadstart', link], ['loaderror', 'https://pay.test/']).opened).toEqual([link]);
  expect(openedBy(['loadstart', `http://${link}`], ['loaderror', link]).opened).toEqual([link]);
  expect(openedBy(['loadstart', 'about:blank'], ['loaderror', 'javascript:alert()']).opened).toEqual([]);
});

test("Android's own form of a link opens the app, or else what the bank offers in its place", () => {
  const intent = (scheme: string, more = ''): [string, string] => [
    'loaderror',
    `intent://pay/7?a=b#Intent;scheme=${scheme};package=com.bank;${more}end`,
  ];
  expect(openedBy(intent('bank')).opened).toEqual(['bank://pay/7?a=b']);
  expect(openedBy(intent('missing')).opened[1]).toBe('market://details?id=com.bank');
  const fallback = 'S.browser_fallback_url=https%3A%2F%2Fbank.test%2Fget%3Fa%3Db;';
  expect(openedBy(intent('missing', fallback)).opened[1]).toBe('https://bank.test/get?a=b');
});

test("who comes back from the bank's app sees the payment page, and the error page only once goes back", () => {
  const closed = openedBy(['loaderror', 'bank://pay'], ['exit', '']);
  const { executeScript } = openedBy(['loaderror', 'bank://pay']);
  expect(executeScript).not.toHaveBeenCalled();
  for (const _ of [1, 2]) page.dispatchEvent(new Event('resume'));
  expect(executeScript).toHaveBeenCalledExactlyOnceWith({ code: 'history.back()' });
  expect(closed.executeScript).not.toHaveBeenCalled();
});
