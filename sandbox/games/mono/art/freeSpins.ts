/*
 * Paints the pictures of the free spins: the cards to choose from, the banknotes they reveal, the
 * popup's title plate and the plates for numbers. Most of them are layers of a panel with light or
 * a word on top. The number plate and the marker are exported, since the guide shows the same
 * cells.
 */
import { NOTE_VALUES } from '../../../../src/net/protocol/mono.ts';
import { frame, held, listed } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { starBadge } from '../../../art/kit/badges.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, inset, layers, lifted, placed, within } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { GOLD, linear, shadowed } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { banknote } from './money.ts';
import { goldWord } from './shapes.ts';
/** The card lies in the lower part of its frame, where the game takes its taps. */
const cardBack = (strength: number): Draw =>
  placed(
    6,
    118 - 8 * strength,
    128,
    124,
    panel({ color: 'red', radius: 14, rimWidth: 5, lattice: true }),
    glow('yellow', 0.6 * strength),
    inset(20, goldWord('?', 76)),
  );

/**
 * Coordinates inside the card count from the card's corner, not the frame's. The note is 102 wide
 * at x 13, which leaves 13 on both sides of a card of 128.
 */
const cardFace = (value: number): Draw =>
  placed(
    4,
    12,
    128,
    124,
    panel({ color: '#f4e6b8', radius: 14, rimWidth: 5 }),
    placed(13, 33, 102, 56, lifted(banknote(value), 3, 2)),
  );

/**
 * The phase changes only the light, from 0.25 to 0.45.
 */
const runTitle = (phase: 0 | 1): Draw =>
  layers(
    panel({ color: 'red', radius: 44, rimWidth: 9, lattice: true }),
    inset(16, glow('yellow', 0.25 + 0.2 * phase)),
  );

/**
 * The panel starts 20 px left of the frame, more than its radius of 18, so its round left corners
 * fall outside and the plate looks cut off straight. At a width of 220 it runs from -20 to 218.
 */
const infoPlate = (color: Color, w: number, h: number) =>
  thereAndBack(3, w, h, (strength) =>
    layers(
      placed(-20, 6, w + 18, h - 8, panel({ color, radius: 18, rimWidth: 3, shadow: 1 })),
      glow('white', 0.12 * strength),
    ),
  );

/** Shaded from side to side, so that plates which are turned in alternation look different. */
export const numberPlate = (color: Color): Draw =>
  layers(panel({ color, radius: 16, rimWidth: 4, shadow: 0 }), within(0.05, 0.25, 0.16, 0.5, starBadge()));

/**
 * The ring is not centred: its line runs 18 px from the left edge but 8 px from the right.
 */
export const marker: Draw = (ctx, w, h) => {
  ctx.strokeStyle = linear(ctx, 0, 0, 0, h, GOLD);
  ctx.lineWidth = 8;
  shadowed(ctx, '#ffd21c', 10, 0, () => ctx.stroke(rounded(18, 8, w - 26, h - 16, 18)));
};

/**
 * Both frames are painted once here, and the blinking popup repeats them.
 */
const title = [frame(600, 260, runTitle(0)), frame(600, 260, runTitle(1))];

/**
 * The closing popup shrinks in four steps: 450 by 195, 300 by 130, 180 by 78 and 72 by 31, where
 * 31.2 is rounded. A new entry in `NOTE_VALUES` also needs a colour in `money.ts`, because
 * `banknote` looks it up without a fallback.
 */
export const freeSpinFrames: Frames = Object.assign(
  {
    ...thereAndBack(6, 140, 250, cardBack)('ItemChooseFree'),
    ...listed('bgPopupStartFree', held(title, 6)),
    ...listed(
      'bgPopupFreeOut',
      [0.75, 0.5, 0.3, 0.12].map((scale) => frame(600 * scale, Math.round(260 * scale), runTitle(0))),
    ),
    ...infoPlate('red', 220, 72)('bgItemRed'),
    ...infoPlate('blue', 144, 72)('bgItemBlue'),
    itemScrollSmall: frame(340, 120, numberPlate('blue')),
    itemScrollBig: frame(340, 120, numberPlate('orange')),
    indexWin: frame(380, 140, placed(10, 0, 370, 140, marker)),
  },
  ...NOTE_VALUES.map((value) => ({
    [`money${value}Normal`]: frame(136, 136, cardFace(value)),
    [`money${value}Disable`]: frame(136, 136, disabled(cardFace(value))),
  })),
);
