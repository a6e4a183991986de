import { tables } from './atlases/index.ts';
import type { ArtFile } from './ArtFile.ts';
import type { Files } from './diskCache.ts';
import { cached } from './diskCache.ts';
import { paintApart } from './painters.ts';
import { atlasJson, renderAtlas } from './renderAtlas.ts';
import { sourceHash } from './sources.ts';
import { png } from './surface.ts';

/** The description and the page of an atlas, from the cache or painted now; `undefined` when nobody drew it. */
export async function atlasFiles(name: string): Promise<Files | undefined> {
  const table = Object.keys(tables).find((key) => Object.hasOwn(tables[key]!, name));
  if (!table) return undefined;
  const [json, image] = [`${name}.json`, `${name}.png`];
  return cached(
    [json, image],
    sourceHash(`atlases/${table}.ts`, 'renderAtlas.ts'),
    async () => {
      const page = renderAtlas(tables[table]![name]!);
      return { [json]: Buffer.from(atlasJson(page, image)), [image]: await png(page.canvas) };
    },
    async () => paintApart(name),
  );
}

/** The json or the page of an atlas by file name; the page also answers to ".webp". */
export async function atlasFile(file: string): Promise<ArtFile | undefined> {
  const [, name, extension] = /^(.+)\.(json|png|webp)$/.exec(file) ?? [];
  const files = name && (await atlasFiles(name));
  if (!files) return undefined;
  return extension === 'json'
    ? { body: files[`${name}.json`]!, type: 'application/json' }
    : { body: files[`${name}.png`]!, type: 'image/png' };
}
