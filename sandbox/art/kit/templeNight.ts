import type { Ctx, Draw } from '../frames.ts';
import { clear, colorOf } from './color.ts';
import type { Color } from './color.ts';
import { chance } from './noise.ts';
import { clipped, linear, moved, radial } from './paint.ts';
import type { Stops } from './paint.ts';
import { bokeh, lightAt, stars, wash } from './scenery.ts';
import { circle, oval, rect } from './shapes.ts';

/** A temple tower like a lotus bud, in steps, on its foot (x, y). */
function tower(ctx: Ctx, x: number, y: number, width: number, height: number): void {
  ctx.beginPath();
  ctx.moveTo(x - width / 2, y);
  const steps = 7;
  for (let i = 0; i < steps; i++) {
    const share = i / steps;
    const half = (width / 2) * Math.cos((share * Math.PI) / 2) ** 0.75;
    ctx.lineTo(x - half, y - height * (0.28 + share * 0.66));
    ctx.lineTo(x - half * 0.9, y - height * (0.28 + (share + 0.8 / steps) * 0.66));
  }
  ctx.lineTo(x, y - height);
  for (let i = steps - 1; i >= 0; i--) {
    const share = i / steps;
    const half = (width / 2) * Math.cos((share * Math.PI) / 2) ** 0.75;
    ctx.lineTo(x + half * 0.9, y - height * (0.28 + (share + 0.8 / steps) * 0.66));
    ctx.lineTo(x + half, y - height * (0.28 + share * 0.66));
  }
  ctx.lineTo(x + width / 2, y);
  ctx.fill();
}

function temple(ctx: Ctx, x: number, y: number, size: number, fill: string, window: string): void {
  ctx.fillStyle = fill;
  for (const [dx, width, height] of [
    [-0.78, 0.2, 0.5],
    [0.78, 0.2, 0.5],
    [-0.4, 0.25, 0.72],
    [0.4, 0.25, 0.72],
    [0, 0.32, 1],
  ] as const)
    tower(ctx, x + dx * size, y, width * size, height * size);
  ctx.fillRect(x - size * 1.15, y - size * 0.2, size * 2.3, size * 0.2);
  ctx.fillRect(x - size * 1.3, y - size * 0.1, size * 2.6, size * 0.1);
  ctx.fillStyle = window;
  for (let i = -9; i <= 9; i++) {
    if (i === 0) continue;
    const wx = x + i * size * 0.12;
    ctx.beginPath();
    ctx.roundRect(wx - size * 0.016, y - size * 0.165, size * 0.032, size * 0.06, [size * 0.016, size * 0.016, 0, 0]);
    ctx.fill();
  }
  ctx.beginPath();
  ctx.roundRect(x - size * 0.045, y - size * 0.24, size * 0.09, size * 0.16, [size * 0.045, size * 0.045, 0, 0]);
  ctx.fill();
}

function palm(ctx: Ctx, x: number, y: number, size: number, lean: number): void {
  ctx.strokeStyle = ctx.fillStyle;
  ctx.lineWidth = size * 0.035;
  ctx.lineCap = 'round';
  ctx.beginPath();
  ctx.moveTo(x, y);
  const [tx, ty] = [x + lean * size * 0.25, y - size * 0.78];
  ctx.quadraticCurveTo(x + lean * size * 0.02, y - size * 0.4, tx, ty);
  ctx.stroke();
  for (let i = 0; i < 9; i++) {
    const angle = -Math.PI * 1.08 + (i / 8) * Math.PI * 1.16;
    const [ex, ey] = [tx + Math.cos(angle) * size * 0.34, ty + Math.sin(angle) * size * 0.2 + size * 0.1];
    const [mx, my] = [tx + Math.cos(angle) * size * 0.2, ty + Math.sin(angle) * size * 0.26 - size * 0.05];
    ctx.beginPath();
    ctx.moveTo(tx, ty);
    ctx.quadraticCurveTo(mx, my, ex, ey);
    ctx.quadraticCurveTo(mx, my + size * 0.07, tx, ty);
    ctx.fill();
  }
}

export interface TempleLook {
  sky?: Stops;
  glow?: Color;
  /** Where the temple stands, from 0 (left) to 1. */
  at?: number;
}

