/*
 * Builds hair from locks that are spread between two guide lines and modelled in clay. A comb
 * names the two lines, the count and the thickness; locks turns it into knots with x, y, depth and
 * radius, and hair makes strands of them and paints fine strokes along each. The styles are tables
 * of combs in two layers, since the hair behind has to be painted before the head and the hair in
 * front after it.
 */
import type { Ctx } from '../../frames.ts';
import { clear, dark, light } from '../color.ts';
import { chance } from '../noise.ts';
import { linear } from '../paint.ts';
import { Path2D } from '../shapes.ts';
import { clay, HAIR, WHITE_HAIR } from './clay.ts';
import { along, ball, knots, strand } from './solids.ts';
import type { Knot, Solid } from './solids.ts';

interface Locks {
  /** How thick a lock is at its root and at its end, as shares. */
  root?: number;
  tip?: number;
  /** How unruly the locks are. */
  wild?: number;
  /**
   * Flips the finished locks across the middle of the face, x to 240 - x.
   */
  isMirrored?: boolean;
}

export interface Comb extends Locks {
  from: string;
  to: string;
  count: number;
  thick: number;
}

/** Locks side by side, from one line to another. The lines are texts of places on the face's grid. */
export const comb = (from: string, to: string, count: number, thick: number, more?: Locks): Comb => ({
  from,
  to,
  count,
  thick,
  ...more,
});

/**
 * The halves are not exact mirror images: each comb gets its own seed in hair, so their
 * irregularities differ.
 */
export const both = (half: Comb): Comb[] => [half, { ...half, isMirrored: true }];

/** How far the head reaches towards the viewer at a point. */
const onHead = (x: number, y: number): number =>
  58 * Math.sqrt(Math.max(0, 1 - ((x - 120) / 80) ** 2 - ((y - 120) / 84) ** 2));

/**
 * Both lines need the same number of places, because place k of one is paired with place k of the
 * other. The seed fixes the irregularities, so the same comb gives the same locks each time.
 */
function locks({ count, thick, root = 0.75, tip = 0.35, wild = 0.5, ...lines }: Comb, seed: number): Knot[][] {
  const random = chance(seed);
  const [from, to] = [knots(lines.from), knots(lines.to)];
  return Array.from({ length: count }, (_, i) => {
    // A single lock lies on the first line; this also avoids dividing by zero.
    const share = count > 1 ? i / (count - 1) : 0;
    // One shift for the whole lock, up to a quarter of its thickness either way at the default
    // wildness. It grows along the lock, so the ends stray more than the roots.
    const shift = (random() - 0.5) * thick * wild;
    return from.map(([startX, startY], k) => {
      const [endX, endY] = to[k]!;
      const x = startX + (endX - startX) * share + shift * (0.4 + k * 0.6);
      const y = startY + (endY - startY) * share + shift * (0.8 + k * 0.4);
      // With three places, a thickness of 9 and the defaults, the radii are 6.75, about 7.7 and
      // 3.15: a lock swells after the root and then narrows.
      const r = thick * (k ? 1 - (1 - tip) * (k / (from.length - 1)) ** 2.2 : root);
      // The depth may be taken before mirroring, because onHead is symmetrical about x = 120. The
      // random part lets some locks lie over others.
      return [lines.isMirrored ? 240 - x : x, y, onHead(x, y) + random() * 2.5, r];
    });
  });
}

/** Thin lines along a lock, light and dark by turns: where they lie, as a share of its thickness. */
function strokes(ctx: Ctx, lock: readonly Knot[], color: string): void {
  const points = along(lock);
  // Reads the second knot, so a lock needs at least two.
  ctx.lineWidth = Math.max(0.8, lock[1]![3] * 0.16);
  for (const [offset, tone] of [
    [-0.55, clear(light(color, 0.16), 0.6)],
    [-0.2, clear(dark(color, 0.5), 0.5)],
    [0.1, clear(light(color, 0.22), 0.5)],
    [0.45, clear(dark(color, 0.5), 0.6)],
  ] as const) {
    const path = new Path2D();
    points.forEach(([x, y, , r], i) => {
      const [nextX, nextY] = points[Math.min(i + 1, points.length - 1)]!;
      const [lastX, lastY] = points[Math.max(i - 1, 0)]!;
      const reach = (r * offset) / (Math.hypot(nextX - lastX, nextY - lastY) || 1);
      path.lineTo(x - (nextY - lastY) * reach, y + (nextX - lastX) * reach);
    });
    ctx.strokeStyle = tone;
    ctx.stroke(path);
  }
}

/**
 * Expects six hexadecimal digits after the sign. A short #fff would give 255 and then 15, and so
 * not count as pale.
 */
