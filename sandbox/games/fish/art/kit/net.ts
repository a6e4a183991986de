/*
 * Paints a thrown net that spreads, turns a little and fades as `phase` goes from 0 to 1. Glow,
 * ropes and rim weights share one radius and one opacity, and the ropes form a single path stroked
 * three times.
 */
import type { Draw } from '../../../../art/frames.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { moved, radial, striped } from '../../../../art/kit/paint.ts';
import { circle, Path2D } from '../../../../art/kit/shapes.ts';

const SPOKES = 14;
const RINGS = 5;

/** A fishing net that is thrown open and sinks away; `phase` runs from 0 to 1. */
export function net(phase = 0.4, color = '#3ac8ff'): Draw {
  return (ctx, w, h) => {
    // Fully open at a phase of about 0.45. Below 0 the sine is negative and its power of 0.8 would
    // be NaN.
    const opened = Math.sin(Math.min(1, phase * 2.2) * (Math.PI / 2)) ** 0.8;
    // Several lie over the fish at once, which must stay the brightest.
    const shown = 0.65 * Math.min(1, (1 - phase) / 0.6);
    // `shown` holds 0.65 up to phase 0.4 and falls to 0 at 1; the radius meanwhile grows from 30
    // percent of its full size.
    const [x, y, r] = [w / 2, h / 2, (Math.min(w, h) / 2 - 5) * (0.3 + 0.7 * opened)];
    moved(ctx, [x, y, phase * 0.5], () => {
      ctx.fillStyle = radial(ctx, 0, 0, 0, r, [
        clear('#ffffff', 0.55 * shown * (1 - phase)),
        [0.5, clear(color, 0.22 * shown)],
        clear(color, 0.34 * shown),
      ]);
      ctx.fill(circle(0, 0, r * 0.96));
      const ropes = new Path2D();
      const at = (ring: number, spoke: number): [number, number] => {
        const a = (spoke / SPOKES) * Math.PI * 2;
        // The power of 0.85 packs the rings closer toward the rim: they lie at about 25, 46, 65,
        // 83 and 100 percent.
        const far = r * (ring / RINGS) ** 0.85 * (1 + 0.03 * Math.sin(spoke * 2.4 + phase * 9));
        return [Math.cos(a) * far, Math.sin(a) * far];
      };
      for (let spoke = 0; spoke < SPOKES; spoke++) {
        ropes.moveTo(0, 0);
        ropes.lineTo(...at(RINGS, spoke));
        for (let ring = 1; ring <= RINGS; ring++) {
          const [ax, ay] = at(ring, spoke);
          const [bx, by] = at(ring, spoke + 1);
          // Inner ropes sag toward the middle, the rim bulges slightly out.
          const sag = ring === RINGS ? 1.02 : 0.84;
          ropes.moveTo(ax, ay);
          ropes.quadraticCurveTo(((ax + bx) / 2) * sag, ((ay + by) / 2) * sag, bx, by);
        }
      }
      ctx.lineCap = ctx.lineJoin = 'round';
      // Widest first, so that the thin bright core ends up on top.
      striped(
        ctx,
        ropes,
        [r * 0.1, clear(color, 0.3 * shown)],
        [r * 0.05, clear(dark(color, 0.45), 0.8 * shown)],
        [r * 0.026, clear(light(color, 0.85), shown)],
      );
      for (let spoke = 0; spoke < SPOKES; spoke++) {
        const [kx, ky] = at(RINGS, spoke);
        ctx.fillStyle = radial(ctx, kx, ky, 0, r * 0.055, [
          clear('#ffffff', shown),
          clear('#ffd24a', shown),
          clear('#c07a10', shown),
        ]);
        ctx.fill(circle(kx, ky, r * 0.05));
      }
    });
  };
}
