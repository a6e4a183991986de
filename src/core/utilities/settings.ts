import { platform } from '../../platform/Platform.ts';
import { AppInfo } from '../AppInfo.ts';
import type { LanguageOption } from '../AppInfo.ts';
import { PreLoaderConfig } from '../PreLoaderConfig.ts';

declare module '../PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    LanguageOptionConfig: LanguageOption[];
    DefaultLanguage: { enable: boolean; language: LanguageOption };
    /** Which servers are reached by the phone's raw sockets instead of WebSockets. */
    UseRawSocket?: { enabled: boolean; all: boolean; gameId: number[]; useKingV5: boolean };
  }
}

export function getLang(key: string): LanguageOption {
  return (
    PreLoaderConfig.LanguageOptionConfig.find((option) => option.key === key) ??
    PreLoaderConfig.DefaultLanguage.language
  );
}

export function isUseRawSocketKey(gameId: number): boolean {
  const use = PreLoaderConfig.UseRawSocket;
  return Boolean(use?.enabled && (use.all || use.gameId.includes(gameId)));
}

/** Whether the games' servers are where the configuration says: browsers and who has no token for it ask for no keys. */
export const usesConfiguredServers = (): boolean =>
  platform.isBrowser || !!PreLoaderConfig.isRunLocalMobile || !AppInfo.myInfo.accessToken;
