import { AppInfo } from '../core/AppInfo.ts';
import { messageText } from '../core/texts.ts';
import { ErrorCode } from '../net/protocol/ErrorCode.ts';
import { ClientInstantHelper } from '../portal/ClientInstantHelper.ts';
import type { SignInRecord } from '../portal/ClientInstantHelper.ts';
import type { Credentials } from '../portal/formCredentials.ts';

/** All that the portal says about a player whom it knows by the cookie. */
export type Identity = Pick<SignInRecord, 'userId' | 'email' | 'flashVar'>;

export function signInWithPassword({ userName, password }: Credentials): void {
  ClientInstantHelper.HomeLoginInstant(userName, password, '', ({ Code, Message, Data }) => {
    if (Code === ErrorCode.WEBHelper.SUCCESS) AppInfo.loginMaster(Data);
    else AppInfo.preLoader.popUpController.showPopupNotify(Message);
  });
}

/** Uses the master server and the access token of the last sign-in. */
export function signInWithIdentity({ userId, email, flashVar }: Identity): void {
  const { socketKey } = AppInfo.socketConfig;
  if (!socketKey) {
    AppInfo.preLoader.popUpController.showPopupNotify(messageText('DisconnectMessage'));
    return;
  }
  const accessToken = AppInfo.myInfo.accessToken ?? '';
  AppInfo.loginMaster({ userId, email, flashVar, socketKey, SocketKeyRaw: socketKey, accessToken, IsNewUser: false });
}
