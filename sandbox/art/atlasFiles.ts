import type { ArtFile } from './ArtFile.ts';
import { atlases, cacheName, findEntry } from './catalogue.ts';
import { paintAtlas } from './paintAtlas.ts';
import { paintApart } from './painters.ts';
import { sourceHash } from './sources.ts';

/** The json or the page of an atlas by its path; the page also answers to ".webp". */
export async function atlasFile(path: string): Promise<ArtFile | undefined> {
  const [, plain, extension] = /^(.+)\.(json|png|webp)$/.exec(path) ?? [];
  const atlas = plain && findEntry(atlases, plain);
  if (!atlas) return undefined;
  const job = { id: atlas.id, key: sourceHash(atlas.source, 'art/renderAtlas.ts') };
  const files = await paintAtlas(job, async () => paintApart(job));
  return extension === 'json'
    ? { body: files[cacheName(atlas.id, 'json')]!, type: 'application/json' }
    : { body: files[cacheName(atlas.id, 'png')]!, type: 'image/png' };
}
