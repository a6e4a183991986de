/*
 * Paints the tail, the fins on back and belly, and the side fin of a fish. The tail and the edge
 * fins read the outline of the body at a position `u`, where x falls as `u` grows toward the tail,
 * and they limit their height to the room in the body's box. The side fin needs only a width and a
 * height. Each fin is first filled with a gradient from its root colour to its tip colour, and
 * then dark rays are stroked inside a clip of the same shape.
 */
import type { Ctx } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { STEM } from './fishBody.ts';
import type { Body } from './fishBody.ts';
import { clipped, filled, linear, radial } from './paint.ts';
import { Path2D } from './shapes.ts';
import type { Point } from './shapes.ts';

export type Tail = 'fork' | 'fan' | 'moon' | 'veil' | 'round' | 'lyre';

export interface FinColors {
  root: string;
  tip: string;
}

/** The rays of a fin, which stand out when it is lit. */
function rays(ctx: Ctx, shape: Path2D, from: Point, to: readonly Point[], color: string, width: number): void {
  // All rays go into one path that is stroked once, so the see-through colour does not build up
  // where they crowd together at the root. Their ends may lie outside the fin, since the clip cuts
  // them at its border.
  clipped(ctx, shape, () => {
    ctx.strokeStyle = clear(dark(color, 0.5), 0.4);
    ctx.lineWidth = width;
    ctx.beginPath();
    for (const [x, y] of to) {
      ctx.moveTo(...from);
      ctx.lineTo(x, y);
    }
    ctx.stroke();
  });
}

/** The outlines of tails on a grid: the root at (0, 0), the tips at x -1 and y -1 and 1. */
const TAILS: Record<Tail, (root: number) => string> = {
  fork: (r) =>
    `M0 ${-r}C-0.3 ${-r} -0.5 -0.75 -1 -1C-0.86 -0.55 -0.62 -0.2 -0.58 0C-0.62 0.2 -0.86 0.55 -1 1C-0.5 0.75 -0.3 ${r} 0 ${r}z`,
  moon: (r) =>
    `M0 ${-r}C-0.25 ${-r} -0.5 -0.85 -1 -1.05C-0.62 -0.55 -0.42 -0.25 -0.42 0C-0.42 0.25 -0.62 0.55 -0.9 0.95C-0.45 0.75 -0.25 ${r} 0 ${r}z`,
  fan: (r) =>
    `M0 ${-r}C-0.3 -0.55 -0.7 -0.95 -0.95 -0.95C-1.02 -0.7 -0.9 -0.3 -0.9 0C-0.9 0.3 -1.02 0.7 -0.95 0.95C-0.7 0.95 -0.3 0.55 0 ${r}z`,
  veil: (r) =>
    `M0 ${-r}C-0.2 -0.9 -0.55 -1.1 -0.95 -1C-1.05 -0.9 -0.85 -0.7 -0.78 -0.5C-0.8 -0.38 -1 -0.3 -0.98 -0.1C-0.9 0 -0.78 0.1 -0.78 0.25C-0.9 0.4 -1.05 0.7 -0.95 0.95C-0.6 1.15 -0.25 0.8 0 ${r}z`,
  round: (r) => `M0 ${-r}C-0.3 -0.75 -0.95 -0.95 -1 0C-0.95 0.95 -0.3 0.75 0 ${r}z`,
  lyre: (r) =>
    `M0 ${-r}C-0.2 -0.7 -0.5 -1 -1 -1.05C-0.85 -0.9 -0.72 -0.6 -0.6 -0.42C-0.68 -0.2 -0.68 0.2 -0.6 0.42C-0.72 0.6 -0.85 0.9 -1 1.05C-0.5 1 -0.2 0.7 0 ${r}z`,
};

/**
 * Stretches a unit outline from the joint, a little ahead of `STEM`, to the end of the body's
 * length.
 */
export function tailFin(ctx: Ctx, body: Body, kind: Tail, size: number, { root, tip }: FinColors): void {
  const u = STEM - 0.035;
  const [x, y] = [body.x(u), (body.top(u) + body.bottom(u)) / 2];
  // Grid x -1 lands on `x - long`, which is `body.x(1) + 1`, so one unit stays free behind the
  // tips.
  const long = x - body.x(1) - 1;
  // The wished height gives way to the room above or below the joint. The divisor allows for
  // outlines that bulge past 1 on the grid: with 53 units of room, a fork gets 53 / 1.06 = 50.
  const tall = Math.min(size * body.length, y - 1, body.h - y - 1) / (kind === 'veil' || kind === 'lyre' ? 1.08 : 1.06);
  const shape = new Path2D();
  const matrix = { a: long, b: 0, c: 0, d: tall, e: x, f: y };
  // The matrix multiplies heights by `tall`, so the root is divided by it first. A joint 12 high
  // with `tall` 30 gives 6 / 30 = 0.2, which scales back to 6 on each side and meets the body
  // without a step.
  shape.addPath(new Path2D(TAILS[kind]((body.bottom(u) - body.top(u)) / 2 / tall)), matrix);
  ctx.fillStyle = radial(ctx, x, y, 0, Math.hypot(long, tall * 0.8), [
    root,
    [0.35, root],
    [0.95, tip],
    light(tip, 0.3),
  ]);
  ctx.fill(shape);
  const ends = Array.from({ length: 13 }, (_, i): Point => [x - long * 1.1, y + ((i - 6) / 6) * tall * 1.3]);
  rays(ctx, shape, [x + long * 0.2, y], ends, root, Math.max(0.7, body.length * 0.006));
}

