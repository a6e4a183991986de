import type { Ctx, Draw } from '../frames.ts';
import type { Color } from './color.ts';
import { clear, colorOf, dark, light } from './color.ts';
import { glow } from './effects.ts';
import type { Stops } from './paint.ts';
import { circle, clipped, GOLD, gleam, linear, oval, Path2D, radial, rounded, shadowed, SILVER } from './paint.ts';

/** A sword with its point up. */
export function sword(color: Color = 'red', metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const u = Math.min(w / 0.36, h) / 100;
    ctx.save();
    ctx.translate(w / 2, h / 2 - 50 * u);
    ctx.scale(u, u);
    ctx.lineJoin = 'round';
    shadowed(ctx, 'rgba(0,0,0,0.5)', 4, 2, () => {
      ctx.fillStyle = linear(ctx, -7, 0, 7, 0, ['#f7faff', [0.48, '#c3cde4'], [0.52, '#7e8aac'], '#dbe4f7']);
      ctx.fill(new Path2D('M0 1L6 11L5 70H-5L-6 11z'));
    });
    ctx.strokeStyle = '#2a3048';
    ctx.lineWidth = 1;
    ctx.stroke(new Path2D('M0 1L6 11L5 70H-5L-6 11z'));
    const guard = new Path2D('M-17 68Q0 75 17 68Q18 74 14 76Q0 80 -14 76Q-18 74 -17 68z');
    ctx.fillStyle = linear(ctx, 0, 66, 0, 79, metal);
    ctx.fill(guard);
    ctx.strokeStyle = '#5a2800';
    ctx.stroke(guard);
    ctx.fillStyle = linear(ctx, -4, 0, 4, 0, [dark(tone, 0.3), light(tone, 0.3), dark(tone, 0.45)]);
    ctx.fill(rounded(-3.6, 77, 7.2, 16, 2));
    ctx.fillStyle = radial(ctx, 0, 95, 0, 5, ['#ffffff', tone, dark(tone, 0.5)], -1, 93.5);
    ctx.fill(circle(0, 95, 4.6));
    ctx.restore();
  };
}

export interface CannonLook {
  color: Color;
  metal?: Stops;
  barrels?: 1 | 2 | 3;
  /** The gem and the fire in the muzzle. */
  power?: Color;
}

function barrel(ctx: Ctx, x: number, width: number, top: number, bottom: number, look: CannonLook, fire: number): void {
  const tone = colorOf(look.color);
  const metal = look.metal ?? SILVER;
  const shape = new Path2D(
    `M${x - width * 0.42} ${top}H${x + width * 0.42}L${x + width * 0.56} ${bottom}H${x - width * 0.56}z`,
  );
  ctx.fillStyle = linear(ctx, x - width * 0.5, 0, x + width * 0.5, 0, [
    dark(tone, 0.55),
    light(tone, 0.45),
    [0.45, tone],
    dark(tone, 0.6),
  ]);
  ctx.fill(shape);
  ctx.strokeStyle = dark(tone, 0.75);
  ctx.lineWidth = 1.4;
  ctx.stroke(shape);
  for (const [y, r] of [
    [top, 0.6],
    [top + (bottom - top) * 0.42, 0.56],
    [bottom - 5, 0.66],
  ] as const) {
    const band = rounded(x - width * r, y, width * r * 2, 6, 2.5);
    ctx.fillStyle = linear(ctx, x - width * r, 0, x + width * r, 0, metal);
    ctx.fill(band);
    ctx.strokeStyle = 'rgba(20,10,30,0.7)';
    ctx.lineWidth = 1;
    ctx.stroke(band);
  }
  if (fire > 0) {
    const power = colorOf(look.power ?? 'yellow');
    const tall = 26 * fire;
    ctx.fillStyle = linear(ctx, 0, top, 0, top - tall, ['#ffffff', light(power, 0.4), clear(power, 0)]);
    ctx.fill(
      new Path2D(
        `M${x - width * 0.4} ${top + 2}Q${x - width * 0.8} ${top - tall * 0.5} ${x} ${top - tall}Q${x + width * 0.8} ${top - tall * 0.5} ${x + width * 0.4} ${top + 2}z`,
      ),
    );
  }
}

