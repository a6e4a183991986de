import { Configs } from '../core/Configs.ts';
import { KIND_GAME } from '../net/files/resourceKinds.ts';
import { loadFontResource } from '../net/resources/FontLoader.ts';
import { loadLists } from '../net/resources/loadLists.ts';
import type { ResourceList } from '../net/resources/loadLists.ts';
import { configuredLists } from '../net/resources/miniGameResources.ts';
import type { MiniGameLists } from '../net/resources/miniGameResources.ts';
import { pagesOf, splitPath } from '../net/resources/names.ts';
import { ownAtlasFolder } from '../net/resources/ownPictures.ts';
import { download, MissingFile } from '../net/resources/ResourceFolder.ts';
import { APP } from '../net/resources/ResourceManager.ts';
import { configOf } from './gameConfigs.ts';
import { MiniGameResources, OWN_ATLAS } from './MiniGameResources.ts';
import { MiniGameState } from './MiniGameState.ts';

export interface LoadedResource {
  /** A value of `ResourceConfig.EnumType`. */
  type: unknown;
  address: string;
}

type OnProgress = (percent: number) => void;

const CATEGORIES = [
  { key: 'Atlas', type: 'atlas', tag: 'ATLAS_TYPE' },
  { key: 'Textures', type: 'texture', tag: 'TEXTURE_TYPE' },
  { key: 'BitmapFonts', type: 'bitmapFont', tag: 'BITMAP_FONT_TYPE' },
] as const;

export const MiniGameFontLoader = {
  loadFontResource: (addresses: string[], onComplete?: () => void): Promise<void> =>
    loadFontResource(addresses, '').then(onComplete),
};

/** Loads the bundle's resources for the life of the app. What fails is left out, and the load completes all the same. */
export class MiniGameResourceLoader {
  readonly gameIdHasLoaded = new Set<number>();

  /** Those that lack their texts are begun anew when the next game connects. */
  private readonly _loads = new Map<number, Promise<void>>();
  private _texts: Promise<unknown> = Promise.resolve();
  private _host?: { cbSaveResources(resource: LoadedResource): void };

  /** The general resources and those of every game at once. */
  async addLoadAllResources(lists: Record<number, MiniGameLists>, onProgress?: OnProgress): Promise<void> {
    const sets = Object.entries(lists);
    const percents = sets.map(() => 0);
    const progressOf = (index: number) => (percent: number) => {
      percents[index] = percent;
      onProgress?.(percents.reduce((sum, part) => sum + part) / sets.length);
    };
    await Promise.all(sets.map(([id, own], index) => this._load(Number(id), own, progressOf(index))));
  }

  loadResourceGeneral(onComplete: () => void, lists: MiniGameLists | undefined, host: typeof this._host): void {
    this._host = host;
    void this._load(Configs.ResourceConfig.GAME.GENERAL, lists).then(onComplete);
  }

  loadResourceExtension(onComplete: () => void, lists?: MiniGameLists): void {
    const given = lists?.Atlas && (lists.Extension?.Atlas ?? []);
    const list = resourceList('atlas', given, Configs.GeneralResources?.Extension?.Atlas);
    void loadLists([list], APP).then(onComplete);
  }

  /** Also waits for the general resources when they are still on their way, since every panel needs them. */
  loadResourcesGame(gameId: number, lists: MiniGameLists, onProgress: OnProgress, onComplete: () => void): void {
    const { GENERAL } = Configs.ResourceConfig.GAME;
    const isLoaded = (id: number): boolean => this.gameIdHasLoaded.has(id) && this._loads.has(id);
    if (isLoaded(gameId) && isLoaded(GENERAL)) onComplete();
    else void Promise.all([this._load(GENERAL), this._load(gameId, lists, onProgress)]).then(onComplete);
  }

  reloadTexts(): void {
    for (const id of this._loads.keys()) void this._loadTexts(id);
  }

