import type { Ctx } from '../frames.ts';
import { clear, dark } from './color.ts';
import { chance } from './noise.ts';
import { filled, linear } from './paint.ts';
import { oval, Path2D } from './shapes.ts';

/** Where the body ends and the tail fin begins, as a share of the way from the nose to the end of the tail. */
export const STEM = 0.74;

/** The build of a fish that looks to the right. */
export interface Build {
  /** Height of the body as a share of its length. */
  tall: number;
  /** Where the body is highest, from the nose (0) to the stem of the tail (1). */
  peak?: number;
  /** How round the forehead is: 1 is a cone, 3 a ball. */
  blunt?: number;
  /** How much of the height hangs below the middle. */
  belly?: number;
  /** Thickness of the stem of the tail as a share of the height. */
  stem?: number;
  /** Room in front of the nose for a sword or a lantern, as a share of the width. */
  front?: number;
  /** Room above and below the body for its fins, as a share of the height. */
  room?: number;
}

/** Places on a body: `u` runs from the nose (0) over the stem (`STEM`) to the end of the tail (1). */
export interface Body {
  w: number;
  h: number;
  length: number;
  half: number;
  mid: number;
  x: (u: number) => number;
  top: (u: number) => number;
  bottom: (u: number) => number;
  shape: Path2D;
}

export function bodyOf(build: Build, w: number, h: number): Body {
  const { tall, peak = 0.4, blunt = 2, belly = 0.5, stem = 0.2, front = 0.02, room = 0.14 } = build;
  const length = w * (0.985 - front);
  const half = Math.min((tall * length * STEM) / 2, h * (0.5 - room));
  const mid = h * 0.5 + (0.5 - belly) * half * 0.6;
  const x = (u: number): number => w * (1 - front) - u * length;
  const profile = (u: number): number => {
    const p = u / STEM;
    if (p < peak) return Math.max(0, 1 - (1 - p / peak) ** blunt) ** (1 / Math.max(1.6, blunt * 0.8));
    const fall = 0.5 + 0.5 * Math.cos((Math.min(1, (p - peak) / (1 - peak)) * Math.PI) ** 1);
    return stem + (1 - stem) * fall ** 0.9;
  };
  const top = (u: number): number => mid - half * profile(u) * 2 * (1 - belly);
  const bottom = (u: number): number => mid + half * profile(u) * 2 * belly;
  const shape = new Path2D();
  const steps = 40;
  for (let i = 0; i <= steps; i++) {
    const u = STEM * (i / steps) ** 1.6;
    if (i) shape.lineTo(x(u), top(u));
    else shape.moveTo(x(u), top(u));
  }
  // A point that runs into the tail.
  shape.quadraticCurveTo(x(STEM + 0.03), mid - half * stem * 0.7, x(STEM + 0.06), (top(STEM) + bottom(STEM)) / 2);
  shape.quadraticCurveTo(x(STEM + 0.03), mid + half * stem * 0.7, x(STEM), bottom(STEM));
  for (let i = steps; i >= 0; i--) {
    const u = STEM * (i / steps) ** 1.6;
    shape.lineTo(x(u), bottom(u));
  }
  shape.closePath();
  return { w, h, length, half, mid, x, top, bottom, shape };
}

/** Paints on the flat body before it is lit. */
export type Pattern = (ctx: Ctx, body: Body) => void;

/** Bars across the body, each bent like the ribs; `edge` lines them. */
export function bars(color: string, places: readonly number[], width = 0.05, edge?: string): Pattern {
  return (ctx, { x, top, bottom, length }) => {
    for (const u of places) {
      const [cx, y0, y1] = [x(u), top(u) - 3, bottom(u) + 3];
      const middle = (y0 + y1) / 2;
      const [wide, bow] = [width * length, length * 0.03];
      const bar = (grow: number): Path2D => {
        const r = wide / 2 + grow;
        return new Path2D(
          `M${cx - r * 0.7} ${y0}Q${cx + bow - r} ${middle} ${cx - r * 0.7} ${y1}H${cx + r * 0.7}Q${cx + bow + r} ${middle} ${cx + r * 0.7} ${y0}z`,
        );
      };
      if (edge) filled(ctx, bar(length * 0.012), edge);
      filled(ctx, bar(0), color);
    }
  };
}

