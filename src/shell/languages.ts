import { AppInfo } from '../core/AppInfo.ts';
import type { LanguageOption } from '../core/AppInfo.ts';
import { ConfigurationLayer } from '../core/ConfigurationLayer.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { fetchFile, readJsonFile } from '../platform/fetchFile.ts';
import { askTwice } from '../core/utilities/whenOnline.ts';
import { getCookie, setCookie } from '../core/utilities/cookies.ts';
import { getLang } from '../core/utilities/settings.ts';
import { loadBag } from '../lobby/player/loadBag.ts';
import { loadPageTexts } from '../portal/pageTexts.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Folder of the language files. */
    PathToLanguage: string;
    /** The first part of a game's language folder. */
    languagePath?: string;
    /** Members of this configuration that differ by language, under the language's key. */
    linkRequireConfigGame?: Record<string, Partial<PreLoaderConfig>>;
    /** Ask for the language at the first start. */
    enableCompoLanguage?: boolean;
  }
}

/** The loaded tables by language key. */
const tables = new Map<string, Record<string, string>>();

/** What the configuration says in the player's language. */
const ownMembers = new ConfigurationLayer();

/** The language that the player chose earlier, or the portal's own when it leaves no choice. */
export function knownLanguage(): LanguageOption | undefined {
  const { enable, language } = PreLoaderConfig.DefaultLanguage;
  const { gameSetting } = AppInfo;
  const chosen = getCookie('lang');
  const known = chosen ? getLang(chosen) : gameSetting.language;
  // The portal may have changed or dropped it since.
  gameSetting.language = PreLoaderConfig.LanguageOptionConfig.find(({ key }) => key === known?.key);
  return gameSetting.language ?? (enable ? language : undefined);
}

/** Rejects only when that of the player couldn't be asked for. One whose file is gone gives way to another language. */
export async function loadLanguages(chosen: LanguageOption): Promise<void> {
  // The portal's own language needn't be among those that it offers.
  const others = PreLoaderConfig.LanguageOptionConfig.filter(({ key }) => key !== chosen.key);
  await Promise.all(
    [getLang(chosen.key), ...others].map(async (option) => {
      try {
        await loadTable(option);
      } catch (error) {
        if (option.key === chosen.key) throw error;
        console.warn('A language is missing', error);
      }
    }),
  );
  const inOrder = [chosen.key, PreLoaderConfig.DefaultLanguage.language.key, ...tables.keys()];
  if (!inOrder.some((key) => applyLanguage(key))) throw new Error('No language has texts');
}

async function loadTable({ key, fileName }: LanguageOption): Promise<void> {
  const reply = await askTwice(() => fetchFile(`${PreLoaderConfig.PathToLanguage}${fileName}?v=${Date.now()}`));
  if (reply.ok) tables.set(key, (await readJsonFile(reply, fileName)) as Record<string, string>);
  else if (reply.status !== 404) throw new Error(`${fileName}: ${reply.status}`);
}

/** Switches the language of all new texts. False when its table can't be loaded. */
export async function switchLanguage(key: string): Promise<boolean> {
  if (!tables.has(key)) {
    await loadTable(getLang(key)).catch((error: unknown) => console.warn('The language is still missing', error));
  }
  if (!applyLanguage(key)) return false;
  if (AppInfo.MyInfo.userID !== 0) loadBag();
  return true;
}

function applyLanguage(key: string): boolean {
  const table = tables.get(key);
  if (!table) return false;
  const language = getLang(key);
  AppInfo.gameSetting.language = language;
  AppInfo.preLoader.storageController.save();
  setCookie('lang', key);
  PreLoaderConfig.languagePath = language.path;
  PreLoaderConfig.languageConfig = table;
  ownMembers.replace(PreLoaderConfig.linkRequireConfigGame?.[key] ?? {});
  void loadPageTexts(key);
  return true;
}
