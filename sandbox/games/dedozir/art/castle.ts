import type { Ctx, Draw } from '../../../art/frames.ts';
import { dark, light, mix } from '../../../art/kit/color.ts';
import { chance } from '../../../art/kit/noise.ts';
import { clipped, filled, GOLD, linear, lined, radial, shadowed } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { lightAt, stars, vignette, wash } from '../../../art/kit/scenery.ts';
import { circle, oval, Path2D, polygon, rect, rounded } from '../../../art/kit/shapes.ts';

export interface CastleLook {
  sky: Stops;
  /** Of the light behind the hills. */
  glow: string;
  stone: string;
  roofs: string;
  ground: string;
}

/** The light comes from above left. */
const fromLeft = (ctx: Ctx, left: number, width: number, color: string) =>
  linear(ctx, left, 0, left + width, 0, [light(color, 0.3), [0.3, color], [0.75, dark(color, 0.4)], dark(color, 0.6)]);

function stones(ctx: Ctx, left: number, top: number, width: number, height: number, seed: number): void {
  const random = chance(seed);
  const [course, long] = [17, 30];
  for (let row = 0; row * course < height; row++) {
    for (let x = left - (row % 2) * (long / 2); x < left + width; x += long) {
      if (random() < 0.55) continue;
      ctx.fillStyle = random() < 0.5 ? 'rgba(255,255,255,0.07)' : 'rgba(0,0,0,0.13)';
      ctx.fill(rounded(x + 1, top + row * course + 1, long - 2, course - 2, 2));
    }
  }
}

function battlements(ctx: Ctx, left: number, top: number, width: number, color: string): void {
  const count = Math.max(3, Math.round(width / 30));
  const step = width / (count - 0.4);
  ctx.fillStyle = fromLeft(ctx, left, width, light(color, 0.06));
  ctx.fillRect(left, top, width, 20);
  for (let i = 0; i < count; i++) ctx.fillRect(left + i * step, top - 15, step * 0.6, 16);
  filled(ctx, rect(left, top + 20, width, 6), 'rgba(0,0,0,0.35)');
}

export function wall(ctx: Ctx, left: number, top: number, width: number, base: number, color: string): void {
  filled(ctx, rect(left, top, width, base - top), linear(ctx, 0, top, 0, base, [color, dark(color, 0.45)]));
  const body = rounded(left, top, width, base - top, 0);
  clipped(ctx, body, () => stones(ctx, left, top, width, base - top, 5));
  battlements(ctx, left, top, width, color);
}

function window(ctx: Ctx, x: number, y: number): void {
  const slit = new Path2D(
    `M${x - 6} ${y + 30}V${y + 6}Q${x - 6} ${y - 4} ${x} ${y - 6}Q${x + 6} ${y - 4} ${x + 6} ${y + 6}V${y + 30}z`,
  );
  lined(ctx, slit, 'rgba(0,0,0,0.45)', 5);
  ctx.fillStyle = linear(ctx, 0, y - 6, 0, y + 30, ['#fff0b0', '#ffb03a']);
  shadowed(ctx, '#ffb03a', 12, 0, () => ctx.fill(slit));
}

/** A round tower with a pointed roof; `x` is its middle. */
export function tower(
  ctx: Ctx,
  x: number,
  top: number,
  width: number,
  base: number,
  { stone, roofs }: Pick<CastleLook, 'stone' | 'roofs'>,
): void {
  const left = x - width / 2;
  filled(ctx, rect(left, top, width, base - top), fromLeft(ctx, left, width, stone));
  clipped(ctx, rounded(left, top, width, base - top, 0), () => stones(ctx, left, top, width, base - top, x));
  const rim = width * 0.1;
  battlements(ctx, left - rim, top, width + 2 * rim, stone);
  const peak = top - width * 1.05;
  const roof = `M${x} ${peak}Q${x + width * 0.2} ${top - 40} ${x + width * 0.48} ${top - 12}Q${x} ${top + 2} ${x - width * 0.48} ${top - 12}Q${x - width * 0.2} ${top - 40} ${x} ${peak}z`;
  filled(ctx, roof, fromLeft(ctx, left, width, roofs));
  for (const y of [0.2, 0.52]) window(ctx, x, top + 34 + (base - top) * y);
}

