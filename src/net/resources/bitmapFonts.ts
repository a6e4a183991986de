import { coinSeparator } from '../../core/utilities/coins.ts';
import { BitmapFont, Cache, Texture, bitmapFontTextParser, bitmapFontXMLStringParser } from 'pixi.js';
import { isPlainFileName } from './names.ts';
import { Picture } from './Picture.ts';
import type { ResourceFolder } from './ResourceFolder.ts';

/** Loaded bitmap fonts by the name that a text's `fontFamily` gives. */
export const BitmapFonts = new Map<string, BitmapFont>();

const EMPTY = { id: 0, page: 0, letter: '', x: 0, y: 0, width: 0, height: 0, xOffset: 0, yOffset: 0, kerning: {} };

export async function loadBitmapFont(
  folder: ResourceFolder,
  file: string,
  name: string,
  onStep: () => void,
): Promise<() => void> {
  const text = await (await folder.read(file)).text();
  const parser = [bitmapFontTextParser, bitmapFontXMLStringParser].find((one) => one.test(text));
  if (!parser) throw new Error(`${file} can't be read: export the font as text or XML`);
  const data = parser.parse(text);
  // Some tools write a negative size for one that was measured by the letters' height.
  data.fontSize = Math.abs(data.fontSize);
  // The renderer leaves out what a font lacks, and amounts would lose their thousands.
  const { fontSize } = data;
  data.chars[coinSeparator()] ??= { ...EMPTY, xAdvance: fontSize / 5 };
  onStep();
  const textures = await Promise.all(
    data.pages.map(async (page) => {
      if (!isPlainFileName(page.file)) throw new Error(`${name}: no such picture`);
      return new Texture({ source: await Picture.decode(await folder.read(page.file)) });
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

/** Gives the renderer its fonts again, when its cache has been emptied. */
export function restoreBitmapFonts(): void {
  for (const [name, font] of BitmapFonts) {
    for (const key of cacheKeys(name, font)) if (!Cache.has(key)) Cache.set(key, font);
  }
}

/** The renderer looks a font up by its family; the art names it by its file, and the two may differ. */
function cacheKeys(name: string, font: BitmapFont): string[] {
  return [...new Set([`${name}-bitmap`, `${font.fontFamily}-bitmap`])];
}