const isPale = (color: string): boolean => [1, 3, 5].every((at) => parseInt(color.slice(at, at + 2), 16) > 150);

/** Combed locks, over solids that fill the gaps between them. */
export function hair(color: string, combs: readonly Comb[], under: readonly Solid[] = []): (ctx: Ctx) => void {
  // The seed depends on a comb's place in the list, so reordering the combs of a style changes its
  // locks.
  const all = combs.flatMap((one, i) => locks(one, i * 31 + 7));
  const solids = [...under, ...all.map((lock) => strand(lock, { melt: 1.6, flat: 0.5 }))];
  return clay(isPale(color) ? WHITE_HAIR : HAIR, solids, (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 70, 40, 170, 260, [light(color, 0.1), color, dark(color, 0.25)]);
    ctx.fillRect(-w, -h, 3 * w, 3 * h);
    for (const lock of all) strokes(ctx, lock, color);
  });
}

interface Style {
  behind?: readonly Comb[];
  front?: readonly Comb[];
}

const TEMPLES = both(comb('62 96, 59 116, 61 140', '70 92, 66 112, 65 130', 3, 6));

const STYLES = {
  bald: {},
  short: {
    front: [
      ...TEMPLES,
      comb('92 62, 68 72, 60 108', '92 80, 78 88, 66 104', 5, 9),
      comb('90 58, 140 46, 178 74, 180 112', '88 82, 116 92, 150 92, 172 104', 9, 10),
    ],
  },
  spiky: {
    front: [
      ...TEMPLES,
      ...both(comb('66 104, 62 78, 52 58', '116 78, 112 52, 108 26', 7, 13, { tip: 0.05, wild: 1 })),
      comb('76 88, 86 82, 98 94', '164 86, 158 80, 146 92', 7, 9, { tip: 0.1, wild: 1 }),
    ],
  },
  long: {
    behind: both(comb('110 52, 56 80, 46 150, 42 236', '120 70, 90 110, 84 170, 78 240', 7, 13, { tip: 0.4 })),
    front: both(
      comb('120 54, 74 64, 55 104, 50 160, 52 214', '120 70, 98 80, 70 104, 60 146, 60 190', 7, 9, {
        tip: 0.3,
        wild: 0.3,
      }),
    ),
  },
  bob: {
    behind: both(comb('110 52, 52 84, 44 140, 62 188', '120 70, 90 110, 80 160, 84 194', 6, 14, { tip: 0.6 })),
    front: [
      ...both(
        comb('120 52, 70 62, 52 108, 50 150, 66 184', '120 62, 84 74, 64 106, 58 140, 62 164', 4, 10, {
          tip: 0.4,
          wild: 0.2,
        }),
      ),
      comb('112 54, 84 68, 70 104', '128 54, 156 68, 170 104', 11, 9, { tip: 0.6, wild: 0.3 }),
    ],
  },
  bun: {
    behind: [
      comb('92 48, 98 26, 120 16, 142 26, 148 48', '104 54, 110 44, 120 42, 130 44, 136 54', 5, 8, { tip: 0.8 }),
    ],
    front: both(comb('116 48, 76 58, 57 100, 60 132', '120 66, 98 78, 74 98, 63 122', 7, 9, { wild: 0.2 })),
  },
  pigtails: {
    behind: both(comb('70 84, 36 84, 12 126, 26 180', '72 100, 52 108, 36 140, 42 178', 6, 10, { wild: 0.8 })),
    front: both(comb('118 50, 74 60, 57 100', '120 84, 100 96, 66 110', 7, 9, { wild: 0.2 })),
  },
  curls: {
    behind: both(comb('104 40, 56 56, 34 100, 52 176', '112 60, 84 80, 66 120, 66 176', 6, 15, { tip: 0.8, wild: 1 })),
    front: both(
      comb(
        '118 44, 92 44, 72 62, 54 74, 46 104, 58 122, 48 146',
        '118 72, 104 66, 96 86, 78 82, 68 102, 72 118, 58 140',
        5,
        9,
        { tip: 0.8, wild: 1 },
      ),
    ),
  },
} satisfies Record<string, Style>;
export type HairStyle = keyof typeof STYLES;

/** Fills the gap between what falls behind the head and the head. */
const CROWN = ball([120, 106, -20], [64, 56, 50], 2);

export function hairBehind(style: HairStyle, color: string): (ctx: Ctx) => void {
  // The wider type lets styles without this layer be read too; they get a painter that does
  // nothing.
  const { behind }: Style = STYLES[style];
  return behind ? hair(dark(color, 0.2), behind, [CROWN]) : () => {};
}

export function hairInFront(style: HairStyle, color: string): (ctx: Ctx) => void {
  const { front }: Style = STYLES[style];
  return front ? hair(color, front) : () => {};
}
