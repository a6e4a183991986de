import { dark, GOLD_TEXT, light, linear, Path2D, text } from '../../../art/kit.ts';
import type { Ctx, Draw } from '../../../art/kit.ts';

/** Fills an SVG path with a colour or a gradient from `top` to `bottom`, and outlines it. */
export function shape(
  ctx: Ctx,
  path: string | Path2D,
  color: string,
  [top, bottom]: readonly [number, number] = [0, 100],
): void {
  const figure = typeof path === 'string' ? new Path2D(path) : path;
  ctx.fillStyle = linear(ctx, 0, top, 0, bottom, [light(color, 0.25), color, dark(color, 0.25)]);
  ctx.fill(figure);
  ctx.strokeStyle = dark(color, 0.6);
  ctx.lineWidth = 1.2;
  ctx.stroke(figure);
}

export const goldWord = (word: string, size: number): Draw => text(word, { ...GOLD_TEXT, size });
