import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { platform } from '../../platform/Platform.ts';
import type { BrowserWindow } from '../../platform/Platform.ts';
import { onSite } from '../../portal/addresses.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations extends LinkOperations {}
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** How to play, by game id. */
    HuongDanChoiGameURL?: Record<string, string>;
  }
}

type LinkOperations = typeof links;

const SYSTEM_OPTIONS = 'location=no,usewkwebview=yes';
/** What a link may lead to outside the app: a page, the network's own apps, the phone's store. */
const schemes = ['http:', 'https:', 'fb:', 'fb-messenger:', 'market:'];

/** Links to the social network, and the app that shows them better than a browser. */
const apps = [
  {
    page: /^https?:\/\/(?:www\.)?facebook\.com\/(.+)$/,
    android: 'com.facebook.katana',
    ios: 'fb://',
    link: 'fb://page/',
  },
  {
    page: /^https?:\/\/(?:www\.)?(?:m\.me|messenger\.com\/t)\/(.+)$/,
    android: 'com.facebook.orca',
    ios: 'fb-messenger://',
    link: 'fb-messenger://user-thread/',
  },
];

/** Addresses come from servers and pages: one that runs a script would run inside the app. */
function isSafe(link: string): boolean {
  const safe = URL.canParse(link, document.baseURI) && schemes.includes(new URL(link, document.baseURI).protocol);
  if (!safe) console.warn(`This link is not opened: ${link}`);
  return safe;
}

function openOutside(link: string): void {
  if (isSafe(link)) platform.openWindow(link, '_system', SYSTEM_OPTIONS);
}

export const links = {
  /** Opens a page in a window above the app, which stands still until the window is closed. */
  openLink(link: string, options?: string, onClose?: () => void, target = '_blank'): BrowserWindow | undefined {
    const { preLoader } = AppInfo;
    const address = onSite(link);
    const opened = isSafe(address)
      ? platform.openWindow(address, target, `${SYSTEM_OPTIONS},${options ?? ''}`)
      : undefined;
    if (!opened) {
      onClose?.();
      return undefined;
    }
    // A browser's tab lies beside the app, and its closing can't be seen.
    if (platform.isBrowser) {
      onClose?.();
      return opened;
    }
    preLoader.stopRender();
    opened.on('exit', () => {
      preLoader.startRender();
      onClose?.();
    });
    return opened;
  },

  openFacebookApp(id: string | number, messenger = false): void {
    links.openAppAvailability(`https://${messenger ? 'm.me' : 'www.facebook.com'}/${id}`);
  },

  /** In the app that belongs to the link when the phone has it, else in its browser. */
  openAppAvailability(link: string): void {
    const app = apps.find(({ page }) => page.test(link));
    if (!app || !platform.hasApp) {
      openOutside(link);
      return;
    }
    const inApp = app.link + app.page.exec(link)![1];
    void platform.hasApp(AppInfo.isRunAndroid ? app.android : app.ios).then((has) => openOutside(has ? inApp : link));
  },

  openAppFromGooglePlay(packageName: string): void {
    openOutside(`market://details?id=${packageName}`);
  },

  huongDanChoiGameURL(): string | undefined {
    return PreLoaderConfig.HuongDanChoiGameURL?.[PreLoaderConfig.GameID];
  },
};
