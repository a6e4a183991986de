import { tables } from './atlases/index.ts';
import type { Files } from './diskCache.ts';
import { cached } from './diskCache.ts';
import { atlasJson, renderAtlas } from './renderAtlas.ts';
import { sourceHash } from './sources.ts';
import { png } from './surface.ts';

/**
 * The description and the page of an atlas, from the cache or painted now; `undefined` when nobody drew it.
 * `elsewhere` may have it painted by somebody else first.
 */
export async function paintAtlas(name: string, elsewhere?: () => Promise<boolean>): Promise<Files | undefined> {
  const table = Object.keys(tables).find((key) => Object.hasOwn(tables[key]!, name));
  if (!table) return undefined;
  const [json, image] = [`${name}.json`, `${name}.png`];
  const make = async (): Promise<Files> => {
    const page = renderAtlas(tables[table]![name]!);
    return { [json]: Buffer.from(atlasJson(page, image)), [image]: await png(page.canvas) };
  };
  return cached([json, image], sourceHash(`atlases/${table}.ts`, 'renderAtlas.ts'), make, elsewhere);
}
