import type { LoginScreenPort } from '../core/ports/lobby.ts';
import { callApi } from '../portal/web/callApi.ts';
import { signInWithIdentity } from './accountSignIn.ts';
import type { Identity } from './accountSignIn.ts';

type Method = 'social' | 'guest' | 'portal';

const SUCCESS = 1;

/** How the player came in last, to do it again when the connection was lost. No password is kept for it. */
export class LastSignIn {
  private _method?: Method;
  private _isRunning = false;

  remember(method: Method | undefined): void {
    this._method = method;
  }

  /** One at a time: two answers would sign in twice. */
  repeat(loginScreen: LoginScreenPort): void {
    if (this._method === 'social') loginScreen.loginFB();
    else if (this._method === 'guest') loginScreen.loginPlayNow();
    else if (this._method === 'portal') this._askPortal();
  }

  /** Who signed in on the portal's own pages is known there by its cookie. */
  private _askPortal(): void {
    if (this._isRunning) return;
    this._isRunning = true;
    callApi<Identity>(
      { MethodName: 'GetFlashVar', Data: 'ban-ca' },
      {
        onReply: ({ Code, Data }) => {
          if (Code === SUCCESS && this._method) signInWithIdentity(Data);
        },
        onEnd: () => (this._isRunning = false),
      },
    );
  }
}
