import { accounts } from './accounts.ts';
import { showAlert, showSpinner, hideSpinner, showToast } from './dialogs.ts';
import { requestFileSystem } from './files.ts';
import { openInAppBrowser } from './inAppBrowser.ts';
import { social } from './social.ts';
import { CdvPurchase } from './store.ts';

/**
 * A simulated phone around the page: the shell and the plugins that the app uses, under their usual names.
 * "?platform=browser" leaves the plain browser, "?platform=ios" takes the other kind of phone.
 */

type Service = (action: string, parameters: unknown[]) => unknown;

const services: Record<string, Service> = {
  SQLitePlugin: accounts,
  ToastGame: (_action, [text]) => showToast(String(text)),
};

function exec(
  onSuccess: (answer: unknown) => void,
  onFailure: (reason: unknown) => void,
  service: string,
  action: string,
  parameters: unknown[],
): void {
  // A real phone always answers asynchronously.
  setTimeout(() => {
    try {
      const found = services[service];
      if (!found) throw new Error(`The phone has no service ${service}`);
      onSuccess(found(action, parameters));
    } catch (error) {
      onFailure(error);
    }
  }, 0);
}

function deviceId(): string {
  const id = localStorage.getItem('phone-id') ?? crypto.randomUUID();
  localStorage.setItem('phone-id', id);
  return id;
}

const later = <T>(callback: ((value: T) => void) | undefined, value: T): void => {
  setTimeout(() => callback?.(value), 0);
};

function forwardNetwork(): void {
  const connection = { type: navigator.onLine ? 'wifi' : 'none' };
  Object.defineProperty(navigator, 'connection', { value: connection, configurable: true });
  for (const event of ['online', 'offline']) {
    window.addEventListener(event, () => {
      connection.type = event === 'online' ? 'wifi' : 'none';
      document.dispatchEvent(new Event(event));
    });
  }
}

const plugins = (platform: string) => ({
  cordova: {
    exec,
    getAppVersion: {
      getPackageName: () => Promise.resolve('portal.simulated'),
      getVersionNumber: () => Promise.resolve('1'),
    },
    InAppBrowser: { open: openInAppBrowser },
  },
  device: { platform, manufacturer: 'Sandbox', model: 'Simulated phone', version: '14', uuid: deviceId() },
  requestFileSystem,
  CdvPurchase,
  facebookConnectPlugin: social,
  StatusBar: { isVisible: true, hide: () => undefined },
  appAvailability: { check: (_app: string, _onYes: () => void, onNo: () => void) => later(onNo, undefined) },
  codePush: {
    sync: (onStatus: (status: number) => void) => {
      later(onStatus, 5);
      later(onStatus, 0);
    },
    restartApplication: () => location.reload(),
  },
  plugins: {
    insomnia: { keepAwake: (onSuccess: () => void) => later(onSuccess, undefined) },
    spinnerDialog: { show: showSpinner, hide: hideSpinner },
    sim: {
      getSimInfo: (onSuccess: (info: object) => void) =>
        later(onSuccess, { carrierName: 'Sandbox', countryCode: 'kh', mcc: '456', mnc: '01' }),
    },
  },
});

const asked = new URLSearchParams(location.search).get('platform');

if (asked !== 'browser') {
  Object.assign(window, plugins(asked === 'ios' ? 'iOS' : 'Android'));
  Object.assign(navigator, {
    notification: { alert: showAlert },
    globalization: {
      getLocaleName: (onSuccess: (locale: { value: string }) => void) => later(onSuccess, { value: 'km-KH' }),
    },
  });
  forwardNetwork();
  // The shell repeats the event for listeners that come late; a simulated one waits for all scripts of the page.
  window.addEventListener('load', () => document.dispatchEvent(new Event('deviceready')));
}
