import type { ArtFile } from './ArtFile.ts';
import { paintApart } from './painters.ts';
import { paintAtlas } from './paintAtlas.ts';

/** The json or the page of an atlas by file name; the page also answers to ".webp". */
export async function atlasFile(file: string): Promise<ArtFile | undefined> {
  const [, name, extension] = /^(.+)\.(json|png|webp)$/.exec(file) ?? [];
  const files = name && (await paintAtlas(name, async () => paintApart(name)));
  if (!files) return undefined;
  return extension === 'json'
    ? { body: files[`${name}.json`]!, type: 'application/json' }
    : { body: files[`${name}.png`]!, type: 'image/png' };
}
