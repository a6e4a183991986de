import type { Ctx, Draw } from '../frames.ts';
import type { Sheet } from './combine.ts';
import { apart } from './combine.ts';

const KEPT = 120;
const kept = new Map<string, Sheet>();
let count = 0;

/**
 * A cached base picture for many frames, painted once for each size. Only the last few stay in memory. `fine` is its
 * resolution.
 */
export function still(draw: Draw, fine = 1): (ctx: Ctx, w: number, h: number) => Sheet {
  const id = count++;
  return (ctx, w, h) => {
    const { a, b, c, d } = ctx.getTransform();
    const key = `${id}/${w}/${h}/${Math.max(Math.hypot(a, b), Math.hypot(c, d)).toFixed(2)}`;
    const sheet = kept.get(key) ?? apart(ctx, w, h, draw, fine);
    kept.delete(key);
    kept.set(key, sheet);
    if (kept.size > KEPT) kept.delete(kept.keys().next().value!);
    return sheet;
  };
}
