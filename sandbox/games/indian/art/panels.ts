import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, mirrored, placed } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { hero } from '../../../art/kit/people/heroes.ts';
import { beadBand, feather } from '../../../art/kit/prairie.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { tassel, WOOD } from './scene.ts';

/** A wooden board with woven bands along its top and its bottom. */
export const board =
  (color: Color = WOOD, band = 16): Draw =>
  (ctx, w, h) =>
    layers(
      panel({ color, radius: 28, rimWidth: 8, lattice: true }),
      ...[16, h - 20 - band].map((y) => placed(34, y, w - 68, band, beadBand)),
    )(ctx, w, h);

/** A fan of feathers behind a title. */
const fan: Draw = (ctx, w, h) => {
  for (let index = -7; index <= 7; index++) {
    feather(ctx, w / 2 + index * 12, h * 0.78, h * 0.76, index * 0.17, index % 2 ? '#19c2b4' : undefined);
  }
};

export const panelFrames: Frames = {
  BackgroundFreeSprin: frame(
    860,
    424,
    placed(50, 0, 760, 424, board('#8a1c10', 20)),
    placed(130, 100, 600, 220, glow('orange', 0.6)),
    tassel(790, 30, 1),
    mirrored(tassel(790, 30, 1)),
  ),
  bgEffectCoinWin: frame(560, 124, board('#8a1c10', 10)),
  NormalWin_en: frame(560, 250, fan, placed(20, 124, 520, 126, ribbon('#0e8f86', 'NICE WIN'))),
  BigWin_en: frame(
    640,
    330,
    fan,
    placed(205, 10, 230, 230, hero('chief')),
    placed(20, 186, 600, 144, ribbon('red', 'BIG WIN')),
  ),
  // The chat's input field lies 101 pixels above the bottom, and the list of wins reaches down to 300.
  BackGroundNotify: frame(
    175,
    380,
    // The margin on the right is all that stays on the stage when the chat is closed.
    placed(0, 14, 169, 302, panel({ color: '#3a1608', radius: 12, rimWidth: 3, shadow: 0, opacity: 0.92 })),
    placed(10, 48, 149, 5, beadBand),
  ),
  BackgroundThumb: frame(8, 210, well('black', 0.55, 4)),
  Thumb: frame(8, 20, panel({ color: 'yellow', radius: 4, rim: false, shadow: 0 })),
};
