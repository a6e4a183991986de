import latin500 from '@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-500-normal.woff2?url';
import latin800 from '@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-800-normal.woff2?url';
import khmer500 from '@fontsource/noto-sans-khmer/files/noto-sans-khmer-khmer-500-normal.woff2?url';
import khmer800 from '@fontsource/noto-sans-khmer/files/noto-sans-khmer-khmer-800-normal.woff2?url';
import thai500 from '@fontsource/noto-sans-thai/files/noto-sans-thai-thai-500-normal.woff2?url';
import thai800 from '@fontsource/noto-sans-thai/files/noto-sans-thai-thai-800-normal.woff2?url';
import { pause } from '../../platform/pause.ts';

interface PageFont {
  family: string;
  weight: string;
  address: string;
  /** Writes a language's own name, which is among the first texts of all. */
  isFirst?: boolean;
  loading?: Promise<void>;
}

const fonts: PageFont[] = [
  { family: 'Noto Sans Khmer', weight: '500', address: khmer500, isFirst: true },
  { family: 'Noto Sans Thai', weight: '500', address: thai500, isFirst: true },
  { family: 'Be Vietnam Pro', weight: '500', address: latin500 },
  { family: 'Be Vietnam Pro', weight: '800', address: latin800 },
  { family: 'Noto Sans Khmer', weight: '800', address: khmer800 },
  { family: 'Noto Sans Thai', weight: '800', address: thai800 },
];

/** After this time the app goes on with the phone's own fonts. */
const longestWait = 4000;

/**
 * The fonts that ship with the app, because not every phone has Khmer. They load before the texts that need them, since
 * a canvas doesn't redraw when a font arrives.
 */
export async function loadPageFonts(onlyFirst = false): Promise<void> {
  const loading = fonts.filter(({ isFirst }) => isFirst || !onlyFirst).map((font) => (font.loading ??= load(font)));
  await Promise.race([Promise.all(loading), pause(longestWait)]);
}

async function load({ family, weight, address }: PageFont): Promise<void> {
  try {
    document.fonts.add(await new FontFace(family, `url(${JSON.stringify(address)})`, { weight }).load());
  } catch (error) {
    console.warn(`No font ${family}`, error);
  }
}
