import type { Ctx } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import type { FishLook, Tail } from './fish.ts';
import { Path2D, clipped, linear } from './paint.ts';

export const BODY = 0.76;

/** Places along a body that bends as it swims; `u` runs from the nose (0) to the end of the tail (1). */
export interface Spine {
  x: (u: number) => number;
  y: (u: number) => number;
  half: (u: number) => number;
  length: number;
  /** The room above and below the middle. */
  room: number;
  tallest: number;
}

export function spine(look: FishLook, phase: number, w: number, h: number): Spine {
  const nose = look.extras?.some((extra) => extra === 'sword' || extra === 'saw') ? 0.2 : 0.045;
  const length = w * (0.95 - nose);
  const room = look.dorsal === 'sail' || look.tail === 'veil' ? 0.31 : 0.39;
  const half = Math.min((look.tall * length * BODY) / 2, h * room);
  const peak = look.peak ?? 0.38;
  const blunt = look.blunt ?? 0.2;
  const bend = look.bend ?? 0.05;
  return {
    length,
    room: h * 0.48,
    tallest: half,
    x: (u) => w * (1 - nose) - u * length,
    y: (u) => h * 0.51 + Math.sin(phase * Math.PI * 2 - u * 3.4) * bend * length * (0.12 + u * u),
    half: (u) => {
      const p = u / BODY;
      if (p < peak) return half * (blunt + (1 - blunt) * Math.sin((Math.PI / 2) * (p / peak)) ** 0.85);
      const end = 0.14;
      return half * (end + (1 - end) * Math.max(0, Math.cos((Math.PI / 2) * ((p - peak) / (1 - peak)))) ** 1.25);
    },
  };
}

export function finPaint(
  ctx: Ctx,
  shape: Path2D,
  color: string,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  line: number,
): void {
  ctx.fillStyle = linear(ctx, x0, y0, x1, y1, [dark(color, 0.25), light(color, 0.12), light(color, 0.5)]);
  ctx.fill(shape);
  ctx.strokeStyle = dark(color, 0.55);
  ctx.lineWidth = line;
  ctx.stroke(shape);
}

export function tailFin(ctx: Ctx, s: Spine, look: FishLook, phase: number, color: string, line: number): void {
  const [x, y] = [s.x(BODY - 0.03), s.y(BODY - 0.03)];
  const long = s.length * 0.255;
  const size = Math.min(
    s.length * (look.tail === 'moon' ? 0.25 : look.tail === 'veil' ? 0.29 : 0.2),
    s.room * (look.tail === 'moon' ? 0.8 : 0.74),
  );
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(-Math.sin(phase * Math.PI * 2 - 3.6) * 0.34);
  const flap = 0.9 + 0.1 * Math.cos(phase * Math.PI * 2);
  ctx.scale(1, flap);
  const root = s.half(BODY) * 1.1;
  const outlines: Record<Tail, string> = {
    fork: `M0 ${-root}Q${-long * 0.5} ${-size * 0.4} ${-long} ${-size}Q${-long * 0.8} ${-size * 0.2} ${-long * 0.58} 0Q${-long * 0.8} ${size * 0.2} ${-long} ${size}Q${-long * 0.5} ${size * 0.4} 0 ${root}z`,
    moon: `M0 ${-root}Q${-long * 0.4} ${-size * 0.5} ${-long * 0.95} ${-size * 1.15}Q${-long * 0.62} ${-size * 0.35} ${-long * 0.36} 0Q${-long * 0.62} ${size * 0.35} ${-long * 0.85} ${size * 0.95}Q${-long * 0.4} ${size * 0.45} 0 ${root}z`,
    fan: `M0 ${-root}Q${-long * 0.4} ${-size * 0.9} ${-long} ${-size * 0.95}Q${-long * 0.84} ${-size * 0.4} ${-long * 0.95} 0Q${-long * 0.84} ${size * 0.4} ${-long} ${size * 0.95}Q${-long * 0.4} ${size * 0.9} 0 ${root}z`,
    veil: `M0 ${-root}C${-long * 0.3} ${-size * 1.3} ${-long * 0.8} ${-size * 1.25} ${-long} ${-size * 0.75}Q${-long * 0.72} ${-size * 0.45} ${-long * 0.9} ${-size * 0.05}Q${-long * 0.7} ${size * 0.25} ${-long} ${size * 0.95}C${-long * 0.7} ${size * 1.25} ${-long * 0.3} ${size * 1.1} 0 ${root}z`,
    round: `M0 ${-root}C${-long * 0.4} ${-size} ${-long} ${-size * 0.8} ${-long} 0C${-long} ${size * 0.8} ${-long * 0.4} ${size} 0 ${root}z`,
  };
  const shape = new Path2D(outlines[look.tail ?? 'fork']);
  finPaint(ctx, shape, color, 0, 0, -long, 0, line);
  clipped(ctx, shape, () => {
    ctx.strokeStyle = clear(dark(color, 0.5), 0.4);
    ctx.lineWidth = line * 0.7;
    ctx.beginPath();
    for (let i = -4; i <= 4; i++) {
      ctx.moveTo(0, 0);
      ctx.lineTo(-long, (i / 4) * size * 1.1);
    }
    ctx.stroke();
  });
  ctx.restore();
}

