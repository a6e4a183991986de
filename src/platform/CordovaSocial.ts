import { pause } from './pause.ts';
import type { SocialService, SocialSignIn } from './services.ts';

type Done<T> = [onSuccess: (answer: T) => void, onFailure: (reason: unknown) => void];

interface SocialPlugin {
  getLoginStatus(force: boolean, ...done: Done<SocialSignIn>): void;
  login(permissions: string[], ...done: Done<SocialSignIn>): void;
  logout(...done: Done<unknown>): void;
  logEvent(name: string, parameters: object, valueToSum: number | undefined, ...done: Done<unknown>): void;
  logPurchase(amount: number, currency: string, ...done: Done<unknown>): void;
}

const ignore = (): void => undefined;
/** Milliseconds. The plugin knows at once who has signed in; on an iPhone without its native half it never answers. */
const LONGEST_WAIT = 3000;

export class CordovaSocial implements SocialService {
  private constructor(private readonly _plugin: SocialPlugin) {}

  static find(): CordovaSocial | undefined {
    const { facebookConnectPlugin } = window as unknown as { facebookConnectPlugin?: SocialPlugin };
    return facebookConnectPlugin && new CordovaSocial(facebookConnectPlugin);
  }

  loginStatus(): Promise<SocialSignIn> {
    const answer = new Promise<SocialSignIn>((...done) => this._plugin.getLoginStatus(false, ...done));
    return Promise.race([answer, pause(LONGEST_WAIT).then(() => ({ status: 'unknown' }))]);
  }

  login(permissions: string[]): Promise<SocialSignIn> {
    return new Promise((...done) => this._plugin.login(permissions, ...done));
  }

  /** Fails where nobody has signed in. */
  logout(): void {
    this._plugin.logout(ignore, ignore);
  }

  logEvent(name: string, parameters: Record<string, string | number> = {}, valueToSum?: number): void {
    this._plugin.logEvent(name, parameters, valueToSum, ignore, ignore);
  }

  logPurchase(amount: number, currency: string): void {
    this._plugin.logPurchase(amount, currency, ignore, ignore);
  }
}