/** A fin on the back (`side` -1) or under the belly (1), from `from` to `to` along the body. */
export interface Edge {
  side: -1 | 1;
  from: number;
  to: number;
  /** Height as a share of the length of the fish. */
  tall: number;
  /** How far it leans back, as a share of its height. */
  lean?: number;
  /** Where it is highest, from the front (0) to the back (1). */
  crest?: number;
  /** Points between the rays, for a fin with spikes. */
  spikes?: number;
}

/**
 * Traces the rim from front to back, then returns inside the body, so the root has no visible
 * lower edge of its own.
 */
export function edgeFin(ctx: Ctx, body: Body, fin: Edge, { root, tip }: FinColors): void {
  const { side, from, to, lean = 0.6, crest = 0.3, spikes = 0 } = fin;
  // The base line is sunk into the body by 12% of `half`, so that no gap opens between fin and
  // skin.
  const edge = (u: number): number => (side < 0 ? body.top(u) + body.half * 0.12 : body.bottom(u) - body.half * 0.12);
  // Room between the base line and the border of the box, measured at the middle of the fin only,
  // less 1.5 for a margin.
  const spare = side < 0 ? edge((from + to) / 2) - 1.5 : body.h - edge((from + to) / 2) - 1.5;
  const tall = Math.min(fin.tall * body.length, spare);
  const steps = spikes || 16;
  // Climbs from 0 to 1 at `crest`, then falls to about 0.35 at the back. A `crest` of 0 skips the
  // climb; keep it under 1, as the second branch divides by `1 - crest`.
  const rise = (p: number): number =>
    p < crest ? Math.sin((p / crest) * (Math.PI / 2)) ** 0.7 : Math.cos(((p - crest) / (1 - crest)) * 1.25) ** 0.9;
  const at = (p: number, grow = 1): Point => {
    const u = from + (to - from) * p;
    const high = tall * rise(p) * grow;
    return [body.x(u) - high * lean, edge(u) + side * high];
  };
  const shape = new Path2D();
  shape.moveTo(body.x(from), edge(from));
  // With spikes, each step adds a full peak at its middle and a notch of 62% height at its end: 4
  // spikes peak at 0.125, 0.375, 0.625 and 0.875. Without them, 16 short lines pass for a curve.
  for (let i = 1; i <= steps; i++) {
    if (spikes) shape.lineTo(...at((i - 0.5) / steps));
    shape.lineTo(...at(i / steps, spikes ? 0.62 : 1));
  }
  shape.lineTo(body.x(to), edge(to));
  for (let i = 6; i > 0; i--) {
    const u = from + ((to - from) * i) / 6;
    shape.lineTo(body.x(u), edge(u) - side * body.half * 0.25);
  }
  shape.closePath();
  const y = edge((from + to) / 2);
  filled(ctx, shape, linear(ctx, 0, y, 0, y + side * tall, [root, [0.3, root], tip]));
  clipped(ctx, shape, () => {
    ctx.strokeStyle = clear(dark(root, 0.5), 0.4);
    ctx.lineWidth = Math.max(0.7, body.length * 0.006);
    ctx.beginPath();
    // Spiked fins get their rays at the notches. Others get them by length: a fin from 0.3 to 0.7
    // gives round(8.8) = 9, hence 8 rays, as both ends are left out.
    const count = spikes || Math.round((to - from) * 22);
    for (let i = 1; i < count; i++) {
      const u = from + ((to - from) * i) / count;
      ctx.moveTo(body.x(u), edge(u));
      ctx.lineTo(...at(i / count, 1.1));
    }
    ctx.stroke();
  });
}

/** The fin at the side, with its root at the right edge of its own small box. */
export function sideFin(ctx: Ctx, w: number, h: number, { root, tip }: FinColors): void {
  const shape = new Path2D(
    `M${w * 0.98} ${h * 0.34}C${w * 0.7} ${h * 0.02} ${w * 0.2} ${h * 0.05} ${w * 0.03} ${h * 0.34}C${w * 0.08} ${h * 0.5} ${w * 0.06} ${h * 0.6} ${w * 0.16} ${h * 0.72}C${w * 0.24} ${h * 0.78} ${w * 0.26} ${h * 0.92} ${w * 0.42} ${h * 0.96}C${w * 0.75} ${h * 0.96} ${w * 0.96} ${h * 0.76} ${w * 0.98} ${h * 0.34}z`,
  );
  filled(ctx, shape, linear(ctx, w, 0, 0, h * 0.5, [root, [0.3, root], tip]));
  // The first ends lie left of the box and the last ones below it, so the rays spread over the
  // whole fin and are cut by its outline.
  const ends = Array.from({ length: 9 }, (_, i): Point => [w * (-0.2 + i * 0.09), h * (0.25 + i * 0.12)]);
  rays(ctx, shape, [w * 1.05, h * 0.4], ends, root, Math.max(0.7, w * 0.025));
}
