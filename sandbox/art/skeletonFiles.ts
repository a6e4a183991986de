import type { ArtFile } from './ArtFile.ts';
import { formatIn } from './atlasFiles.ts';
import { cacheName, findEntry, skeletons } from './catalogue.ts';
import { cached } from './diskCache.ts';
import { renderAtlas } from './renderAtlas.ts';
import { skeletonAtlas, skeletonFrames, skeletonJson } from './skeletons/skeletonJson.ts';
import { sourceHash } from './sources.ts';
import { encode } from './surface.ts';
import type { PictureFormat } from './surface.ts';

/** A skeleton's json, atlas text or page by its path. */
export async function skeletonFile(path: string): Promise<ArtFile | undefined> {
  const [, plain, extension] = /^(.+)\.(json|atlas|png|webp)$/.exec(path) ?? [];
  const skeleton = plain && findEntry(skeletons, plain);
  if (!skeleton) return undefined;
  const { id, name, source, recipe } = skeleton;
  const isPage = extension === 'png' || extension === 'webp';
  const format: PictureFormat = isPage ? extension : formatIn(path);
  const [json, atlas, image] = [`${format}.json`, `${format}.atlas`, format].map((end) => cacheName(id, end)) as [
    string,
    string,
    string,
  ];
  const key = sourceHash(source, 'art/skeletons/skeletonJson.ts', 'art/renderAtlas.ts');
  const files = await cached([json, atlas, image], key, async () => {
    const page = renderAtlas(skeletonFrames(recipe));
    return {
      [json]: Buffer.from(skeletonJson(recipe)),
      [atlas]: Buffer.from(skeletonAtlas(page, `${name}.${format}`)),
      [image]: await encode(page.canvas, format),
    };
  });
  if (isPage) return { body: files[image]!, type: `image/${format}` };
  return extension === 'json'
    ? { body: files[json]!, type: 'application/json' }
    : { body: files[atlas]!, type: 'text/plain' };
}
