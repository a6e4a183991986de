import type { Draw } from '../../../art/frames.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { filled, gleam, radial, shadowed } from '../../../art/kit/paint.ts';
import { around, centred, gilt, ring } from '../../../art/kit/porcelain.ts';
import { circle } from '../../../art/kit/shapes.ts';

/** One of the four flat beads, from above. */
export function bead(isRed: boolean): Draw {
  const [light, body, edge] = isRed ? ['#ff8a76', '#e01420', '#7a060e'] : ['#ffffff', '#f1eee6', '#9d9787'];
  return (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2 - 0.5, w / 2 - 2];
    shadowed(ctx, 'rgba(0,0,0,0.6)', 2, 1, () => filled(ctx, circle(x, y, r), edge));
    ctx.fillStyle = radial(ctx, x, y, 0, r, [light, [0.55, body], [0.9, body], edge], x - r * 0.3, y - r * 0.4);
    ctx.fill(circle(x, y, r - 0.7));
    gleam(ctx, x - r * 0.35, y - r * 0.5, r * 0.35, r * 0.18, -0.6, 0.6);
  };
}

export const beadRow = (reds: boolean[]): Draw =>
  layers(...reds.map((isRed, index) => placed(index * 34, 0, 34, 34, bead(isRed))));

/** The dial on which the app writes the seconds. */
export const clock: Draw = centred((ctx, radius) => {
  const r = radius - 5;
  shadowed(ctx, 'rgba(0,0,0,0.7)', 5, 2, () =>
    filled(ctx, circle(0, 0, r), radial(ctx, 0, 0, 0, r, ['#2447a8', '#0a1440'], 0, -r * 0.4)),
  );
  ctx.fillStyle = '#ffd97a';
  around(ctx, 12, () => ctx.fillRect(-1, -r + 4, 2, 5));
  ring(ctx, r - 1, 5, gilt(ctx, r));
});
