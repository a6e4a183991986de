import type { Draw } from '../frames.ts';
import { colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { filled, GOLD, linear, lined, moved, radial, shadowed } from './paint.ts';
import type { Stops } from './paint.ts';
import { circle, Path2D, rounded } from './shapes.ts';

/** A sword with its point up. */
export function sword(color: Color = 'red', metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const u = Math.min(w / 0.36, h) / 100;
    moved(ctx, [w / 2, h / 2 - 50 * u, 0, u], () => {
      ctx.lineJoin = 'round';
      const blade = new Path2D('M0 1L6 11L5 74H-5L-6 11z');
      shadowed(ctx, 'rgba(0,0,0,0.5)', 4, 2, () =>
        filled(ctx, blade, linear(ctx, -7, 0, 7, 0, ['#f7faff', [0.48, '#c3cde4'], [0.52, '#7e8aac'], '#dbe4f7'])),
      );
      lined(ctx, blade, '#2a3048', 1);
      const guard = new Path2D('M-17 68Q0 75 17 68Q18 74 14 76Q0 80 -14 76Q-18 74 -17 68z');
      filled(ctx, guard, linear(ctx, 0, 66, 0, 79, metal));
      ctx.strokeStyle = '#5a2800';
      ctx.stroke(guard);
      ctx.fillStyle = linear(ctx, -4, 0, 4, 0, [dark(tone, 0.3), light(tone, 0.3), dark(tone, 0.45)]);
      ctx.fill(rounded(-3.6, 77, 7.2, 16, 2));
      filled(ctx, circle(0, 95, 4.6), radial(ctx, 0, 95, 0, 5, ['#ffffff', tone, dark(tone, 0.5)], -1, 93.5));
    });
  };
}
