import { platform } from '../../platform/Platform.ts';
import type { SocialSignIn } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { SignInRecord } from '../../portal/ClientInstantHelper.ts';
import type { ReplyCallback } from '../../portal/web/callApi.ts';

const PERMISSIONS = ['public_profile'];

const isConnected = ({ status }: SocialSignIn): boolean => status === 'connected';

/** Signs in with the social network's account. Cancelling shows no message. */
export async function loginFB(onReply: ReplyCallback<SignInRecord>): Promise<void> {
  const { social } = platform;
  if (!social) return;
  const unknown: SocialSignIn = { status: 'unknown' };
  let answer = await social.loginStatus().catch(() => unknown);
  if (!isConnected(answer)) answer = await social.login(PERMISSIONS).catch(() => unknown);
  if (!isConnected(answer) || !answer.authResponse) return;
  const { accessToken, userID } = answer.authResponse;
  ClientInstantHelper.LoginOpenProviderMobile('facebook', accessToken, userID, onReply);
}