/** A striped tent of the camp before the walls. */
function tent(ctx: Ctx, x: number, base: number, size: number, color: string): void {
  const [half, eaves, peak] = [size / 2, base - size * 0.5, base - size * 1.05];
  const body = polygon([x - half * 0.86, eaves], [x + half * 0.86, eaves], [x + half, base], [x - half, base]);
  const roof = new Path2D(
    `M${x} ${peak}Q${x + half * 0.25} ${eaves - 12} ${x + half * 1.08} ${eaves + 6}H${x - half * 1.08}Q${x - half * 0.25} ${eaves - 12} ${x} ${peak}z`,
  );
  for (const shape of [body, roof]) {
    filled(ctx, shape, fromLeft(ctx, x - half, size, '#e8d8b8'));
    clipped(ctx, shape, () => {
      ctx.fillStyle = fromLeft(ctx, x - half, size, color);
      for (let i = -2; i <= 2; i += 2) {
        ctx.fill(polygon([x, peak], [x + (i - 0.5) * half * 0.42, base], [x + (i + 0.5) * half * 0.42, base]));
      }
    });
  }
  filled(ctx, `M${x} ${eaves + 8}L${x + size * 0.13} ${base}H${x - size * 0.13}z`, '#1a0c18');
  filled(ctx, rect(x - half * 0.9, eaves + 5, size * 0.9, 5), 'rgba(0,0,0,0.3)');
}

/** The camp before a castle. The reels hide the middle, so the towers and the tents stand at the sides. */
export const castle =
  (look: CastleLook): Draw =>
  (ctx, w, h) => {
    const base = 616;
    wash(ctx, w, h, look.sky);
    stars(ctx, w, 260, 70, 4);
    lightAt(ctx, w / 2, 400, 900, 380, look.glow, 0.7);
    for (const [y, height, share] of [
      [430, 120, 0.62],
      [500, 90, 0.35],
    ] as const) {
      ctx.fillStyle = mix(look.ground, look.glow, share);
      ctx.beginPath();
      ctx.moveTo(0, h);
      for (let x = 0; x <= w; x += 20) {
        ctx.lineTo(x, y - height * Math.abs(Math.sin(x / 170 + share * 9)) * (0.6 + 0.4 * Math.sin(x / 61)));
      }
      ctx.lineTo(w, h);
      ctx.fill();
    }
    wall(ctx, -10, 400, w + 20, base, mix(look.stone, look.ground, 0.25));
    tower(ctx, 84, 262, 118, base, look);
    tower(ctx, 1206, 232, 112, base, look);
    ctx.fillStyle = linear(ctx, 0, 560, 0, base, [light(look.ground, 0.12), dark(look.ground, 0.5)]);
    ctx.fill(new Path2D(`M-10 580Q${w * 0.1} 552 ${w * 0.25} 588H${w * 0.75}Q${w * 0.9} 552 ${w + 10} 580V${h}H-10z`));
    tent(ctx, 158, 612, 104, '#b81c2c');
    tent(ctx, 1128, 612, 100, '#2456b0');
    vignette(ctx, w, h, 0.4);
  };

/** An iron lantern with a candle. */
export const ironLantern: Draw = (ctx, w, h) => {
  const iron = linear(ctx, w * 0.2, 0, w * 0.8, 0, ['#9aa2b8', [0.4, '#4a5068'], '#1c1f30']);
  const glass = rounded(w * 0.27, h * 0.3, w * 0.46, h * 0.46, 8);
  filled(ctx, glass, radial(ctx, w / 2, h * 0.56, 2, w * 0.36, ['#fffbe0', [0.35, '#ffd25a'], '#c8641a']));
  ctx.strokeStyle = iron;
  ctx.lineWidth = 5;
  ctx.stroke(glass);
  ctx.stroke(new Path2D(`M${w / 2} ${h * 0.3}V${h * 0.76}`));
  ctx.stroke(circle(w / 2, h * 0.07, 7));
  ctx.fillStyle = iron;
  ctx.fill(new Path2D(`M${w * 0.42} ${h * 0.12}H${w * 0.58}L${w * 0.8} ${h * 0.31}H${w * 0.2}z`));
  ctx.fill(rounded(w * 0.22, h * 0.75, w * 0.56, h * 0.08, 4));
  filled(ctx, oval(w / 2, h * 0.86, 7, 5), linear(ctx, 0, h * 0.83, 0, h * 0.9, GOLD));
};
