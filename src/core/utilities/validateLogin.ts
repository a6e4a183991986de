import { platform } from '../../platform/Platform.ts';
import { AppInfo } from '../AppInfo.ts';
import { CryptoHelper } from '../CryptoHelper.ts';
import { PreLoaderConfig } from '../PreLoaderConfig.ts';

/** Proof for the portal that a call comes from the signed-in player's own phone; `tag` names the call. */
export function validateLogin(tag: string): string {
  const { device } = platform;
  const parts = [tag, device?.platform, PreLoaderConfig.VersionNumber, device?.uuid, AppInfo.myInfo.userID];
  return CryptoHelper.Md5Encrypt(parts.join('|'));
}
