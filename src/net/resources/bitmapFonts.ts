import { BitmapFont, Cache, Texture, bitmapFontTextParser, bitmapFontXMLStringParser } from 'pixi.js';
import { isPlainFileName } from './names.ts';
import { decodePicture } from './pictures.ts';
import type { ResourceFolder } from './ResourceFolder.ts';

/** Loaded bitmap fonts by the name that a text's `fontFamily` gives. */
export const BitmapFonts = new Map<string, BitmapFont>();

export async function loadBitmapFont(
  folder: ResourceFolder,
  file: string,
  name: string,
  onStep: () => void,
): Promise<() => void> {
  const text = await (await folder.read(file)).text();
  const parser = bitmapFontTextParser.test(text) ? bitmapFontTextParser : bitmapFontXMLStringParser;
  const data = parser.parse(text);
  onStep();
  const textures = await Promise.all(
    data.pages.map(async (page) => {
      if (!isPlainFileName(page.file)) throw new Error(`${name}: no such picture`);
      return new Texture({ source: await decodePicture(await folder.read(page.file)) });
    }),
  );
  const font = new BitmapFont({ data, textures });
  BitmapFonts.set(name, font);
  for (const key of cacheKeys(name, font)) Cache.set(key, font);
  onStep();
  return () => {
    if (BitmapFonts.get(name) === font) BitmapFonts.delete(name);
    for (const key of cacheKeys(name, font)) {
      if (Cache.has(key) && Cache.get(key) === font) Cache.remove(key);
    }
    font.destroy();
  };
}

/** For a renderer that has lost its fonts. */
export function restoreBitmapFonts(): void {
  for (const [name, font] of BitmapFonts) {
    for (const key of cacheKeys(name, font)) if (!Cache.has(key)) Cache.set(key, font);
  }
}

/** The renderer looks a font up by its family; the art names it by its file, and the two may differ. */
function cacheKeys(name: string, font: BitmapFont): string[] {
  return [...new Set([`${name}-bitmap`, `${font.fontFamily}-bitmap`])];
}
