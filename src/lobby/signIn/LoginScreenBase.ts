import { AppInfo } from '../../core/AppInfo.ts';
import type { LoginScreenPort } from '../../core/ports/lobby.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { SignInRecord } from '../../portal/ClientInstantHelper.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';
import { ScreenBase } from '../../ui/screens/ScreenBase.ts';
import { loginFB } from './loginFB.ts';

type Method = 'facebook' | 'guest';

/** Signs the player in and records the method, so that the next start repeats it. */
export abstract class LoginScreenBase extends ScreenBase implements LoginScreenPort {
  override show(): void {
    super.show();
    this.parent?.addChild(this);
    this._loginForChangeLanguage();
  }

  loginFB(): void {
    this._showError('');
    void loginFB((reply) => this._resultLogin(reply, 'facebook'));
  }

  loginPlayNow(): void {
    this._showError('');
    ClientInstantHelper.PlayNow((reply) => {
      if (reply) this._resultLogin(reply, 'guest');
    });
  }

  /** Why the portal refused the last attempt; empty for a new one. */
  protected abstract _showError(text: string): void;

  /** Tells whether a sign-in has begun. */
  private _loginForChangeLanguage(): boolean {
    const { isReload, isLoginFb, isLoginPlayNow } = AppInfo.gameSetting.reloadChangeLanguage;
    if (!isReload) return false;
    if (isLoginFb) this.loginFB();
    else if (isLoginPlayNow) this.loginPlayNow();
    return isLoginFb || isLoginPlayNow;
  }

  private _resultLogin({ Code, Message, Data }: ApiReply<SignInRecord>, method: Method): void {
    const { preLoader, MyInfo } = AppInfo;
    platform.hideSpinner();
    const isAccepted = Code === ErrorCode.WEBHelper.SUCCESS;
    if (isAccepted) {
      MyInfo.isLoginFB = method === 'facebook';
      MyInfo.isLoginPlayNow = method === 'guest';
      AppInfo.loginMaster(Data);
    }
    this._showError(isAccepted ? '' : Message);
    this._noteMethod();
    preLoader.addListDataCache(isAccepted ? Data : undefined, method === 'facebook', method === 'guest');
  }

  private _noteMethod(): void {
    const { gameSetting, myInfo, MyInfo, preLoader } = AppInfo;
    if (myInfo.userID === 0) return;
    gameSetting.reloadChangeLanguage = {
      isReload: true,
      isLoginFb: MyInfo.isLoginFB,
      isLoginPlayNow: MyInfo.isLoginPlayNow,
      userId: myInfo.userID,
    };
    preLoader.storageController.save();
  }
}
