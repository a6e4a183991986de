import type { ArtFile } from './ArtFile.ts';
import { atlasFile } from './atlasFiles.ts';
import { bitmapFontFile } from './bitmapFontFiles.ts';
import { fontFile } from './fontFiles.ts';
import { pictureFile } from './pictureFiles.ts';
import { skeletonFile } from './skeletonFiles.ts';
import { soundFile } from './soundFiles.ts';

export type { ArtFile };

/**
 * Answers atlases (json and page), single pictures, bitmap fonts, skeletons and sounds by their file name.
 * The last folder picks a game's own art. `undefined` when nobody drew it.
 */
export async function artFile(path: string): Promise<ArtFile | undefined> {
  const plain = decodeURIComponent(path.split(/[?#]/)[0]!);
  const file = plain.slice(plain.lastIndexOf('/') + 1);
  return (
    (await atlasFile(plain)) ??
    (await skeletonFile(plain)) ??
    (await pictureFile(plain)) ??
    (await soundFile(file)) ??
    fontFile(file) ??
    (await bitmapFontFile(plain))
  );
}
