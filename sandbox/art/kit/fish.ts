import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light, mix } from './color.ts';
import type { Spine } from './fishFins.ts';
import { BODY, backFin, finPaint, sideFin, spine, tailFin } from './fishFins.ts';
import { Path2D, circle, clipped, gleam, linear, oval, radial } from './paint.ts';

export type Tail = 'fork' | 'fan' | 'moon' | 'veil' | 'round';
export type Dorsal = 'low' | 'sail' | 'shark' | 'spikes' | 'long' | 'none';
export type Extra = 'sword' | 'saw' | 'lantern' | 'whiskers' | 'teeth' | 'crown' | 'glow' | 'lips';

export interface FishLook {
  /** Body height as a share of the body's length. */
  tall: number;
  color: string;
  belly?: string;
  fins?: string;
  tail?: Tail;
  dorsal?: Dorsal;
  /** Where the body is highest, from the nose (0) to the tail (1). */
  peak?: number;
  /** How blunt the nose is. */
  blunt?: number;
  bands?: [color: string, count: number, width?: number];
  spots?: [color: string, count: number];
  line?: string;
  mask?: string;
  eye?: number;
  extras?: Extra[];
  /** Smooth skin with gill slits instead of scales. */
  sleek?: boolean;
  /** How far the body bends while swimming. */
  bend?: number;
}

function bodyShape(s: Spine): Path2D {
  const path = new Path2D();
  const steps = 22;
  const at = (i: number): number => (i / steps) * BODY;
  const bulge = s.half(0) * 0.9;
  path.moveTo(s.x(0), s.y(0) - s.half(0));
  for (let i = 1; i <= steps; i++) path.lineTo(s.x(at(i)), s.y(at(i)) - s.half(at(i)));
  for (let i = steps; i >= 0; i--) path.lineTo(s.x(at(i)), s.y(at(i)) + s.half(at(i)));
  path.quadraticCurveTo(s.x(0) + bulge, s.y(0), s.x(0), s.y(0) - s.half(0));
  path.closePath();
  return path;
}

function markings(ctx: Ctx, s: Spine, look: FishLook): void {
  if (look.bands) {
    const [color, count, width = 0.055] = look.bands;
    for (let i = 0; i < count; i++) {
      const u = 0.17 + (i / Math.max(1, count - 1)) * (BODY - 0.28);
      const [x, y, half, wide] = [s.x(u), s.y(u), s.half(u) + 2, width * s.length];
      ctx.fillStyle = color;
      ctx.fill(
        new Path2D(
          `M${x - wide / 2} ${y - half}Q${x + wide * 0.4} ${y} ${x - wide / 2} ${y + half}H${x + wide / 2}Q${x + wide * 1.4} ${y} ${x + wide / 2} ${y - half}z`,
        ),
      );
    }
  }
  if (look.spots) {
    const [color, count] = look.spots;
    for (let i = 0; i < count; i++) {
      const u = 0.2 + ((i * 0.7549) % 1) * (BODY - 0.26);
      const across = (((i * 0.5698) % 1) - 0.6) * 1.3;
      const r = s.length * (0.014 + ((i * 0.29) % 1) * 0.016);
      ctx.fillStyle = color;
      ctx.fill(oval(s.x(u), s.y(u) + across * s.half(u), r * 1.25, r));
    }
  }
  if (look.line) {
    ctx.strokeStyle = look.line;
    ctx.lineWidth = s.length * 0.045;
    ctx.beginPath();
    for (let i = 0; i <= 16; i++)
      ctx.lineTo(s.x((i / 16) * BODY), s.y((i / 16) * BODY) - s.half((i / 16) * BODY) * 0.12);
    ctx.stroke();
  }
  if (look.mask) {
    ctx.fillStyle = look.mask;
    ctx.fill(oval(s.x(0.02), s.y(0.02), s.length * 0.17, s.half(0.25) * 1.2));
  }
}

function scales(ctx: Ctx, s: Spine): void {
  const step = s.length * 0.042;
  ctx.strokeStyle = 'rgba(255,255,255,0.17)';
  ctx.lineWidth = Math.max(0.6, step * 0.13);
  ctx.beginPath();
  for (let u = 0.26, row = 0; u < BODY; u += 0.036, row++) {
    const half = s.half(u);
    for (let y = -half + (row % 2 ? step / 2 : 0); y < half; y += step) {
      ctx.moveTo(s.x(u), s.y(u) + y);
      ctx.arc(s.x(u) + step * 0.1, s.y(u) + y + step / 2, step / 2, -Math.PI / 2, Math.PI / 2, true);
    }
  }
  ctx.stroke();
}