  private _load(id: number, given: MiniGameLists = {}, onProgress?: OnProgress): Promise<void> {
    const load = this._loads.get(id) ?? this._fetch(id, given, onProgress);
    this._loads.set(id, load);
    return load;
  }

  private async _fetch(id: number, given: MiniGameLists, onProgress?: OnProgress): Promise<void> {
    const configured = configuredLists(id);
    // The lobby shows only what the games share; their own pictures come when they are opened.
    const isLate = () => configOf(id) !== undefined;
    const lists = CATEGORIES.map(({ key, type }) => ({ ...resourceList(type, given[key], configured[key]), isLate }));
    const ownAtlas = resourceList('atlas', [`${ownAtlasFolder()}minigames/${OWN_ATLAS}.json`]);
    const own = configOf(id) ? [] : [{ ...ownAtlas, isLate: () => true }];
    const fonts = given.Fonts ?? (configured.Fonts ?? []).map((entry) => Configs.GeneralConfig.PathToResource + entry);
    const [, , language] = await Promise.all([
      MiniGameFontLoader.loadFontResource(fonts),
      loadLists([...lists, ...own], APP, onProgress),
      this._loadTexts(id),
    ]);
    this.gameIdHasLoaded.add(id);
    CATEGORIES.forEach(({ tag }, index) => this._report(tag, lists[index]!.entries));
    this._report('FONT_TYPE', fonts);
    if (language) this._report('LANGUAGE_TYPE', [language]);
    else this._loads.delete(id);
  }

  /** Files are fetched side by side but merged in the order of asking, so that a game's text wins over a general one. */
  private async _loadTexts(id: number): Promise<string | undefined> {
    const { PathToResource, PathLanguage } = Configs.GeneralConfig;
    const folder = `${PathToResource}${configOf(id)?.PathLanguage || PathLanguage}`;
    const file = fetchTexts(folder);
    await (this._texts = Promise.all([file, this._texts]).then(([found]) => {
      Object.assign(MiniGameResources.Texts, found?.texts);
    }));
    return (await file)?.address;
  }

  private _report(tag: string, addresses: string[] = []): void {
    const type = Configs.ResourceConfig.EnumType?.[tag];
    for (const address of addresses) this._host?.cbSaveResources({ type, address });
  }
}

/** The host's entries are whole addresses among the app's own files; the configuration's lie on the content server. */
function resourceList(type: ResourceList['type'], given?: string[], configured: string[] = []): ResourceList {
  const formatFolder = MiniGameState.isSupportWebp ? 'webp/' : 'png/';
  const remote = configured.map(splitPath).map(({ folder, file }) => {
    return Configs.GeneralConfig.PathToResource + folder + (type === 'atlas' ? formatFolder : '') + file;
  });
  return {
    type,
    entries: [...new Set(given ?? remote)],
    basePath: '',
    kind: KIND_GAME.MINI_GAME.GENERAL,
    local: given !== undefined,
    query: given ? undefined : Configs.UrlVersion?.resourceArgs,
    // A name such as "Cards-blue" is a single page.
    pages: (name) => (/-\d+$/.test(name) ? pagesOf(name) : [name]),
  };
}

/**
 * English stands in for a language without a file. Without any file the games open all the same. There is no address
 * where the server was too busy to give the player's language, which is asked for again then.
 */
async function fetchTexts(folder: string): Promise<{ address: string | undefined; texts: unknown } | undefined> {
  const query = Configs.UrlVersion?.resourceArgs;
  let isMissing = true;
  for (const language of new Set([MiniGameState.keyLanguage || 'en', 'en'])) {
    const address = `${folder}${language}.json`;
    try {
      const file = await download(query ? `${address}?${query}` : address);
      return { address: isMissing ? address : undefined, texts: JSON.parse(await file.text()) };
    } catch (error) {
      isMissing = error instanceof MissingFile;
      console.warn(`Not loaded: ${address}`, error);
    }
  }
  return undefined;
}
