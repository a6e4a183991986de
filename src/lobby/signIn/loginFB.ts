import { platform } from '../../platform/Platform.ts';
import type { SocialSignIn } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { SignInRecord } from '../../portal/ClientInstantHelper.ts';
import type { ReplyCallback } from '../../portal/web/callApi.ts';

const PERMISSIONS = ['public_profile'];

const isConnected = ({ status }: SocialSignIn): boolean => status === 'connected';

/** Signs in with the social network's account. `onEnd` runs after the portal was asked, whatever came of it. */
export async function loginFB(
  onReply: ReplyCallback<SignInRecord>,
  onEnd?: () => void,
  onCancel?: () => void,
): Promise<void> {
  const account = await askNetwork();
  if (account)
    ClientInstantHelper.LoginOpenProviderMobile('facebook', account.accessToken, account.userID, onReply, onEnd);
  else onCancel?.();
}

async function askNetwork(): Promise<SocialSignIn['authResponse']> {
  const { social } = platform;
  if (!social) return undefined;
  const unknown: SocialSignIn = { status: 'unknown' };
  let answer = await social.loginStatus().catch(() => unknown);
  if (!isConnected(answer)) answer = await social.login(PERMISSIONS).catch(() => unknown);
  return isConnected(answer) ? answer.authResponse : undefined;
}
