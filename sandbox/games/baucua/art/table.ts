import type { Draw } from '../../../art/kit.ts';
import {
  circle,
  clipped,
  gleam,
  GOLD,
  latticeOver,
  linear,
  oval,
  Path2D,
  radial,
  rounded,
  shadowed,
} from '../../../art/kit.ts';

export const felt: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, w / 2, h / 2, 100, w * 0.62, ['#1d7a55', '#0d4632', '#051c15']);
  ctx.fillRect(0, 0, w, h);
  latticeOver(ctx, rounded(0, 0, w, h, 0), w, h, '#ffffff0c', 40);
};

export const cellFace =
  (inner: string, outer: string): Draw =>
  (ctx, w, h) => {
    const shape = rounded(1.5, 1.5, w - 3, h - 3, 10);
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w * 0.7, [inner, outer]);
    Object.assign(ctx, { strokeStyle: '#a3402a', lineWidth: 2.5 });
    ctx.fill(shape);
    ctx.stroke(shape);
  };

/** White, since the app tints it. */
export const cellFrame: Draw = (ctx, w, h) => {
  const shape = rounded(3, 3, w - 6, h - 6, 9);
  Object.assign(ctx, { fillStyle: '#ffffff30', strokeStyle: '#ffffff', lineWidth: 6 });
  ctx.fill(shape);
  ctx.stroke(shape);
};

export const dish: Draw = (ctx, w, h) => {
  const [x, y] = [w / 2, h / 2];
  ctx.fillStyle = linear(ctx, 0, 0, w, h, GOLD);
  shadowed(ctx, '#000000a0', 10, 5, () => ctx.fill(oval(x, y, x - 12, y - 14)));
  ctx.fillStyle = radial(ctx, x, y, 60, x, ['#ffffff', '#cfdcee']);
  ctx.fill(oval(x, y, x - 20, y - 22));
  ctx.fillStyle = radial(ctx, x, y, 20, x, ['#c92a2a', '#5c0a12']);
  ctx.fill(oval(x, y, x - 40, y - 42));
};

export const lid: Draw = (ctx, w, h) => {
  const [x, y] = [w / 2, h / 2];
  const dome = new Path2D(`M42 ${y + 20}C30 0 ${w - 30} 0 ${w - 42} ${y + 20}C${w - 60} ${h} 60 ${h} 42 ${y + 20}z`);
  ctx.fillStyle = radial(ctx, x, y, 10, x, ['#ffffff', '#dbe6f7', '#7f96bd'], x - 50, y - 70);
  shadowed(ctx, '#00000090', 12, 5, () => ctx.fill(dome));
  clipped(ctx, dome, () => {
    Object.assign(ctx, { strokeStyle: '#1f4fa8', lineWidth: 14 });
    ctx.stroke(oval(x, y - 12, x - 56, y - 68));
    ctx.lineWidth = 3;
    ctx.stroke(oval(x, y - 24, x - 84, y - 96));
  });
  ctx.fillStyle = linear(ctx, 0, y - 90, 0, y - 20, GOLD);
  shadowed(ctx, '#00000070', 6, 4, () => ctx.fill(circle(x, y - 55, 32)));
  gleam(ctx, x - 80, y - 60, 36, 14, -0.7);
};
