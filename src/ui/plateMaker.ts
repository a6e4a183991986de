import { NineSliceSprite } from 'pixi.js';
import { drawnPlate } from './drawnTexture.ts';
import type { PlateLook } from './drawnTexture.ts';
import { sliceBorders } from './sliceBorders.ts';

/** Makes drawn plates of any size from one small picture. Keep it in a constant. */
export function plateMaker(look: PlateLook & { radius: number }): (width: number, height: number) => NineSliceSprite {
  const { radius } = look;
  const picture = drawnPlate(3 * radius, 3 * radius, look);
  return (width, height) => new NineSliceSprite({ texture: picture(), width, height, ...sliceBorders(radius) });
}
