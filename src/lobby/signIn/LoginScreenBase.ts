import { AppInfo } from '../../core/AppInfo.ts';
import type { LoginScreenPort } from '../../core/ports/lobby.ts';
import { ErrorCode, isRefusal } from '../../net/protocol/ErrorCode.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { SignInRecord } from '../../portal/ClientInstantHelper.ts';
import { pageText } from '../../portal/pageText.ts';
import type { ApiReply, ReplyCallback } from '../../portal/web/callApi.ts';
import { ScreenBase } from '../../ui/screens/ScreenBase.ts';
import { loginFB } from './loginFB.ts';

type Method = 'facebook' | 'guest';

type SignIn = (onReply: ReplyCallback<SignInRecord>, onEnd: () => void) => void;

/** Signs the player in and records the method, so that the next start repeats it. */
export abstract class LoginScreenBase extends ScreenBase implements LoginScreenPort {
  /** The portal has been asked and hasn't answered yet. */
  private _isAsking = false;

  override show(): void {
    super.show();
    this.parent?.addChild(this);
    this.takeTaps();
    this._showError('');
    this._loginForChangeLanguage();
  }

  awaitLobby(): void {
    this.interactiveChildren = false;
    platform.showSpinner();
  }

  takeTaps(): void {
    this._isAsking = false;
    this.interactiveChildren = true;
  }

  loginFB(player?: number): void {
    this._signIn('facebook', (onReply, onEnd) => void loginFB(onReply, onEnd, () => this.takeTaps()), player);
  }

  loginPlayNow(player?: number): void {
    this._signIn('guest', (onReply, onEnd) => ClientInstantHelper.PlayNow(onReply, onEnd), player);
  }

  /** Why the last attempt failed; empty for a new one. */
  protected abstract _showError(text: string): void;

  private _loginForChangeLanguage(): void {
    const { isReload, isLoginFb, isLoginPlayNow, userId } = AppInfo.gameSetting.reloadChangeLanguage;
    if (!isReload) return;
    if (isLoginFb) this.loginFB(userId);
    else if (isLoginPlayNow) this.loginPlayNow(userId);
  }

  /**
   * One at a time: a second answer would open the lobby over a game. Where nobody has tapped, only `player` is let in:
   * once the portal's session has ended, it names somebody else.
   */
  private _signIn(method: Method, send: SignIn, player?: number): void {
    if (this._isAsking) return;
    this._isAsking = true;
    let reply: ApiReply<SignInRecord> | undefined;
    this._showError('');
    this.interactiveChildren = false;
    send(
      (answer) => {
        reply = answer;
        if (player && answer.Code === ErrorCode.WEBHelper.SUCCESS && answer.Data.userId !== player) AppInfo.logout();
        else this._resultLogin(answer, method);
      },
      () => {
        if (!reply) this._showError(pageText('NotifiMess3'));
        this._isAsking = false;
        if (reply?.Code !== ErrorCode.WEBHelper.SUCCESS) this.takeTaps();
      },
    );
  }

  private _resultLogin({ Code, Message, Data }: ApiReply<SignInRecord>, method: Method): void {
    const { preLoader, MyInfo } = AppInfo;
    const isAccepted = Code === ErrorCode.WEBHelper.SUCCESS;
    if (isAccepted) {
      MyInfo.isLoginFB = method === 'facebook';
      MyInfo.isLoginPlayNow = method === 'guest';
      AppInfo.loginMaster(Data);
    }
    this._showError(isAccepted ? '' : Message);
    // Whoever is brought back doesn't see this screen.
    if (isRefusal(Code) && preLoader.networkController.isSigningInAgain) preLoader.networkController.refuse(Message);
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
