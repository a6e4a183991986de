import { frame, series } from '../frames.ts';
import type { AtlasTable } from '../frames.ts';
import { layers, within } from '../kit/combine.ts';
import { glow, rays, sparkle, sweep } from '../kit/effects.ts';
import { rewardFrames } from './rewardFrames.ts';

/** Lights around rewards. */
export const popupReward: AtlasTable = {
  AtlasEffectReward: {
    cricle: frame(300, 300, rays('yellow', 18), within(0.16, 0.16, 0.68, 0.68, glow('orange', 0.8))),
    Light: frame(80, 110, sweep(0.9)),
    ...series('RedFishLight0type', 2, 30, 30, (phase) => layers(glow('yellow', 0.8 - phase * 0.4), sparkle('white'))),
    ...rewardFrames,
  },
};