export function backFin(ctx: Ctx, s: Spine, look: FishLook, side: 1 | -1, color: string, line: number): void {
  const kind = look.dorsal ?? 'low';
  if (kind === 'none') return;
  const top = side < 0;
  const [from, to, height] = {
    low: top ? [0.22, 0.64, 0.1] : [0.45, 0.66, 0.08],
    long: top ? [0.16, 0.72, 0.11] : [0.34, 0.72, 0.1],
    sail: top ? [0.16, 0.62, 0.27] : [0.34, 0.64, 0.19],
    shark: top ? [0.26, 0.46, 0.16] : [0.5, 0.6, 0.05],
    spikes: top ? [0.14, 0.66, 0.13] : [0.42, 0.66, 0.1],
  }[kind] as [number, number, number];
  const edge = (u: number): [number, number] => [s.x(u), s.y(u) + side * s.half(u) * 0.9];
  const tall = Math.min(height * s.length, s.tallest * (kind === 'sail' ? 2.6 : 1.1), s.room - s.tallest * 0.98);
  const path = new Path2D();
  const steps = kind === 'spikes' ? 7 : 10;
  path.moveTo(...edge(from));
  for (let i = 1; i <= steps; i++) {
    const p = i / steps;
    const [x, y] = edge(from + (to - from) * p);
    const profile =
      kind === 'shark'
        ? Math.min(1, p * 1.45) * (p < 0.75 ? 1 : 1 - (p - 0.75) * 3.6)
        : Math.sin(Math.min(1, p * 1.25 + 0.12) * Math.PI * 0.72) ** 0.7;
    const rise = side * tall * Math.max(0.02, profile);
    const sweep = s.length * height * (kind === 'shark' ? 0.85 : 0.45) * p;
    if (kind === 'spikes') {
      const [px, py] = edge(from + (to - from) * (p - 0.5 / steps));
      path.lineTo(px - sweep * 0.5, py + rise);
      path.lineTo(x, y + rise * 0.45);
    } else path.lineTo(x - sweep, y + rise);
  }
  path.lineTo(...edge(to));
  path.closePath();
  const [x0, y0] = edge((from + to) / 2);
  finPaint(ctx, path, color, x0, y0, x0, y0 + side * height * s.length, line);
}

export function sideFin(ctx: Ctx, s: Spine, phase: number, color: string, line: number): void {
  const u = 0.27;
  const size = Math.min(s.half(u) * 1.05, s.length * 0.2);
  ctx.save();
  ctx.translate(s.x(u), s.y(u) + s.half(u) * 0.32);
  ctx.rotate(0.5 + Math.sin(phase * Math.PI * 4) * 0.28);
  finPaint(
    ctx,
    new Path2D(
      `M${size * 0.12} ${-size * 0.16}Q${-size * 0.5} ${-size * 0.55} ${-size * 1.15} ${-size * 0.12}Q${-size * 0.95} ${size * 0.38} ${-size * 0.4} ${size * 0.42}Q${size * 0.05} ${size * 0.3} ${size * 0.12} ${-size * 0.16}z`,
    ),
    color,
    0,
    0,
    -size,
    0,
    line,
  );
  ctx.restore();
}
