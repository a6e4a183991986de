import type { Ctx, Draw } from '../../../art/kit.ts';
import {
  beast,
  circle,
  crab,
  fish,
  gleam,
  lobster,
  onGrid,
  oval,
  Path2D,
  radial,
  turned,
  within,
} from '../../../art/kit.ts';

function paint(ctx: Ctx, shape: Path2D | string, light: string, shade: string): void {
  const path = typeof shape === 'string' ? new Path2D(shape) : shape;
  Object.assign(ctx, { strokeStyle: '#3a1a08', lineWidth: 1.6, lineJoin: 'round' });
  ctx.fillStyle = radial(ctx, 50, 52, 4, 50, [light, shade], 38, 40);
  ctx.fill(path);
  ctx.stroke(path);
}

const gourd = onGrid((ctx) => {
  paint(ctx, 'M47 16Q46 7 52 3L57 6Q53 10 54 16z', '#8ccf4a', '#3f7d1c');
  paint(ctx, 'M55 12Q68 0 82 13Q68 24 55 12z', '#a5e35c', '#3f9a24');
  paint(ctx, 'M50 14C70 14 72 36 60 45C88 54 86 96 50 96C14 96 12 54 40 45C28 36 30 14 50 14z', '#ffe57a', '#e07b0c');
  paint(ctx, 'M38 42Q50 47 62 42L63 48Q50 53 37 48zM58 49L72 66L65 67L63 74L54 50z', '#ff5a48', '#b3121b');
  gleam(ctx, 37, 66, 9, 5, -1);
  gleam(ctx, 44, 26, 5, 3, -1);
});

const rooster = onGrid((ctx) => {
  paint(ctx, 'M60 54C58 14 92 6 97 32C86 22 74 32 72 56z', '#2fc49a', '#0b5a4a');
  paint(ctx, 'M64 58C72 28 100 32 97 58C90 46 80 50 74 66z', '#3f9cf0', '#123f8a');
  paint(ctx, 'M42 76h4v15l5 4H33l9-4zM55 76h4v15l6 4H47l8-4z', '#ffd44a', '#e09a12');
  paint(ctx, 'M19 20C12 9 21 5 24 11C25 1 34 2 33 10C40 4 46 13 37 21z', '#ff5a48', '#d4141e');
  paint(ctx, 'M20 42C14 70 34 82 52 81C70 80 80 66 76 48C62 56 50 52 42 38z', '#f0752f', '#8f1d10');
  paint(ctx, 'M18 26C18 12 40 12 41 28L47 50L38 47L35 56L28 49L21 55C18 44 20 36 18 26z', '#ffe57a', '#f2a01c');
  paint(ctx, 'M40 59C50 53 62 57 71 58C66 76 44 77 40 59z', '#ffc24a', '#b8500e');
  paint(ctx, oval(19, 36, 3.5, 6), '#ff5a48', '#d4141e');
  paint(ctx, 'M19 22L7 28L19 31z', '#ffd44a', '#f2a01c');
  paint(ctx, circle(26, 24, 1.6), '#201008', '#201008');
});

/** In the order of the faces: gourd, crab, shrimp, fish, rooster, deer. */
export const ANIMALS: Draw[] = [
  turned(0.15, gourd),
  within(0, 0.05, 1, 0.9, crab('#f0452f')(0.1)),
  within(0, 0.12, 1, 0.76, lobster('#2f9be0')(0.1)),
  within(0, 0.18, 1, 0.64, fish('koi', 0.2)),
  rooster,
  beast('deer'),
];