function face(ctx: Ctx, s: Spine, look: FishLook, line: number): void {
  const u = look.sleek ? 0.15 : 0.115;
  const r = (look.eye ?? 1) * Math.min(s.half(0.15) * 0.36, s.length * 0.055);
  const [x, y] = [s.x(u), s.y(u) - s.half(u) * 0.24];
  ctx.fillStyle = dark(look.color, 0.6);
  ctx.fill(circle(x, y, r * 1.16));
  ctx.fillStyle = radial(ctx, x, y, 0, r, ['#ffffff', '#f3f6ff', '#c4cde0']);
  ctx.fill(circle(x, y, r));
  ctx.fillStyle = '#120c22';
  ctx.fill(circle(x + r * 0.18, y, r * 0.58));
  ctx.fillStyle = '#ffffff';
  ctx.fill(circle(x + r * 0.02, y - r * 0.26, r * 0.24));
  ctx.strokeStyle = dark(look.color, 0.65);
  ctx.lineWidth = line;
  ctx.lineCap = 'round';
  const [mx, my] = [s.x(-0.005), s.y(0) + s.half(0) * 0.42];
  if (look.extras?.includes('teeth')) {
    const wide = s.length * 0.13;
    const jaw = new Path2D(
      `M${mx + 2} ${my - wide * 0.12}Q${mx - wide * 0.5} ${my + wide * 0.05} ${mx - wide} ${my - wide * 0.05}Q${mx - wide * 0.5} ${my + wide * 0.55} ${mx} ${my + wide * 0.25}z`,
    );
    ctx.fillStyle = '#5a0d1e';
    ctx.fill(jaw);
    clipped(ctx, jaw, () => {
      ctx.fillStyle = '#ffffff';
      for (let i = 0; i < 6; i++) {
        const tx = mx - wide * (i / 6);
        ctx.fill(
          new Path2D(
            `M${tx + 1} ${my - wide * 0.2}h${-wide * 0.17}l${wide * 0.085} ${wide * 0.34}zM${tx - wide * 0.05} ${my + wide * 0.55}h${-wide * 0.17}l${wide * 0.085} ${-wide * 0.3}z`,
          ),
        );
      }
    });
    ctx.stroke(jaw);
  } else if (look.extras?.includes('lips')) {
    ctx.fillStyle = '#ff5a7a';
    for (const dy of [-1, 1]) {
      const lip = oval(
        s.x(-0.022),
        s.y(0) + dy * s.length * 0.016 + s.half(0) * 0.15,
        s.length * 0.032,
        s.length * 0.022,
        dy * 0.35,
      );
      ctx.fill(lip);
      ctx.stroke(lip);
    }
  } else {
    ctx.beginPath();
    ctx.moveTo(mx, my);
    ctx.quadraticCurveTo(mx - s.length * 0.03, my + s.half(0) * 0.2, mx - s.length * 0.065, my - s.half(0) * 0.05);
    ctx.stroke();
  }
  ctx.strokeStyle = clear(dark(look.color, 0.6), 0.5);
  ctx.beginPath();
  if (look.sleek) {
    for (let i = 0; i < 4; i++) {
      const gx = s.x(0.235 + i * 0.018);
      ctx.moveTo(gx, s.y(0.25) - s.half(0.25) * 0.3);
      ctx.quadraticCurveTo(gx - s.length * 0.01, s.y(0.25), gx, s.y(0.25) + s.half(0.25) * 0.32);
    }
    ctx.stroke();
    return;
  }
  ctx.arc(s.x(0.2) + s.half(0.2) * 0.35, s.y(0.2), s.half(0.2) * 0.62, Math.PI * 0.68, Math.PI * 1.32);
  ctx.stroke();
}

function extrasBehind(ctx: Ctx, s: Spine, look: FishLook, line: number): void {
  const [x, y] = [s.x(0), s.y(0)];
  if (look.extras?.includes('sword')) {
    finPaint(
      ctx,
      new Path2D(
        `M${x - 4} ${y - s.half(0) * 0.9}Q${x + s.length * 0.1} ${y - s.half(0) * 0.3} ${x + s.length * 0.25} ${y}Q${x + s.length * 0.1} ${y + s.half(0) * 0.25} ${x - 4} ${y + s.half(0) * 0.5}z`,
      ),
      mix(look.color, '#dfe9ff', 0.45),
      x,
      y,
      x + s.length * 0.25,
      y,
      line,
    );
  }
  if (look.extras?.includes('saw')) {
    const [long, wide] = [s.length * 0.25, s.half(0) * 0.5];
    let path = `M${x - 4} ${y - wide}`;
    for (let i = 0; i < 8; i++)
      path += `L${x + (long * (i + 0.5)) / 8} ${y - wide * 1.9}L${x + (long * (i + 1)) / 8} ${y - wide * 0.8}`;
    path += `L${x + long} ${y + wide * 0.8}`;
    for (let i = 7; i >= 0; i--)
      path += `L${x + (long * (i + 0.5)) / 8} ${y + wide * 1.9}L${x + (long * i) / 8} ${y + wide * 0.8}`;
    finPaint(ctx, new Path2D(`${path}z`), '#cfd8e6', x, y, x + long, y, line);
  }
  if (look.extras?.includes('lantern')) {
    const [lx, ly] = [s.x(0.07), s.y(0.1) - s.room * 0.74];
    ctx.strokeStyle = dark(look.color, 0.45);
    ctx.lineWidth = line * 1.8;
    ctx.beginPath();
    ctx.moveTo(s.x(0.26), s.y(0.26) - s.half(0.26) * 0.8);
    ctx.quadraticCurveTo(s.x(0.2), ly - s.room * 0.12, lx, ly);
    ctx.stroke();
    const r = s.length * 0.11;
    ctx.fillStyle = radial(ctx, lx, ly, 0, r, [
      '#ffffff',
      [0.25, '#f6ff9a'],
      [0.5, 'rgba(180,255,90,0.4)'],
      'rgba(120,255,90,0)',
    ]);
    ctx.fill(circle(lx, ly, r));
  }
}

