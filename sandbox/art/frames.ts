import type { SKRSContext2D } from '@napi-rs/canvas';

export type Ctx = SKRSContext2D;

/** A recipe: paints into the box from (0, 0) to (w, h). Recipes are combined with the helpers of `kit/`. */
export type Draw = (ctx: Ctx, w: number, h: number) => void;

export interface Frame {
  w: number;
  h: number;
  draw: Draw;
  /** Repeats the outermost pixels around the frame, for pictures that are tiled or laid edge to edge. */
  bleed?: boolean;
  /** Packs only the painted area, for figures with wide transparent margins. */
  trim?: boolean;
  /** Texture pixels for each logical pixel, the same for a whole page. Large blurry pictures need fewer. */
  fine?: number;
}

/** Frame name (without ".png") to frame. */
export type Frames = Record<string, Frame>;

/** Atlas name to its frames. */
export type AtlasTable = Record<string, Frames>;

/** A frame from recipes painted one over the other. */
export function frame(w: number, h: number, ...draws: Draw[]): Frame {
  return {
    w,
    h,
    draw: (ctx, width, height) => {
      for (const draw of draws) draw(ctx, width, height);
    },
  };
}

/** The same as `frame`, for pictures that are tiled or laid edge to edge. */
export function tile(w: number, h: number, ...draws: Draw[]): Frame {
  return { ...frame(w, h, ...draws), bleed: true };
}

/**
 * Numbered frames of an animation: `name0` to `name(count - 1)`.
 * `make` gets the phase from 0 up to, not including, 1 and the index.
 */
export function series(
  name: string,
  count: number,
  w: number,
  h: number,
  make: (phase: number, index: number) => Draw,
  first = 0,
): Frames {
  const frames: Frames = {};
  for (let i = 0; i < count; i++) frames[`${name}${i + first}`] = frame(w, h, make(i / count, i));
  return frames;
}

/** The frames of an animation as art tools export them: `name0001` and on. `make` is called as in `series`. */
export function numbered(
  name: string,
  count: number,
  w: number,
  h: number,
  make: (phase: number, index: number) => Draw,
): Frames {
  return listed(name, pictures(count, w, h, make));
}

/** Names the pictures of an animation `name0001` and on. A picture may stand in the list several times. */
export const listed = (name: string, frames: readonly Frame[]): Frames =>
  Object.fromEntries(frames.map((picture, index) => [name + String(index + 1).padStart(4, '0'), picture]));

/** Shows each picture for several frames, to slow a fast movie down. The repeats take no room in the atlas. */
export const held = (frames: readonly Frame[], times: number): Frame[] =>
  frames.flatMap((picture) => Array.from({ length: times }, () => picture));

/** Numbered names that run several times through the same pictures: "name0" and "name8" of 8 show one frame. */
export function repeated(name: string, count: number, pictures: readonly Frame[]): Frames {
  return Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i}`, pictures[i % pictures.length]!]));
}

/** The pictures of an animation, for `repeated` or to be named by hand. `phase` runs from 0 up to, not including, 1. */
export function pictures(count: number, w: number, h: number, make: (phase: number, index: number) => Draw): Frame[] {
  return Array.from({ length: count }, (_, i) => frame(w, h, make(i / count, i)));
}

/** For large figures or fires: trims the frames and paints them at the resolution `fine`. */
export function large(fine: number, frames: Frames, trim = true): Frames {
  const done = new Map<Frame, Frame>();
  for (const own of Object.values(frames)) done.set(own, { ...own, trim, fine });
  return Object.fromEntries(Object.entries(frames).map(([name, own]) => [name, done.get(own)!]));
}
