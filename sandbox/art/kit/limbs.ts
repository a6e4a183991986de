import type { Ctx } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { clipped, filled, lined, moved } from './paint.ts';
import { Path2D, rounded } from './shapes.ts';

/** A joint of an arm, a tail or a neck: its place and how thick it is there. */
export type Joint = readonly [x: number, y: number, r: number];

export interface Bend {
  x: number;
  y: number;
  r: number;
  /** Across the limb, to its left as seen from the first joint. */
  nx: number;
  ny: number;
}

/** A soft curve through the joints, in `steps` pieces for each. */
export function curve(joints: readonly Joint[], steps = 8): Bend[] {
  const at = (i: number): Joint => joints[Math.max(0, Math.min(joints.length - 1, i))]!;
  const points: [number, number, number][] = [];
  for (let i = 0; i < joints.length - 1; i++) {
    for (let k = 0; k < steps || (i === joints.length - 2 && k === steps); k++) {
      const t = k / steps;
      const mix = (axis: 0 | 1 | 2): number => {
        const [a, b, c, d] = [at(i - 1)[axis], at(i)[axis], at(i + 1)[axis], at(i + 2)[axis]];
        return 0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
      };
      points.push([mix(0), mix(1), Math.max(0.3, mix(2))]);
    }
  }
  return points.map(([x, y, r], i) => {
    const before = points[Math.max(0, i - 1)]!;
    const after = points[Math.min(points.length - 1, i + 1)]!;
    const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
    const long = Math.hypot(dx, dy) || 1;
    return { x, y, r, nx: dy / long, ny: -dx / long };
  });
}

/** The outline of a limb with round ends. */
function limbShape(bends: readonly Bend[]): Path2D {
  const shape = new Path2D();
  for (const { x, y, r, nx, ny } of bends) shape.lineTo(x + nx * r, y + ny * r);
  const end = bends.at(-1)!;
  shape.quadraticCurveTo(
    end.x - end.ny * end.r * 1.6,
    end.y + end.nx * end.r * 1.6,
    end.x - end.nx * end.r,
    end.y - end.ny * end.r,
  );
  for (const { x, y, r, nx, ny } of bends.toReversed()) shape.lineTo(x - nx * r, y - ny * r);
  const start = bends[0]!;
  shape.quadraticCurveTo(
    start.x + start.ny * start.r,
    start.y - start.nx * start.r,
    start.x + start.nx * start.r,
    start.y + start.ny * start.r,
  );
  shape.closePath();
  return shape;
}

export function limb(ctx: Ctx, color: string, ...joints: readonly Joint[]): void {
  filled(ctx, limbShape(curve(joints)), color);
}

export interface ScalyLook {
  color: string;
  belly: string;
  /** On which side the belly lies: 1 is to the left of the way from the first joint. */
  side?: 1 | -1;
  /** Marks on the back. */
  marks?: string;
}

/** A tail or neck with a banded belly and rows of scales. */
export function scalyLimb(ctx: Ctx, joints: readonly Joint[], { color, belly, side = 1, marks }: ScalyLook): void {
  const bends = curve(joints, 12);
  const shape = limbShape(bends);
  filled(ctx, shape, color);
  clipped(ctx, shape, () => {
    if (marks) {
      ctx.fillStyle = marks;
      for (let i = 5; i < bends.length - 4; i += 9) {
        const { x, y, r, nx, ny } = bends[i]!;
        ctx.beginPath();
        ctx.ellipse(
          x - nx * r * 0.55 * side,
          y - ny * r * 0.55 * side,
          r * 0.5,
          r * 0.34,
          Math.atan2(nx, -ny),
          0,
          Math.PI * 2,
        );
        ctx.fill();
      }
    }
    ctx.strokeStyle = clear(dark(color, 0.5), 0.55);
    ctx.lineWidth = 1.4;
    for (let i = 1; i < bends.length; i += 2) {
      const { x, y, r, nx, ny } = bends[i]!;
      const gap = Math.max(3.4, r * 0.3);
      for (let k = -r; k < r; k += gap) {
        const off = k + (i % 4 === 1 ? gap / 2 : 0);
        ctx.beginPath();
        ctx.arc(x + nx * off, y + ny * off, gap * 0.62, 0, Math.PI * 2);
        ctx.stroke();
      }
    }
    const under = new Path2D();
    for (const { x, y, r, nx, ny } of bends) under.lineTo(x + nx * r * 1.1 * side, y + ny * r * 1.1 * side);
    for (const { x, y, r, nx, ny } of bends.toReversed())
      under.lineTo(x + nx * r * 0.3 * side, y + ny * r * 0.3 * side);
    filled(ctx, under, belly);
    ctx.strokeStyle = dark(belly, 0.42);
    ctx.lineWidth = 2;
    for (let i = 0; i < bends.length; i += 3) {
      const { x, y, r, nx, ny } = bends[i]!;
      ctx.beginPath();
      ctx.moveTo(x + nx * r * 1.1 * side, y + ny * r * 1.1 * side);
      ctx.lineTo(x + nx * r * 0.3 * side, y + ny * r * 0.3 * side);
      ctx.stroke();
    }
  });
}

/** A fist at the end of an arm: its fingers bend round from its back. */
function fist(ctx: Ctx, { x, y, r, nx, ny }: Bend, skin: string): void {
  moved(ctx, [x, y, Math.atan2(nx, -ny), r], () => {
    filled(ctx, rounded(-1.2, -1.3, 2.6, 2.6, 1.1), light(skin, 0.06));
    lined(ctx, 'M0.1 -0.65L1.300 -0.6M0 0H1.400M0.1 0.65L1.300 0.6M0.1 -0.9V0.9', clear(dark(skin, 0.6), 0.55), 0.15);
  });
}

/** An arm from the shoulder over the elbow to a hand that is a fist. */
export function arm(ctx: Ctx, skin: string, ...joints: readonly Joint[]): void {
  limb(ctx, skin, ...joints);
  fist(ctx, curve(joints).at(-1)!, skin);
}
