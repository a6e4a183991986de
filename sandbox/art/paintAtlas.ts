import { atlases, cacheName } from './catalogue.ts';
import type { Files } from './diskCache.ts';
import { cached } from './diskCache.ts';
import { encode } from './encode.ts';
import type { PictureFormat } from './encode.ts';
import { atlasJson, renderAtlas } from './renderAtlas.ts';

/** An atlas of the catalogue, the format of its page, and the key under which its files are cached. */
export interface AtlasJob {
  id: string;
  format: PictureFormat;
  key: string;
}

/** The name in the cache of an atlas's description ("json") or of its page, whose kind is the format. */
export const atlasFileName = ({ id, format }: AtlasJob, kind: string): string => cacheName(id, `${format}.${kind}`);

/** The description and the page of an atlas, from the cache or painted now. `elsewhere` may let a thread paint it first. */
export async function paintAtlas(job: AtlasJob, elsewhere?: () => Promise<boolean>): Promise<Files> {
  const { id, format, key } = job;
  const { name, recipe } = atlases.find((atlas) => atlas.id === id)!;
  const [json, image] = [atlasFileName(job, 'json'), atlasFileName(job, format)];
  const make = async (): Promise<Files> => {
    const page = renderAtlas(recipe);
    return {
      [json]: Buffer.from(atlasJson(page, `${name}.${format}`)),
      [image]: await encode(page.canvas, format),
    };
  };
  return cached([json, image], key, make, elsewhere);
}
