import type { AtlasTable, Color, Draw, Frames, Stops } from '../../../art/kit.ts';
import * as kit from '../../../art/kit.ts';
import {
  filled,
  frame,
  GOLD,
  layers,
  moved,
  pictures,
  placed,
  SILVER,
  stretched,
  text,
  turned,
  within,
} from '../../../art/kit.ts';
import { burst } from '../../../art/kit/burst.ts';
import { listOf, SILVER_TEXT, WHITE_TEXT } from './pieces.ts';
import { SUITS } from './table.ts';

const movie = (count: number, w: number, h: number, make: (phase: number) => Draw, times = 1): Frames =>
  listOf('effect', pictures(count, w, h, make), times);

const streak = (color: Color): Draw => layers(kit.hairline(color), stretched(12, 1, kit.square(kit.glow(color))));

const looseStar =
  (metal: Stops): Draw =>
  (ctx, w, h) =>
    filled(ctx, kit.star(w / 2, h / 2, 5, w / 2, w / 4.6), kit.linear(ctx, 0, 0, 0, h, metal));

const twinkles = (phase: number): Draw => {
  const random = kit.chance(4);
  return layers(
    ...Array.from({ length: 7 }, (_, i) => {
      const size = 0.02 + 0.13 * Math.abs(Math.sin((phase + i / 7) * Math.PI));
      return within(0.15 + 0.7 * random() - size / 2, 0.12 + 0.4 * random() - size / 2, size, size, kit.sparkle());
    }),
  );
};

const crown = kit.reused(kit.lifted(kit.glyph('crown', GOLD, '#5a2500')));
const laurel = kit.reused(kit.laurel());
const goldWings = kit.reused(kit.wings(GOLD));
const silverWings = kit.reused(kit.wings(SILVER));
const aces = kit.reused(kit.cardFan('A♠ A♣ A♦ A♥', 0.24));
const threeOfSpades = kit.reused(kit.lifted(kit.card('3', 'spade')));

/** The crown stands above the text plate, which the app lays over the middle. */
const winner = (phase: number): Draw =>
  layers(
    turned(phase * 0.3, kit.rays('yellow', 16, 0.7)),
    within(0.14, 0.16, 0.72, 0.68, laurel),
    within(0.32, 0.14 - 0.02 * phase, 0.36, 0.36, crown),
    twinkles(phase),
  );

const winningHand = (phase: number): Draw =>
  layers(stretched(0.94 + 0.06 * phase, 0.94 + 0.06 * phase, within(0.08, 0.02, 0.84, 0.74, aces)), twinkles(phase));

/** The right one of a pair of wings, turned about its root. The root is given in pixels. */
const wing =
  (pair: Draw, [x, y]: [number, number], length: number, angle: number): Draw =>
  (ctx, w, h) => {
    moved(ctx, [x, y, angle], () => {
      ctx.clip(kit.rounded(0, -h, w, 2 * h, 0));
      placed(-length, -length * 0.76, 2 * length, length * 0.95, pair)(ctx, w, h);
    });
  };

const beatingWing = (phase: number): Draw => wing(goldWings, [50, 170], 200, 0.02 - 0.2 * phase);

/** It hangs from the left end of the text plate; the app mirrors it for the right end. */
const droopingWing = (phase: number): Draw => kit.mirrored(wing(silverWings, [214, 66], 80, 0.55 + 0.2 * phase));

const firebird = (phase: number): Draw =>
  layers(
    stretched(1, 0.92 + 0.08 * phase, within(0.02, 0.08, 0.96, 0.5, goldWings)),
    within(0.3, 0.02, 0.4, 0.44, kit.phoenix),
    placed(175, 182, 70, 96, threeOfSpades),
    twinkles(phase),
  );

const tag = (words: string) => frame(150, 40, kit.plate('red'), within(0.08, 0.1, 0.84, 0.8, text(words, WHITE_TEXT)));
/** In the upper part of its frame, clear of the amount that rises over the seat. */
const lost = (words: string) => frame(130, 150, placed(0, 0, 130, 46, kit.ribbon('#4a5a8a', words, SILVER_TEXT)));

export const effectAtlases: AtlasTable = {
  AtlasTLKMEffectGame: {
    cricleLight: frame(380, 380, kit.glow('yellow', 0.55)),
    // The text of a win stands above the middle of its plate.
    bgWin: frame(380, 100, placed(0, 0, 380, 88, kit.ribbon('red'))),
    bgLose: frame(400, 76, kit.titlePlate('night', '', SILVER)),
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
        frame(42, 58, kit.card('2', suit), placed(8, 18, 32, 32, kit.glyph('cross', ['#ff6a5a', '#d8152f']))),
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
