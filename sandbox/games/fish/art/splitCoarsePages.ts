import { large } from '../../../art/frames.ts';
import type { AtlasTable, Frames } from '../../../art/frames.ts';
import { COARSE_FRAMES } from '../config/atlases.ts';

const COARSE = 0.5;

function pagesOf(name: string, frames: Frames): [string, Frames][] {
  const coarse = COARSE_FRAMES[name];
  if (!coarse) return [[name, frames]];
  const page = (isCoarse: boolean): Frames =>
    Object.fromEntries(Object.entries(frames).filter(([frame]) => coarse.test(frame) === isCoarse));
  return [
    [`${name}Pack0`, page(false)],
    [`${name}Pack1`, large(COARSE, page(true))],
  ];
}

/** An atlas with coarse frames becomes a pack of two pages. */
export const splitCoarsePages = (atlases: AtlasTable): AtlasTable =>
  Object.fromEntries(Object.entries(atlases).flatMap(([name, frames]) => pagesOf(name, frames)));
