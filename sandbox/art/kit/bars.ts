/*
 * Paints the two halves of a progress bar as separate painters, a dark hollow frame and a bright
 * filling, so the caller can size the filling on its own. Neither knows the progress value.
 */
import type { Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { clipped, filled, GOLD, innerShadow, linear } from './paint.ts';
import { rim } from './panels.ts';
import { rounded } from './shapes.ts';

/** The empty frame of a progress bar. */
export function barFrame(): Draw {
  return (ctx, w, h) => {
    const shape = rounded(2, 2, w - 4, h - 4, h / 2);
    filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#0b0524', '#241352', '#36207a']));
    innerShadow(ctx, shape, 'rgba(0,0,0,0.85)', h * 0.3, h * 0.1);
    rim(ctx, 1.5, 1.5, w - 3, h - 3, h / 2, Math.max(2, h * 0.1), GOLD);
  };
}

/** The filling of a progress bar: glossy, with slanted stripes. */
export function barFill(color: Color = 'yellow', stripes = true): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const shape = rounded(0, 0, w, h, h / 2);
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, [
      light(tone, 0.55),
      [0.35, tone],
      [0.7, dark(tone, 0.22)],
      light(tone, 0.15),
    ]);
    ctx.fill(shape);
    clipped(ctx, shape, () => {
      if (stripes) {
        ctx.fillStyle = clear('#ffffff', 0.16);
        // Stripes are 0.7 h wide and repeat after 1.5 h: a bar 20 high gets stripes of 14 with
        // gaps of 16. Starting at -h covers the left end despite the slant. The height must be
        // above zero, since it sets the step.
        for (let x = -h; x < w + h; x += h * 1.5) {
          ctx.beginPath();
          ctx.moveTo(x, h);
          ctx.lineTo(x + h * 0.8, 0);
          ctx.lineTo(x + h * 1.5, 0);
          ctx.lineTo(x + h * 0.7, h);
          ctx.fill();
        }
      }
      // The gloss goes on last, so it lies over the stripes as well.
      ctx.fillStyle = linear(ctx, 0, h * 0.08, 0, h * 0.48, [clear('#ffffff', 0.75), clear('#ffffff', 0.1)]);
      ctx.fill(rounded(h * 0.3, h * 0.1, w - h * 0.6, h * 0.36, h * 0.2));
    });
  };
}
