import { showBusySign } from './busySign.ts';
import type { Platform } from './Platform.ts';
import { WebKeyStore } from './WebKeyStore.ts';
import { WebMedia } from './WebMedia.ts';
import { WebNetwork } from './WebNetwork.ts';
import type { AppService, BrowserWindow, DeviceRecord, FileService } from './services.ts';

/** Plain browser mode: the page without a phone around it. */
export class BrowserPlatform implements Platform {
  readonly isBrowser = true;
  readonly ready = Promise.resolve();
  readonly device: DeviceRecord = { platform: 'browser', manufacturer: '', model: '', version: '', uuid: '' };
  readonly network = new WebNetwork();
  readonly keyStore = new WebKeyStore();
  readonly media = new WebMedia();

  readonly app: AppService = {
    packageName: () => Promise.resolve(''),
    versionNumber: () => Promise.resolve('0'),
    localeName: () => Promise.resolve(navigator.language),
    get folder() {
      return new URL('.', document.baseURI).pathname;
    },
  };

  readonly files: FileService = {
    root: () => Promise.reject(new Error('A browser keeps no files for the app')),
    loadable: (address) => address,
  };

  openWindow(address: string, target = '_blank'): BrowserWindow | undefined {
    const opened = window.open(address, target === '_system' ? '_blank' : target);
    if (!opened) return undefined;
    // It could put a page of its own in the app's place.
    opened.opener = null;
    return { on: () => undefined, close: () => opened.close() };
  }

  onResume(): void {}

  alert(message: string, title: string, onClose?: () => void): void {
    window.alert(`${title}\n\n${message}`);
    onClose?.();
  }

  showSpinner = (): void => showBusySign(true);
  hideSpinner = (): void => showBusySign(false);

  hideStatusBar(): void {}

  /** A browser forgets it whenever the page is hidden. */
  keepAwake(): void {
    const ask = (): void => {
      if (!document.hidden && 'wakeLock' in navigator) navigator.wakeLock.request('screen').catch(() => undefined);
    };
    ask();
    document.addEventListener('visibilitychange', ask);
  }
}
