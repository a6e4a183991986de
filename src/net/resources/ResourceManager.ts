import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { fileController } from '../files/FileController.ts';
import { KIND_LOBBY } from '../files/resourceKinds.ts';
import type { ResourceKind } from '../files/resourceKinds.ts';
import { Atlas } from './Atlases.ts';
import { loadFontResource } from './FontLoader.ts';
import type { FontList } from './FontLoader.ts';
import { releaseHolder } from './held.ts';
import { hastenLatePictures } from './LatePicture.ts';
import { isInLanguage, loadLists } from './loadLists.ts';
import type { ResourceList } from './loadLists.ts';
import { loadSounds } from './loadSounds.ts';
import { OWN_ATLAS, ownAtlasFolder } from './ownPictures.ts';
import { loadPageFonts } from './pageFonts.ts';
import { paths } from './paths.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    ResourceLoading: { Atlas: string[] };
    ResourceGeneral: {
      AtlasLocal: string[];
      Atlas: string[];
      Spine: string[];
      BitmapFonts: string[];
      Sounds: string[];
    };
    ResourcesExternal: { Atlas: string[] };
    ResourcesDailyBonus: { Atlas: string[]; Spine: string[] };
  }
}

/** The progress callbacks of a load. */
export interface LoadWatcher {
  /** 0 to 100, the fonts not counted. */
  onProgress?: (percent: number) => void;
  onFonts?: (done: number, total: number) => void;
}

/** A group of resources, loaded behind one loading screen and released by its holder's name. */
export interface ResourceSet {
  holder: string;
  lists: ResourceList[];
  /** A game must not open, and take stakes, while its pictures can't be had: the load fails when an atlas does. */
  needsAllAtlases?: boolean;
  fonts?: FontList;
  sounds?: { entries: string[] | undefined; kind: ResourceKind; holder?: string }[];
}

/** The holder of the app's own resources, which are never released. */
export const APP = 'app';

/** The holder of what is loaded outside a loading screen: the open game, else the app. */
let present = APP;

/** All general resources have been asked for. */
let isGeneralUnderWay = false;

/** Tournaments, VIP levels and rewards: most visits show none of them. */
const isLate = (page: string): boolean => /^Atlas(Tournament|PopupVIPLobby|EffectReward)/.test(page);

