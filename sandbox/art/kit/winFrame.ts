import type { Draw } from '../frames.ts';
import { shadowed, striped } from './paint.ts';
import { rounded } from './shapes.ts';

/** A golden tube of light around a winning symbol. */
export const winFrame: Draw = (ctx, w, h) => {
  const outline = rounded(7, 7, w - 14, h - 14, 18);
  shadowed(ctx, '#ffc61a', 10, 0, () => striped(ctx, outline, [8, '#7a3c02'], [6, '#ffc61a'], [2, '#fffbe0']));
};
