import { languages } from '../lang/Texts.ts';
import { frame } from './frames.ts';
import type { Frames } from './frames.ts';
import { flag } from './kit/badges.ts';

/** The flag of each language under the name that the configuration gives it, such as "flagEn". */
export const flags = (width: number, height: number): Frames =>
  Object.fromEntries(
    languages.map((key) => [`flag${key[0]!.toUpperCase()}${key.slice(1)}`, frame(width, height, flag(key))]),
  );
