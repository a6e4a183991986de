import type { Draw } from '../frames.ts';
import { placed, reused } from './combine.ts';
import { circle, linear, radial } from './paint.ts';
import { wings } from './ribbons.ts';

/** A bird of fire: wings, a tail of flames and a crowned head. */
export const phoenix: Draw = reused((ctx, w, h) => {
  const fire = ['#fff6b0', '#ffc62e', [0.5, '#ff7a1a'], '#d41f2a'] as const;
  placed(0, h * 0.14, w, h * 0.62, wings(fire))(ctx, w, h);
  for (const [angle, length] of [
    [-0.5, 0.34],
    [0.5, 0.34],
    [-0.25, 0.42],
    [0.25, 0.42],
    [0, 0.48],
  ] as const) {
    ctx.save();
    ctx.translate(w / 2, h * 0.52);
    ctx.rotate(angle);
    ctx.fillStyle = linear(ctx, 0, 0, 0, h * length, ['#ffd95c', '#ff7a1a', '#c0182c']);
    ctx.beginPath();
    ctx.ellipse(0, h * length * 0.5, w * 0.055, h * length * 0.5, 0, 0, 7);
    ctx.fill();
    ctx.fillStyle = '#3ad0ff';
    ctx.fill(circle(0, h * length * 0.86, w * 0.022));
    ctx.restore();
  }
  ctx.fillStyle = radial(ctx, w * 0.5, h * 0.5, 0, w * 0.2, ['#fff0a0', '#ff9d1c', '#d8301c']);
  ctx.beginPath();
  ctx.ellipse(w / 2, h * 0.5, w * 0.13, h * 0.2, 0, 0, 7);
  ctx.fill();
  for (const x of [-0.07, 0, 0.07]) {
    ctx.fillStyle = '#ff4a6a';
    ctx.beginPath();
    ctx.ellipse(w * (0.5 + x), h * 0.16, w * 0.025, h * 0.08, x * 5, 0, 7);
    ctx.fill();
    ctx.fillStyle = '#ffe27a';
    ctx.fill(circle(w * (0.5 + x * 1.5), h * 0.09, w * 0.024));
  }
  ctx.fillStyle = radial(ctx, w * 0.47, h * 0.25, 0, w * 0.14, ['#fff4b8', '#ffb02a', '#e04a1a']);
  ctx.fill(circle(w / 2, h * 0.29, w * 0.115));
  for (const side of [-1, 1]) {
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(w * (0.5 + side * 0.048), h * 0.275, w * 0.03));
    ctx.fillStyle = '#2a0a18';
    ctx.fill(circle(w * (0.5 + side * 0.044), h * 0.28, w * 0.016));
  }
  ctx.fillStyle = linear(ctx, 0, h * 0.3, 0, h * 0.4, ['#fff0a0', '#e08a0a']);
  ctx.beginPath();
  ctx.moveTo(w * 0.455, h * 0.315);
  ctx.quadraticCurveTo(w * 0.5, h * 0.29, w * 0.545, h * 0.315);
  ctx.lineTo(w * 0.5, h * 0.41);
  ctx.fill();
});
