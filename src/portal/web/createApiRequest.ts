import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { platform } from '../../platform/Platform.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    BundleID?: string;
    ChannelID?: string | number;
    /** The app's whole-number version, read from the phone at start. */
    VersionNumber?: number;
  }
}

/** What a caller asks for: one of the two names, and the method's arguments when it has any. */
export interface ApiRequest {
  MethodName?: string;
  /** In place of `MethodName` on the mobile endpoint. */
  ApiName?: string;
  Data?: unknown;
  [field: string]: unknown;
}

export const PLATFORM = { ANDROID: 2, IOS: 3 } as const;

export function getPlatForm(): number {
  return platform.device?.platform === 'Android' ? PLATFORM.ANDROID : PLATFORM.IOS;
}

/** Adds what every request carries, read anew for each one, and gives the form body. */
export function createApiRequest(request: ApiRequest): { input: string } {
  Object.assign(request, {
    Lang: AppInfo.gameSetting.language?.key,
    // All browsers would have the empty one in common.
    HardwareID: platform.device?.uuid || undefined,
    PlatformId: getPlatForm(),
    BundleID: PreLoaderConfig.BundleID,
    ChannelID: PreLoaderConfig.ChannelID,
    UserID: AppInfo.MyInfo.userID,
    AppVersion: String(PreLoaderConfig.VersionNumber ?? 0),
    Country: AppInfo.GameInfo.locale,
  });
  return { input: JSON.stringify(request) };
}
