import type { ArtFile } from './ArtFile.ts';
import { formatIn } from './atlasFiles.ts';
import { cacheName, findEntry, skeletons } from './catalogue.ts';
import { cached } from './diskCache.ts';
import { encode } from './encode.ts';
import { renderAtlas } from './renderAtlas.ts';
import { skeletonAtlas, skeletonFrames, skeletonJson } from './skeletons/skeletonJson.ts';
import { sourceHash } from './sources.ts';

const TEXT_TYPES: Record<string, string> = { json: 'application/json', atlas: 'text/plain' };

/** A skeleton's json, atlas text or page by its path. */
export async function skeletonFile(path: string): Promise<ArtFile | undefined> {
  const [, plain, extension = ''] = /^(.+)\.(json|atlas|png|webp)$/.exec(path) ?? [];
  const skeleton = plain && findEntry(skeletons, plain);
  if (!skeleton) return undefined;
  const { id, name, source, recipe } = skeleton;
  const format = extension === 'png' || extension === 'webp' ? extension : formatIn(path);
  const fileName = (kind: string): string => cacheName(id, `${format}.${kind}`);
  const key = sourceHash(source, 'art/skeletons/skeletonJson.ts', 'art/renderAtlas.ts', 'art/encode.ts');
  const files = await cached(['json', 'atlas', format].map(fileName), key, async () => {
    const page = renderAtlas(skeletonFrames(recipe));
    return {
      [fileName('json')]: Buffer.from(skeletonJson(recipe)),
      [fileName('atlas')]: Buffer.from(skeletonAtlas(page, `${name}.${format}`)),
      [fileName(format)]: await encode(page.canvas, format),
    };
  });
  return { body: files[fileName(extension)]!, type: TEXT_TYPES[extension] ?? `image/${format}` };
}
