import type { ArtFile } from './ArtFile.ts';
import { atlases, findEntry } from './catalogue.ts';
import type { PictureFormat } from './encode.ts';
import { atlasFileName, paintAtlas } from './paintAtlas.ts';
import type { AtlasJob } from './paintAtlas.ts';
import { paintApart } from './painters.ts';
import { sourceHash } from './sources.ts';

/** Phones that can't read WebP look for the descriptions of their pictures in a folder "png". */
export const formatIn = (path: string): PictureFormat => (path.includes('/png/') ? 'png' : 'webp');

/** The json or the page of an atlas by its path. */
export async function atlasFile(path: string): Promise<ArtFile | undefined> {
  const [, plain, extension = ''] = /^(.+)\.(json|png|webp)$/.exec(path) ?? [];
  const atlas = plain && findEntry(atlases, plain);
  if (!atlas) return undefined;
  const format = extension === 'png' || extension === 'webp' ? extension : formatIn(path);
  const job: AtlasJob = { id: atlas.id, format, key: sourceHash(atlas.source, 'art/renderAtlas.ts', 'art/encode.ts') };
  const files = await paintAtlas(job, async () => paintApart(job));
  const body = files[atlasFileName(job, extension)]!;
  return { body, type: extension === 'json' ? 'application/json' : `image/${format}` };
}
