import type { Draw } from '../../../../art/frames.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { layers, placed, turned, within } from '../../../../art/kit/combine.ts';
import { glow, rays } from '../../../../art/kit/effects.ts';
import { filled, linear, radial } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { grid, part, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, rounded } from '../../../../art/kit/shapes.ts';

const sack = part([64, 64], [32, 56], { round: 18, shine: 0.5, carve: 2 }, (ctx) => {
  ctx.fillStyle = linear(ctx, 0, 10, 0, 62, ['#d88a4a', '#9a4a1a']);
  ctx.fill(new Path2D('M20 20C4 30 0 60 16 62H48C64 60 60 30 44 20z'));
  ctx.fill(new Path2D('M18 18L12 4L22 8L32 2L42 8L52 4L46 18z'));
  ctx.fillStyle = '#ffb81f';
  ctx.fill(rounded(16, 15, 32, 7, 3));
  ctx.fill(new Path2D('M32 30L36 39L46 40L38 46L41 56L32 51L23 56L26 46L18 40L28 39z'));
});

/** The bag with the player's things; it hops as it opens. */
export const bag = (phase: number): Draw =>
  grid(68, 68, (ctx) => {
    const hop = Math.sin(phase * TURN);
    filled(ctx, circle(34, 38, 34), radial(ctx, 34, 38, 0, 34, ['rgba(255,230,140,0.75)', 'rgba(255,180,40,0)']));
    sack(ctx, 34, 61 - Math.max(0, hop) * 3, hop * 0.05, 1 - hop * 0.05, 1 + hop * 0.06);
  })();

/** A slot whose frame shows how rare the thing in it is. */
export const slot =
  (metal: string, color: string): Draw =>
  (ctx, w, h) => {
    relief({ round: 5, shine: 0.9, metal: 0.8 }, (own) => filled(own, rounded(1, 1, w - 2, h - 2, 14), metal))(
      ctx,
      w,
      h,
    );
    ctx.fillStyle = radial(ctx, w / 2, h * 0.4, 0, w * 0.6, [light(color, 0.35), color, dark(color, 0.55)]);
    ctx.fill(rounded(6, 6, w - 12, h - 12, 10));
    ctx.fillStyle = linear(ctx, 0, 6, 0, h * 0.5, ['rgba(255,255,255,0.5)', 'rgba(255,255,255,0)']);
    ctx.fill(oval(w / 2, 10, w * 0.36, h * 0.16));
  };

/** The panel behind the slots. It is stretched to their number, so its rim is thin and its corners are small. */
export const bagSheet: Draw = (ctx, w, h) => {
  filled(ctx, rounded(0, 0, w, h, 9), linear(ctx, 0, 0, 0, h, ['#ffe27a', '#ffb81f', '#c8781a']));
  ctx.fillStyle = radial(ctx, w / 2, h * 0.35, 0, w * 0.7, ['#2a58a8', '#12306a', '#081636']);
  ctx.fill(rounded(3, 3, w - 6, h - 6, 7));
};

/** A small band for a name or a number. */
export const band = (color: string): Draw =>
  relief({ round: 6, shine: 0.5 }, (ctx, w, h) => {
    filled(ctx, `M0 ${h * 0.22}H${w}L${w * 0.96} ${h * 0.6}L${w} ${h}H0L${w * 0.04} ${h * 0.6}z`, dark(color, 0.35));
    filled(ctx, rounded(w * 0.07, 0, w * 0.86, h * 0.84, 4), color);
  });

/** Light that opens behind a won item; `open` runs from 0 to 1. */
export function itemRays(open: number): Draw {
  const size = 0.5 + open / 2;
  const shine = layers(turned(open / 2, rays('yellow', 16, 0.9)), glow('orange', 0.8));
  return within((1 - size) / 2, (1 - size) / 2, size, size, shine);
}

/** The band for a won item's name, which stands at (6, 50) from the middle; `open` runs from 0 to 1. */
export const itemRibbon =
  (open: number): Draw =>
  (ctx, w, h) => {
    const width = 80 + 120 * open;
    placed(w / 2 + 6 - width / 2, h / 2 + 32, width, 42, band('#c01a3a'))(ctx, w, h);
  };
