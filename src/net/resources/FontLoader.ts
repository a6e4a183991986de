import { askTwice } from '../../core/utilities/whenOnline.ts';
import { pause } from '../../platform/pause.ts';
import { splitPath } from './names.ts';

export interface FontRecord {
  /** The font's family. */
  name: string;
  src: string;
  /** Only 0 is a file to load; other fonts come with the page or the phone. */
  type: number;
}

/** Entries of files ("Myriad.ttf": key and family are both "Myriad"), or records by key. */
export type FontList = string[] | Record<string, FontRecord>;

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    FontResource?: Record<string, FontRecord>;
  }
}

/** Family names of the loaded fonts by key. */
export const Fonts = new Map<string, string>();

/** A server that never answers must not keep the player on the loading screen. */
const longestWait = 5000;

/** Loads what is missing; a font that fails counts as done, and the text falls back to another font. */
export async function loadFontResource(
  fonts: FontList | undefined,
  basePath: string,
  onLoaded?: (done: number, total: number) => void,
): Promise<void> {
  const missing = missingFonts(fonts ?? [], basePath);
  let done = 0;
  await Promise.all(
    missing.map(async (font) => {
      const loaded = await loadNormalFontFromURL(font.family, font.address);
      if (loaded) Fonts.set(font.key, font.family);
      onLoaded?.(++done, missing.length);
    }),
  );
}

function missingFonts(fonts: FontList, basePath: string): { key: string; family: string; address: string }[] {
  if (Array.isArray(fonts)) {
    return fonts
      .map((entry) => ({ key: splitPath(entry).name, family: splitPath(entry).name, address: basePath + entry }))
      .filter(({ key }) => !Fonts.has(key));
  }
  return Object.entries(fonts)
    .filter(([key, font]) => font.type === 0 && !Fonts.has(key))
    .map(([key, font]) => ({ key, family: font.name, address: basePath + font.src }));
}

async function loadNormalFontFromURL(family: string, address: string): Promise<boolean> {
  const load = async (): Promise<true> => {
    const face = new FontFace(family, `url(${JSON.stringify(address)})`);
    await face.load();
    // A late font still serves the texts drawn from then on.
    document.fonts.add(face);
    return true;
  };
  return Promise.race([askTwice(load), pause(longestWait).then(() => false)]).catch(() => false);
}
