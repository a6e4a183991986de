import { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LoginScreenPort } from '../../core/ports/lobby.ts';
import { ScreenBase } from '../../ui/screens/ScreenBase.ts';
import { facebook, playNow } from './ways.ts';
import type { Way } from './ways.ts';

/** Signs the player in as chosen, and the next time by itself in the same way. */
export abstract class LoginScreenBase extends ScreenBase implements LoginScreenPort {
  protected readonly _group = new Container({ label: 'signIn', x: 1000, y: 200 });

  override show(): void {
    super.show();
    this.parent?.addChild(this);
    this.takesTaps = true;
    this._showError('');
    this._loginForChangeLanguage();
  }

  set takesTaps(takesTaps: boolean) {
    this.interactiveChildren = takesTaps;
    if (takesTaps) this._group.visible = true;
  }

  loginFB(player?: number): void {
    void this._signIn(facebook, player);
  }

  loginPlayNow(player?: number): void {
    void this._signIn(playNow, player);
  }

  /** Why the last attempt failed; empty for a new one. */
  protected abstract _showError(text: string): void;

  private _loginForChangeLanguage(): void {
    const { isReload, isLoginFb, isLoginPlayNow, userId } = AppInfo.gameSetting.reloadChangeLanguage;
    if (!isReload) return;
    if (isLoginFb) this.loginFB(userId);
    else if (isLoginPlayNow) this.loginPlayNow(userId);
  }

  private async _signIn(way: Way, player?: number): Promise<void> {
    this._showError('');
    // Whoever is signed in again would aim at a button that is about to go.
    this._group.visible = player === undefined;
    const { text } = await AppInfo.preLoader.signIn.enter(way, player);
    if (text) this._showError(text);
  }
}