/** A temple over the water under a large moon: the family's own place. */
export function templeNight(look: TempleLook = {}): Draw {
  return (ctx, w, h) => {
    const glow = colorOf(look.glow ?? '#ff9a4a');
    const line = h * 0.72;
    const x = w * (look.at ?? 0.5);
    wash(
      ctx,
      w,
      h,
      look.sky ?? ['#0a0730', '#1e1062', [0.42, '#4a1c94'], [0.58, '#a2338f'], [0.7, '#f0795f'], '#30105a'],
    );
    stars(ctx, w, line * 0.7, 150, 11);
    const moon = h * 0.27;
    lightAt(ctx, x, line * 0.56, moon * 2.9, moon * 2.3, '#ffe2a8', 0.55);
    ctx.fillStyle = radial(
      ctx,
      x,
      line * 0.56,
      0,
      moon,
      ['#fffdf0', [0.6, '#ffeec2'], '#ffc987'],
      x - moon * 0.2,
      line * 0.5,
    );
    ctx.fill(circle(x, line * 0.56, moon));
    ctx.fillStyle = 'rgba(240,170,110,0.25)';
    for (const [dx, dy, r] of [
      [-0.4, -0.3, 0.16],
      [0.3, -0.45, 0.11],
      [0.45, 0.1, 0.2],
      [-0.1, 0.15, 0.1],
      [-0.5, 0.3, 0.12],
    ] as const)
      ctx.fill(circle(x + dx * moon, line * 0.56 + dy * moon, r * moon));
    const random = chance(23);
    for (let i = 0; i < 16; i++) {
      const [cx, cy, cw] = [random() * w, line * (0.3 + random() * 0.55), w * (0.08 + random() * 0.16)];
      ctx.fillStyle = linear(ctx, 0, cy - cw * 0.06, 0, cy + cw * 0.06, [
        clear('#ffd3c0', 0.24),
        clear('#8b3aa0', 0.04),
      ]);
      ctx.fill(oval(cx, cy, cw, cw * 0.07));
    }
    // Hills far away, the temple, then trees.
    ctx.fillStyle = 'rgba(74,26,110,0.75)';
    ctx.beginPath();
    ctx.moveTo(0, line);
    for (let i = 0; i <= 40; i++)
      ctx.lineTo((i / 40) * w, line - h * (0.07 + 0.035 * Math.sin(i * 0.7) + 0.03 * Math.sin(i * 0.31 + 2)));
    ctx.lineTo(w, line);
    ctx.fill();
    lightAt(ctx, x, line, w * 0.5, h * 0.2, glow, 0.6);
    temple(ctx, x, line, h * 0.45, '#230b4a', '#ffc861');
    ctx.fillStyle = '#170636';
    for (const [px, size, lean] of [
      [0.04, 0.42, 1],
      [0.12, 0.3, -0.6],
      [0.19, 0.22, 0.8],
      [0.96, 0.44, -1],
      [0.88, 0.3, 0.7],
      [0.81, 0.21, -0.7],
    ] as const)
      palm(ctx, w * px, line + 3, h * size, lean);
    ctx.fillRect(0, line - h * 0.012, w, h * 0.02);
    // The water mirrors all of it.
    clipped(ctx, rect(0, line, w, h - line), () => {
      wash(ctx, w, h, ['#2a0d55', [line / h, '#7c2c82'], [line / h + 0.08, '#43196f'], '#0d0630']);
      lightAt(ctx, x, line, w * 0.32, (h - line) * 1.1, '#ffd08a', 0.75);
      moved(ctx, [0, line * 2, 0, 1, -1], () => {
        ctx.globalAlpha = 0.45;
        temple(ctx, x, line, h * 0.45, '#230b4a', '#ffc861');
      });
      for (let i = 0; i < 120; i++) {
        const depth = random();
        const y = line + depth ** 1.5 * (h - line);
        const near = Math.abs(random() + random() - 1);
        ctx.fillStyle = clear(random() > 0.4 ? '#ffdca0' : '#d98bff', (0.5 - near * 0.42) * 0.8);
        ctx.fill(
          oval(x + (random() > 0.5 ? 1 : -1) * near * w * 0.55, y, w * (0.01 + depth * 0.04), 0.8 + depth * 1.8),
        );
      }
    });
    bokeh(ctx, w, h, ['#ffd66b', '#ff8ad4', '#b58bff'], 60, 5, 0.35, 1);
  };
}
