import { series } from '../frames.ts';
import type { Draw, Frames } from '../frames.ts';
import { placed } from '../kit/combine.ts';
import { petal } from '../kit/effects.ts';
import { clipped, filled, GOLD, innerShadow, linear, moved, radial, shadowed } from '../kit/paint.ts';
import { latticeOver, rim } from '../kit/panels.ts';
import { circle, rounded } from '../kit/shapes.ts';

const [w, h] = [338, 440];

/** The left half of a moon gate. The other one is its mirror picture. */
const leaf: Draw = (ctx) => {
  const shape = rounded(0, 0, w, h, 0);
  filled(ctx, shape, linear(ctx, 0, 0, w, 0, ['#4a0410', '#c01a2e', '#8a0c1c', '#5a0614']));
  latticeOver(ctx, shape, w, h, 'rgba(255,210,120,0.16)', 34);
  clipped(ctx, shape, () => rim(ctx, 6, 6, w + 40, h - 12, 20, 12, GOLD));
  for (let row = 0; row < 5; row++) {
    for (let column = 0; column < 3; column++) {
      const [x, y] = [52 + column * 66, 52 + row * 84];
      filled(ctx, circle(x, y, 10), radial(ctx, x, y, 0, 12, ['#fffbe0', '#ffd23f', '#a86408'], x - 4, y - 5));
    }
  }
  const ring = circle(w, h / 2, 96);
  shadowed(ctx, 'rgba(0,0,0,0.7)', 12, 4, () => filled(ctx, ring, linear(ctx, 0, h / 2 - 96, 0, h / 2 + 96, GOLD)));
  filled(ctx, circle(w, h / 2, 80), radial(ctx, w, h / 2, 0, 80, ['#ff9ac0', '#d81f5a', '#5a0628']));
  innerShadow(ctx, circle(w, h / 2, 80), 'rgba(0,0,0,0.7)', 12, 4);
  // A blossom, of which this door bears one half.
  for (let leafOf = 0; leafOf < 5; leafOf++)
    moved(ctx, [w, h / 2, (leafOf / 5) * 2 * Math.PI], () => placed(-24, -70, 48, 66, petal('pink', 0))(ctx, w, h));
};

/** It comes in from the side and falls shut. */
const closing =
  (phase: number): Draw =>
  (ctx) => {
    ctx.translate(-w * (1 - phase) ** 1.6, 0);
    leaf(ctx, w, h);
  };

/** The doors that fall shut before free spins, for the effects' atlas of each slot that has them. */
export const startDoors: Frames = {
  ...series('doorEffect', 12, w, h, (_, index) => closing(index / 11)),
  ...series('sakuraEffect', 25, 40, 40, (phase) => petal('pink', phase)),
};
