import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { fileController } from '../files/FileController.ts';
import { getKindByGameId, KIND_GAME } from '../files/resourceKinds.ts';
import { unloadRoomPictures } from './fishRooms.ts';
import type { FontRecord } from './FontLoader.ts';
import { paths } from './paths.ts';
import { APP, ResourceManager } from './ResourceManager.ts';
import type { LoadWatcher } from './ResourceManager.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Games whose own resources stay loaded after the player has left. */
    IgnoreIdClearResourcesGame?: number[];
  }
}

/** The part of a game's configuration that names its resources; an absent list is an empty one. */
export interface GameResources {
  GameID: number;
  FontResource?: Record<string, FontRecord>;
  /** What the games share: buttons, coins, frames. */
  ResourceGeneral?: { Atlas?: string[]; Spines?: string[]; Sounds?: string[] };
  ResourceGameApp?: {
    Atlas?: string[];
    Spines?: string[];
    Textures?: string[];
    BitmapFont?: string[];
    Sounds?: string[];
    /** When present, these are loaded instead of `FontResource`. */
    Fonts?: string[];
    /** Baccarat: `Main` only at the first visit, and one list for each layout. */
    AtlasesException?: { Main?: string[]; Web?: string[]; Mobile?: string[] };
  };
  isUIMobilePage?: boolean;
}

const SHARED = 'games';
const holderOf = (gameId: number): string => `game ${gameId}`;

/** Jackpots, new levels, chat and emotions: a game can begin without them. */
const isLate = (page: string): boolean => /^Atlas(Compo(Explosive|LevelUpReward|Chat)|Emoticon)/.test(page);

/** `isWanted` turns false when the player leaves before the downloads have begun. */
export async function loadResourceMiniGame(
  game: GameResources,
  watcher: LoadWatcher = {},
  isWanted: () => boolean = () => true,
): Promise<void> {
  const { ResourceGeneral: shared = {}, ResourceGameApp: own = {} } = game;
  const kind = getKindByGameId(game.GameID) ?? KIND_GAME.FUNNY.GENERAL;
  await Promise.all([fileController.loadVersions(KIND_GAME.FUNNY.GENERAL), fileController.loadVersions(kind)]);
  if (!isWanted()) return;
  unloadRoomPictures();

  const local = game.GameID === GlobalConstants.TLKMNode;
  const basePath = local ? paths.appAtlases() : paths.contentAtlases();
  const common = { basePath: paths.appAtlases(), kind: KIND_GAME.FUNNY.GENERAL, local: true };
  await ResourceManager.loadSet(
    {
      holder: holderOf(game.GameID),
      needsAllAtlases: true,
      lists: [
        { type: 'atlas', entries: shared.Atlas, ...common, isLate, holder: SHARED },
        { type: 'skeleton', entries: shared.Spines, ...common, holder: APP },
        { type: 'atlas', entries: [...(own.Atlas ?? []), ...exceptions(game)], basePath, kind, local, isLate },
        { type: 'skeleton', entries: own.Spines, basePath, kind, local },
        { type: 'bitmapFont', entries: own.BitmapFont, basePath: paths.bitmapFonts(), kind },
        { type: 'texture', entries: own.Textures, basePath: paths.contentAtlases(), kind },
      ],
      fonts: own.Fonts ?? game.FontResource,
      sounds: [
        { entries: shared.Sounds, kind: KIND_GAME.FUNNY.GENERAL, holder: APP },
        { entries: own.Sounds, kind },
      ],
    },
    watcher,
  );
}

/** The scene must be gone: a sprite without its picture breaks every following frame. */
export function clearResourceMiniGame(gameId: number): void {
  ResourceManager.release(SHARED);
  if (!PreLoaderConfig.IgnoreIdClearResourcesGame?.includes(gameId)) ResourceManager.release(holderOf(gameId));
}

function exceptions({ GameID, ResourceGameApp, isUIMobilePage }: GameResources): string[] {
  const lists = ResourceGameApp?.AtlasesException;
  if (GameID !== GlobalConstants.BaccaratGameId || !lists) return [];
  const layout = AppInfo.isRunAndroidAndIOS && isUIMobilePage ? lists.Mobile : lists.Web;
  return [...(layout ?? []), ...((AppInfo.gameSetting.IsFirstJoinGame && lists.Main) || [])];
}