/** Loads pictures, fonts and sounds. Outside of games, a failed resource is skipped. */
export const ResourceManager = {
  /** The loading screen's own pictures. */
  async loadResourceLoading(watcher: LoadWatcher = {}): Promise<void> {
    const { Atlas } = PreLoaderConfig.ResourceLoading;
    const list: ResourceList = {
      type: 'atlas',
      entries: Atlas,
      basePath: paths.appAtlases(),
      kind: KIND_LOBBY,
      local: true,
    };
    await loadLists([list], APP, watcher.onProgress);
  },

  /** All that the lobby and every screen need. */
  async loadResourceGeneral(watcher: LoadWatcher = {}): Promise<void> {
    isGeneralUnderWay = true;
    const { ResourceGeneral, FontResource } = PreLoaderConfig;
    const set: ResourceSet = {
      holder: APP,
      needsAllAtlases: true,
      lists: generalLists(),
      fonts: FontResource,
      sounds: [{ entries: ResourceGeneral.Sounds, kind: KIND_LOBBY }],
    };
    await Promise.all([ResourceManager.loadSet(set, watcher), loadPageFonts()]);
  },

  /** Begins with them while the network has little else to do. One by one, so that what is needed now comes first. */
  async loadGeneralAhead(isWanted = (): boolean => true): Promise<void> {
    await Promise.all([ResourceManager.loadResourceLoading(), loadPageFonts()]);
    const requests = generalLists().flatMap((list) => (list.entries ?? []).map((entry) => ({ list, entry })));
    for (const { list, entry } of requests) {
      if (isGeneralUnderWay || !isWanted()) return;
      if (!isInLanguage(entry)) await loadLists([{ ...list, entries: [entry] }], APP);
    }
  },

  loadResourceDailyBonus(): Promise<void> {
    const { Atlas, Spine } = PreLoaderConfig.ResourcesDailyBonus;
    const basePath = paths.contentAtlases();
    return ResourceManager.loadSet({
      holder: APP,
      lists: [
        { type: 'atlas', entries: Atlas, basePath, kind: KIND_LOBBY },
        { type: 'skeleton', entries: Spine, basePath, kind: KIND_LOBBY },
      ],
    });
  },

  /** Atlases that a screen asks for by itself; they go with the game that is open now. */
  async loadAtlas(entries: string[], basePath = paths.contentAtlases(), kind = KIND_LOBBY): Promise<void> {
    await loadLists([{ type: 'atlas', entries, basePath, kind }], present);
  },

  async loadSpine(entries: string[], basePath = paths.contentAtlases(), kind = KIND_LOBBY): Promise<void> {
    await loadLists([{ type: 'skeleton', entries, basePath, kind }], present);
  },

  /** Resolves when all graphics are loaded; the sounds continue in the background. */
  async loadSet(set: ResourceSet, watcher: LoadWatcher = {}): Promise<void> {
    present = set.holder;
    // The bar shows the fonts first, so that it never goes back; the downloads all run at once.
    let fontsLoaded = false;
    let reached = 0;
    const fonts = loadFontResource(set.fonts, paths.appFonts(), watcher.onFonts).then(() => {
      fontsLoaded = true;
      watcher.onProgress?.(reached);
    });
    const onProgress = (percent: number): void => {
      reached = percent;
      if (fontsLoaded) watcher.onProgress?.(percent);
    };
    const [, failed] = await Promise.all([fonts, loadLists(set.lists, set.holder, onProgress)]);
    if (set.needsAllAtlases && failed.length > 0) throw new Error(`Missing atlases: ${failed.join(', ')}`);
    mergeAtlases();
    // The screen that waits for these resources is drawn first.
    gsap.ticker.add(() => void finishSet(set), true);
  },

  release(holder: string): void {
    if (present === holder) present = APP;
    releaseHolder(holder);
  },
};

function generalLists(): ResourceList[] {
  const { ResourceGeneral, ResourcesExternal } = PreLoaderConfig;
  const kind = KIND_LOBBY;
  return [
    // The lobby's are the largest.
    { type: 'atlas', entries: ResourcesExternal.Atlas, basePath: paths.contentAtlases(), kind, isLate },
    { type: 'atlas', entries: ResourceGeneral.AtlasLocal, basePath: paths.appResources(), kind },
    { type: 'atlas', entries: ResourceGeneral.Atlas, basePath: paths.appAtlases(), kind, local: true, isLate },
    { type: 'atlas', entries: [`${OWN_ATLAS}.json`], basePath: ownAtlasFolder(), kind, local: true },
    { type: 'skeleton', entries: ResourceGeneral.Spine, basePath: paths.appAtlases(), kind, local: true },
    { type: 'bitmapFont', entries: ResourceGeneral.BitmapFonts, basePath: paths.bitmapFonts(), kind },
  ];
}

async function finishSet({ holder, lists, sounds = [] }: ResourceSet): Promise<void> {
  await Promise.all(sounds.map((list) => loadSounds(list.entries, list.kind, list.holder ?? holder)));
  // An open game may show them at any moment, the lobby rarely does.
  if (holder !== APP) {
    const isLate = (name: string): boolean => lists.some((list) => list.isLate?.(name));
    for (const name of Atlas.keys()) if (isLate(name)) hastenLatePictures(name);
  }
  const kinds = new Set([...lists.filter((list) => !list.local), ...sounds].map(({ kind }) => kind));
  for (const kind of kinds) await fileController.saveGameServerConfig(kind);
}

/** The frames of "AtlasLobbyMerge" also belong to "AtlasLobby". */
function mergeAtlases(): void {
  for (const [name, atlas] of Atlas) {
    const target = name.endsWith('Merge') && Atlas.get(name.slice(0, -'Merge'.length));
    if (!target) continue;
    for (const [frame, texture] of atlas.frames) target.frames.set(frame, texture);
    for (const [list, textures] of atlas.lists) target.lists.set(list, textures);
  }
}
