import { frame } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { placed, within } from '../../../art/kit/combine.ts';
import { gem } from '../../../art/kit/gems.ts';
import { GOLD, linear } from '../../../art/kit/paint.ts';
import { plate, rim, well } from '../../../art/kit/panels.ts';
import { titlePlate } from '../../../art/kit/ribbons.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import type { TrimmedFrame } from '../../../art/trimFrames.ts';
import { cabinet, leftHalf, topLeftQuarter } from '../../minigames/art/parts.ts';

/** Three drums behind a golden frame, `pitch` pixels apart. */
const drums =
  (pitch: number, rimWidth: number): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#0d0320', '#341463', '#4d2490', '#341463', '#0d0320']);
    ctx.fill(rounded(1, 1, w - 2, h - 2, 14));
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#6b3f08', '#ffe27a', '#6b3f08']);
    for (const side of [-1, 1]) ctx.fillRect(w / 2 + (side * pitch) / 2 - 1, 2, 2, h - 4);
    rim(ctx, 1, 1, w - 2, h - 2, 14, rimWidth, GOLD);
  };

/**
 * The stakes lie in the compartment on the left, and the buttons in its mirror image. The title's plate rises over the
 * box by which the app places the picture.
 */
const machine: TrimmedFrame = {
  ...leftHalf(
    620,
    384,
    placed(0, 20, 620, 364, cabinet('#6a1fb0', 40), placed(17, 17, 136, 330, well('night', 0.5, 30))),
    placed(130, 3, 360, 54, titlePlate('#3d0f78')),
  ),
  cut: { x: 0, y: -20, w: 310, h: 364 },
};

const popupButton = (color: Color) => frame(124, 48, button({ color }));

const shared: Frames = {
  btnGreen: popupButton('green'),
  btnYellow: popupButton('orange'),
  btnRed: popupButton('red'),
  btnFooter: frame(112, 48, button({ color: 'orange', round: 0.35 })),
  btnFooterBlue: frame(112, 48, button({ color: 'blue', round: 0.35 })),
  bgFooter: frame(380, 62, well('black', 0.4)),
  titleGuide: frame(
    260,
    60,
    titlePlate(),
    ...[0.19, 0.32, 0.45].map((x) => within(x, 0.18, 0.13, 0.58, gem('red'))),
    within(0.58, 0.16, 0.08, 0.62, text('=', GOLD_TEXT)),
    within(0.66, 0.14, 0.17, 0.66, coin()),
  ),
};

export const atlases: AtlasTable = {
  AtlasMiniSlot: {
    ...shared,
    bgMiniSlot: machine,
    bgJackpot: frame(290, 38, plate()),
    // The window is lower than the frame; jackpot box and match number take the rest.
    bgScroll: topLeftQuarter(310, 260, placed(0, 13, 310, 234, drums(95, 5))),
    btnSpin: frame(92, 92, roundButton(undefined, 'green')),
  },
  'AtlasMiniSlot-default': {
    ...shared,
    bgScroll: topLeftQuarter(270, 266, drums(94, 5)),
    btnSpin: frame(124, 64, button({ color: 'green' })),
  },
};
