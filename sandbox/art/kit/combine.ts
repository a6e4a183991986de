import type { Canvas } from '@napi-rs/canvas';
import type { Ctx, Draw } from '../frames.ts';
import { surface } from '../surface.ts';
import { filled, moved, shadowed } from './paint.ts';
import { rect } from './shapes.ts';

export const nothing: Draw = () => {};

/** Recipes painted one over the other. */
export function layers(...draws: Draw[]): Draw {
  return (ctx, w, h) => {
    for (const draw of draws) draw(ctx, w, h);
  };
}

function boxed(ctx: Ctx, x: number, y: number, w: number, h: number, ...draws: Draw[]): void {
  if (w > 0 && h > 0) moved(ctx, [x, y], () => layers(...draws)(ctx, w, h));
}

/** In a part of the box; all four numbers are shares of its size. */
export function within(x: number, y: number, w: number, h: number, ...draws: Draw[]): Draw {
  return (ctx, width, height) => boxed(ctx, x * width, y * height, w * width, h * height, ...draws);
}

/** In a part of the box given in pixels. */
export function placed(x: number, y: number, w: number, h: number, ...draws: Draw[]): Draw {
  return (ctx) => boxed(ctx, x, y, w, h, ...draws);
}

/** With the same margin in pixels on all sides. */
export function inset(margin: number, ...draws: Draw[]): Draw {
  return (ctx, w, h) => boxed(ctx, margin, margin, w - 2 * margin, h - 2 * margin, ...draws);
}

/** In the largest square in the middle, times `scale`. */
export function square(draw: Draw, scale = 1): Draw {
  return (ctx, w, h) => {
    const size = Math.min(w, h) * scale;
    boxed(ctx, (w - size) / 2, (h - size) / 2, size, size, draw);
  };
}

/** Painted on a grid of 100 by 100 in the middle of the box, with round ends and corners. */
export const onGrid = (paint: (ctx: Ctx) => void): Draw =>
  square((ctx, size) => {
    ctx.save();
    ctx.scale(size / 100, size / 100);
    ctx.lineJoin = ctx.lineCap = 'round';
    paint(ctx);
    ctx.restore();
  });

/** Painted at a size of its own, which is then stretched to the box. */
export const scaled =
  (width: number, height: number, ...draws: Draw[]): Draw =>
  (ctx, w, h) =>
    moved(ctx, [0, 0, 0, w / width, h / height], () => layers(...draws)(ctx, width, height));

/** Changed around the middle of the box. */
const aroundMiddle =
  (angle: number, x: number, y: number, draws: readonly Draw[]): Draw =>
  (ctx, w, h) =>
    moved(ctx, [w / 2, h / 2, angle, x, y], () => {
      ctx.translate(-w / 2, -h / 2);
      layers(...draws)(ctx, w, h);
    });

/** Turned around the middle of the box, in radians. */
export const turned = (angle: number, ...draws: Draw[]): Draw => aroundMiddle(angle, 1, 1, draws);

/** Stretched around the middle of the box; -1 mirrors. */
export const stretched = (x: number, y: number, ...draws: Draw[]): Draw =>
  aroundMiddle(0, x || 0.001, y || 0.001, draws);

export const mirrored = (...draws: Draw[]): Draw => stretched(-1, 1, ...draws);

export interface Sheet {
  canvas: Canvas;
  w: number;
  h: number;
}

/** The target's pixels for each pixel of the recipe. */
function resolution(ctx: Ctx): number {
  const { a, b, c, d } = ctx.getTransform();
  return Math.max(Math.hypot(a, b), Math.hypot(c, d));
}

/** Paints on an offscreen canvas at the target's resolution, so that the result can be changed as a whole. */
export function apart(ctx: Ctx, w: number, h: number, draw: Draw, fine = 1): Sheet {
  const scale = Math.max(0.5, Math.min(4, fine * resolution(ctx)));
  const canvas = surface(w * scale, h * scale);
  const own = canvas.getContext('2d');
  own.scale(scale, scale);
  draw(own, w, h);
  return { canvas, w: canvas.width / scale, h: canvas.height / scale };
}

export const lay = (ctx: Ctx, { canvas, w, h }: Sheet, x = 0, y = 0): void => ctx.drawImage(canvas, x, y, w, h);

/** Painted once for each size and then copied: for things that appear many times, such as the coins of a heap. */
export function reused(...draws: Draw[]): Draw {
  const sheets = new Map<string, Sheet>();
  return (ctx, w, h) => {
    const size = Math.ceil(Math.max(w, h));
    // A sheet for an icon would be blurred where the same size is scaled up.
    const key = `${size} ${Math.ceil(2 * Math.log2(resolution(ctx)))}`;
    let sheet = sheets.get(key);
    if (!sheet) sheets.set(key, (sheet = apart(ctx, size, size, layers(...draws))));
    ctx.drawImage(sheet.canvas, 0, 0, w, h);
  };
}

export function faded(opacity: number, ...draws: Draw[]): Draw {
  return (ctx, w, h) => {
    ctx.save();
    ctx.globalAlpha *= opacity;
    lay(ctx, apart(ctx, w, h, layers(...draws)));
    ctx.restore();
  };
}

/** Through a canvas filter, such as "blur(4px)" or "brightness(1.2) saturate(0.5)". */
export function filtered(filter: string, ...draws: Draw[]): Draw {
  return (ctx, w, h) => {
    ctx.save();
    ctx.filter = filter;
    lay(ctx, apart(ctx, w, h, layers(...draws)));
    ctx.restore();
  };
}

/** The look of a switched-off button or a locked icon. */
export const disabled = (draw: Draw): Draw => filtered('saturate(0.45) brightness(0.7)', draw);

/** The shape of a recipe in one colour. */
export function silhouette(color: string, draw: Draw): Draw {
  return (ctx, w, h) => {
    const sheet = apart(ctx, w, h, draw);
    const own = sheet.canvas.getContext('2d');
    own.globalCompositeOperation = 'source-in';
    filled(own, rect(0, 0, w + 1, h + 1), color);
    lay(ctx, sheet);
  };
}

/** A light of one colour around the whole shape. */
export function glowing(color: string, blur: number, draw: Draw, strength = 1): Draw {
  return (ctx, w, h) => {
    const sheet = apart(ctx, w, h, draw);
    shadowed(ctx, color, blur, 0, () => {
      for (let i = 0; i < strength; i++) lay(ctx, sheet);
    });
  };
}

/** A soft shadow under the whole shape. */
export function lifted(draw: Draw, blur = 6, dy = 3, color = 'rgba(0,0,0,0.55)'): Draw {
  return (ctx, w, h) => {
    const sheet = apart(ctx, w, h, draw);
    shadowed(ctx, color, blur, dy, () => lay(ctx, sheet));
  };
}
