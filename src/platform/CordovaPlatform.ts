import { CordovaFiles } from './CordovaFiles.ts';
import { CordovaPush } from './CordovaPush.ts';
import { CordovaSocial } from './CordovaSocial.ts';
import { CordovaStore } from './CordovaStore.ts';
import { CordovaUpdate } from './CordovaUpdate.ts';
import { followAppLinks, isForOtherApp } from './appLinks.ts';
import type { InAppWindow } from './appLinks.ts';
import { showBusySign } from './busySign.ts';
import type { Platform } from './Platform.ts';
import { WebKeyStore } from './WebKeyStore.ts';
import { WebMedia } from './WebMedia.ts';
import type { AppService, BrowserWindow, DeviceRecord, NetworkService, PhoneCall } from './services.ts';

type Answer<T> = (value: T) => void;
type Refuse = (reason: unknown) => void;

interface Cordova {
  exec(onSuccess: Answer<unknown>, onFailure: Refuse, service: string, action: string, parameters: unknown[]): void;
  getAppVersion?: { getPackageName(): Promise<string>; getVersionNumber(): Promise<string> };
  InAppBrowser?: { open: (address: string, target?: string, options?: string) => InAppWindow | undefined };
}

/** The native shell and its plugins, under their global names. */
interface PhoneGlobals {
  cordova?: Cordova;
  device?: DeviceRecord;
  plugins?: { insomnia?: { keepAwake(): void } };
}

interface PhoneNavigator {
  connection?: { type?: string };
  globalization?: { getLocaleName(onSuccess: Answer<{ value: string }>, onFailure: Refuse): void };
  notification?: { alert(message: string, onClose: () => void, title: string): void };
}

const phone = (): PhoneGlobals => window as unknown as PhoneGlobals;
const phoneNavigator = (): PhoneNavigator => navigator as unknown as PhoneNavigator;

export function hasCordova(): boolean {
  return phone().cordova !== undefined;
}

function listen(event: string, callback: () => void): () => void {
  document.addEventListener(event, callback);
  return () => document.removeEventListener(event, callback);
}

/** A phone with a shell of the Cordova kind around the page. */
export class CordovaPlatform implements Platform {
  readonly ready = new Promise<void>((resolve) => {
    document.addEventListener('deviceready', () => resolve(), { once: true });
  }).then(() => this._adoptWindows());
  readonly files = new CordovaFiles();
  readonly keyStore = new WebKeyStore();
  readonly media = new WebMedia((address) => this.files.loadable(address));

  readonly network: NetworkService = {
    get type() {
      return phoneNavigator().connection?.type ?? 'unknown';
    },
    onOnline: (callback) => listen('online', callback),
    onOffline: (callback) => listen('offline', callback),
  };

  readonly app: AppService = {
    packageName: async () => (await phone().cordova?.getAppVersion?.getPackageName()) ?? '',
    versionNumber: async () => (await phone().cordova?.getAppVersion?.getVersionNumber()) ?? '',
    localeName: () =>
      new Promise((resolve, reject) => {
        const { globalization } = phoneNavigator();
        if (globalization) globalization.getLocaleName((locale) => resolve(locale.value), reject);
        else resolve(navigator.language);
      }),
    // The page itself is one of these files, also after an update of the bundle.
    get folder() {
      return new URL('.', document.baseURI).pathname;
    },
  };

  readonly call: PhoneCall = (service, action, parameters, onSuccess = () => undefined, onFailure = () => undefined) =>
    phone().cordova?.exec(onSuccess, onFailure, service, action, parameters);

  // Plugins are there from the ready event on, so each is looked up when it is asked for.
  get isBrowser(): boolean {
    return this.device?.platform === 'browser';
  }

  get device(): DeviceRecord | undefined {
    return phone().device;
  }

  get store(): CordovaStore | undefined {
    return CordovaStore.find();
  }

  get push(): CordovaPush | undefined {
    return CordovaPush.find();
  }

  get social(): CordovaSocial | undefined {
    return CordovaSocial.find();
  }

  get update(): CordovaUpdate | undefined {
    return CordovaUpdate.find();
  }

  /** No iPhone tells this any more, and there a missing service would never answer. */
  get simInfo(): (() => Promise<Record<string, unknown>>) | undefined {
    if (this.device?.platform !== 'Android') return undefined;
    return () =>
      new Promise((resolve, reject) => this.call('Sim', 'getSimInfo', [], resolve as Answer<unknown>, reject));
  }

  /** A web view has no windows of its own: what the pages open goes to the in-app browser. */
  private _adoptWindows(): void {
    window.open = (address = '', target) => {
      const opened = this.openWindow(new URL(address, document.baseURI).href, target);
      if (!opened) return null;
      // Pages read `closed` to learn whether a pop-up was blocked.
      const view = { closed: false, close: () => opened.close(), focus: () => undefined };
      opened.on('exit', () => (view.closed = true));
      return view as Window;
    };
    window.addEventListener('click', (event) => this._followLink(event));
    this._watchWindows();
  }

  /** Also those that the page toolkit opens by itself, as it does for links with a target. */
  private _watchWindows(): void {
    const browser = phone().cordova?.InAppBrowser;
    if (!browser) return;
    const { open } = browser;
    browser.open = (...values) => {
      const opened = open(...values);
      if (opened) followAppLinks(opened, this.call);
      return opened;
    };
  }

  /** The shell drops a plain link to another page, and the tap with it. */
  private _followLink(event: MouseEvent): void {
    if (event.defaultPrevented) return;
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]:not([href=""], [href^="#"])');
    if (link && /^https?:/.test(link.href) && this.openWindow(link.href)) event.preventDefault();
  }

  openWindow(address: string, target = '_blank', options = ''): BrowserWindow | undefined {
    const isOutside = target === '_system' || isForOtherApp(address);
    // An iPhone opens nothing for "_self".
    const opened = phone().cordova?.InAppBrowser?.open(address, isOutside ? '_system' : '_blank', options);
    if (!opened) return undefined;
    return {
      on: (event, callback) => opened.addEventListener(event, callback),
      close: () => opened.close(),
    };
  }

  onResume(callback: () => void): void {
    listen('resume', callback);
  }

  alert(message: string, title: string, onClose: () => void = () => undefined): void {
    phoneNavigator().notification?.alert(message, onClose, title);
  }

  showSpinner = (): void => showBusySign(true);
  hideSpinner = (): void => showBusySign(false);

  /** An older shell has left the browser's own there, which can't be set. */
  hideStatusBar(): void {
    Reflect.set(window.statusbar, 'visible', false);
  }

  keepAwake(): void {
    phone().plugins?.insomnia?.keepAwake();
  }
}
