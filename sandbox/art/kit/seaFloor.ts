import type { Ctx, Draw } from '../frames.ts';
import type { Color } from './color.ts';
import { clear, colorOf, dark, light, mix } from './color.ts';
import { Path2D, chance, circle, linear, oval, radial } from './paint.ts';
import { beams, lightAt, vignette, wash } from './scenery.ts';

export interface SeaLook {
  water?: Color;
  coral?: Color;
  seed?: number;
  /** Without the ground, for open water. */
  ground?: boolean;
}

function coralBranch(
  ctx: Ctx,
  x: number,
  y: number,
  length: number,
  angle: number,
  depth: number,
  random: () => number,
): void {
  const [ex, ey] = [x + Math.cos(angle) * length, y + Math.sin(angle) * length];
  ctx.lineWidth = Math.max(1.5, length * 0.24);
  ctx.beginPath();
  ctx.moveTo(x, y);
  ctx.lineTo(ex, ey);
  ctx.stroke();
  if (!depth) return;
  for (const side of [-1, 1])
    coralBranch(
      ctx,
      ex,
      ey,
      length * (0.62 + random() * 0.2),
      angle + side * (0.25 + random() * 0.35),
      depth - 1,
      random,
    );
}

function weed(ctx: Ctx, x: number, y: number, height: number, color: string, random: () => number): void {
  for (let i = 0; i < 5; i++) {
    const tall = height * (0.55 + random() * 0.45);
    const sway = (random() - 0.5) * height * 0.35;
    const foot = x + (i - 2) * height * 0.07;
    ctx.fillStyle = linear(ctx, 0, y, 0, y - tall, [dark(color, 0.6), light(color, 0.15)]);
    ctx.fill(
      new Path2D(
        `M${foot} ${y}C${foot - sway} ${y - tall * 0.35} ${foot + sway * 1.4} ${y - tall * 0.7} ${foot + sway} ${y - tall}C${foot + sway * 1.7 + height * 0.06} ${y - tall * 0.7} ${foot - sway * 0.4 + height * 0.07} ${y - tall * 0.35} ${foot + height * 0.06} ${y}z`,
      ),
    );
  }
}

/** Under the sea: light from above, rocks, corals, weeds and sand. */
export function seaFloor(look: SeaLook = {}): Draw {
  return (ctx, w, h) => {
    const water = colorOf(look.water ?? '#0a6fc2');
    const coral = colorOf(look.coral ?? '#ff5a7a');
    const random = chance(look.seed ?? 1);
    wash(ctx, w, h, [light(water, 0.45), [0.25, water], [0.7, dark(water, 0.5)], dark(water, 0.72)]);
    lightAt(ctx, w * 0.5, -h * 0.1, w * 0.6, h * 0.8, '#e6fdff', 0.75);
    beams(ctx, w * (0.35 + random() * 0.3), -h * 0.35, h * 1.5, '#e8feff', 0.2, 11, 0.12);
    // Rocks in three distances, each darker and sharper than the last.
    for (let layer = 0; layer < 3; layer++) {
      const near = layer / 2;
      const base = h * (0.74 + near * 0.12);
      ctx.fillStyle = linear(ctx, 0, h * 0.35, 0, h, [
        mix(water, '#0a2b4f', 0.25 + near * 0.45),
        mix(dark(water, 0.55), '#04122a', near * 0.7),
      ]);
      ctx.beginPath();
      ctx.moveTo(0, h);
      const steps = 26;
      for (let i = 0; i <= steps; i++) {
        const share = i / steps;
        const side = Math.abs(share - 0.5) * 2;
        const peak =
          side ** (1.6 + layer) * h * (0.34 - near * 0.08) +
          Math.sin(i * (1.3 + layer) + layer * 4) * h * 0.024 +
          random() * h * 0.025;
        ctx.lineTo(share * w, base - peak);
      }
      ctx.lineTo(w, h);
      ctx.fill();
    }
    if (look.ground !== false) {
      const sand = h * 0.88;
      const shape = new Path2D(
        `M0 ${sand - h * 0.03}Q${w * 0.25} ${sand - h * 0.06} ${w * 0.5} ${sand}T${w} ${sand - h * 0.02}V${h}H0z`,
      );
      ctx.fillStyle = linear(ctx, 0, sand - h * 0.05, 0, h, [
        mix('#ffe3a6', water, 0.35),
        mix('#c99450', water, 0.5),
        mix('#6b4a2a', dark(water, 0.5), 0.6),
      ]);
      ctx.fill(shape);
      for (let i = 0; i < 30; i++) {
        ctx.fillStyle = clear('#ffffff', 0.1);
        ctx.fill(oval(random() * w, sand + random() * h * 0.1, w * (0.01 + random() * 0.035), 1.4));
      }
      for (const [x, size] of [
        [0.07, 1],
        [0.17, 0.6],
        [0.3, 0.4],
        [0.7, 0.42],
        [0.83, 0.65],
        [0.94, 1.05],
      ] as const) {
        weed(ctx, w * (x + 0.04), h * 0.955, h * 0.27 * size, random() > 0.5 ? '#1fa86b' : '#7ac943', random);
        ctx.lineCap = 'round';
        const foot = h * (0.94 + random() * 0.04);
        const tone = random() > 0.55 ? coral : mix(coral, '#ffb03a', 0.7);
        ctx.strokeStyle = linear(ctx, 0, foot - h * 0.2 * size, 0, foot, [light(tone, 0.4), dark(tone, 0.4)]);
        for (const lean of [-0.4, 0, 0.4])
          coralBranch(ctx, w * x, foot, h * 0.062 * size, -Math.PI / 2 + lean, 3, random);
        ctx.fillStyle = radial(
          ctx,
          w * (x - 0.03),
          foot,
          0,
          h * 0.05 * size,
          [light(tone, 0.5), dark(tone, 0.25)],
          w * (x - 0.035),
          foot - h * 0.02,
        );
        ctx.fill(oval(w * (x - 0.03), foot, h * 0.055 * size, h * 0.04 * size));
      }
    }
    for (let i = 0; i < 46; i++) {
      const [x, y, r] = [random() * w, random() * h, 1.5 + random() ** 3 * h * 0.014];
      ctx.fillStyle = clear('#ffffff', 0.14);
      ctx.fill(circle(x, y, r));
      ctx.strokeStyle = clear('#ffffff', 0.4);
      ctx.lineWidth = 0.9;
      ctx.stroke(circle(x, y, r));
    }
    // Light that dances on the ground.
    ctx.globalCompositeOperation = 'overlay';
    lightAt(ctx, w / 2, h * 0.8, w * 0.4, h * 0.25, '#ffffff', 0.4);
    ctx.globalCompositeOperation = 'source-over';
    vignette(ctx, w, h, 0.4);
  };
}
