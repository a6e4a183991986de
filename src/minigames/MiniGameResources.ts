import type { Texture } from 'pixi.js';
import { StringUtils } from '../core/utilities/StringUtils.ts';
import { Atlas, texture, textures } from '../net/resources/Atlases.ts';
import { BitmapFonts } from '../net/resources/bitmapFonts.ts';
import { Fonts } from '../net/resources/FontLoader.ts';
import { Textures } from '../net/resources/loadLists.ts';

export const GENERAL_ATLAS = 'AtlasGeneralMini';
/** Comes with the app: the pictures that an operator's atlases don't have. */
export const OWN_ATLAS = 'AtlasMiniGamesOwn';

/** Comes with the page. */
const FALLBACK_FONT = 'Be Vietnam Pro';

/** Pictures and fonts live in the app's stores. The texts are apart, because each game overwrites the app's. */
export const MiniGameResources = { Atlas: Atlas, Textures, BitmapFonts, Fonts, Texts: {} as Record<string, string> };

export const miniText = (key: string, ...values: (string | number)[]): string =>
  StringUtils.formatString(String(MiniGameResources.Texts[key] ?? ''), ...values);

export const miniFont = (key = 'Roboto-Bold'): string => Fonts.get(key) ?? FALLBACK_FONT;

export const ownTexture = (frame: string): Texture => texture(OWN_ATLAS, frame);

/** The frames of an animation in the text order of their names, which is how these atlases are numbered. */
export const miniFrames = (atlas: string, list: string): Texture[] =>
  textures(atlas, list).toSorted((a, b) => (String(a.label) < String(b.label) ? -1 : 1));
