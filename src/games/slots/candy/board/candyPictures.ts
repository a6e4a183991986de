import type { Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { CandyConstants as C, COLOR_COUNT } from '../../../../rules/slots/candy/CandyConstants.ts';
import { atlas } from '../atlases.ts';

const hasPictures = (color: number): boolean => color >= 1 && color <= COLOR_COUNT;

/** Undefined for a colour or kind that has no picture. */
export function candyPicture(color: number, kind: number): Texture | undefined {
  if (kind === C.TYPE_COLOR_BOMB) return texture(atlas.item, 'itemSpecial');
  return hasPictures(color) ? textures(atlas.item, `item${color}Type`)[kind] : undefined;
}

/** A colour bomb rolls as a purple candy. */
export function blurredPicture(color: number, kind: number): Texture | undefined {
  const shown = kind === C.TYPE_COLOR_BOMB ? C.COLOR_PURPLE : color;
  return hasPictures(shown) ? textures(atlas.item, `item${shown}Blur`)[0] : undefined;
}
