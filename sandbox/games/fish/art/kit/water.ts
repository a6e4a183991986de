import type { Draw } from '../../../../art/frames.ts';
import { glowing2d } from '../../../../art/kit/burst.ts';
import { clear } from '../../../../art/kit/color.ts';
import { chance, clouds } from '../../../../art/kit/noise.ts';
import { filled, linear, lined, moved, radial } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { circle, polygon } from '../../../../art/kit/shapes.ts';

/** A ball of cold light with splinters that turn around it. */
export const iceOrb =
  (phase: number): Draw =>
  (ctx, w, h) => {
    const turn = phase * Math.PI * 2;
    glowing2d(ctx, w, h, 'ice', (x, y, out) => {
      const r = Math.hypot(x, y);
      const a = Math.atan2(y, x) + r * 4 - turn;
      const swirl = clouds(Math.cos(a) * 1.4 + 9, Math.sin(a) * 1.4 + r * 2.4, 3);
      out[0] = 1.15 - r * 1.3 + (swirl - 0.5) * 0.9;
      out[1] = Math.max(0, 1 - r) ** 0.7 * (0.55 + swirl * 0.8);
    });
    const [cx, cy, far] = [w / 2, h / 2, Math.min(w, h) * 0.37];
    for (let i = 0; i < 6; i++) {
      const a = turn / 6 + (i / 6) * Math.PI * 2;
      moved(ctx, [cx + Math.cos(a) * far, cy + Math.sin(a) * far, a], () =>
        filled(ctx, 'M-15 0L0 -6L17 0L0 6z', linear(ctx, -14, 0, 16, 0, [clear('#8ae4ff', 0.6), '#ffffff'])),
      );
    }
  };

/** A block of clear ice around something that is frozen. */
export const iceBlock: Draw = (ctx, w, h) => {
  const corners: [number, number][] = [
    [0.3, 0.03],
    [0.72, 0.05],
    [0.97, 0.33],
    [0.94, 0.74],
    [0.64, 0.97],
    [0.22, 0.94],
    [0.03, 0.62],
    [0.07, 0.26],
  ];
  const block = polygon(...corners.map(([x, y]) => [x * w, y * h] as const));
  ctx.globalAlpha = 0.72;
  relief({ round: w * 0.11, shine: 0.9, polish: 12, rim: 1, rimColor: [0.8, 1, 1], shade: 0.35, carve: 2 }, (own) => {
    filled(own, block, linear(own, 0, 0, w, h, ['#e8fcff', '#9ae4ff', '#6ac8f8', '#d8f8ff']));
    const cracks = `M${w * 0.3} 0L${w * 0.4} ${h * 0.3}L${w * 0.05} ${h * 0.26}M${w * 0.4} ${h * 0.3}L${w * 0.78} ${h * 0.4}L${w} ${h * 0.33}M${w * 0.78} ${h * 0.4}L${w * 0.64} ${h}M${w * 0.4} ${h * 0.3}L${w * 0.3} ${h * 0.7}L${w * 0.22} ${h}M${w * 0.3} ${h * 0.7}L0 ${h * 0.62}`;
    lined(own, cracks, '#4aa8e0', w * 0.016);
  })(ctx, w, h);
  ctx.globalAlpha = 1;
  const random = chance(4);
  for (let i = 0; i < 9; i++) {
    const [x, y, r] = [w * (0.2 + random() * 0.6), h * (0.2 + random() * 0.6), 1.5 + random() * 3];
    filled(ctx, circle(x, y, r), radial(ctx, x, y, 0, r, ['rgba(255,255,255,0.1)', 'rgba(255,255,255,0.8)']));
  }
};
