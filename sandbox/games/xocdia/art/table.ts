import type { Draw } from '../../../art/kit.ts';
import { carpet, circle, placed, plate, railedTable } from '../../../art/kit.ts';

/** The table stands to the right of the results. */
export const hall = carpet(['#8a1a18', '#520c10', '#1e0407'], 734);

/** The table, with a place for the bowl and a plaque on the rail for the words of the round. */
export const table: Draw = (ctx, w, h) => {
  railedTable([4, 2, w - 8, 490], 226, 22, '#0d7a45')(ctx, w, h);
  Object.assign(ctx, { strokeStyle: 'rgba(255,222,130,0.35)', lineWidth: 1.5 });
  ctx.stroke(circle(w / 2, 144, 114));
  placed(w / 2 - 190, 0, 380, 32, plate('#4a120c'))(ctx, w, h);
};
