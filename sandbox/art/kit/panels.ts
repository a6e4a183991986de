import type { Ctx, Draw } from '../frames.ts';
import { clear, colorOf, dark, light, mix } from './color.ts';
import type { Color } from './color.ts';
import { clipped, filled, GOLD, innerShadow, linear, lined, radial, shadowed, striped } from './paint.ts';
import type { Stops } from './paint.ts';
import { rounded } from './shapes.ts';
import type { Path2D } from './shapes.ts';

export interface PanelLook {
  color?: Color;
  radius?: number;
  /** Metal of the frame; `false` leaves only a thin light line. */
  rim?: Stops | false;
  rimWidth?: number;
  /** 0 to 1. */
  opacity?: number;
  /** A lattice of fine lines, for large faces. */
  lattice?: boolean;
  /** Free room around the panel for its shadow. */
  shadow?: number;
}

/** Fine diamonds over a face, as on the back of a playing card. */
export function latticeOver(ctx: Ctx, shape: Path2D, w: number, h: number, color: string, step = 26): void {
  clipped(ctx, shape, () => {
    ctx.strokeStyle = color;
    ctx.lineWidth = 1;
    ctx.beginPath();
    for (let x = -h; x < w + h; x += step) {
      ctx.moveTo(x, 0);
      ctx.lineTo(x + h, h);
      ctx.moveTo(x, h);
      ctx.lineTo(x + h, 0);
    }
    ctx.stroke();
  });
}

/** A band of metal along the edge of a box, with a dark line on both sides. */
export function rim(
  ctx: Ctx,
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
  width: number,
  metal: Stops,
): void {
  const middle = rounded(x + width / 2, y + width / 2, w - width, h - width, radius - width / 2);
  striped(ctx, middle, [width + 2, 'rgba(25,8,0,0.7)'], [width, linear(ctx, 0, y, 0, y + h, metal)]);
  ctx.strokeStyle = 'rgba(255,255,255,0.65)';
  ctx.lineWidth = Math.max(0.8, width * 0.18);
  ctx.stroke(rounded(x + width * 0.28, y + width * 0.28, w - width * 0.56, h - width * 0.56, radius - width * 0.28));
}

/** The face of windows, boxes and cards. Survives nine-slicing as long as the corners are kept. */
export function panel(look: PanelLook = {}): Draw {
  return (ctx, w, h) => {
    const color = colorOf(look.color ?? 'violet');
    const metal = look.rim ?? GOLD;
    const width = look.rimWidth ?? (metal ? Math.max(2, Math.min(7, Math.min(w, h) * 0.035)) : 1.5);
    const margin = (look.shadow ?? Math.min(8, Math.min(w, h) * 0.04)) + 1;
    const radius = look.radius ?? Math.min(26, Math.min(w, h) * 0.18);
    const [bw, bh] = [w - 2 * margin, h - 2 * margin];
    const shape = rounded(margin, margin, bw, bh, radius);
    ctx.save();
    ctx.globalAlpha = look.opacity ?? 1;
    shadowed(ctx, 'rgba(0,0,0,0.6)', margin * 1.1, margin * 0.35, () => {
      ctx.fillStyle = linear(ctx, 0, margin, 0, h - margin, [
        light(color, 0.1),
        [0.12, color],
        [0.6, dark(color, 0.38)],
        dark(color, 0.55),
      ]);
      ctx.fill(shape);
    });
    clipped(ctx, shape, () => {
      ctx.fillStyle = radial(ctx, w / 2, h * 0.1, 0, Math.max(w, h) * 0.7, [
        clear(light(color, 0.55), 0.4),
        clear(color, 0),
      ]);
      ctx.fillRect(0, 0, w, h);
    });
    if (look.lattice) latticeOver(ctx, shape, w, h, clear('#ffffff', 0.045));
    innerShadow(ctx, shape, 'rgba(0,0,0,0.5)', 12, 3);
    ctx.restore();
    if (metal) rim(ctx, margin, margin, bw, bh, radius, width, metal);
    else {
      ctx.strokeStyle = clear(light(color, 0.6), 0.6 * (look.opacity ?? 1));
      ctx.lineWidth = width;
      ctx.stroke(rounded(margin + width / 2, margin + width / 2, bw - width, bh - width, radius - width / 2));
    }
  };
}

/** A hollow for texts, inputs and amounts. */
export function well(color: Color = 'night', opacity = 0.75, radius?: number): Draw {
  return (ctx, w, h) => {
    const base = colorOf(color);
    const r = radius ?? Math.min(h / 2, 14);
    const shape = rounded(1, 1, w - 2, h - 2, r);
    filled(ctx, shape, linear(ctx, 0, 0, 0, h, [clear(dark(base, 0.45), opacity), clear(light(base, 0.08), opacity)]));
    innerShadow(ctx, shape, 'rgba(0,0,0,0.7)', Math.min(10, h * 0.25), 2);
    lined(ctx, shape, linear(ctx, 0, 0, 0, h, [clear('#000000', 0.4), clear(light(base, 0.7), 0.45)]), 1.5);
  };
}

/** A bar of gold-rimmed glass for amounts and names. */
export function plate(color: Color = 'night', metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    const base = colorOf(color);
    const width = Math.max(1.5, h * 0.06);
    const shape = rounded(2, 2, w - 4, h - 4, h / 2);
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, [mix(base, '#ffffff', 0.06), dark(base, 0.5), mix(base, '#ffffff', 0.16)]);
    ctx.fill(shape);
    innerShadow(ctx, shape, 'rgba(0,0,0,0.8)', h * 0.2, h * 0.08);
    rim(ctx, 2, 2, w - 4, h - 4, h / 2, width, metal);
  };
}

/** A thin line that fades out at both ends. */
export function hairline(color: Color = 'gold'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const across = w >= h;
    ctx.fillStyle = linear(ctx, 0, 0, across ? w : 0, across ? 0 : h, [
      clear(tone, 0),
      clear(light(tone, 0.3), 1),
      clear(tone, 0),
    ]);
    ctx.fillRect(0, 0, w, h);
  };
}
