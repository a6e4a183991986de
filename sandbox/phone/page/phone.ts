import { accounts } from './accounts.ts';
import { notification, showCard, showToast } from './dialogs.ts';
import { files } from './files.ts';
import { inAppBrowser, otherApp } from './inAppBrowser.ts';
import { push } from './push.ts';
import { OPEN } from './Service.ts';
import type { Service } from './Service.ts';
import { social } from './social.ts';
import { openStore } from './store.ts';

/**
 * The native side of a simulated phone, for the shell's and the plugins' own scripts. It answers as their published native
 * sources do on a phone of today. "?platform=browser" leaves the plain browser, "?platform=ios" takes the other phone.
 */

interface Shell {
  callbackFromNative(id: string, isSuccess: boolean, status: number, answers: unknown[], isKept: boolean): void;
}

const asked = new URLSearchParams(location.search).get('platform');
const isIOS = asked === 'ios';

const STATUS = { OK: 1, CLASS_NOT_FOUND: 2, ERROR: 9 };

function phoneId(): string {
  const id = localStorage.getItem('phone-id') ?? crypto.randomUUID();
  localStorage.setItem('phone-id', id);
  return id;
}

// The shell's script puts its own in the place of both.
const listenToPage = document.addEventListener.bind(document);
const listenToWindow = window.addEventListener.bind(window);

const store = openStore(isIOS, {
  askToPay: (productId, onEnd) =>
    showCard('Store', `Buy ${productId}?`, {
      Cancel: () => onEnd('cancelled'),
      Later: () => onEnd('later'),
      Buy: () => onEnd('paid'),
    }),
  sells: () => true,
  state: () => (navigator.onLine ? 'open' : 'closed'),
});

const services: Record<string, Service> = {
  CoreAndroid: (action, _values, tell) => {
    if (action !== 'messageChannel') return undefined;
    listenToPage('visibilitychange', () => tell({ action: document.hidden ? 'pause' : 'resume' }));
    otherApp.onChange = (isOpen) => tell({ action: isOpen ? 'pause' : 'resume' });
    return OPEN;
  },
  Device: () => ({
    platform: isIOS ? 'iOS' : 'Android',
    manufacturer: 'Sandbox',
    model: 'Simulated phone',
    version: '14',
    uuid: phoneId(),
  }),
  NetworkStatus: (_action, _values, tell) => {
    listenToWindow('online', () => tell('wifi'));
    listenToWindow('offline', () => tell('none'));
    tell(navigator.onLine ? 'wifi' : 'none');
    return OPEN;
  },
  AppVersion: (action) => ({ getPackageName: 'portal.simulated', getVersionNumber: '1' })[action],
  Globalization: () => ({ value: 'km-KH' }),
  Insomnia: () => undefined,
  StatusBar: (action) => (action === '_ready' ? true : undefined),
  Notification: notification,
  InAppBrowser: inAppBrowser(isIOS),
  FacebookConnectPlugin: social,
  File: files(phoneId),
  [isIOS ? 'InAppPurchase' : 'InAppBillingPlugin']: store.service,
