import type { ArtFile } from './ArtFile.ts';
import type { Entry } from './catalogue.ts';
import { cacheName, pictures } from './catalogue.ts';
import { cached } from './diskCache.ts';
import { encode, encodeSmall } from './encode.ts';
import type { PictureFormat } from './encode.ts';
import type { Frame } from './frames.ts';
import { sourceHash } from './sources.ts';
import { surface } from './surface.ts';

const FORMATS: Record<string, PictureFormat> = { webp: 'webp', jpg: 'jpeg', jpeg: 'jpeg' };

/**
 * The picture whose id or name ends the path; the longest match wins. A game's picture also answers to its bare name,
 * because the app has fixed paths for some ("items/1.png").
 */
function find(path: string): Entry<Frame> | undefined {
  const plain = `/${path.toLowerCase()}`;
  let best: Entry<Frame> | undefined;
  let longest = 0;
  for (const picture of pictures) {
    const match = [picture.id, picture.name].find((end) => plain.endsWith(`/${end.toLowerCase()}`)) ?? '';
    if (match.length > longest) [best, longest] = [picture, match.length];
  }
  return best;
}

/** A single picture by the end of its path. An unknown extension gets a PNG. */
export async function pictureFile(path: string): Promise<ArtFile | undefined> {
  const [, plain, extension] = /^(.+)\.(png|webp|jpe?g|gif)$/i.exec(path) ?? [];
  const picture = plain && find(plain);
  if (!picture) return undefined;
  const { w, h, draw } = picture.recipe;
  const format = FORMATS[extension!.toLowerCase()] ?? 'png';
  const file = cacheName(picture.id, format);
  const files = await cached([file], sourceHash(picture.source, 'art/encode.ts'), async () => {
    const canvas = surface(w, h);
    draw(canvas.getContext('2d'), w, h);
    return { [file]: await (format === 'png' && w <= 256 ? encodeSmall(canvas) : encode(canvas, format)) };
  });
  return { body: files[file]!, type: `image/${format}` };
}
