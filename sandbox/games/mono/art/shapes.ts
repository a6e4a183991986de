import { dark, GOLD_TEXT, light, linear, Path2D, text } from '../../../art/kit.ts';
import type { Ctx, Draw, Frame, Frames } from '../../../art/kit.ts';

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

/** Names the frames of an animation from 0001. One picture may stand in it several times. */
export const sequence = (name: string, frames: readonly Frame[]): Frames =>
  Object.fromEntries(frames.map((picture, index) => [name + String(index + 1).padStart(4, '0'), picture]));

/** Shows each picture for so many frames. */
export const held = (frames: readonly Frame[], times: number): Frame[] =>
  frames.flatMap((picture) => Array<Frame>(times).fill(picture));

export const goldWord = (word: string, size: number): Draw => text(word, { ...GOLD_TEXT, size });
