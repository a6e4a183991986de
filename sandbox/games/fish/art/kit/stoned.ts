/*
 * Wraps any Draw so that it comes out grey and covered with sixteen wandering cracks, the same
 * ones for the same seed.
 */
import type { Draw } from '../../../../art/frames.ts';
import { faded, filtered } from '../../../../art/kit/combine.ts';
import { chance } from '../../../../art/kit/noise.ts';
import { striped } from '../../../../art/kit/paint.ts';
import { Path2D } from '../../../../art/kit/shapes.ts';

/** A figure turned to stone: grey, with cracks. */
export function stoned(draw: Draw, seed = 4): Draw {
  const grey = filtered('grayscale(1) contrast(0.85) brightness(1.12)', draw);
  return faded(1, (ctx, w, h) => {
    grey(ctx, w, h);
    const random = chance(seed);
    // Cracks start anywhere in the box, so this mode keeps them to pixels the figure has already
    // painted; the figure must therefore be drawn first, on its own layer.
    ctx.globalCompositeOperation = 'source-atop';
    ctx.lineJoin = 'round';
    for (let i = 0; i < 16; i++) {
      let [x, y] = [random() * w, random() * h];
      let angle = random() * 6.3;
      const crack = new Path2D();
      crack.moveTo(x, y);
      for (let k = 0; k < 7; k++) {
        angle += (random() - 0.5) * 1.6;
        x += Math.cos(angle) * w * 0.04;
        y += Math.sin(angle) * h * 0.04;
        crack.lineTo(x, y);
      }
      striped(ctx, crack, [3, 'rgba(255,255,255,0.45)'], [1.8, 'rgba(20,24,34,0.85)']);
    }
  });
}
