import type { Frame, Frames } from './frames.ts';

export interface Place {
  name: string;
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface Packing {
  w: number;
  h: number;
  places: Place[];
}

const GAP = 2;
const MAX_PAGE = 4096;

/** Rows of falling height, on the narrowest page width that wastes little. */
function packRows(frames: Frames, names: string[], width: number): Packing {
  const sorted = names.toSorted((a, b) => {
    const one = frames[a]!;
    const two = frames[b]!;
    return two.h - one.h || two.w - one.w || (a < b ? -1 : 1);
  });
  const places: Place[] = [];
  let x = GAP;
  let y = GAP;
  let row = 0;
  let right = 0;
  for (const name of sorted) {
    const { w, h } = frames[name]!;
    if (x + w + GAP > width) {
      x = GAP;
      y += row + GAP;
      row = 0;
    }
    places.push({ name, x, y, w, h });
    row = Math.max(row, h);
    x += w + GAP;
    right = Math.max(right, x);
  }
  return { w: right, h: y + row + GAP, places };
}

/** Places all frames on one page; names of the same frame share a place. Throws when they don't fit. */
export function packFrames(frames: Frames): Packing {
  const firsts = new Map<Frame, string>();
  for (const [name, frame] of Object.entries(frames)) if (!firsts.has(frame)) firsts.set(frame, name);
  const packing = packFirsts(frames, [...firsts.values()]);
  const places = new Map(packing.places.map((place) => [place.name, place]));
  return {
    ...packing,
    places: Object.entries(frames).map(([name, frame]) => ({ ...places.get(firsts.get(frame)!)!, name })),
  };
}

function packFirsts(frames: Frames, names: string[]): Packing {
  const widest = Math.max(1, ...Object.values(frames).map((frame) => frame.w)) + 2 * GAP;
  let best: Packing | undefined;
  for (const width of [256, 512, 1024, 1400, 2048, 2600, 3200, MAX_PAGE]) {
    if (width < widest && width !== MAX_PAGE) continue;
    const packing = packRows(frames, names, width);
    if (packing.w > MAX_PAGE || packing.h > MAX_PAGE) continue;
    // A long thin strip packs tightly too, but phones like pages that are near to square.
    const cost = (p: Packing): number => p.w * p.h * (1 + Math.max(p.w, p.h) / Math.min(p.w, p.h) / 20);
    if (!best || cost(packing) < cost(best)) best = packing;
  }
  if (!best) throw new Error('The frames of an atlas do not fit on one page of 4096 by 4096 pixels');
  return best;
}
