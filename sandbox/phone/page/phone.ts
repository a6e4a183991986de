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
  SystemBarPlugin: () => undefined,
  Notification: notification,
  InAppBrowser: inAppBrowser(isIOS),
  FacebookConnectPlugin: social,
  File: files(phoneId),
  [isIOS ? 'InAppPurchase' : 'InAppBillingPlugin']: store.service,
  OneSignalPush: push,
  // These have no published plugin.
  Sim: () => ({ mcc: '456' }),
  SQLitePlugin: accounts,
  ToastGame: (_action, [text]) => showToast(String(text)),
};

/** As it goes over the phone's bridge. */
const copy = (value: unknown): unknown => (value === undefined ? undefined : JSON.parse(JSON.stringify(value)));

function exec(_secret: number, name: string, action: string, id: string, values: string): string {
  const answer = (isSuccess: boolean, value: unknown, isKept = false, status = STATUS.OK): void => {
    const { cordova } = window as unknown as { cordova: Shell };
    cordova.callbackFromNative(id, isSuccess, status, value === undefined ? [] : [copy(value)], isKept);
  };
  const service = services[name];
  setTimeout(() => {
    // An iPhone only writes a missing service into its log.
    if (!service) return isIOS || answer(false, 'Class not found', false, STATUS.CLASS_NOT_FOUND);
    const tell = (value: unknown): void => void setTimeout(() => answer(true, value, true));
    new Promise((resolve) => resolve(service(action, JSON.parse(values) as unknown[], tell))).then(
      (value) => value === OPEN || answer(true, value),
      (reason: unknown) => answer(false, reason instanceof Error ? reason.message : reason, false, STATUS.ERROR),
    );
  });
  return '';
}

const codePush = {
  sync: (onStatus: (status: number) => void): void => {
    for (const status of [5, 0]) setTimeout(() => onStatus(status));
  },
  restartApplication: (): void => location.reload(),
};

if (asked !== 'browser') {
  const idle = (): string => '';
  const ask = window.prompt.bind(window);
  Object.assign(window, {
    _cordovaNative: { exec, retrieveJsMessages: idle, setNativeToJsBridgeMode: idle },
    // The shell's script gets the secret of the bridge in this way.
    prompt: (text?: string, value?: string) => (value?.startsWith('gap_init:') ? '1' : ask(text, value)),
    codePush,
  });
  store.payRest();
  // The shell's script is Android's.
  if (isIOS)
    listenToPage('DOMContentLoaded', () =>
      Object.assign((window as { cordova?: object }).cordova!, { platformId: 'ios' }),
    );
}
