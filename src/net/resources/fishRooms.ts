import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { readTemplate } from '../../core/utilities/fishTemplates.ts';
import type { FishTraceTemplate } from '../../core/utilities/fishTemplates.ts';
import { fileController } from '../files/FileController.ts';
import { KIND_GAME } from '../files/resourceKinds.ts';
import { Atlas } from './Atlases.ts';
import type { FontList } from './FontLoader.ts';
import { LatePicture, latePicturesOf } from './LatePicture.ts';
import type { ResourceList } from './loadLists.ts';
import { atlasNameOf, splitPath } from './names.ts';
import { paths } from './paths.ts';
import { picturesOf } from './Picture.ts';
import type { Picture } from './Picture.ts';
import { download } from './ResourceFolder.ts';
import { APP, ResourceManager } from './ResourceManager.ts';
import type { LoadWatcher } from './ResourceManager.ts';

interface RoomResources {
  ResourceInfo: { Atlas?: string[]; Spine?: string[] };
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The fish rooms' folders among the app's own files and on the content server. */
    FolderResourcesApp: string;
    FolderResourcesExternal: string;
    ResourceGeneralExternal: RoomResources;
    ResourceGeneralRoom: RoomResources;
    ResourceGeneralInGame: RoomResources;
    ResourceGeneralRoomBoss: RoomResources;
    ResourceGameApp: { Font?: FontList; Sounds: string[] };
    TemplateFishTrace: { listFile: string[] };
    PathToTemplateFishTrace: string;
  }
}

/** Filled with the first room, in the order of the configuration's files. */
export const listTemp: FishTraceTemplate[] = [];

const bossRooms = ['RoomMedusa', 'RoomCentaur', 'RoomLifeOfPi', 'RoomCerberus'];

/** What an ordinary first minute doesn't show, the likeliest first. These atlases load behind the open room. */
const late = [
  // Only their own rooms list them.
  /^AtlasBoss(Medusa|Centaur|SevenSea)/,
  /^AtlasBossMini/,
  /^AtlasBoss/,
  /^AtlasCompoItem/,
  /^AtlasGun[12]\d\d/,
  /^AtlasEffects$/,
  /^AtlasBonusGame/,
  /^AtlasLevel/,
];
const isLate = (page: string): boolean => late.some((pattern) => pattern.test(page));

function isRoomBoss(room: string): boolean {
  return bossRooms.includes(room);
}

/** The atlases of all rooms that have been open. */
const atlases = new Set<string>();

let versionsRead: Promise<unknown> | undefined;
let tracesRead: Promise<void> | undefined;

/** `room` is the room's key in the configuration, such as "RoomMedusa". The rooms' pictures stay for the next visit. */
export async function loadGame(room: string, watcher: LoadWatcher = {}): Promise<void> {
  const config = PreLoaderConfig;
  versionsRead ??= Promise.all(
    [KIND_GAME.BANCA.NORMAL, KIND_GAME.BANCA.OCEAN.LIFEOFPI].map((kind) => fileController.loadVersions(kind)),
  );
  tracesRead ??= loadTemplateFishTrace();
  await versionsRead;

  const own = (config as unknown as Record<string, RoomResources | undefined>)[room]?.ResourceInfo;
  const kind = KIND_GAME.BANCA.NORMAL;
  const inApp = (type: 'atlas' | 'skeleton', entries?: string[], local = true): ResourceList => ({
    type,
    entries,
    basePath: `${paths.appAtlases()}${config.FolderResourcesApp}/`,
    kind,
    local,
    isLate,
  });
  const basePath = `${paths.contentAtlases()}${config.FolderResourcesExternal}/`;
  const shared = config.ResourceGeneralExternal.ResourceInfo;
  const lists: ResourceList[] = [
    inApp('skeleton', own?.Spine),
    { type: 'atlas', entries: shared.Atlas, basePath, kind, isLate },
    { type: 'skeleton', entries: shared.Spine, basePath, kind },
  ];
  if (isRoomBoss(room)) {
    lists.push(
      inApp('atlas', config.ResourceGeneralRoom.ResourceInfo.Atlas),
      inApp('atlas', config.ResourceGeneralInGame.ResourceInfo.Atlas),
      inApp('atlas', config.ResourceGeneralRoomBoss.ResourceInfo.Atlas, false),
      inApp('atlas', own?.Atlas, false),
    );
  } else {
    lists.push(inApp('atlas', own?.Atlas));
  }
  const { Font, Sounds } = config.ResourceGameApp;
  const set = { holder: APP, needsAllAtlases: true, lists, fonts: Font, sounds: [{ entries: Sounds, kind }] };
  await Promise.all([ResourceManager.loadSet(set, watcher), tracesRead]);
  for (const { type, entries = [] } of lists) {
    if (type === 'atlas') for (const entry of entries) atlases.add(atlasNameOf(splitPath(entry).name));
  }
  // Another game may have been open meanwhile.
  await Promise.all(picturesToOpenWith().map((picture) => picture.ready()));
}

/** Makes room on the graphics card for another game. */
export function unloadRoomPictures(): void {
  for (const picture of picturesToOpenWith()) picture.unload();
}

const picturesToOpenWith = (): Picture[] =>
  [...atlases].flatMap(picturesOf).filter((picture) => !(picture instanceof LatePicture));

/** Gets the pictures that the open room has done without so far. `isWanted` turns false when the player leaves. */
export async function loadLateRoomPictures(isWanted: () => boolean): Promise<void> {
  const names = [...Atlas.keys()];
  const pictures = late.flatMap((pattern) => names.filter((name) => pattern.test(name))).flatMap(latePicturesOf);
  for (const picture of pictures) {
    if (!isWanted()) break;
    // One that fails is asked for again when it is drawn.
    await picture.load().catch(() => undefined);
  }
}

/** One emotion of the fish game, when somebody shows it. */
export function loadEmotion(name: string): Promise<void> {
  return ResourceManager.loadAtlas([name], `${paths.contentAtlases()}banca/emotion/`, KIND_GAME.BANCA.NORMAL);
}

/** A file that can't be had is left out. */
async function loadTemplateFishTrace(): Promise<void> {
  const { TemplateFishTrace, PathToTemplateFishTrace } = PreLoaderConfig;
  const files = await Promise.all(
    TemplateFishTrace.listFile.map(async (file) => {
      try {
        return readTemplate(await (await download(PathToTemplateFishTrace + file)).text());
      } catch {
        return undefined;
      }
    }),
  );
  listTemp.push(...files.filter((template) => template !== undefined));
}
