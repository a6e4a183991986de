import type { ArtFile } from './ArtFile.ts';
import { cached } from './diskCache.ts';
import type { Frame } from './frames.ts';
import { pictures } from './pictures/index.ts';
import { sourceHash } from './sources.ts';
import { png, surface } from './surface.ts';

interface Found {
  table: string;
  name: string;
  frame: Frame;
}

/** The picture whose name ends the path; the longest name wins. */
function find(path: string): Found | undefined {
  const plain = `/${path.toLowerCase()}`;
  let best: Found | undefined;
  for (const [table, frames] of Object.entries(pictures)) {
    for (const [name, frame] of Object.entries(frames)) {
      if (!plain.endsWith(`/${name.toLowerCase()}`)) continue;
      if (!best || name.length > best.name.length) best = { table, name, frame };
    }
  }
  return best;
}

/** A single picture by the end of its path. Whatever extension is asked for, the bytes are those of a PNG. */
export async function pictureFile(path: string): Promise<ArtFile | undefined> {
  const [, plain] = /^(.+)\.(?:png|webp|jpe?g|gif)$/i.exec(path) ?? [];
  const found = plain === undefined ? undefined : find(plain);
  if (!found) return undefined;
  const { name, frame } = found;
  const file = `${name.replaceAll('/', '-')}.png`;
  const files = await cached([file], sourceHash(`pictures/${found.table}.ts`), async () => {
    const canvas = surface(frame.w, frame.h);
    frame.draw(canvas.getContext('2d'), frame.w, frame.h);
    return { [file]: await png(canvas) };
  });
  return { body: files[file]!, type: 'image/png' };
}
