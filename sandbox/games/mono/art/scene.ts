/*
 * Composes the large pictures of the stage: backgrounds, the reels' border with its lamps, the
 * curtain, the control bar and the boards. Small painters such as `heap` and `strewnNotes` are
 * reused across scenes, and `evening` serves both as the plain background and, blurred, behind the
 * bonus. Many numbers are positions on a stage of 1280 by 720 that have to agree with each other,
 * as the reels' backing does with its border.
 */
import { frame, held, listed, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import { clear, colorOf, dark } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import {
  faded,
  filtered,
  layers,
  lifted,
  nothing,
  placed,
  stretched,
  turned,
  within,
} from '../../../art/kit/combine.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import { sunburst } from '../../../art/kit/halls.ts';
import { chance } from '../../../art/kit/noise.ts';
import { filled, GOLD, linear, striped } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { shelf } from '../../../art/kit/reelCabinet.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { circle, rect, rounded } from '../../../art/kit/shapes.ts';
import { moneyBag } from '../../../art/kit/treasure.ts';
import { men } from './men.ts';
import { banknote, COLLECTED_VALUES } from './money.ts';
import { street } from './street.ts';

/**
 * The distances differ slightly (166, 164, 162 and 164), so the centres are listed and not
 * calculated.
 */
const REEL_CENTRES = [310, 476, 640, 802, 966];

const reelBacking =
  (colors: string[]): Draw =>
  (ctx) => {
    filled(ctx, rect(222, 94, 830, 462), '#04140b');
    // One gradient in the picture's coordinates serves all five columns, so they are shaded alike.
    ctx.fillStyle = linear(ctx, 0, 100, 0, 550, colors);
    for (const x of REEL_CENTRES) ctx.fill(rounded(x - 80, 100, 160, 450, 6));
    // A shallow hollow for each symbol.
    ctx.strokeStyle = 'rgba(190,255,200,0.13)';
    ctx.lineWidth = 1.5;
    for (const x of REEL_CENTRES) {
      // Gives four cells, at y 105, 217, 329 and 441. The last one ends at 545, just inside the
      // column, which ends at 550.
      for (let y = 105; y < 500; y += 112) {
        const cell = rounded(x - 75, y, 150, 104, 14);
        // The gradient is tied to the cell's place in the picture, so it has to be made anew for
        // each row.
        filled(ctx, cell, linear(ctx, 0, y, 0, y + 104, ['rgba(0,10,4,0.38)', 'rgba(120,255,170,0.07)']));
        ctx.stroke(cell);
      }
    }
  };

const strewnNotes =
  (seed: number, count: number): Draw =>
  (ctx, w, h) => {
    // Started from the seed at every painting, so one painting does not carry on the sequence of
    // another.
    const random = chance(seed);
    for (let index = 0; index < count; index++) {
      // The angle is drawn before the two positions. Changing the order of these calls, or adding
      // one, would move all the notes.
      const angle = random() * 2 - 1;
      const note = faded(0.55, lifted(banknote(COLLECTED_VALUES[index % COLLECTED_VALUES.length]!)));
      // Turned before it is faded, it would lose its corners.
      placed(random() * w - 40, random() * h - 20, 84, 44, turned(angle, note))(ctx, w, h);
    }
  };

/**
 * Kept in a constant because two backgrounds use it.
 */
const evening = street({
  sky: ['#0c3a52', '#2c8a8e', [0.6, '#f4c888'], '#2a3a34'],
  glow: '#ffd898',
  stone: '#5f7a70',
  roofs: '#25455a',
  windows: '#ffc24a',
});

/** A golden frame with lamps around the reels' window, which lies at `x`, `y` in the picture. */
const reelBorder =
  (x: number, y: number, color: Color, phase: number): Draw =>
  (ctx, w, h) => {
    const outline = rounded(x - 8, y - 4, 834, 460, 14);
    // The wider dark stripe comes first and shows 2 px on either side of the golden one.
    striped(ctx, outline, [18, '#3a2204'], [14, linear(ctx, 0, 0, 0, h, GOLD)]);
    const lamp = (index: number, left: number, top: number): void => {
      // Even lamps burn in phase 0 and odd ones in phase 1, so that the light seems to jump
      // between neighbours.
      const isLit = index % 2 === phase;
      placed(left - 10, top - 10, 20, 20, isLit ? glow(color) : nothing)(ctx, w, h);
      filled(ctx, circle(left, top, 3.6), isLit ? '#ffffff' : dark(colorOf(color), 0.3));
    };
    // The lamps run from `x + 13` to `x + 805`, which leaves 21 px to the frame's line at both
    // ends. The upper and lower lamps share an index, so they light up together.
    for (let index = 0; index < 25; index++) for (const top of [y - 4, y + 456]) lamp(index, x + 13 + index * 33, top);
    // Thirteen lamps down each side, from `y + 28` to `y + 424`, with 32 px left above and below.
    for (let index = 0; index < 13; index++)
      for (const left of [x - 8, x + 826]) lamp(index, left, y + 28 + index * 33);
  };

/**
 * Only two pictures are painted, one for each phase, and both are held to slow the blinking down.
 */
const blinking = (name: string, w: number, h: number, make: (phase: number) => Draw): Frames =>
  listed(
    name,
    held(
      [0, 1].map((phase) => frame(w, h, make(phase))),
      4,
    ),
  );

export const borderFrames: Frames = {
  ...blinking('BorderScroll', 880, 484, (phase) => reelBorder(38, 15, 'lime', phase)),
  ...blinking('BorderScrollFree', 934, 478, (phase) => reelBorder(92, 13, 'red', phase)),
};

/** The control bar's plate stands at (136, 558); the wells are given in stage coordinates. */
const barWell = (x: number, y: number, w: number, h: number): Draw =>
  placed(x - 136, y - 558, w, h, well('black', 0.6, 8));
/**
 * The panel is larger than its frame of 1144 by 162, so its right and lower edges fall outside and
 * the bar seems to run on past the stage. The first well, at (790, 614) on the stage, lands at
 * (654, 56) here.
 */
const barPlate = layers(
  placed(0, 40, 1170, 150, panel({ color: '#0f5a30', radius: 24, rimWidth: 4, shadow: 2, lattice: true })),
  barWell(790, 614, 124, 46),
  barWell(790, 665, 124, 46),
  barWell(1040, 620, 128, 88),
);

const curtain: Draw = (ctx, w, h) => {
  // Nine folds. At a width of 705 each takes about 78.3 px, so their edges fall between pixels.
  const fold = w / 9;
  for (let x = 0; x < w; x += fold) {
    ctx.fillStyle = linear(ctx, x, 0, x + fold, 0, ['#4a0410', '#b3122a', '#e0344a', '#8f0c20', '#4a0410']);
    // The extra pixel closes the seam between two folds, and the next fold paints over it.
    ctx.fillRect(x, 0, fold + 1, h);
  }
  // Darkens the top most, leaves the middle clear and darkens the foot a little. The golden trim
  // comes after it and keeps its full brightness.
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, [clear('#000000', 0.5), clear('#000000', 0), clear('#000000', 0.3)]);
  ctx.fillRect(0, 0, w, h);
  filled(ctx, rect(0, h - 46, w, 24), linear(ctx, 0, h - 46, 0, h - 22, GOLD));
};

