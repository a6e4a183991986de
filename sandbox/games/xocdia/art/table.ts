import type { Draw } from '../../../art/kit.ts';
import { circle, placed, plate, radial, railedTable } from '../../../art/kit.ts';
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

/** The table, with a place for the bowl and a plaque on the rail for the words of the round. */
export const table: Draw = (ctx, w, h) => {
  railedTable([4, 2, w - 8, 490], 226, 22, '#0d7a45')(ctx, w, h);
  Object.assign(ctx, { strokeStyle: 'rgba(255,222,130,0.35)', lineWidth: 1.5 });
  ctx.stroke(circle(w / 2, 144, 114));
  placed(w / 2 - 190, 0, 380, 32, plate('#4a120c'))(ctx, w, h);
};
