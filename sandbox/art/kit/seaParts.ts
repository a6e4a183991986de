import type { Ctx, Draw } from '../frames.ts';
import { faded, lay } from './combine.ts';
import { shadowed } from './paint.ts';
import { relief } from './relief.ts';
import type { Relief } from './relief.ts';
import { still } from './still.ts';

export const TURN = Math.PI * 2;

/** A creature that looks to the right, painted on a grid of its own; `phase` runs round from 0 to 1. */
export const grid =
  (width: number, height: number, paint: (ctx: Ctx, phase: number) => void) =>
  (phase = 0): Draw =>
  (ctx, w, h) => {
    const scale = Math.min(w / width, h / height);
    ctx.save();
    ctx.translate((w - width * scale) / 2, (h - height * scale) / 2);
    ctx.scale(scale, scale);
    ctx.lineJoin = ctx.lineCap = 'round';
    paint(ctx, phase);
    ctx.restore();
  };

const SHADOW = 'rgba(0,10,40,0.5)';

/** Paints on a grid and lights it as one round thing, with a soft shadow on what lies under it. */
export function round(
  ctx: Ctx,
  size: readonly [w: number, h: number],
  look: Relief,
  paint: (ctx: Ctx) => void,
  shadow = 3,
): void {
  const lit = relief(look, (own) => {
    own.lineJoin = own.lineCap = 'round';
    paint(own);
  });
  shadowed(ctx, SHADOW, shadow, 0, () => lit(ctx, ...size));
}

/** A part that is painted and lit once, and then laid where each frame wants it: turned by `angle` around (x, y). */
export type Part = (ctx: Ctx, x?: number, y?: number, angle?: number, stretchX?: number, stretchY?: number) => void;

/** `pivot` is the point of the part's own box that comes to lie on (x, y). */
export function part(
  size: readonly [w: number, h: number],
  pivot: readonly [x: number, y: number],
  look: Relief | undefined,
  paint: (ctx: Ctx) => void,
  shadow = 3,
): Part {
  const flat: Draw = (own) => {
    own.lineJoin = own.lineCap = 'round';
    paint(own);
  };
  const lit = look ? relief(look, flat) : faded(1, flat);
  // The shadow is painted with the part, with room for it on all sides.
  const pad = Math.ceil(shadow * 1.4);
  const picture = still((own) => {
    own.translate(pad, pad);
    own.shadowColor = SHADOW;
    own.shadowBlur = shadow;
    lit(own, ...size);
  }, 1.5);
  return (ctx, x = 0, y = 0, angle = 0, stretchX = 1, stretchY = 1) => {
    ctx.save();
    ctx.translate(x, y);
    ctx.rotate(angle);
    const sheet = picture(ctx, size[0] + 2 * pad, size[1] + 2 * pad);
    ctx.scale(stretchX, stretchY);
    lay(ctx, sheet, -pivot[0] - pad, -pivot[1] - pad);
    ctx.restore();
  };
}