function extrasInFront(ctx: Ctx, s: Spine, look: FishLook, phase: number, line: number): void {
  if (look.extras?.includes('whiskers')) {
    ctx.strokeStyle = dark(look.fins ?? look.color, 0.2);
    ctx.lineWidth = line * 1.6;
    for (const lean of [0.6, 1.1]) {
      ctx.beginPath();
      ctx.moveTo(s.x(0.02), s.y(0) + s.half(0) * 0.5);
      const sway = Math.sin(phase * Math.PI * 2 + lean) * s.length * 0.02;
      ctx.quadraticCurveTo(
        s.x(-0.01),
        s.y(0) + s.half(0.3) * 0.9,
        s.x(0.07 * lean) + sway,
        s.y(0) + s.half(0.3) * (0.9 + lean * 0.35),
      );
      ctx.stroke();
    }
  }
  if (look.extras?.includes('crown')) {
    const size = s.half(0.25) * 0.95;
    ctx.save();
    ctx.translate(s.x(0.2), s.y(0.2) - s.half(0.2) * 0.86);
    ctx.rotate(0.16);
    const shape = new Path2D(
      `M${-size * 0.5} 0L${-size * 0.6} ${-size * 0.66}L${-size * 0.22} ${-size * 0.34}L0 ${-size * 0.85}L${size * 0.22} ${-size * 0.34}L${size * 0.6} ${-size * 0.66}L${size * 0.5} 0z`,
    );
    ctx.fillStyle = linear(ctx, 0, -size, 0, 0, ['#fffbd0', '#ffd23f', '#c97c0a']);
    ctx.fill(shape);
    ctx.strokeStyle = '#6b3402';
    ctx.lineWidth = line;
    ctx.stroke(shape);
    ctx.restore();
  }
}

/** A swimming fish that looks to the right; `phase` runs round from 0 to 1. */
export function paintFish(look: FishLook, phase = 0): Draw {
  return (ctx, w, h) => {
    const s = spine(look, phase, w, h);
    const line = Math.max(0.9, s.length * 0.009);
    const fins = look.fins ?? look.color;
    ctx.lineJoin = 'round';
    if (look.extras?.includes('glow')) {
      ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, h / 2, [clear(light(look.color, 0.4), 0.55), clear(look.color, 0)]);
      ctx.fill(oval(w / 2, h / 2, w / 2, h / 2));
    }
    tailFin(ctx, s, look, phase, fins, line);
    backFin(ctx, s, look, -1, fins, line);
    backFin(ctx, s, look, 1, fins, line);
    extrasBehind(ctx, s, look, line);
    const shape = bodyShape(s);
    const half = s.half((look.peak ?? 0.38) * BODY);
    const middle = h * 0.51;
    const belly = look.belly ?? light(look.color, 0.62);
    ctx.fillStyle = linear(ctx, 0, middle - half, 0, middle + half, [
      dark(look.color, 0.32),
      [0.28, look.color],
      [0.6, light(look.color, 0.22)],
      [0.82, belly],
      dark(belly, 0.14),
    ]);
    ctx.fill(shape);
    clipped(ctx, shape, () => {
      if (look.sleek) {
        ctx.fillStyle = linear(ctx, 0, middle, 0, middle + half, [belly, dark(belly, 0.12)]);
        ctx.fill(
          new Path2D(
            `M${w} ${middle + half * 0.1}Q${s.x(0.3)} ${middle + half * 0.36} ${s.x(BODY)} ${s.y(BODY)}L${s.x(BODY)} ${h}H${w}z`,
          ),
        );
      }
      markings(ctx, s, look);
      if (!look.sleek) scales(ctx, s);
      ctx.fillStyle = linear(ctx, 0, middle - half, 0, middle + half, [
        clear('#ffffff', 0.05),
        [0.16, clear('#ffffff', 0.45)],
        [0.34, clear('#ffffff', 0)],
        [0.8, clear('#000000', 0)],
        clear('#000030', 0.28),
      ]);
      ctx.fillRect(0, 0, w, h);
    });
    ctx.strokeStyle = dark(look.color, 0.6);
    ctx.lineWidth = line * 1.25;
    ctx.stroke(shape);
    face(ctx, s, look, line * 1.2);
    sideFin(ctx, s, phase, fins, line);
    extrasInFront(ctx, s, look, phase, line);
    gleam(ctx, s.x(0.3), s.y(0.3) - s.half(0.3) * 0.6, s.length * 0.09, s.half(0.3) * 0.1, 0.05, 0.7);
  };
}
