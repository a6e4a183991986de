import type { Ctx, Draw } from '../../../art/frames.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { filled, linear, lined } from '../../../art/kit/paint.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';

/** Fills an SVG path with a colour or a gradient from `top` to `bottom`, and outlines it. */
export function shape(
  ctx: Ctx,
  path: string | Path2D,
  color: string,
  [top, bottom]: readonly [number, number] = [0, 100],
): void {
  filled(ctx, path, linear(ctx, 0, top, 0, bottom, [light(color, 0.25), color, dark(color, 0.25)]));
  lined(ctx, path, dark(color, 0.6), 1.2);
}

export const goldWord = (word: string, size: number): Draw => text(word, { ...GOLD_TEXT, size });
