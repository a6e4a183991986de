import { Configs } from '../core/Configs.ts';
import { StringUtils } from '../core/utilities/StringUtils.ts';
import type { PathParts } from '../core/utilities/StringUtils.ts';
import { configOf } from './gameConfigs.ts';

export interface SocketInfo {
  gameId: number;
  /** The token that the game's login carries. */
  flashVar: string;
  /** "host:port". */
  socketKey: string;
}

export const MiniGameState = {
  isSupportWebp: false,
  screenWidth: 1280,
  screenHeight: 720,
  keyLanguage: '',
  socketInfo: [] as SocketInfo[],

  isLanguageKm(): boolean {
    return this.keyLanguage === 'km';
  },
  isLanguageTh(): boolean {
    return this.keyLanguage === 'th';
  },
  /** English stands in for every other language. */
  get language(): 'km' | 'th' | 'en' {
    if (this.isLanguageKm()) return 'km';
    return this.isLanguageTh() ? 'th' : 'en';
  },

  addSocketInfo(gameId: number, flashVar: string, socketKey: string): void {
    const known = this.getSocketInfo(gameId);
    if (known) Object.assign(known, { flashVar, socketKey });
    else this.socketInfo.push({ gameId, flashVar, socketKey });
  },
  getSocketInfo(gameId: number): SocketInfo | null {
    return this.socketInfo.find((info) => info.gameId === gameId) ?? null;
  },
  getSocketInfoByUrl(socketKey: string): SocketInfo | null {
    return this.socketInfo.find((info) => info.socketKey === socketKey) ?? null;
  },
};

const nobody = () => ({
  userID: -1,
  email: '',
  password: '',
  zoneName: '',
  roomToJoinInfo: {} as Record<string, unknown>,
  loginState: 0,
  flashVars: '',
});

/** The player as the games log in. */
export const MiniGameUser = nobody();

/** After signing out, nothing may be left with which a game could log in. */
export function forgetLogins(): void {
  Object.assign(MiniGameUser, nobody());
  // The games still hold these records.
  for (const info of MiniGameState.socketInfo.splice(0)) info.flashVar = '';
}

export const MiniGameAliases = {
  getAlias: (gameId: number): string => configOf(gameId)?.GameAlias ?? '',
  getPrefixWs: (): string =>
    Configs.GeneralConfig.PrefixWs || (globalThis.location?.protocol === 'https:' ? 'wss://' : 'ws://'),
};

export const MiniGameStrings = {
  ...StringUtils,
  parseFullPath(path: string, record: Partial<PathParts> = {}): PathParts {
    StringUtils.getExtension(path, record);
    return record as PathParts;
  },
};
