import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Sounds, soundLoadedObservable } from '../../core/sound/Sounds.ts';
import { KIND_LOBBY } from '../files/resourceKinds.ts';
import { Atlases } from './Atlases.ts';
import { loadFonts } from './fonts.ts';
import { loadLists } from './loadLists.ts';
import { splitPath } from './names.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Base of the content server's resources. */
    PathToResource: string;
    PathToResourceSounds: string;
    PathToResourceBitmapFonts: string;
    /** The app's own files. */
    PathToResourceLocalApp: string;
    /** The active skin's atlases among the app's own files. */
    PathToAtlas: string;
    isSupportWebP?: boolean;
    ResourceLoading: { Atlas: string[] };
    ResourceGeneral: {
      AtlasLocal: string[];
      Atlas: string[];
      Spine: string[];
      BitmapFonts: string[];
      Sounds: string[];
    };
    ResourcesExternal: { Atlas: string[] };
  }
}

/** How a load tells the loading bar of its way. */
export interface LoadWatcher {
  /** 0 to 100, the fonts not counted. */
  onProgress?: (percent: number) => void;
  onFonts?: (done: number, total: number) => void;
}

/** Whatever the app loads for itself stays as long as the page. */
const app = 'app';

export const paths = {
  contentAtlases: () => `${PreLoaderConfig.PathToResource}atlas/${PreLoaderConfig.isSupportWebP ? 'webP' : 'png'}/`,
  sounds: () => `${PreLoaderConfig.PathToResourceSounds}sounds/`,
  appResources: () => `${PreLoaderConfig.PathToResourceLocalApp}resources/`,
  appFonts: () => `${PreLoaderConfig.PathToResourceLocalApp}resources/fonts/`,
};

/** Loads what the canvas draws and plays. A load never fails: screens do without what could not be had. */
export const ResourceManager = {
  /** The loading screen's own pictures. */
  async loadResourceLoading(watcher: LoadWatcher = {}): Promise<void> {
    const { ResourceLoading, PathToAtlas } = PreLoaderConfig;
    const lists = [
      { type: 'atlas', entries: ResourceLoading.Atlas, basePath: PathToAtlas, kind: KIND_LOBBY, local: true } as const,
    ];
    await loadLists(lists, app, watcher.onProgress);
  },

  /** All that the lobby and every screen need. The sounds follow by themselves. */
  async loadResourceGeneral(watcher: LoadWatcher = {}): Promise<void> {
    const { ResourceGeneral, ResourcesExternal, FontResource, PathToAtlas, PathToResourceBitmapFonts } =
      PreLoaderConfig;
    const kind = KIND_LOBBY;
    await Promise.all([
      loadFonts(FontResource, paths.appFonts(), watcher.onFonts),
      loadLists(
        [
          { type: 'atlas', entries: ResourceGeneral.AtlasLocal, basePath: paths.appResources(), kind },
          { type: 'atlas', entries: ResourceGeneral.Atlas, basePath: PathToAtlas, kind, local: true },
          { type: 'skeleton', entries: ResourceGeneral.Spine, basePath: PathToAtlas, kind, local: true },
          { type: 'bitmapFont', entries: ResourceGeneral.BitmapFonts, basePath: PathToResourceBitmapFonts, kind },
          { type: 'atlas', entries: ResourcesExternal.Atlas, basePath: paths.contentAtlases(), kind },
        ],
        app,
        watcher.onProgress,
      ),
    ]);
    mergeAtlases();
    ResourceManager.loadSound(ResourceGeneral.Sounds);
  },

  /** Single atlases, such as those of the language chooser. */
  async loadAtlases(entries: string[], basePath: string): Promise<void> {
    await loadLists([{ type: 'atlas', entries, basePath, kind: KIND_LOBBY }], app);
  },

  loadSound(entries: string[]): void {
    for (const entry of entries) Sounds.set(splitPath(entry).name, paths.sounds() + entry);
    soundLoadedObservable.notifyObservers();
  },
};

/** The frames of "AtlasLobbyMerge" also belong to "AtlasLobby". */
function mergeAtlases(): void {
  for (const [name, atlas] of Atlases) {
    const target = name.endsWith('Merge') && Atlases.get(name.slice(0, -'Merge'.length));
    if (!target) continue;
    for (const [frame, texture] of atlas.frames) target.frames.set(frame, texture);
    for (const [list, textures] of atlas.lists) target.lists.set(list, textures);
  }
}
