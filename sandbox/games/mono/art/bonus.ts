/*
 * Draws the pictures for two bonus games: a wheel of prize cells with its arrow, shade and button,
 * and the old man with his closed and open hands. Small drawings are layered into cells and
 * plates, which are then cut into named frames. The exported tables wheelFrames and handFrames
 * hold the finished frames, while wheelCells and the plates are exported as drawings that fit any
 * size.
 */
import { frame, numbered, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { starBadge } from '../../../art/kit/badges.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import { clear, colorOf } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { faded, layers, lifted, mirrored, placed, stretched, turned, within } from '../../../art/kit/combine.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { linear } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { embossed } from '../../../art/kit/relief.ts';
import { buttonFrames } from '../../../art/kit/slotBar.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { chest } from '../../../art/kit/treasure.ts';
import { oldMan } from './figures.ts';
import { banknote, COLLECTED_VALUES } from './money.ts';
import { closedHand, holdingOut, opened } from './oldMan.ts';
import { goldWord, shape } from './shapes.ts';

/**
 * The common ground of the wheel's cells and the hand game's plates, so a change here shows in
 * both.
 */
const stripPlate = (color: Color): Draw => panel({ color, radius: 16, rimWidth: 4, shadow: 0, lattice: true });

/**
 * Positions are shares of the cell. The well runs from 0.4 to 0.91 of the width, which keeps the
 * end free for the arrow, and the coin comes second so that it lies on top of the well.
 */
const amountWell = layers(
  within(0.4, 0.16, 0.51, 0.68, well('black', 0.55, 34)),
  within(0.42, 0.25, 0.11, 0.5, coin()),
);

/**
 * The wheel's cells by the number of their animation. Those with an amount leave the right half free for it, and the
 * others the last tenth, where the arrow points.
 */
export const wheelCells: Record<number, Draw> = {
  ...Object.fromEntries(
    COLLECTED_VALUES.map((value, index) => [
      index + 1,
      layers(
        stripPlate(index % 2 ? '#124a8f' : '#0f6a3a'),
        within(0.08, 0.17, 0.28, 0.66, lifted(banknote(value))),
        amountWell,
      ),
    ]),
  ),
  7: layers(stripPlate('#b87a10'), within(0.08, 0.05, 0.24, 0.9, chest()), amountWell),
  8: layers(
    stripPlate('#b3202f'),
    within(0.08, 0.04, 0.24, 0.9, oldMan),
    within(0.34, 0.2, 0.5, 0.6, goldWord('BONUS', 52)),
  ),
  9: layers(
    stripPlate('#8a2bc0'),
    within(0.08, 0.08, 0.24, 0.84, starBadge()),
    within(0.3, 0.2, 0.56, 0.6, goldWord('FREE SPINS', 40)),
  ),
};

/**
 * The cell is 480 by 108 within a frame of 540 by 110, which leaves 30 pixels at either side and
 * one above and below. At strength 1 the white glow over it reaches 15 %, so the picture stays
 * readable. The result still needs a name, which wheelFrames passes in.
 */
const wheelMovie = (cell: Draw) =>
  thereAndBack(1, 540, 110, (strength) => placed(30, 1, 480, 108, cell, faded(0.15 * strength, glow('white'))));

/**
 * The tip is at the left, at x = 4, and the rounded end at the right. The hand game mirrors the
 * arrow to make it point right.
 */
const arrow = (color: Color): Draw =>
  lifted(
    embossed({ round: 8, metal: 0.5 }, (ctx) => shape(ctx, 'M4 50L70 14Q96 14 96 50Q96 86 70 86Z', colorOf(color))),
  );

/**
 * Darkens the top and bottom edges so that the flat strip looks like a turning drum. Between 30 %
 * and 60 % of the height it is fully clear; at 605 pixels that is from about 182 to 363.
 */
const drumShade: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, [
    clear('#000000', 0.8),
    [0.3, clear('#000000', 0)],
    [0.6, clear('#000000', 0)],
    clear('#000000', 0.85),
  ]);
  ctx.fillRect(0, 0, w, h);
};

/**
 * Each cell becomes a movie of its own, named by its number, such as item7BonusSpin. The banknotes
 * are numbered from 1 by their place in COLLECTED_VALUES, so there may be at most six: a seventh
 * would get the key 7, which the chest replaces.
 */
export const wheelFrames: Frames = Object.assign(
  {
    Kim: frame(110, 110, arrow('red')),
    Shadow: tile(500, 605, drumShade),
    ...buttonFrames({ up: 'btnSpin', hover: 'btnSpinHover', down: 'btnSpinDisable' }, 150, 150, (press) =>
      roundButton(stretched(1.5, 1.5, glyph('auto')), 'green', press),
    ),
  },
  ...Object.entries(wheelCells).map(([number, cell]) => wheelMovie(cell)(`item${number}BonusSpin`)),
);

export const amountPlate = stripPlate('#f0d890');
/**
 * Only ×2 is blue, any other factor is red. The word is made while drawing because its size
 * follows the height: 0.7 × 120 gives 84 in the frames below.
 */
export const multiplierPlate = (times: number): Draw =>
  layers(stripPlate(times === 2 ? 'blue' : 'red'), (ctx, w, h) => goldWord(`×${times}`, h * 0.7)(ctx, w, h));

/** The app writes above the hand, within its frame. */
const offered = (hand: Draw): Draw => placed(0, 76, 260, 260, hand);
/**
 * One drawing serves both BgBlue and BgRed, which differ only in size.
 */
const amountBox = panel({ color: '#2a1208', radius: 24, rimWidth: 5 });

/**
 * The closed hands have taller frames than the open ones: the hand lies from 76 to 336 of 412
 * pixels, with room above it for the app's text. Right hands are mirrored left ones, so only the
 * left has to be drawn. The light turns by π/6, or 30 degrees, per unit of phase, which is the gap
 * between two of twelve even rays, so after a full phase it looks as it did at the start.
 */
export const handFrames: Frames = {
  headNormal: frame(780, 607, holdingOut(0)),
  headActive: frame(780, 607, holdingOut(-0.09)),
  handLeftNormal: frame(260, 412, offered(closedHand)),
  handLeftActive: frame(260, 260, opened),
  handRightNormal: frame(260, 412, offered(mirrored(closedHand))),
  handRightActive: frame(260, 260, mirrored(opened)),
  ...numbered('lightEffect', 8, 280, 280, (phase) => turned((phase * Math.PI) / 6, rays('yellow', 12, 0.8))),
  BgBlue: frame(300, 72, amountBox),
  BgRed: frame(380, 78, amountBox),
  itemScrollNormal: frame(340, 120, amountPlate),
  itemScroll2X: frame(340, 120, multiplierPlate(2)),
  itemScroll3X: frame(340, 120, multiplierPlate(3)),
  indexWinBonusHand: frame(100, 100, mirrored(arrow('yellow'))),
};
