import type { CanvasGradient } from '@napi-rs/canvas';
import type { Ctx } from '../frames.ts';
import { clear } from './color.ts';
import { circle, oval, Path2D } from './shapes.ts';

/** Colours in equal steps, or with their places from 0 to 1. */
export type Stops = readonly (string | readonly [number, string])[];

/** Metal seen from the front: light sky, body, ground, and a last gleam from below. */
export const GOLD: Stops = ['#fffbe0', '#ffe27a', [0.45, '#f2a91c'], [0.62, '#b96a08'], '#ffdf7e'];
export const SILVER: Stops = ['#ffffff', '#dfe6f5', [0.45, '#a4aec8'], [0.62, '#69738f'], '#e6ecfa'];
export const BRONZE: Stops = ['#fff0dc', '#f0b27a', [0.45, '#c9773a'], [0.62, '#7c3f16'], '#f5c193'];

function fill(gradient: CanvasGradient, stops: Stops): CanvasGradient {
  stops.forEach((stop, i) => {
    if (typeof stop === 'string') gradient.addColorStop(stops.length > 1 ? i / (stops.length - 1) : 0, stop);
    else gradient.addColorStop(stop[0], stop[1]);
  });
  return gradient;
}

export function linear(ctx: Ctx, x0: number, y0: number, x1: number, y1: number, stops: Stops): CanvasGradient {
  return fill(ctx.createLinearGradient(x0, y0, x1, y1), stops);
}

/** From `inner` to `outer` around one middle; the light may stand off the middle. */
export function radial(
  ctx: Ctx,
  x: number,
  y: number,
  inner: number,
  outer: number,
  stops: Stops,
  lightX = x,
  lightY = y,
): CanvasGradient {
  return fill(ctx.createRadialGradient(lightX, lightY, inner, x, y, outer), stops);
}

const pathOf = (shape: Path2D | string): Path2D => (typeof shape === 'string' ? new Path2D(shape) : shape);

/** Fills a shape, which may be given as an SVG path. */
export function filled(ctx: Ctx, shape: Path2D | string, style: Ctx['fillStyle']): void {
  ctx.fillStyle = style;
  ctx.fill(pathOf(shape));
}

/** Draws the line of a shape, which may be given as an SVG path; with a `dash`, in strokes and gaps of these lengths. */
export function lined(
  ctx: Ctx,
  shape: Path2D | string,
  style: Ctx['strokeStyle'],
  width: number,
  dash?: number[],
): void {
  ctx.strokeStyle = style;
  ctx.lineWidth = width;
  if (dash) ctx.setLineDash(dash);
  ctx.stroke(pathOf(shape));
  if (dash) ctx.setLineDash([]);
}

/** Draws lines of a shape one over the other, the widest first. */
export function striped(
  ctx: Ctx,
  shape: Path2D | string,
  ...lines: [width: number, style: Ctx['strokeStyle']][]
): void {
  for (const [width, style] of lines) lined(ctx, shape, style, width);
}

/** Where a part stands, how far it is turned, and how it is stretched; -1 mirrors. */
export type Pose = readonly [x: number, y: number, angle?: number, stretchX?: number, stretchY?: number];

/** Paints with an origin of its own. What `paint` sets on the context doesn't outlast it. */
export function moved(ctx: Ctx, [x, y, angle = 0, stretchX = 1, stretchY = stretchX]: Pose, paint: () => void): void {
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(angle);
  ctx.scale(stretchX, stretchY);
  paint();
  ctx.restore();
}

/** Paints with a soft shadow under everything that `paint` fills. */
export function shadowed(ctx: Ctx, color: string, blur: number, dy: number, paint: () => void): void {
  ctx.save();
  ctx.shadowColor = color;
  ctx.shadowBlur = blur;
  ctx.shadowOffsetY = dy;
  paint();
  ctx.restore();
}

export function clipped(ctx: Ctx, shape: Path2D | string, paint: () => void): void {
  ctx.save();
  ctx.clip(pathOf(shape));
  paint();
  ctx.restore();
}

/** The light upper half of something smooth. */
export function gloss(ctx: Ctx, shape: Path2D, w: number, h: number, strength = 0.45): void {
  clipped(ctx, shape, () => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, h * 0.55, [
      clear('#ffffff', strength),
      [0.8, clear('#ffffff', strength * 0.25)],
      clear('#ffffff', 0),
    ]);
    ctx.fill(oval(w / 2, h * 0.05, w * 0.62, h * 0.47));
  });
}

/** A small bright reflection. */
export function gleam(ctx: Ctx, x: number, y: number, rx: number, ry: number, angle = 0, strength = 0.85): void {
  const light = [clear('#ffffff', strength), [0.5, clear('#ffffff', strength * 0.7)], clear('#ffffff', 0)] as const;
  moved(ctx, [x, y, angle, 1, ry / rx], () => filled(ctx, circle(0, 0, rx), radial(ctx, 0, 0, 0, rx, light)));
}

/** A shadow that falls from the edge into the shape. */
export function innerShadow(ctx: Ctx, shape: Path2D | string, color: string, blur: number, dy = 0): void {
  clipped(ctx, shape, () => {
    ctx.shadowColor = color;
    ctx.shadowBlur = blur;
    ctx.shadowOffsetY = dy;
    lined(ctx, shape, color, 2);
  });
}
