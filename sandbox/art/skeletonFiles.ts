import type { ArtFile } from './ArtFile.ts';
import { cacheName, findEntry, skeletons } from './catalogue.ts';
import { cached } from './diskCache.ts';
import { renderAtlas } from './renderAtlas.ts';
import { skeletonAtlas, skeletonFrames, skeletonJson } from './skeletons/skeletonJson.ts';
import { sourceHash } from './sources.ts';
import { png } from './surface.ts';

const TYPES: Record<string, string> = { json: 'application/json', atlas: 'text/plain', png: 'image/png' };

/** A skeleton's json, atlas text or page by its path. */
export async function skeletonFile(path: string): Promise<ArtFile | undefined> {
  const [, plain, extension] = /^(.+)\.(json|atlas|png|webp)$/.exec(path) ?? [];
  const skeleton = plain && findEntry(skeletons, plain);
  if (!skeleton) return undefined;
  const { id, name, source, recipe } = skeleton;
  const [json, atlas, image] = [cacheName(id, 'json'), cacheName(id, 'atlas'), cacheName(id, 'png')];
  const key = sourceHash(source, 'art/skeletons/skeletonJson.ts', 'art/renderAtlas.ts');
  const files = await cached([json, atlas, image], key, async () => {
    const page = renderAtlas(skeletonFrames(recipe));
    return {
      [json]: Buffer.from(skeletonJson(recipe)),
      [atlas]: Buffer.from(skeletonAtlas(page, `${name}.png`)),
      [image]: await png(page.canvas),
    };
  });
  const kind = extension === 'webp' ? 'png' : extension!;
  return { body: files[cacheName(id, kind)]!, type: TYPES[kind]! };
}
