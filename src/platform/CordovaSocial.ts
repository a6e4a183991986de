import type { SocialService, SocialSignIn } from './services.ts';

type Done<T> = [onSuccess: (answer: T) => void, onFailure: (reason: unknown) => void];

interface SocialPlugin {
  getLoginStatus(...done: Done<SocialSignIn>): void;
  login(permissions: string[], ...done: Done<SocialSignIn>): void;
  logout(...done: Done<unknown>): void;
  logEvent(name: string, parameters: object, valueToSum: number | undefined, ...done: Done<unknown>): void;
  logPurchase(amount: number, currency: string, ...done: Done<unknown>): void;
}

const ignore = (): void => undefined;

export class CordovaSocial implements SocialService {
  private constructor(private readonly _plugin: SocialPlugin) {}

  static find(): CordovaSocial | undefined {
    const { facebookConnectPlugin } = window as unknown as { facebookConnectPlugin?: SocialPlugin };
    return facebookConnectPlugin && new CordovaSocial(facebookConnectPlugin);
  }

  loginStatus(): Promise<SocialSignIn> {
    return new Promise((resolve, reject) => this._plugin.getLoginStatus(resolve, reject));
  }

  login(permissions: string[]): Promise<SocialSignIn> {
    return new Promise((resolve, reject) => this._plugin.login(permissions, resolve, reject));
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
