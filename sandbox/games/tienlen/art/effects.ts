/*
 * Draws the effects of a round: plates and lights for winning and losing, short films that play
 * over the table, and small labels for special hands. Each film is a function from a phase to a
 * drawing, which `movie` samples into numbered pictures. Parts that do not change, such as the
 * crown, wreath and wings, are made once and shared by the films, which only move, turn or scale
 * them.
 */
import { frame, pictures } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import { card, cardFan } from '../../../art/kit/cards.ts';
import type { Color } from '../../../art/kit/color.ts';
import {
  layers,
  lifted,
  mirrored,
  placed,
  reused,
  square,
  stretched,
  turned,
  within,
} from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { chance } from '../../../art/kit/noise.ts';
import { filled, GOLD, linear, moved, SILVER } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { hairline, plate } from '../../../art/kit/panels.ts';
import { phoenix } from '../../../art/kit/phoenix.ts';
import { laurel, ribbon, titlePlate, wings } from '../../../art/kit/ribbons.ts';
import { rounded, star } from '../../../art/kit/shapes.ts';
import { text } from '../../../art/kit/text.ts';
import { listOf, SILVER_TEXT, WHITE_TEXT } from './pieces.ts';
import { SUITS } from './table.ts';

const movie = (count: number, w: number, h: number, make: (phase: number) => Draw, times = 1): Frames =>
  listOf('effect', pictures(count, w, h, make), times);

/**
 * The glow is made square first and then pulled wide, so the line is brightest in its middle and
 * fades towards the ends.
 */
const streak = (color: Color): Draw => layers(hairline(color), stretched(12, 1, square(glow(color))));

const looseStar =
  (metal: Stops): Draw =>
  (ctx, w, h) =>
    filled(ctx, star(w / 2, h / 2, 5, w / 2, w / 4.6), linear(ctx, 0, 0, 0, h, metal));

const twinkles = (phase: number): Draw => {
  // Made anew for each picture with the same seed, so every star gets the same place throughout a
  // film and changes just its size. Drawing a further number inside the loop would shift all the
  // stars after it.
  const random = chance(4);
  return layers(
    ...Array.from({ length: 7 }, (_, i) => {
      // Sizes run from 0.02 to 0.15, each star a seventh of the cycle behind its neighbour. At
      // phase 1 each is back at its size from phase 0, so the film can repeat without a jump. Half
      // the size is taken off the position below to let a star grow about its own middle.
      const size = 0.02 + 0.13 * Math.abs(Math.sin((phase + i / 7) * Math.PI));
      return within(0.15 + 0.7 * random() - size / 2, 0.12 + 0.4 * random() - size / 2, size, size, sparkle());
    }),
  );
};

const crown = reused(lifted(glyph('crown', GOLD, '#5a2500')));
const wreath = reused(laurel());
const goldWings = reused(wings(GOLD));
const silverWings = reused(wings(SILVER));
/** Any cards: the same picture stands over every hand that wins at once. */
const hand = reused(cardFan('♠ ♣ ♦ ♥', 0.24));
const threeOfSpades = reused(lifted(card('3', 'spade')));

/** The crown stands above the text plate, which the app lays over the middle. */
const winner = (phase: number): Draw =>
  layers(
    turned(phase * 0.3, rays('yellow', 16, 0.7)),
    within(0.14, 0.16, 0.72, 0.68, wreath),
    within(0.32, 0.14 - 0.02 * phase, 0.36, 0.36, crown),
    twinkles(phase),
  );

/**
 * The hand grows from 0.94 to its full size, while the stars on top keep their places because they
 * are outside the stretching.
 */
const winningHand = (phase: number): Draw =>
  layers(stretched(0.94 + 0.06 * phase, 0.94 + 0.06 * phase, within(0.08, 0.02, 0.84, 0.74, hand)), twinkles(phase));

