import { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { fileController } from '../files/FileController.ts';
import type { ResourceKind } from '../files/resourceKinds.ts';
import { hold } from './held.ts';
import { loadAtlasPage } from './loadAtlasPage.ts';
import { loadBitmapFont } from './bitmapFonts.ts';
import { atlasNameOf, pagesOf, splitPath } from './names.ts';
import { Picture } from './Picture.ts';
import { MissingFile, phoneFolder, RemoteFolder } from './ResourceFolder.ts';
import type { ResourceFolder } from './ResourceFolder.ts';
import { loadSkeleton } from './skeletons.ts';

export interface ResourceList {
  type: 'atlas' | 'skeleton' | 'bitmapFont' | 'texture';
  /** Paths below the base path; absent lists are empty ones. */
  entries: string[] | undefined;
  basePath: string;
  kind: ResourceKind;
  /** Part of the app itself: never looked for in the file cache. */
  local?: boolean;
  /** The holder, if it isn't the one that loads it. */
  holder?: string;
  /** Added to the address of each file on the server. */
  query?: string | undefined;
  /** Atlas pages whose pictures come only when they are drawn. */
  isLate?: (page: string) => boolean;
  /** The pages that an atlas's name stands for, where the app's own rule doesn't hold. */
  pages?: (name: string) => string[];
}

/** Single pictures by name. */
export const Textures = new Map<string, Texture>();

/** Each resource is counted when its description has come and when its pictures have. */
const stepsEach = 2;

/**
 * Loads everything at once; what fails is left out. Gives the atlas files that the server has but didn't send.
 * `onProgress` gets 0 to 100.
 */
export async function loadLists(
  lists: ResourceList[],
  holder: string,
  onProgress?: (percent: number) => void,
): Promise<string[]> {
  const failedAtlases: string[] = [];
  const requests = lists.flatMap(requestsOf);
  const total = requests.length * stepsEach;
  let done = 0;
  const report = (steps: number): void => {
    done += steps;
    onProgress?.((done / total) * 100);
  };
  await Promise.all(
    requests.map(async ({ list, folder, file }) => {
      let steps = 0;
      const onStep = (): void => {
        // A damaged copy on the phone is loaded a second time, from the server.
        if (steps++ < stepsEach) report(1);
      };
      let isMissing = false;
      const load = (): Promise<() => void> =>
        loadOne(list, folder, file, onStep).catch((error: unknown) => {
          isMissing = error instanceof MissingFile;
          throw error;
        });
      const isLoaded = await hold(folder + file, list.holder ?? holder, load);
      if (!isLoaded && !isMissing && list.type === 'atlas') failedAtlases.push(file);
      // Counts the steps of resources that were already loaded or failed half-way.
      if (steps < stepsEach) report(stepsEach - steps);
    }),
  );
  return failedAtlases;
}

/** Pictures with words in them lie in a folder for each language. */
export const isInLanguage = (entry: string): boolean => entry.includes('AtlasImagesText');

const isDescribed = ({ type }: ResourceList): boolean => type === 'atlas' || type === 'skeleton';

interface Request {
  list: ResourceList;
  folder: string;
  file: string;
}

function requestsOf(list: ResourceList): Request[] {
  return (list.entries ?? []).flatMap((entry) => {
    const { folder, file, name } = splitPath(entry);
    const files = isDescribed(list) ? (list.pages ?? pagesOf)(name).map((page) => `${page}.json`) : [file];
    const language = isInLanguage(file) ? (PreLoaderConfig.languagePath ?? '') : '';
    return files.map((one) => ({ list, folder: list.basePath + language + folder, file: one }));
  });
}

async function loadOne(list: ResourceList, address: string, file: string, onStep: () => void): Promise<() => void> {
  const remote = new RemoteFolder(address, [list.query, isDescribed(list) ? globalThis.resourceUrlArgs : undefined]);
  if (list.local) return readOne(list, remote, file, onStep);
  const { name } = splitPath(file);
  const id = { kind: list.kind, type: list.type, name: list.type === 'atlas' ? atlasNameOf(name) : name };
  const saved = await fileController.checkResourceExist(id, file);
  if (saved) {
    const anew: ResourceFolder = {
      async read(one) {
        const content = await remote.read(one);
        void fileController.saveResource(id, [{ file: one, content }]);
        return content;
      },
    };
    try {
      return await readOne(list, { ...phoneFolder(saved), anew }, file, onStep);
    } catch {
      // A part is missing or damaged: the server has it.
    }
  }
  fileController.expect(id, file);
  const release = await readOne(list, remote, file, onStep);
  const saving = remote.save(id, file);
  // Late files come after the load, at whose end the versions of all others are noted.
  if (list.isLate?.(name)) void saving.then(() => fileController.saveGameServerConfig(list.kind));
  return release;
}

function readOne(list: ResourceList, folder: ResourceFolder, file: string, onStep: () => void): Promise<() => void> {
  const { name } = splitPath(file);
  if (list.type === 'atlas') return loadAtlasPage(folder, name, onStep, list.isLate?.(name));
  if (list.type === 'skeleton') return loadSkeleton(folder, name, onStep);
  if (list.type === 'bitmapFont') return loadBitmapFont(folder, file, name, onStep);
  return loadNamedTexture(folder.read(file), name);
}

async function loadNamedTexture(picture: Promise<Blob>, name: string): Promise<() => void> {
  const texture = new Texture({ source: await Picture.decode(await picture) });
  Textures.set(name, texture);
  return () => {
    if (Textures.get(name) === texture) Textures.delete(name);
    texture.destroy(true);
  };
}
