import { AppInfo } from '../core/AppInfo.ts';
import type { LoginScreenPort } from '../core/ports/lobby.ts';
import { ErrorCode, isRefusal } from '../net/protocol/ErrorCode.ts';
import { callApi } from '../portal/web/callApi.ts';
import { signInWithIdentity } from './accountSignIn.ts';

type Method = 'social' | 'guest' | 'portal';

/** The last sign-in method, repeated after a lost connection. No password is stored. */
export class LastSignIn {
  private _method?: Method;
  private _isRunning = false;

  remember(method: Method | undefined): void {
    this._method = method;
  }

  /** One at a time: two answers would sign in twice. */
  repeat(loginScreen: LoginScreenPort): void {
    if (this._method === 'social') loginScreen.loginFB(AppInfo.myInfo.userID);
    else if (this._method === 'guest') loginScreen.loginPlayNow(AppInfo.myInfo.userID);
    else if (this._method === 'portal') this._askPortal();
  }

  /** A player who signed in on the portal's pages is identified by its cookie. */
  private _askPortal(): void {
    if (this._isRunning) return;
    this._isRunning = true;
    callApi(
      { MethodName: 'GetFlashVar', Data: 'ban-ca' },
      {
        onReply: ({ Code, Data }) => {
          if (Code === ErrorCode.WEBHelper.SUCCESS) signInWithIdentity(Data);
          // The portal's session has ended, as after a night. A purchase that asks must not end a game.
          else if (isRefusal(Code) && AppInfo.preLoader.networkController.isSigningInAgain) AppInfo.logout();
        },
        onEnd: () => (this._isRunning = false),
      },
    );
  }
}
