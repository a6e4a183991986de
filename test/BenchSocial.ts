import type { SocialService, SocialSignIn } from '../src/platform/Platform.ts';

/** The phone's social network. It remembers who has signed in there, but not whether that still counts. */
export class BenchSocial implements SocialService {
  /** How often it has asked who is there. */
  windows = 0;
  private _known?: string;

  /** `person` signs in there; without one its window goes away and nothing is answered. */
  constructor(public person?: string) {}

  loginStatus = async (): Promise<SocialSignIn> => {
    const { _known: userID, windows } = this;
    if (!userID) return { status: 'unknown' };
    return { status: 'connected', authResponse: { userID, accessToken: `${userID} ${windows}` } };
  };
  login(): Promise<SocialSignIn> {
    this.windows++;
    this._known = this.person;
    return this.person ? this.loginStatus() : new Promise(() => {});
  }
  logout(): void {
    this._known = undefined;
  }
  logEvent(): void {}
  logPurchase(): void {}
}
