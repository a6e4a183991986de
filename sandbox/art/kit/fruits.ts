/*
 * Paints a pair of cherries from three helpers for fruit, leaf and stalk, on the grid that
 * `onGrid` provides. Stalks and leaf come first, so that the fruits cover the lower ends of the
 * stalks.
 */
import type { Ctx } from '../frames.ts';
import { dark, light } from './color.ts';
import { onGrid } from './combine.ts';
import { filled, gleam, linear, lined, moved, radial, shadowed, striped } from './paint.ts';
import { circle, Path2D } from './shapes.ts';
import type { Path2D as Path } from './shapes.ts';

/**
 * The gradient's centre lies right of and below the light point. For the cherry of radius 23 the
 * light is at (20.95, 58.8) and the centre at (25.55, 66.85); a radius of 1.25 `r` then reaches
 * past the whole rim.
 */
function body(ctx: Ctx, shape: Path, color: string, lightX: number, lightY: number, r: number): void {
  shadowed(ctx, 'rgba(0,0,0,0.45)', 5, 2.5, () => {
    ctx.fillStyle = radial(
      ctx,
      lightX + r * 0.2,
      lightY + r * 0.35,
      0,
      r * 1.25,
      [light(color, 0.5), [0.35, color], [0.8, dark(color, 0.38)], dark(color, 0.55)],
      lightX,
      lightY,
    );
    ctx.fill(shape);
  });
  lined(ctx, shape, dark(color, 0.65), 2);
}

function leaf(ctx: Ctx, x: number, y: number, length: number, angle: number, color = '#3aa832'): void {
  // The leaf is built along the x axis from (0, 0), so position and angle come from `moved` alone.
  moved(ctx, [x, y, angle], () => {
    const shape = new Path2D(
      `M0 0Q${length * 0.4} ${-length * 0.42} ${length} 0Q${length * 0.45} ${length * 0.36} 0 0z`,
    );
    filled(ctx, shape, linear(ctx, 0, -length * 0.2, 0, length * 0.2, [light(color, 0.5), color, dark(color, 0.35)]));
    ctx.strokeStyle = dark(color, 0.6);
    ctx.lineWidth = 1.6;
    ctx.stroke(shape);
    ctx.beginPath();
    ctx.moveTo(2, 0);
    ctx.lineTo(length * 0.8, 0);
    ctx.lineWidth = 1;
    ctx.stroke();
  });
}

function stem(ctx: Ctx, path: string, width = 3.4): void {
  // The dark stripe is 1.8 wider, which leaves 0.9 of it as an edge on each side of the green.
  striped(ctx, new Path2D(path), [width + 1.8, '#3c2a10'], [width, '#7ea63a']);
}

/** A pair on their stalks. */
export const cherries = onGrid((ctx) => {
  stem(ctx, 'M30 60Q38 26 62 12M70 66Q72 34 62 12');
  leaf(ctx, 60, 13, 34, 0.15);
  for (const [x, y, r] of [
    [29, 68, 23],
    [70, 73, 22],
  ] as const) {
    body(ctx, circle(x, y, r), '#e3122f', x - r * 0.35, y - r * 0.4, r);
    gleam(ctx, x - r * 0.35, y - r * 0.45, r * 0.36, r * 0.2, -0.6);
  }
});