/** A cannon seen from above that points up and stands on the lower edge; `fire` (0 to 1) is the shot leaving it. */
export function cannon(look: CannonLook, fire = 0): Draw {
  return (ctx, w, h) => {
    const u = Math.min(w / 84, h / 120);
    const tone = colorOf(look.color);
    const power = colorOf(look.power ?? 'yellow');
    const metal = look.metal ?? SILVER;
    ctx.save();
    ctx.translate(w / 2, h - 120 * u);
    ctx.scale(u, u);
    ctx.lineJoin = 'round';
    const back = fire * 6;
    const count = look.barrels ?? 1;
    const width = count === 1 ? 24 : count === 2 ? 17 : 14;
    const gap = count === 2 ? 20 : 19;
    for (let i = 0; i < count; i++) {
      const x = (i - (count - 1) / 2) * gap;
      barrel(ctx, x, width, 28 + back + Math.abs(x) * 0.25, 84, look, fire);
    }
    shadowed(ctx, 'rgba(0,0,0,0.5)', 5, 2, () => {
      ctx.fillStyle = linear(ctx, 0, 62, 0, 118, metal);
      ctx.fill(new Path2D('M-30 74Q0 54 30 74Q40 90 32 106Q0 124 -32 106Q-40 90 -30 74z'));
    });
    const body = new Path2D('M-25 78Q0 60 25 78Q33 91 27 103Q0 117 -27 103Q-33 91 -25 78z');
    ctx.fillStyle = radial(ctx, 0, 92, 0, 34, [light(tone, 0.5), tone, dark(tone, 0.55)], -6, 78);
    ctx.fill(body);
    ctx.strokeStyle = dark(tone, 0.7);
    ctx.lineWidth = 1.4;
    ctx.stroke(body);
    ctx.fillStyle = linear(ctx, 0, 82, 0, 102, GOLD);
    ctx.fill(circle(0, 91, 10.5));
    ctx.fillStyle = radial(ctx, 0, 91, 0, 9, ['#ffffff', light(power, 0.3), power, dark(power, 0.5)], -2, 88);
    ctx.fill(circle(0, 91, 8));
    gleam(ctx, -12, 76, 8, 3, -0.5, 0.7);
    ctx.restore();
  };
}

/** A shot that flies up, with a tail of light below it. */
export function shot(color: Color = 'sky'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = w * 0.3;
    ctx.fillStyle = linear(ctx, 0, r, 0, h, [clear(light(tone, 0.4), 0.95), clear(tone, 0)]);
    ctx.fill(
      new Path2D(
        `M${w / 2 - r} ${r * 1.3}Q${w / 2 - r * 0.6} ${h * 0.7} ${w / 2} ${h}Q${w / 2 + r * 0.6} ${h * 0.7} ${w / 2 + r} ${r * 1.3}z`,
      ),
    );
    ctx.save();
    ctx.translate(w / 2 - r * 1.6, r * 1.3 - r * 1.6);
    glow(color, 0.9)(ctx, r * 3.2, r * 3.2);
    ctx.restore();
    ctx.fillStyle = radial(ctx, w / 2, r * 1.3, 0, r, ['#ffffff', light(tone, 0.55), tone], w / 2 - r * 0.2, r);
    ctx.fill(oval(w / 2, r * 1.3, r * 0.86, r * 1.1));
  };
}

/** A net that opens and fades; `phase` runs from 0 to 1. */
export function net(phase = 0.4, color: Color = 'sky'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = (Math.min(w, h) / 2 - 3) * (0.35 + 0.65 * Math.sin(Math.min(1, phase * 1.8) * (Math.PI / 2)));
    const shown = phase < 0.6 ? 1 : 1 - (phase - 0.6) / 0.4;
    const [x, y] = [w / 2, h / 2];
    ctx.fillStyle = radial(ctx, x, y, 0, r, [
      clear('#ffffff', 0.45 * shown),
      [0.6, clear(tone, 0.2 * shown)],
      clear(tone, 0.42 * shown),
    ]);
    ctx.fill(circle(x, y, r));
    clipped(ctx, circle(x, y, r), () => {
      ctx.strokeStyle = clear(light(tone, 0.6), 0.85 * shown);
      ctx.lineWidth = Math.max(1, r * 0.028);
      const gap = r * 0.3;
      for (let i = -8; i <= 8; i++) {
        const bow = i * gap * 0.16;
        ctx.stroke(
          new Path2D(`M${x + i * gap - r} ${y - r}Q${x + i * gap + bow} ${y + bow} ${x + i * gap + r} ${y + r}`),
        );
        ctx.stroke(
          new Path2D(`M${x + i * gap + r} ${y - r}Q${x + i * gap + bow} ${y - bow} ${x + i * gap - r} ${y + r}`),
        );
      }
    });
    ctx.strokeStyle = clear('#ffffff', 0.9 * shown);
    ctx.lineWidth = Math.max(1.5, r * 0.045);
    ctx.stroke(circle(x, y, r));
  };
}
