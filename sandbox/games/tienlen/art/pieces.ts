import { held, listed } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { filled, linear } from '../../../art/kit/paint.ts';
import { rect } from '../../../art/kit/shapes.ts';
import type { TextLook } from '../../../art/kit/text.ts';

export const SILVER_TEXT: TextLook = { fill: ['#ffffff', '#dfe6f5', '#9aa5c2'], stroke: '#1c2440', weight: 900 };
export const WHITE_TEXT: TextLook = { fill: ['#ffffff', '#ffe9d0'], stroke: '#4a0a10', weight: 900 };

/** The frames of a list, numbered from 0001. Each picture stands `times` times in a row, to slow a fast movie down. */
export function listOf(name: string, frames: readonly Frame[], times = 1): Frames {
  return listed(name, held(frames, times));
}

/** Fills the whole box from top to bottom. */
export const band =
  (...colors: string[]): Draw =>
  (ctx, w, h) =>
    filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, 0, h, colors));
