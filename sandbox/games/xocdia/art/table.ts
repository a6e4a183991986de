import type { Draw } from '../../../art/kit.ts';
import { circle, clipped, felt, GOLD, innerShadow, linear, radial, rounded, shadowed } from '../../../art/kit.ts';
import { lightAt, vignette } from '../../../art/kit/scenery.ts';

const CARPET_STEP = 64;

/** The room from above: a carpet of interlocking coins, lit where the table stands. */
export const hall: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, 734, 380, 100, 820, ['#8a1a18', '#520c10', '#1e0407']);
  ctx.fillRect(0, 0, w, h);
  Object.assign(ctx, { strokeStyle: 'rgba(255,190,90,0.13)', fillStyle: 'rgba(255,190,90,0.16)', lineWidth: 1.5 });
  for (let y = 0; y <= h + CARPET_STEP; y += CARPET_STEP) {
    for (let x = 0; x <= w; x += CARPET_STEP) {
      ctx.stroke(circle(x, y, CARPET_STEP * Math.SQRT1_2));
      ctx.fill(circle(x, y, 3));
    }
  }
  lightAt(ctx, 734, 370, 640, 380, '#ff9a3c', 0.18);
  vignette(ctx, w, h, 0.6);
};

/** The table: a rail of lacquered wood with a gold inlay around green cloth. */
export const table: Draw = (ctx, w) => {
  const outline = (inset: number) => rounded(4 + inset, 2 + inset, w - 8 - 2 * inset, 490 - 2 * inset, 226 - inset);
  const stroke = (inset: number, lineWidth: number, strokeStyle: typeof ctx.strokeStyle): void => {
    Object.assign(ctx, { lineWidth, strokeStyle });
    ctx.stroke(outline(inset));
  };
  shadowed(ctx, 'rgba(0,0,0,0.75)', 8, 9, () => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, 490, ['#6b2c12', '#3c1408', '#4e1c0c']);
    ctx.fill(outline(0));
  });
  stroke(9, 9, 'rgba(255,170,100,0.14)');
  stroke(8, 3, 'rgba(255,220,170,0.22)');
  stroke(0.5, 1.5, '#1a0602');
  clipped(ctx, outline(21), () => felt('#0d7a45', false)(ctx, w, 494));
  innerShadow(ctx, outline(21), 'rgba(0,0,0,0.9)', 22, 4);
  stroke(20, 3.5, linear(ctx, 0, 0, 0, 490, GOLD));
  // The place of the bowl.
  Object.assign(ctx, { strokeStyle: 'rgba(255,222,130,0.35)', lineWidth: 1.5 });
  ctx.stroke(circle(w / 2, 144, 114));
};
