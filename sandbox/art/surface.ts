import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import type { Canvas } from '@napi-rs/canvas';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';

/** Families in the order in which the canvas looks for a letter. One family per subset file, or letters get lost. */
const FONTS: [family: string, file: string][] = [
  ['ArtLatin', 'be-vietnam-pro/files/be-vietnam-pro-latin'],
  ['ArtLatinExt', 'be-vietnam-pro/files/be-vietnam-pro-latin-ext'],
  ['ArtVietnamese', 'be-vietnam-pro/files/be-vietnam-pro-vietnamese'],
  ['ArtKhmer', 'noto-sans-khmer/files/noto-sans-khmer-khmer'],
  ['ArtThai', 'noto-sans-thai/files/noto-sans-thai-thai'],
];
const WEIGHTS = [500, 700, 900];

export const FONT_FAMILIES = FONTS.map(([family]) => family).join(', ');

let registered = false;

/** Fonts belong to the process: registering one again takes letters from what other threads paint meanwhile. */
export function registerFonts(): void {
  registered = true;
  if (GlobalFonts.has(FONTS.at(-1)![0])) return;
  const from = createRequire(resolve('package.json'));
  for (const [family, file] of FONTS) {
    for (const weight of WEIGHTS) {
      GlobalFonts.registerFromPath(from.resolve(`@fontsource/${file}-${weight}-normal.woff2`), family);
    }
  }
}

/** An empty canvas that knows the kit's fonts. */
export function surface(w: number, h: number): Canvas {
  if (!registered) registerFonts();
  return createCanvas(Math.max(1, Math.ceil(w)), Math.max(1, Math.ceil(h)));
}
