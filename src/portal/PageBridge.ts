import type { MasterCoins } from '../core/money.ts';
import type { SignInRecord } from './ClientInstantHelper.ts';

/** What `showPopupForWeb` does with its text. */
export const webKinds = { inPlace: 0, newWindow: 1, notice: 2 } as const;

type MasterAddress = Pick<SignInRecord, 'socketKey' | 'SocketKeyRaw'>;

/** `ClientHtmlGameHelper`: what the portal's pages may ask of the canvas app. The shell publishes it. */
export interface PageBridge {
  updateCoin(amount: MasterCoins): void;
  updateAvatar(link: string): void;
  /** The app itself adds where the master server is, if the portal has said so. */
  loginMaster(userId: number, email: string, unused: string, flashVar: string, master?: MasterAddress): void;
  completeUpdateProfile(): void;
  onButtonUpdateInfoClick(): void;
  updateNoReadMessageCount(count: number): void;
  registerCallbackAfterScale(callback: (fit: unknown) => void): void;
  rebuildFooter(): void;
  rebuildMenu(): void;
  /** Its coins count as of `askedAt`, in seconds on the clock; without it as of now. */
  showPopupReward(reward: unknown, askedAt?: number): void;
  showPopupObtained(record: unknown): void;
  showPopupForWeb(kind: number, linkOrText: string): void;
  updatePassword(password: string): void;
  facebook: { showMessenger(): void; showFanpage(): void };
  openLink(link: string, options?: string, onExit?: () => void, target?: string): void;
  reLogin(): void;
  showSpinner(): void;
  hideSpinner(): void;
  iapHelper: { order(product: unknown): void };
  joinGame(gameId: number): void;
}
