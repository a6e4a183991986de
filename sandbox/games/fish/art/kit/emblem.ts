/*
 * Builds a painter for a round badge that fits the smaller side of its frame. The metal ring goes
 * first with its shadow, then a clipped disc takes the coloured ground, the inner picture and a
 * highlight on top. The inner picture gets the full frame size, so its corners are cut off.
 */
import type { Draw } from '../../../../art/frames.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { clipped, linear, lined, radial, shadowed } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { circle, oval } from '../../../../art/kit/shapes.ts';

/** A round picture behind glass in a ring of metal, for skills and guns to choose from. */
export function emblem(color: string, inner: Draw, metal = '#ffb81f', lit = 0): Draw {
  return (ctx, w, h) => {
    const r = Math.min(w, h) / 2 - 1.5;
    const [x, y] = [w / 2, h / 2];
    const ring = r * 0.13;
    const edge = relief({ round: ring * 0.9, metal: 0.85, shine: 0.8 }, (own) =>
      lined(own, circle(x, y, r - ring), metal, ring),
    );
    // Any lit above 0 swaps the dark shadow for a glow in the metal's colour.
    const [shadow, blur] = lit ? [light(metal, 0.4), r * 0.16] : ['rgba(0,0,20,0.6)', 2.5];
    shadowed(ctx, shadow, blur, 0, () => edge(ctx, w, h));
    // The ring's inner edge is at r - 1.5 * ring, so the disc overlaps it slightly and leaves no
    // gap.
    const glass = circle(x, y, r - ring * 1.4);
    clipped(ctx, glass, () => {
      ctx.fillStyle = radial(
        ctx,
        x,
        y,
        0,
        r,
        [light(color, 0.45 + lit * 0.2), color, dark(color, 0.6)],
        x,
        y - r * 0.2,
      );
      ctx.fill(glass);
      inner(ctx, w, h);
      ctx.fillStyle = linear(ctx, 0, y - r, 0, y, ['rgba(255,255,255,0.55)', 'rgba(255,255,255,0.04)']);
      ctx.fill(oval(x, y - r * 0.62, r * 0.66, r * 0.34));
    });
  };
}
