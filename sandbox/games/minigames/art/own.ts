import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { closeButton, roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { glowing, inset, layers, placed, stretched } from '../../../art/kit/combine.ts';
import { chip } from '../../../art/kit/dice.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { filled, gleam, GOLD, lined, radial, SILVER } from '../../../art/kit/paint.ts';
import { panel, plate, well } from '../../../art/kit/panels.ts';
import { titlePlate } from '../../../art/kit/ribbons.ts';
import { circle, rounded } from '../../../art/kit/shapes.ts';
import { around, cabinet, leftHalf } from './parts.ts';
import { slotSymbols } from './symbols.ts';

const BUTTON = 46;

const iconButton = (icon: GlyphName, color: Color = 'blue', size = BUTTON) =>
  frame(size, size, roundButton(icon, color));
/** The dice table has room for larger ones at its edge. */
const sideButton = (icon: GlyphName) => iconButton(icon, 'blue', 58);

/** Even in colour, so that it can be stretched to any size. */
const flat =
  (fill: string, edge: string, radius: number): Draw =>
  (ctx, w, h) => {
    const shape = rounded(1, 1, w - 2, h - 2, radius);
    filled(ctx, shape, fill);
    lined(ctx, shape, edge, 1.5);
  };

const bead =
  (shades: string[], edge: string): Draw =>
  (ctx, w) => {
    const r = w / 2 - 1.5;
    const shape = circle(w / 2, w / 2, r);
    filled(ctx, shape, radial(ctx, w / 2, w / 2, 0, r, shades, w * 0.38, w * 0.32));
    lined(ctx, shape, edge, 2);
    gleam(ctx, w * 0.36, w * 0.25, r * 0.3, r * 0.14, -0.5, 0.5);
  };

/** The dice table: a pad under each side's box, and a plate for the title. */
function diceTable(color: Color, ...middle: Draw[]) {
  return leftHalf(
    600,
    392,
    around(0, 2, 600, 326, cabinet(color, 112)),
    around(-169, -9, 158, 220, well('black', 0.32, 34)),
    ...middle,
    around(0, -167, 290, 56, titlePlate('red')),
  );
}

const dish = layers(
  glow('orange', 0.5),
  inset(10, panel({ color: 'night', radius: 88, rim: GOLD, rimWidth: 7, shadow: 2 })),
);

/** A stake that has room for a few words. */
const plaque = (color: Color, metal = SILVER): Draw =>
  placed(
    5,
    10,
    108,
    52,
    panel({ color, radius: 12, rim: metal, rimWidth: 3, shadow: 2 }),
    inset(8, well('black', 0.35, 7)),
  );

/** The pictures that come with the app, since no operator's atlas has them. */
export const ownFrames: Frames = {
  ...slotSymbols,
  bgTaiXiu: diceTable('#14569c'),
  bgTaiXiuOmbrel: diceTable('#a3162e', around(0, 10, 198, 198, dish)),
  bgBalance: frame(148, 30, plate(), placed(2, 2, 26, 26, coin())),
  beadBig: frame(30, 30, bead(['#5a5670', '#1b1730', '#000000'], '#f7c64a')),
  beadSmall: frame(30, 30, bead(['#ffffff', '#f1eefb', '#b8b2d0'], '#f7c64a')),
  bgPoker: leftHalf(560, 316, cabinet('#14569c', 30)),
  bgPokerOmbrel: leftHalf(
    560,
    380,
    around(0, 22, 560, 336, cabinet('#0d7a4c', 36)),
    around(0, -161, 450, 58, titlePlate('#0a5c3a')),
  ),
  bgSlot: leftHalf(460, 440, cabinet('#14569c', 34)),
  bgSlotJackpot: frame(280, 44, plate()),

  bgPopup: frame(150, 150, panel({ color: '#3a1170', radius: 26, rim: GOLD, rimWidth: 7, shadow: 2 })),
  bgTray: frame(90, 78, panel({ color: 'night', radius: 22, rim: GOLD, rimWidth: 4, shadow: 1 })),
  bgWell: frame(48, 48, flat('rgba(18,3,36,0.75)', '#6a44a0', 12)),
  bgRow: frame(36, 36, flat('rgba(10,0,24,0.4)', 'rgba(255,255,255,0.14)', 11)),
  bgNotice: frame(48, 48, flat('rgba(14,4,30,0.92)', '#f7c64a', 15)),
  bgWarning: frame(48, 48, flat('rgba(176,14,34,0.97)', '#ffe9a8', 15)),
  // This width moves the frames beside it, so that the edges where halves meet keep clear of the borders of WebP's
  // blocks, which are darkened.
  glowWin: frame(334, 190, stretched(1.75, 1, placed(72, 0, 190, 190, rays('yellow', 18, 0.9)))),

  chipBet: frame(58, 58, inset(3, chip('blue'))),
  chipGreen: frame(58, 58, inset(3, chip('green'))),
  chipRed: frame(58, 58, inset(3, chip('red'))),
  chipPurple: frame(58, 58, inset(3, chip('purple'))),
  chipOrange: frame(58, 58, inset(3, chip('orange'))),
  chipBetChosen: frame(72, 72, glowing('#ffe14d', 7, inset(6, chip('red')))),
  plaqueBet: frame(118, 72, plaque('#4a4f78')),
  plaqueBetChosen: frame(118, 72, glowing('#ffe14d', 5, plaque('red', GOLD))),
  btnClose: frame(BUTTON, BUTTON, closeButton()),
  btnHelp: iconButton('help'),
  btnRank: iconButton('trophy'),
  btnHistory: iconButton('clock'),
  btnStatisticSide: sideButton('chart'),
  btnRankSide: sideButton('trophy'),
  btnHelpSide: sideButton('help'),
  btnCloseSide: frame(54, 54, closeButton()),
  btnPrevious: iconButton('arrowLeft', 'purple'),
  btnNext: iconButton('arrowRight', 'purple'),
};
