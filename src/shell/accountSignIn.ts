import { AppInfo } from '../core/AppInfo.ts';
import { messageText } from '../core/texts.ts';
import { ErrorCode } from '../net/protocol/ErrorCode.ts';
import { ClientInstantHelper } from '../portal/ClientInstantHelper.ts';
import type { SignInRecord } from '../portal/ClientInstantHelper.ts';
import type { Credentials } from '../portal/formCredentials.ts';
import { tellLostSignIn } from '../portal/tellFailure.ts';
import type { ApiReply } from '../portal/web/callApi.ts';

/** All that the portal says about a player whom it knows by the cookie. */
export type Identity = Pick<SignInRecord, 'userId' | 'email' | 'flashVar'>;

export function signInWithPassword({ userName, password }: Credentials): void {
  let isAccepted = false;
  let refusal: string | undefined;
  const onReply = ({ Code, Message, Data }: ApiReply<SignInRecord>): void => {
    isAccepted = Code === ErrorCode.WEBHelper.SUCCESS;
    if (isAccepted) AppInfo.loginMaster(Data);
    else refusal = Message;
  };
  ClientInstantHelper.HomeLoginInstant(userName, password, '', onReply, () => {
    if (!isAccepted) tellLostSignIn(refusal);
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
