import latin500 from '@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-500-normal.woff2?url';
import latin800 from '@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-800-normal.woff2?url';
import khmer500 from '@fontsource/noto-sans-khmer/files/noto-sans-khmer-khmer-500-normal.woff2?url';
import khmer800 from '@fontsource/noto-sans-khmer/files/noto-sans-khmer-khmer-800-normal.woff2?url';
import thai500 from '@fontsource/noto-sans-thai/files/noto-sans-thai-thai-500-normal.woff2?url';
import thai800 from '@fontsource/noto-sans-thai/files/noto-sans-thai-thai-800-normal.woff2?url';

const fonts: [family: string, weight: string, address: string][] = [
  ['Be Vietnam Pro', '500', latin500],
  ['Be Vietnam Pro', '800', latin800],
  ['Noto Sans Khmer', '500', khmer500],
  ['Noto Sans Khmer', '800', khmer800],
  ['Noto Sans Thai', '500', thai500],
  ['Noto Sans Thai', '800', thai800],
];

/** After this time the app starts with the phone's own fonts. */
const longestWait = 4000;

/**
 * The fonts that ship with the app, because not every phone has Khmer. They load before the first text, since a canvas
 * doesn't redraw when a font arrives.
 */
export async function loadPageFonts(): Promise<void> {
  const loading = fonts.map(async ([family, weight, address]) => {
    try {
      document.fonts.add(await new FontFace(family, `url(${JSON.stringify(address)})`, { weight }).load());
    } catch (error) {
      console.warn(`No font ${family}`, error);
    }
  });
  await Promise.race([Promise.all(loading), new Promise((resolve) => setTimeout(resolve, longestWait))]);
}
