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
/** The page widths that are tried, as parts of the side of a square with the frames' area. */
const WIDTHS = Array.from({ length: 24 }, (_, step) => 0.6 + step * 0.05);

/** A stretch of the lower edge of all that has been placed. It ends where the next one begins. */
interface Ledge {
  x: number;
  y: number;
}

/** The topmost place at which a frame of this width lies below all others; undefined if the page is too narrow. */
function topmostPlace(ledges: Ledge[], w: number, pageWidth: number): Ledge | undefined {
  let best: Ledge | undefined;
  for (const [first, { x }] of ledges.entries()) {
    if (x + w > pageWidth) break;
    let y = 0;
    for (let next = first; next < ledges.length && ledges[next]!.x < x + w; next++) y = Math.max(y, ledges[next]!.y);
    if (!best || y < best.y) best = { x, y };
  }
  return best;
}

function withLedge(ledges: Ledge[], ledge: Ledge, w: number): Ledge[] {
  const end = ledge.x + w;
  const rest = { x: end, y: ledges.findLast(({ x }) => x <= end)!.y };
  const all = [...ledges.filter(({ x }) => x < ledge.x), ledge, rest, ...ledges.filter(({ x }) => x > end)];
  return all.filter(({ y }, index) => y !== all[index - 1]?.y);
}

/** Skyline packing: each frame in turn goes as far up as it can, so small ones fill the room beside large ones. */
function packInto(frames: Frames, names: string[], pageWidth: number): Packing | undefined {
  const packing: Packing = { w: GAP, h: GAP, places: [] };
  let ledges: Ledge[] = [{ x: GAP, y: GAP }];
  for (const name of names) {
    const { w, h } = frames[name]!;
    const place = topmostPlace(ledges, w + GAP, pageWidth);
    if (!place || place.y + h + GAP > MAX_PAGE) return undefined;
    const { x, y } = place;
    packing.places.push({ name, x, y, w, h });
    packing.w = Math.max(packing.w, x + w + GAP);
    packing.h = Math.max(packing.h, y + h + GAP);
    ledges = withLedge(ledges, { x, y: y + h + GAP }, w + GAP);
  }
  return packing;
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

/** A long thin strip packs tightly too, but phones like pages that are near to square. */
const cost = ({ w, h }: Packing): number => w * h * (1 + Math.max(w, h) / Math.min(w, h) / 40);

/** Tries many page widths, with the highest frames first and with the widest first. */
function packFirsts(frames: Frames, names: string[]): Packing {
  const falling = (first: 'w' | 'h', other: 'w' | 'h'): string[] =>
    names.toSorted(
      (a, b) => frames[b]![first] - frames[a]![first] || frames[b]![other] - frames[a]![other] || (a < b ? -1 : 1),
    );
  const sizes = names.map((name) => frames[name]!);
  const widest = Math.max(0, ...sizes.map(({ w }) => w));
  const side = Math.sqrt(sizes.reduce((area, { w, h }) => area + (w + GAP) * (h + GAP), 0));
  let best: Packing | undefined;
  for (const sorted of [falling('h', 'w'), falling('w', 'h')]) {
    for (const part of WIDTHS) {
      const packing = packInto(frames, sorted, Math.min(MAX_PAGE, Math.max(widest + 2 * GAP, part * side)));
      if (packing && (!best || cost(packing) < cost(best))) best = packing;
    }
  }
  if (!best) throw new Error('The frames of an atlas do not fit on one page of 4096 by 4096 pixels');
  return best;
}