/** The right one of a pair of wings, turned about its root. The root is given in pixels. */
const wing =
  (pair: Draw, [x, y]: [number, number], length: number, angle: number): Draw =>
  (ctx, w, h) => {
    moved(ctx, [x, y, angle], () => {
      // Cuts away everything left of the root, and with it the other wing of the pair. As the
      // origin has already been moved and turned, the cut turns along with the wing.
      ctx.clip(rounded(0, -h, w, 2 * h, 0));
      // The pair is twice the length wide, so its middle falls on the root. With length 200 it
      // runs from -200 to 200 across, and from 152 above the root to 38 below it.
      placed(-length, -length * 0.76, 2 * length, length * 0.95, pair)(ctx, w, h);
    });
  };

/**
 * The angle goes from 0.02 down to -0.18, which lifts the tip. The root at 50 leaves room for the
 * 200 of the wing in a frame 260 wide.
 */
const beatingWing = (phase: number): Draw => wing(goldWings, [50, 170], 200, 0.02 - 0.2 * phase);

/** It hangs from the left end of the text plate; the app mirrors it for the right end. */
const droopingWing = (phase: number): Draw => mirrored(wing(silverWings, [214, 66], 80, 0.55 + 0.2 * phase));

/**
 * Wings lie at the back, then the bird, then the card. The card is placed in pixels, its middle at
 * 175 + 35 = 210, half of the 420 wide frame; the other parts scale with the frame.
 */
const firebird = (phase: number): Draw =>
  layers(
    stretched(1, 0.92 + 0.08 * phase, within(0.02, 0.08, 0.96, 0.5, goldWings)),
    within(0.3, 0.02, 0.4, 0.44, phoenix),
    placed(175, 182, 70, 96, threeOfSpades),
    twinkles(phase),
  );

const tag = (words: string) => frame(150, 40, plate('red'), within(0.08, 0.1, 0.84, 0.8, text(words, WHITE_TEXT)));
/** In the upper part of its frame, clear of the amount that rises over the seat. */
const lost = (words: string) => frame(130, 150, placed(0, 0, 130, 46, ribbon('#4a5a8a', words, SILVER_TEXT)));

/**
 * Frame sizes here belong to the pixel positions used above, so a wing's root or the firebird's
 * card has to be moved when its frame changes. The explosion uses its burst from 0.05 to at most
 * 0.8, leaving out the very start and the end.
 */
export const effectAtlases: AtlasTable = {
  AtlasTLKMEffectGame: {
    cricleLight: frame(380, 380, glow('yellow', 0.55)),
    // The text of a win stands above the middle of its plate.
    bgWin: frame(380, 100, placed(0, 0, 380, 88, ribbon('red'))),
    bgLose: frame(400, 76, titlePlate('night', '', SILVER)),
    lightYellow: frame(240, 10, streak('yellow')),
    lightSilver: frame(240, 10, streak('silver')),
    starYellow: frame(30, 30, looseStar(GOLD)),
    starSilver: frame(30, 30, looseStar(SILVER)),
  },
  AtlasTLKMEffectGameWin: movie(8, 300, 300, winner, 2),
  AtlasTLKMEffectGameWinInstant: movie(8, 240, 170, winningHand, 2),
  AtlasTLKMEffectGameWing: movie(8, 260, 320, beatingWing, 2),
  AtlasTLKMEffectGameEagle: movie(8, 420, 290, firebird, 2),
  AtlasTLKMEffectGameBoom: movie(12, 280, 280, (phase) => burst(0.05 + 0.75 * phase), 3),
  AtlasTLKMEffectGameLose: movie(8, 300, 150, droopingWing, 3),
  AtlasTienLenKhmerEffectItem: {
    ...listOf(
      'hai_',
      SUITS.map((suit) =>
        frame(42, 58, card('2', suit), placed(8, 18, 32, 32, glyph('cross', ['#ff6a5a', '#d8152f']))),
      ),
    ),
    en_ba_doi_thong: tag('3 PAIRS'),
    en_bon_doi_thong: tag('4 PAIRS'),
    en_tu_quy: tag('4 OF A KIND'),
    en_bg_thua: lost('LOST'),
    km_ba_doi_thong: tag('បីគូរៀង'),
    km_bon_doi_thong: tag('បួនគូរៀង'),
    km_tu_quy: tag('ការ៉េ'),
    km_bg_thua: lost('ចាញ់'),
  },
};
