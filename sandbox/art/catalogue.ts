import type { GameArt } from '../games/GameModule.ts';
import { games } from '../games/index.ts';
import { tables as sharedAtlases } from './atlases/index.ts';
import { pictures as sharedPictures } from './pictures/index.ts';
import { skeletons as sharedSkeletons } from './skeletons/index.ts';

export interface Entry<Recipe> {
  /** "game/name", or the bare name for shared art. */
  id: string;
  name: string;
  /** The file below `sandbox/` that, with its imports, decides when the cached files are out of date. */
  source: string;
  recipe: Recipe;
}

function list<Recipe>(
  kind: keyof GameArt,
  shared: Record<string, Record<string, Recipe>>,
  ofGame: (art: GameArt) => Record<string, Recipe> | undefined,
): Entry<Recipe>[] {
  const entries = (recipes: Record<string, Recipe> | undefined, folder: string, source: string): Entry<Recipe>[] =>
    Object.entries(recipes ?? {}).map(([name, recipe]) => ({ id: folder + name, name, source, recipe }));
  return [
    ...Object.entries(shared).flatMap(([table, recipes]) => entries(recipes, '', `art/${kind}/${table}.ts`)),
    ...games.flatMap(({ name, art = {} }) => entries(ofGame(art), `${name}/`, `games/${name}/art/index.ts`)),
  ];
}

export const atlases = list('atlases', sharedAtlases, (art) => art.atlases);
export const skeletons = list('skeletons', sharedSkeletons, (art) => art.skeletons);
export const pictures = list('pictures', sharedPictures, (art) => art.pictures);

/** Finds the entry for a path without extension: in the game that its last folder names, else among the shared art. */
export function findEntry<Recipe>(entries: readonly Entry<Recipe>[], path: string): Entry<Recipe> | undefined {
  const [name, folder] = path.split('/').toReversed();
  return entries.find(({ id }) => id === `${folder}/${name}`) ?? entries.find(({ id }) => id === name);
}

/** The name of an entry's file in the cache, where equal names of two games must not meet. */
export const cacheName = (id: string, extension: string): string => `${id.replaceAll('/', '-')}.${extension}`;
