import type { Texture } from 'pixi.js';
import { textures } from '../../../net/resources/Atlases.ts';
import { atlas } from './atlases.ts';

/** The symbols by their number. */
export const symbols = {
  wild: 1,
  scatter: 2,
  bonus: 3,
  highest: 4,
  lowest: 12,
};

/** So many scatters or bonus symbols win their feature. */
export const FEATURE_COUNT = 3;

/** The symbols that pass by in a roll. */
export const rollingSymbols = Array.from({ length: symbols.lowest }, (_, index) => index + 1);

export const symbolFrames = (id: number): Texture[] => textures(atlas.item, `item${id}Run`);
