import { tile } from '../../../art/frames.ts';
import type { Draw, Frame } from '../../../art/frames.ts';
import type { Color } from '../../../art/kit/color.ts';
import { placed } from '../../../art/kit/combine.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';

/** The left half of a symmetrical picture; the app mirrors it. `w` is the whole picture's width. */
export const leftHalf = (w: number, h: number, ...draws: Draw[]): Frame => tile(w / 2, h, placed(0, 0, w, h, ...draws));

/** The top-left quarter of a picture that is symmetrical both ways. */
export const topLeftQuarter = (w: number, h: number, ...draws: Draw[]): Frame =>
  tile(w / 2, h / 2, placed(0, 0, w, h, ...draws));

/** In a box given by its middle, counted from the middle of the picture, as the app places things. */
export const around =
  (dx: number, dy: number, w: number, h: number, draw: Draw): Draw =>
  (ctx, width, height) =>
    placed(width / 2 + dx - w / 2, height / 2 + dy - h / 2, w, h, draw)(ctx, width, height);

export const cabinet = (color: Color, radius: number): Draw =>
  panel({ color, radius, rim: GOLD, rimWidth: 8, lattice: true, shadow: 5 });
