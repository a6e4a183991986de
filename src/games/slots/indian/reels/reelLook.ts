import type { Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { BOUNCING_MOTION } from '../../framework/reels/ReelLook.ts';
import type { ReelLook } from '../../framework/reels/ReelLook.ts';
import { atlas } from '../atlases.ts';

const HEIGHT_ITEM = 140;
/** The first row's picture, with the free room around its symbol, begins here. */
const PICTURE_TOP = -42;

export const symbolFrames = (symbol: number): Texture[] => textures(atlas.item, `item${symbol}Run`);

export const reelLook = (): ReelLook => ({
  atlas: atlas.item,
  columns: [0, 146, 292, 435, 580],
  firstRow: PICTURE_TOP + symbolFrames(1)[0]!.height / 2,
  rows: 3,
  pitch: HEIGHT_ITEM,
  window: { x: -60, y: 62, width: 710, height: 405 },
  motion: BOUNCING_MOTION,
});