/** Scattered round spots, larger on the back. */
export function spots(color: string, count: number, size = 0.025, seed = 1): Pattern {
  return (ctx, { x, top, bottom, length }) => {
    const random = chance(seed);
    ctx.fillStyle = color;
    for (let i = 0; i < count; i++) {
      const u = 0.14 + ((i + random() * 0.6) / count) * (STEM - 0.18);
      const share = 0.08 + random() * 0.68;
      const r = length * size * (0.6 + random() * 0.7) * (1.15 - share * 0.6);
      ctx.fill(oval(x(u), top(u) + (bottom(u) - top(u)) * share, r * 1.2, r));
    }
  };
}

/** A band along the body from the eye to the tail; `at` is its height from the back (0) to the belly (1). */
export function stripe(color: string, at = 0.42, width = 0.14, from = 0.02): Pattern {
  return (ctx, { x, top, bottom }) => {
    const path = new Path2D();
    const edge = (u: number, share: number): number => top(u) + (bottom(u) - top(u)) * share;
    path.moveTo(x(from), edge(from, at));
    for (let i = 1; i <= 14; i++) {
      const u = from + ((STEM + 0.02 - from) * i) / 14;
      path.lineTo(x(u), edge(u, at - width / 2));
    }
    for (let i = 14; i >= 1; i--) {
      const u = from + ((STEM + 0.02 - from) * i) / 14;
      path.lineTo(x(u), edge(u, at + width / 2));
    }
    path.closePath();
    filled(ctx, path, color);
  };
}

/** Another colour for the head, or from `from` on for the rear. */
export function half(color: string, from: number, side: 'head' | 'rear', soft = 0.06): Pattern {
  return (ctx, { x, w, h }) => {
    const [a, b] = [x(from - soft), x(from + soft)];
    const stops = [color, clear(color, 0)];
    ctx.fillStyle = linear(ctx, a, 0, b, 0, side === 'head' ? stops : stops.toReversed());
    if (side === 'head') ctx.fillRect(b, 0, w, h);
    else ctx.fillRect(0, 0, a, h);
  };
}

/** Large soft patches, as on a koi. */
export function patches(
  color: string,
  places: readonly (readonly [u: number, share: number, size: number])[],
): Pattern {
  return (ctx, { x, top, bottom, length }) => {
    ctx.fillStyle = color;
    for (const [u, share, size] of places) {
      const [cx, cy, r] = [x(u), top(u) + (bottom(u) - top(u)) * share, size * length];
      ctx.fill(oval(cx, cy, r * 1.35, r, 0.2));
      ctx.fill(oval(cx - r, cy + r * 0.3, r * 0.8, r * 0.6, -0.3));
    }
  };
}

/** Rows of scales, cut into the skin when it is lit. */
export function scales(body: Body, ctx: Ctx, color: string, size = 0.04): void {
  const step = Math.max(3.2, body.length * size);
  ctx.strokeStyle = clear(dark(color, 0.55), 0.5);
  ctx.lineWidth = step * 0.13;
  ctx.beginPath();
  let row = 0;
  for (let u = 0.235; u < STEM; u += (step * 0.78) / body.length, row++) {
    for (let y = body.top(u) - step * (row % 2 ? 0.5 : 1); y < body.bottom(u); y += step) {
      ctx.moveTo(body.x(u) + step * 0.2, y);
      ctx.quadraticCurveTo(body.x(u) - step * 0.62, y + step / 2, body.x(u) + step * 0.2, y + step);
    }
  }
  ctx.stroke();
}
