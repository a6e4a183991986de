import { tables } from './atlases/index.ts';
import type { ArtFile } from './ArtFile.ts';
import { cached } from './diskCache.ts';
import { atlasJson, renderAtlas } from './renderAtlas.ts';
import { sourceHash } from './sources.ts';
import { png } from './surface.ts';

/** The json or the page of an atlas by file name; the page also answers to ".webp". */
export async function atlasFile(file: string): Promise<ArtFile | undefined> {
  const [, name, extension] = /^(.+)\.(json|png|webp)$/.exec(file) ?? [];
  if (!name) return undefined;
  for (const [table, atlases] of Object.entries(tables)) {
    const frames = Object.hasOwn(atlases, name) ? atlases[name] : undefined;
    if (!frames) continue;
    const [json, image] = [`${name}.json`, `${name}.png`];
    const files = await cached([json, image], sourceHash(`atlases/${table}.ts`, 'renderAtlas.ts'), async () => {
      const page = renderAtlas(frames);
      return { [json]: Buffer.from(atlasJson(page, image)), [image]: await png(page.canvas) };
    });
    return extension === 'json'
      ? { body: files[json]!, type: 'application/json' }
      : { body: files[image]!, type: 'image/png' };
  }
  return undefined;
}
