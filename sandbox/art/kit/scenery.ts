/*
 * Paints the layers a backdrop is put together from: a sky, glows, beams, stars and darkened
 * edges. The functions draw straight on the context they get, so the caller decides the depth by
 * the order of its calls. Those with a seed take their numbers from chance(seed) in a fixed order,
 * and one more draw in a loop shifts what follows.
 */
import type { Ctx } from '../frames.ts';
import { clear } from './color.ts';
import { chance } from './noise.ts';
import { filled, linear, moved, radial } from './paint.ts';
import type { Stops } from './paint.ts';
import { circle, rect } from './shapes.ts';

export function wash(ctx: Ctx, w: number, h: number, stops: Stops): void {
  filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, 0, h, stops));
}

export function lightAt(ctx: Ctx, x: number, y: number, rx: number, ry: number, color: string, strength: number): void {
  // The sideways scale turns a circle of radius ry into an ellipse of rx by ry, so ry must not be
  // 0.
  moved(ctx, [x, y, 0, rx / ry, 1], () => {
    ctx.fillStyle = radial(ctx, 0, 0, 0, ry, [
      clear(color, strength),
      [0.45, clear(color, strength * 0.38)],
      clear(color, 0),
    ]);
    ctx.fill(circle(0, 0, ry));
  });
}

/** Out-of-focus lights in the air. */
export function bokeh(
  ctx: Ctx,
  w: number,
  h: number,
  colors: string[],
  count: number,
  seed: number,
  top = 0,
  bottom = 1,
): void {
  const random = chance(seed);
  for (let i = 0; i < count; i++) {
    // The cube keeps most lights small: a draw of 0.5 gives about 0.012 of h, while the largest
    // come near 0.051.
    const r = h * (0.006 + random() ** 3 * 0.045);
    const [x, y] = [random() * w, h * (top + random() * (bottom - top))];
    // The list of colors must not be empty, or the index finds nothing.
    const color = colors[Math.floor(random() * colors.length)]!;
    const strength = 0.1 + random() * 0.3;
    ctx.fillStyle = radial(ctx, x, y, 0, r, [
      clear(color, strength * 0.6),
      [0.8, clear(color, strength)],
      clear(color, 0),
    ]);
    ctx.fill(circle(x, y, r));
  }
}

export function beams(
  ctx: Ctx,
  x: number,
  y: number,
  length: number,
  color: string,
  strength: number,
  count: number,
  spread: number,
): void {
  for (let i = 0; i < count; i++) {
    const angle = Math.PI / 2 + (i - (count - 1) / 2) * spread;
    // Half the width of a beam. Both halves take 0.64 of the spacing, and the rest stays dark.
    const wide = spread * 0.32;
    ctx.fillStyle = radial(ctx, x, y, 0, length, [
      clear(color, strength),
      [0.6, clear(color, strength * 0.3)],
      clear(color, 0),
    ]);
    ctx.beginPath();
    ctx.moveTo(x, y);
    ctx.arc(x, y, length, angle - wide, angle + wide);
    ctx.fill();
  }
}

export function stars(ctx: Ctx, w: number, h: number, count: number, seed: number): void {
  const random = chance(seed);
  for (let i = 0; i < count; i++) {
    // The power draws stars towards the top: 0.5 becomes about 0.38 of h.
    const [x, y, r] = [random() * w, random() ** 1.4 * h, 0.5 + random() * 1.3];
    filled(ctx, circle(x, y, r), clear('#ffffff', 0.25 + random() * 0.7));
  }
}

export function vignette(ctx: Ctx, w: number, h: number, strength = 0.5): void {
  ctx.fillStyle = radial(ctx, w / 2, h / 2, Math.min(w, h) * 0.42, Math.hypot(w, h) * 0.56, [
    clear('#05010f', 0),
    clear('#05010f', strength),
  ]);
  ctx.fillRect(0, 0, w, h);
}
