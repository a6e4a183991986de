import { AppInfo } from '../core/AppInfo.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { platform } from '../platform/Platform.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The master server, where the portal names none. */
    ServerAndPort: string;
  }
}

/** Who plays before anybody has signed in: nobody, or in browser mode the account that a local build names. */
export function setWebConfig(): void {
  const page = document.getElementById('gameContainer')?.dataset ?? {};
  Object.assign(AppInfo.myInfo, {
    userID: 0,
    email: '',
    password: '',
    zoneName: page['zone'] ?? '',
    roomToJoinInfo: {},
    loginState: page['logintype'] ?? '0',
    flashVars: '',
  });
  AppInfo.MyInfo.nickName = '';
  // Each sign-in may name another one.
  AppInfo.socketConfig.socketKey = page['socketkey'] || PreLoaderConfig.ServerAndPort;
  if (platform.isBrowser || PreLoaderConfig.isRunLocalMobile) useDeveloperAccount();
}

/** Set by a local build only ("VITE_DEVELOPER_ACCOUNT"); no account is part of the app. */
function useDeveloperAccount(): void {
  PreLoaderConfig.UseRawSocket = {
    all: false,
    gameId: [],
    useKingV5: false,
    ...PreLoaderConfig.UseRawSocket,
    enabled: false,
  };
  AppInfo.myInfo.loginState = 0;
  const written = import.meta.env['VITE_DEVELOPER_ACCOUNT'] as string | undefined;
  if (!written) return;
  const { userID, email, password } = JSON.parse(written) as { userID: number; email: string; password: string };
  Object.assign(AppInfo.myInfo, { userID, email, password });
}
