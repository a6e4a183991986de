import { AppInfo } from './AppInfo.ts';
import type { GameSetting } from './AppInfo.ts';
import { GlobalConstants } from './GlobalConstants.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';
import { listText } from './texts.ts';
import { browserStore, keepInBrowser } from './utilities/browserStore.ts';

interface SettingRow {
  name: string;
  displayText: string;
  defaultValue: boolean;
}

declare module './PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    GameSettingConfig: { listSetting: Record<string, SettingRow> };
  }
}

/** The settings that the configuration lists, and the names under which they are kept. */
export const listedSettings = {
  enableWaveBG: 'EnableWave',
  enableFishShadow: 'EnableShadow',
  enableBubbleBullet: 'EnableBubble',
  FPS: 'FPS',
} as const;

/** What is kept, in the order in which it is written. */
const members: readonly (keyof GameSetting)[] = [
  'MachineValue',
  'IsMuteSound',
  'IsFirstJoinGame',
  'IsResolutionFullHD',
  'BanCa',
  'EnableShadow',
  'EnableWave',
  'EnableBubble',
  'FPS',
  'ListChatContent',
  'BlackList',
  'language',
  'accpectTour',
  'tourID',
  'userRegister',
  'IsFirstShowTutorialNewMember',
  'reloadChangeLanguage',
  'account',
  'TienLenKhmer',
  'deleteFilesStorageVersion',
];

/** Keeps the user's settings in the page's local store. */
export class StorageController {
  /** Must run before anything reads the settings. */
  LoadSetting(): void {
    this._applyDefaults();
    const stored = parseRecord(browserStore('localStorage')?.getItem(storeKey()));
    if (stored) this._apply(stored);
    this.save();
  }

  save(): void {
    const { gameSetting } = AppInfo;
    const record = Object.fromEntries(members.map((name) => [name, gameSetting[name] ?? null]));
    keepInBrowser(storeKey(), JSON.stringify(record));
  }

  clear(): void {
    browserStore('localStorage')?.removeItem(storeKey());
  }

  clearAll(): void {
    browserStore('localStorage')?.clear();
  }

  /** After a sign-out, a reload for a change of language must not repeat the sign-in. */
  resetReloadChangeLanguage(): void {
    Object.assign(AppInfo.gameSetting.reloadChangeLanguage, { userId: 0, isLoginFb: false, isReload: false });
    this.save();
  }

  private _applyDefaults(): void {
    const { listSetting } = PreLoaderConfig.GameSettingConfig;
    const defaults = Object.entries(listedSettings).map(([key, name]) => [name, listSetting[key]?.defaultValue]);
    Object.assign(AppInfo.gameSetting, Object.fromEntries(defaults));
  }

  private _apply(stored: Record<string, unknown>): void {
    const setting = AppInfo.gameSetting as unknown as Record<string, unknown>;
    for (const name of members) {
      const value = stored[name];
      if (!isLike(setting[name], value)) continue;
      // A new version of the fish game may add settings; an older stored record must not remove them.
      if (name === mergedMember()) Object.assign(setting[name] as object, value);
      else setting[name] = value;
    }
  }
}

function storeKey(): string {
  const domain = PreLoaderConfig.DomainConfig?.CurrentDomain;
  return domain ? `gamePrefix_b${domain}` : '_gamePrefix_n';
}

function mergedMember(): string | undefined {
  return PreLoaderConfig.GameID === GlobalConstants.BanCaGameID ? listText('BanCa') : undefined;
}

/** An older version may have kept a text where there is a list now. What has no default takes any value. */
function isLike(known: unknown, value: unknown): boolean {
  if (value === undefined || value === null) return false;
  return known === undefined || kindOf(known) === kindOf(value);
}

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value === 'object' ? 'record' : '');

/** "null" and numbers are valid JSON too, but no settings. */
function parseRecord(text: string | null | undefined): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return typeof value === 'object' && value !== null && !Array.isArray(value)
      ? (value as Record<string, unknown>)
      : undefined;
  } catch {
    return undefined;
  }
}
