import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { onGrid } from './combine.ts';
import type { Path2D as Path, Stops } from './paint.ts';
import { circle, clipped, gleam, linear, oval, Path2D, radial, shadowed } from './paint.ts';

function body(ctx: Ctx, shape: Path, color: string, lightX: number, lightY: number, r: number): void {
  shadowed(ctx, 'rgba(0,0,0,0.45)', 5, 2.5, () => {
    ctx.fillStyle = radial(
      ctx,
      lightX + r * 0.2,
      lightY + r * 0.35,
      0,
      r * 1.25,
      [light(color, 0.5), [0.35, color], [0.8, dark(color, 0.38)], dark(color, 0.55)],
      lightX,
      lightY,
    );
    ctx.fill(shape);
  });
  ctx.strokeStyle = dark(color, 0.65);
  ctx.lineWidth = 2;
  ctx.stroke(shape);
}

function leaf(ctx: Ctx, x: number, y: number, length: number, angle: number, color = '#3aa832'): void {
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(angle);
  const shape = new Path2D(`M0 0Q${length * 0.4} ${-length * 0.42} ${length} 0Q${length * 0.45} ${length * 0.36} 0 0z`);
  ctx.fillStyle = linear(ctx, 0, -length * 0.2, 0, length * 0.2, [light(color, 0.5), color, dark(color, 0.35)]);
  ctx.fill(shape);
  ctx.strokeStyle = dark(color, 0.6);
  ctx.lineWidth = 1.6;
  ctx.stroke(shape);
  ctx.beginPath();
  ctx.moveTo(2, 0);
  ctx.lineTo(length * 0.8, 0);
  ctx.lineWidth = 1;
  ctx.stroke();
  ctx.restore();
}

function stem(ctx: Ctx, path: string, width = 3.4): void {
  ctx.strokeStyle = '#3c2a10';
  ctx.lineWidth = width + 1.8;
  ctx.stroke(new Path2D(path));
  ctx.strokeStyle = '#7ea63a';
  ctx.lineWidth = width;
  ctx.stroke(new Path2D(path));
}

/** A pair on their stalks. */
export const cherries = onGrid((ctx) => {
  stem(ctx, 'M30 60Q38 26 62 12M70 66Q72 34 62 12');
  leaf(ctx, 60, 13, 34, 0.15);
  for (const [x, y, r] of [
    [29, 68, 23],
    [70, 73, 22],
  ] as const) {
    body(ctx, circle(x, y, r), '#e3122f', x - r * 0.35, y - r * 0.4, r);
    gleam(ctx, x - r * 0.35, y - r * 0.45, r * 0.36, r * 0.2, -0.6);
  }
});

const SWEET_STOPS = (color: string): Stops => [
  light(color, 0.55),
  [0.4, color],
  [0.85, dark(color, 0.25)],
  light(color, 0.15),
];

/** Glossy sweets in six shapes, for boards where things fall and vanish. */
export function sweet(kind: number, color: string): Draw {
  const shapes = [
    circle(50, 50, 40),
    new Path2D('M24 14H76Q88 14 88 26V74Q88 86 76 86H24Q12 86 12 74V26Q12 14 24 14z'),
    new Path2D('M50 8Q56 8 60 14L92 72Q96 84 84 88H16Q4 84 8 72L40 14Q44 8 50 8z'),
    new Path2D('M50 6Q54 6 58 10L90 42Q96 50 90 58L58 90Q50 96 42 90L10 58Q4 50 10 42L42 10Q46 6 50 6z'),
    new Path2D('M50 90C18 68 6 50 8 34C10 16 34 8 50 26C66 8 90 16 92 34C94 50 82 68 50 90z'),
    oval(50, 50, 43, 30, -0.6),
  ];
  const shape = shapes[kind % shapes.length]!;
  return onGrid((ctx) => {
    shadowed(ctx, 'rgba(0,0,0,0.45)', 5, 3, () => {
      ctx.fillStyle = linear(ctx, 0, 8, 0, 92, SWEET_STOPS(color));
      ctx.fill(shape);
    });
    clipped(ctx, shape, () => {
      ctx.fillStyle = radial(ctx, 50, 90, 0, 45, [clear(light(color, 0.7), 0.7), clear(color, 0)]);
      ctx.fillRect(0, 0, 100, 100);
      ctx.fillStyle = linear(ctx, 0, 8, 0, 50, [clear('#ffffff', 0.75), clear('#ffffff', 0.05)]);
      ctx.fill(oval(50, 24, 34, 20));
    });
    ctx.strokeStyle = dark(color, 0.5);
    ctx.lineWidth = 2.6;
    ctx.stroke(shape);
    gleam(ctx, 34, 26, 9, 4, -0.4);
  });
}
