import { atlases, cacheName } from './catalogue.ts';
import type { Files } from './diskCache.ts';
import { cached } from './diskCache.ts';
import { atlasJson, renderAtlas } from './renderAtlas.ts';
import { png } from './surface.ts';

/** An atlas of the catalogue, and the key under which its files are cached. */
export interface AtlasJob {
  id: string;
  key: string;
}

/** The description and the page of an atlas, from the cache or painted now. `elsewhere` may let a thread paint it first. */
export async function paintAtlas({ id, key }: AtlasJob, elsewhere?: () => Promise<boolean>): Promise<Files> {
  const { name, recipe } = atlases.find((atlas) => atlas.id === id)!;
  const [json, image] = [cacheName(id, 'json'), cacheName(id, 'png')];
  const make = async (): Promise<Files> => {
    const page = renderAtlas(recipe);
    return { [json]: Buffer.from(atlasJson(page, `${name}.png`)), [image]: await png(page.canvas) };
  };
  return cached([json, image], key, make, elsewhere);
}