/**
 * Both curtains use this one frame, so any change shows on both sides.
 */
const curtainFrame = tile(705, 720, curtain);

/** Coins on a floor at `y`. The outer ones reach a little out of their pile. */
const heap = (x: number, y: number, width: number, seed: number): Draw =>
  placed(x, y - width * 0.58, width, width * 0.58, lifted(within(0.05, 0, 0.9, 0.97, coinPile(seed))));

/**
 * The panel reaches down to y 768, below the stage, so its lower rim is not seen. The ribbon is
 * painted after it, because it covers the panel's upper edge from 88 to 116.
 */
const wheelHall = layers(
  sunburst('#3a1070', '#5a22a0'),
  strewnNotes(3, 22),
  // The strip of prizes, from x 400 to 900, fills its opening.
  placed(377, 88, 546, 680, panel({ color: '#14062e', radius: 30, rimWidth: 14 })),
  placed(420, 6, 460, 110, ribbon('red', 'BONUS')),
  placed(40, 330, 280, 280, lifted(moneyBag())),
  heap(0, 716, 270, 2),
  heap(1000, 720, 270, 7),
);

/**
 * Order matters within the layered pictures. On `WinBoard` the cheering men come first, so that
 * the panel hides their lower part, and the coins lie in front of both. The blurred background of
 * the hand bonus is painted 40 px wider on each side and 30 px higher above and below, which keeps
 * its soft edges off the stage.
 */
export const sceneFrames: Frames = {
  RozivovoSlotBackground: tile(1280, 720, evening, reelBacking(['#0a2c1a', '#17603a', '#0a2c1a'])),
  RozivovoSlotBackgroundFree: tile(
    1280,
    720,
    street({
      sky: ['#0a0530', '#4a1a78', [0.6, '#d8508a'], '#1a0a34'],
      glow: '#e87aa8',
      stone: '#5a4a86',
      roofs: '#2a1658',
      windows: '#ffc24a',
    }),
    reelBacking(['#1c0838', '#451a78', '#1c0838']),
  ),
  RozivovoSlotBackgroundBonusHand: tile(
    1280,
    720,
    // Calm and dark, so that the old man and the words beside him stand out.
    placed(-40, -30, 1360, 780, filtered('blur(7px) brightness(0.5)', evening)),
    shelf('#5a2c16', 610),
    heap(-40, 636, 260, 2),
    heap(1060, 636, 260, 6),
  ),
  BackgroundBonusSpin: tile(1280, 720, wheelHall),
  BackgroundTutorial: frame(1126, 720, placed(0, 10, 1126, 700, panel({ color: '#0b3d22', radius: 34, rimWidth: 8 }))),
  BgFooterLol: frame(1144, 162, barPlate),
  bgBonusInfo: frame(270, 56, placed(0, 22, 268, 34, well('black', 0.6, 6))),
  bgScrollFreeExtra: {
    ...frame(795, 720, placed(346, -30, 400, 780, panel({ color: '#14062e', radius: 20, rimWidth: 12 }))),
    trim: true,
  },
  // The margin on the right is all that stays on the stage when the chat is closed.
  BackGroundNotify: frame(
    226,
    380,
    placed(-1, 0, 203, 380, panel({ color: '#06240f', radius: 14, rimWidth: 2, opacity: 0.85, shadow: 0 })),
  ),
  Thumb: frame(8, 40, well('gold', 1, 4)),
  curtainsLeft: curtainFrame,
  curtainsRight: curtainFrame,
  WinEffectBG: frame(720, 720, rays('yellow', 20, 0.8)),
  WinBoard: frame(
    960,
    660,
    placed(237, 6, 270, 220, stretched(1.9, 1.9, men(0, 1))),
    // The letters are yellow and green with a red edge, which would drown on the game's green.
    placed(20, 166, 920, 248, panel({ color: '#4a1a8a', radius: 50, rimWidth: 11, lattice: true })),
    heap(10, 472, 210, 2),
    heap(740, 472, 210, 5),
  ),
};
