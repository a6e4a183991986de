/*
 * Gathers the figures that move beside the reels, and exports three portraits as well. A single
 * number per frame drives a pose: the men sway or cheer, the dog wags, and the candle follows the
 * phase of its flame.
 */
import { held, listed, pictures } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { flame, glow } from '../../../art/kit/effects.ts';
import { portrait } from '../../../art/kit/people/person.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { dog } from './dog.ts';
import { men, TRADER } from './men.ts';
import { OLD_MAN } from './oldMan.ts';
import { shape } from './shapes.ts';

export const oldMan = portrait(OLD_MAN);
export const trader = portrait(TRADER);
export const lady = portrait({
  skin: '#f4c8a8',
  hair: '#2a1410',
  style: 'bun',
  clothes: '#d8246e',
  cut: 'dress',
  lips: '#c2334a',
});

/**
 * The flame's box ends at y 68 and the wax starts at 64, so painting the wax second hides the
 * flame's foot.
 */
const candle = (phase: number): Draw =>
  layers(placed(-10, -20, 110, 120, glow('orange', 0.6)), placed(28, 6, 34, 62, flame(phase)), (ctx) => {
    shape(ctx, rounded(33, 64, 24, 76, 4), '#fff1da', [64, 140]);
    // The holder starts at 138, 2 px above the end of the wax, which leaves no gap between them.
    shape(ctx, 'M18 138H72Q66 152 50 154V170Q66 172 70 182H20Q24 172 40 170V154Q24 152 18 138Z', '#e8ae2c', [138, 182]);
  });

/**
 * The two movies of the men change one value each and keep the other at 0. In `dogFree` the dog
 * rises from y 22 to 4 as it wags, and tips its head the other way and further than in `dogIdle`.
 */
export const figureFrames: Frames = {
  ...thereAndBack(4, 270, 220, (sway) => men(sway, 0))('menIdle'),
  ...thereAndBack(6, 270, 220, (cheer) => men(0, cheer))('menActive'),
  ...thereAndBack(5, 200, 200, (wag) => placed(36, 40, 160, 160, dog(wag, 0.05 * wag)))('dogIdle'),
  ...thereAndBack(5, 170, 190, (wag) => placed(0, 22 - 18 * wag, 166, 166, dog(wag, -0.2 * wag)))('dogFree'),
  ...listed('candle', held(pictures(8, 90, 186, candle), 2)),
};
