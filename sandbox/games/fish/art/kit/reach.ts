/*
 * Paints a pulsing warning disc with a dashed rim that turns; glow and rim share one beat, and
 * `phase` 1 looks like 0.
 */
import type { Draw } from '../../../../art/frames.ts';
import { clear } from '../../../../art/kit/color.ts';
import { radial } from '../../../../art/kit/paint.ts';
import { circle } from '../../../../art/kit/shapes.ts';

/** A ring that warns how far a blast will reach; `phase` runs round from 0 to 1. */
export function reach(phase: number): Draw {
  return (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 4];
    const beat = 0.5 + 0.5 * Math.sin(phase * Math.PI * 2);
    ctx.fillStyle = radial(ctx, x, y, 0, r, [
      clear('#ff7a2a', 0.5),
      [0.35, clear('#ff4a1a', 0.22)],
      [0.8, clear('#ff3a1a', 0.05)],
      clear('#ff5a2a', 0.12 + beat * 0.14),
    ]);
    ctx.fill(circle(x, y, r));
    ctx.strokeStyle = clear('#ffb05a', 0.45 + beat * 0.4);
    ctx.lineWidth = 6;
    ctx.setLineDash([r * 0.16, r * 0.1]);
    // One dash and gap make 0.26 r, so a full run shifts the pattern by one period and loops
    // without a jump.
    ctx.lineDashOffset = phase * r * 0.26;
    ctx.stroke(circle(x, y, r - 3));
    ctx.setLineDash([]);
  };
}
