import { BrowserPlatform } from './BrowserPlatform.ts';
import type {
  AppService,
  BrowserWindow,
  DeviceRecord,
  FileService,
  KeyStore,
  MediaService,
  NetworkService,
  PhoneCall,
  PushService,
  SocialService,
  StoreService,
  UpdateService,
} from './services.ts';

export type * from './services.ts';

/** Everything that the app takes from the phone it runs on. */
export interface Platform {
  /** True in plain browser mode: no file cache, WebSockets only, no sign-in screen. */
  readonly isBrowser: boolean;
  /** Settles once the phone's services may be used. */
  readonly ready: Promise<void>;
  /** Present as soon as the phone is ready. */
  readonly device?: DeviceRecord;
  readonly app: AppService;
  readonly network: NetworkService;
  readonly files: FileService;
  readonly keyStore: KeyStore;
  readonly media: MediaService;

  readonly store?: StoreService;
  readonly push?: PushService;
  readonly social?: SocialService;
  readonly update?: UpdateService;
  /** Calls one of the app's own native plugins (sockets, saved accounts, toasts). */
  readonly call?: PhoneCall;

  /** `target` as the in-app browser knows it: "_blank", "_self" or "_system". Nothing when no window came. */
  openWindow(address: string, target?: string, options?: string): BrowserWindow | undefined;
  /** Absent when the phone can't tell. `mcc` is the mobile country code. */
  readonly simInfo?: () => Promise<{ mcc?: string | number } & Record<string, unknown>>;

  /** The app returns to the foreground. */
  onResume(callback: () => void): void;
  alert(message: string, title: string, onClose?: () => void): void;
  showSpinner(): void;
  hideSpinner(): void;
  hideStatusBar(): void;
  keepAwake(): void;
}

/** The phone, or the plain browser until the page start has found one. */
export let platform: Platform = new BrowserPlatform();

export function usePlatform(found: Platform): void {
  platform = found;
}
