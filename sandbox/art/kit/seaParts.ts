import type { Ctx, Draw } from '../frames.ts';
import { dark, light } from './color.ts';
import { Path2D, circle, radial } from './paint.ts';

export const TURN = Math.PI * 2;

export function eyes(ctx: Ctx, spots: readonly (readonly [number, number])[], r: number): void {
  for (const [x, y] of spots) {
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(x, y, r));
    ctx.fillStyle = '#120c22';
    ctx.fill(circle(x + r * 0.2, y + r * 0.05, r * 0.58));
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(x, y - r * 0.25, r * 0.24));
  }
}

export function solid(ctx: Ctx, shape: Path2D, color: string, line: number, x = 0, y = 0, r = 100): void {
  ctx.fillStyle = radial(
    ctx,
    x,
    y,
    0,
    r,
    [light(color, 0.45), [0.5, color], dark(color, 0.4)],
    x - r * 0.15,
    y - r * 0.35,
  );
  ctx.fill(shape);
  ctx.strokeStyle = dark(color, 0.62);
  ctx.lineWidth = line;
  ctx.stroke(shape);
}

/** All of these look to the right and live on a grid of 200 by 100 or 100 by 100. */
export const grid =
  (width: number, height: number, paint: (ctx: Ctx, phase: number) => void) =>
  (phase: number): Draw =>
  (ctx, w, h) => {
    const scale = Math.min(w / width, h / height);
    ctx.save();
    ctx.translate((w - width * scale) / 2, (h - height * scale) / 2);
    ctx.scale(scale, scale);
    ctx.lineJoin = ctx.lineCap = 'round';
    paint(ctx, phase);
    ctx.restore();
  };
