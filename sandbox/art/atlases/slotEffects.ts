/*
 * Draws the pictures and animations that slots show at a win: a pot of gold that opens, turning
 * coins and diamonds, stars and streaks of light. Each animation is a function from a phase to a
 * Draw, which series calls for its frames. In the pot, one value derived from the phase lifts
 * treasure and lid together, while another lights the rays behind. Layers are painted from back to
 * front, so their order decides what the pot hides.
 */
import { frame, large, series } from '../frames.ts';
import type { AtlasTable, Draw } from '../frames.ts';
import { coin, coinPile } from '../kit/coins.ts';
import { layers, placed, reused, stretched, turned } from '../kit/combine.ts';
import { glow, rays, sparkle } from '../kit/effects.ts';
import { gem } from '../kit/gems.ts';
import { clipped, filled, gleam, GOLD, linear, radial, shadowed } from '../kit/paint.ts';
import { panel, well } from '../kit/panels.ts';
import { ribbon } from '../kit/ribbons.ts';
import { oval, Path2D, rect, star } from '../kit/shapes.ts';

const bowlFrames = 24;

/** A round pot of gold with a lid, which is lifted off by what is in it. */
function bowl(phase: number): Draw {
  // Fully open at phase 0.625; after that the treasure hangs still while the rays go on turning.
  const open = Math.min(1, phase * 1.6);
  // The sine has died away by phase 0.91, but the share of open remains, so the light peaks near
  // 0.92 around phase 0.55 and settles at 0.4 instead of going dark.
  const light = Math.sin(Math.PI * Math.min(1, phase * 1.1)) * 0.6 + open * 0.4;
  return layers(
    // Wholly within the frame, whose edges would show in them.
    placed(0, 0, 360, 360, glow('yellow', light), turned(phase * 0.8, rays('yellow', 18, light))),
    // What rises out of the pot.
    placed(96, 150 - open * 62, 168, 110, reused(coinPile(9))),
    ...[-1, 0, 1].map((side) =>
      placed(158 + side * 48, 150 - open * (92 - Math.abs(side) * 26), 44, 44, gem(side ? 'red' : 'sky', 'round')),
    ),
    (ctx) => {
      // Fixed pixels of the 360 by 360 frame, like the paths of the lid: neither follows another
      // frame size.
      const belly = new Path2D('M70 190C60 280 110 330 180 330C250 330 300 280 290 190Z');
      shadowed(ctx, 'rgba(0,0,0,0.6)', 14, 6, () =>
        filled(ctx, belly, radial(ctx, 180, 240, 10, 130, ['#ff8a4a', '#d8242a', '#7a0a1a'], 140, 220)),
      );
      clipped(ctx, belly, () => filled(ctx, rect(60, 240, 240, 14), linear(ctx, 0, 236, 0, 268, GOLD)));
      filled(ctx, oval(180, 190, 122, 18), linear(ctx, 0, 176, 0, 206, GOLD));
      // Smaller than the gold oval and 2 pixels higher, which leaves 6 pixels of rim at the back
      // and 10 in front.
      filled(ctx, oval(180, 188, 104, 10), 'rgba(70,10,0,0.85)');
      filled(ctx, oval(180, 332, 62, 12), linear(ctx, 0, 322, 0, 346, GOLD));
      gleam(ctx, 112, 250, 12, 36, 0.3, 0.5);
    },
    // In front of the rim, so that the coins seem to lie in it.
    placed(150, 236, 60, 60, coin()),
    turnedLid(open),
  );
}

const lid: Draw = (ctx) => {
  const cap = new Path2D('M66 186C80 120 130 96 180 96C230 96 280 120 294 186Z');
  shadowed(ctx, 'rgba(0,0,0,0.5)', 8, 4, () =>
    filled(ctx, cap, radial(ctx, 180, 150, 10, 130, ['#ffa05a', '#e02a30', '#8a0a1a'], 150, 120)),
  );
  filled(ctx, oval(180, 186, 120, 12), linear(ctx, 0, 176, 0, 196, GOLD));
  filled(ctx, oval(180, 90, 20, 18), radial(ctx, 180, 90, 2, 22, ['#fffbe0', '#ffd23a', '#b06a08'], 172, 82));
};

/** How far the pot opens until its lid would reach the edge of the frame. */
const LID_GONE = 0.7;

/** It flies up, turns and is gone. */
const turnedLid =
  (open: number): Draw =>
  (ctx, w, h) => {
    // Beyond this the alpha below would be negative, which a canvas ignores, so the lid would come
    // back opaque.
    if (open >= LID_GONE) return;
    ctx.save();
    // The cube keeps the lid nearly solid at first: halfway, at open 0.35, alpha is still 0.875.
    ctx.globalAlpha = 1 - (open / LID_GONE) ** 3;
    ctx.translate(open * 130, -open * 90);
    turned(open * 1.1, lid)(ctx, w, h);
    ctx.restore();
  };

/**
 * The cosine runs from 1 to -1 at phase 0.5 and back, like a turn about the upright axis; the
 * second half shows the violet stone.
 */
const diamond = (phase: number): Draw =>
  stretched(Math.cos(phase * 2 * Math.PI) || 0.05, 1, gem(phase < 0.5 ? 'sky' : 'violet', 'diamond'));

/**
 * Clear at the left, coloured in the middle and white at the right, so the streak seems to fly
 * rightwards.
 */
const spark =
  (color: string): Draw =>
  (ctx, w, h) =>
    filled(ctx, oval(w / 2, h / 2, w / 2, h / 2), linear(ctx, 0, 0, w, 0, ['rgba(255,255,255,0)', color, '#ffffff']));

/** What celebrates in all slots. */
export const slotEffects: AtlasTable = {
  AtlasCompoExplosive: large(0.65, {
    ...series('Bowl', bowlFrames, 360, 360, bowl),
    BackGroundBigWin: frame(
      760,
      330,
      placed(0, 0, 760, 330, glow('orange', 0.9)),
      placed(70, 40, 620, 205, panel({ color: 'red', lattice: true, radius: 46, rimWidth: 11 })),
      placed(60, 150, 90, 90, reused(coinPile(2))),
      placed(610, 150, 90, 90, reused(coinPile(5))),
    ),
    BgTextExplosive: frame(460, 110, placed(0, 30, 460, 80, well('black', 0.55, 36))),
    TextExplosive_en: frame(560, 128, ribbon('purple', 'JACKPOT')),
  }),
  AtlasCoinEffect: {
    ...series('CoinEffect', 28, 60, 60, (phase) => coin(phase)),
    ...series('diamon', 20, 30, 30, diamond),
  },
  AtlasSlotStars: {
    Star: frame(40, 40, sparkle('yellow')),
    EffectStarNumberPlusScatter0: frame(40, 40, (ctx, w, h) => {
      ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, ['#ffffff', '#ffe27a', '#ff9d1c']);
      ctx.fill(star(w / 2, h / 2, 5, w / 2, w / 5));
    }),
    EffectStarNumberPlusScatter1: frame(40, 40, sparkle()),
    FWRedLong: frame(60, 8, spark('#ff4a4a')),
    FWShortGreen: frame(34, 8, spark('#6aff5a')),
    FWTim: frame(40, 10, spark('#d06aff')),
    FWXanh: frame(40, 10, spark('#5ac8ff')),
  },
};
