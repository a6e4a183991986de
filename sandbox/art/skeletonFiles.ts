import type { ArtFile } from './ArtFile.ts';
import { cached } from './diskCache.ts';
import { renderAtlas } from './renderAtlas.ts';
import { skeletons } from './skeletons/index.ts';
import { skeletonAtlas, skeletonFrames, skeletonJson } from './skeletons/skeletonJson.ts';
import { sourceHash } from './sources.ts';
import { png } from './surface.ts';

const TYPES: Record<string, string> = { json: 'application/json', atlas: 'text/plain', png: 'image/png' };

/** A skeleton's json, atlas text or page by file name. */
export async function skeletonFile(file: string): Promise<ArtFile | undefined> {
  const [, name, extension] = /^(.+)\.(json|atlas|png|webp)$/.exec(file) ?? [];
  if (!name) return undefined;
  for (const [table, entries] of Object.entries(skeletons)) {
    const skeleton = Object.hasOwn(entries, name) ? entries[name] : undefined;
    if (!skeleton) continue;
    const [json, atlas, image] = [`${name}.json`, `${name}.atlas`, `${name}.png`];
    const files = await cached(
      [json, atlas, image],
      sourceHash(`skeletons/${table}.ts`, 'skeletons/skeletonJson.ts', 'renderAtlas.ts'),
      async () => {
        const page = renderAtlas(skeletonFrames(skeleton));
        return {
          [json]: Buffer.from(skeletonJson(skeleton)),
          [atlas]: Buffer.from(skeletonAtlas(page, image)),
          [image]: await png(page.canvas),
        };
      },
    );
    const kind = extension === 'webp' ? 'png' : extension!;
    return { body: files[`${name}.${kind}`]!, type: TYPES[kind]! };
  }
  return undefined;
}
