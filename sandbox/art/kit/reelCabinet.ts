import type { Ctx, Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { clipped, filled, GOLD, innerShadow, linear, shadowed } from './paint.ts';
import { latticeOver, rim } from './panels.ts';
import { rect, rounded } from './shapes.ts';

export interface Cabinet {
  /** Of the wood, and of what is seen behind the symbols. */
  lacquer: Color;
  inside: Color;
  /** The window: where its columns end from the left, and its top and height. */
  borders: readonly number[];
  top: number;
  height: number;
}

const corner = 30;

/** What reels stand in: lacquered wood with a golden edge around a dark window. */
export const cabinet =
  ({ lacquer, ...window }: Cabinet): Draw =>
  (ctx, w, h) => {
    const base = colorOf(lacquer);
    const body = rounded(4, 4, w - 8, h - 10, corner);
    shadowed(ctx, 'rgba(0,0,0,0.75)', 10, 4, () =>
      filled(ctx, body, linear(ctx, 0, 0, 0, h, [light(base, 0.35), base, dark(base, 0.5)])),
    );
    latticeOver(ctx, body, w, h, 'rgba(255,210,120,0.14)', 24);
    rim(ctx, 4, 4, w - 8, h - 10, corner, 7, GOLD);
    paintWindow(ctx, window);
  };

function paintWindow(ctx: Ctx, { inside, borders, top, height }: Omit<Cabinet, 'lacquer'>): void {
  const tone = colorOf(inside);
  const [x, w] = [borders[0]!, borders.at(-1)! - borders[0]!];
  const shape = rounded(x, top, w, height, 14);
  filled(ctx, shape, linear(ctx, 0, top, 0, top + height, [dark(tone, 0.55), dark(tone, 0.1), dark(tone, 0.55)]));
  clipped(ctx, shape, () => {
    borders.slice(0, -1).forEach((left, column) => {
      const width = borders[column + 1]! - left;
      ctx.fillStyle = linear(ctx, left, 0, left + width, 0, [
        'rgba(0,0,0,0.4)',
        clear(light(tone, 0.6), 0.16),
        'rgba(0,0,0,0.4)',
      ]);
      ctx.fillRect(left, top, width, height);
    });
  });
  for (const border of borders.slice(1, -1)) {
    ctx.fillStyle = linear(ctx, border - 3, 0, border + 3, 0, ['#7a3c04', '#ffe27a', '#fffbe0', '#d48a14', '#7a3c04']);
    ctx.fillRect(border - 3, top, 6, height);
  }
  innerShadow(ctx, shape, 'rgba(0,0,0,0.85)', 22, 6);
  rim(ctx, x - 12, top - 12, w + 24, height + 24, 24, 12, GOLD);
}

/** The strip at the bottom of a slot's screen on which the boxes and buttons lie. */
export const shelf =
  (color: Color, top = 604): Draw =>
  (ctx, w, h) => {
    const base = colorOf(color);
    filled(ctx, rect(0, top, w, h - top), linear(ctx, 0, top, 0, h, [light(base, 0.16), base, dark(base, 0.6)]));
    latticeOver(ctx, rounded(0, top, w, h - top, 0), w, h, 'rgba(255,220,140,0.08)', 30);
    filled(ctx, rect(0, top - 3, w, 7), linear(ctx, 0, top - 3, 0, top + 5, GOLD));
    filled(ctx, rect(0, top + 4, w, 3), 'rgba(0,0,0,0.45)');
  };
