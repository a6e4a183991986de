/*
 * Paints one cartoon eye from the back forwards: dark rim, white ball, iris, pupil, lid and two
 * glints. All measures are shares of `r`, and iris, pupil and lid are clipped to the ball.
 */
import type { Ctx } from '../frames.ts';
import { dark, light } from './color.ts';
import { clipped, filled, radial } from './paint.ts';
import { circle } from './shapes.ts';

export interface EyeLook {
  iris?: string;
  /** Colour of a lid that hangs over the eye and makes it look angry. */
  lid?: string;
  /** Where it looks, from -1 to 1. */
  look?: readonly [x: number, y: number];
}

/** A large shining eye. */
export function eye(ctx: Ctx, x: number, y: number, r: number, { iris = '#3a78e0', lid, look }: EyeLook = {}): void {
  const [lx, ly] = look ?? [0.28, 0.04];
  filled(ctx, circle(x, y, r * 1.14), 'rgba(10,8,30,0.75)');
  ctx.fillStyle = radial(ctx, x, y, 0, r, ['#ffffff', [0.6, '#ffffff'], '#b8c6e4'], x - r * 0.1, y - r * 0.2);
  ctx.fill(circle(x, y, r));
  clipped(ctx, circle(x, y, r), () => {
    // A look of 1 puts the centre of the iris on the edge of the ball, where the clip cuts off the
    // rest.
    const [ix, iy, ir] = [x + r * lx, y + r * ly, r * 0.66];
    ctx.fillStyle = radial(ctx, ix, iy, ir * 0.3, ir, [dark(iris, 0.5), iris, light(iris, 0.3), dark(iris, 0.55)]);
    ctx.fill(circle(ix, iy, ir));
    filled(ctx, circle(ix, iy, ir * 0.6), '#08040f');
    if (lid)
      filled(ctx, `M${x - r * 1.3} ${y - r * 1.3}H${x + r * 1.3}V${y + r * 0.05}L${x - r * 1.3} ${y - r * 0.75}z`, lid);
  });
  ctx.fillStyle = '#ffffff';
  ctx.fill(circle(x + r * (lx - 0.26), y + r * (ly - 0.32), r * 0.24));
  // Lowered for the small glint and divided back afterwards, so the caller's alpha is kept.
  ctx.globalAlpha *= 0.7;
  ctx.fill(circle(x + r * (lx + 0.24), y + r * (ly + 0.3), r * 0.11));
  ctx.globalAlpha /= 0.7;
}
