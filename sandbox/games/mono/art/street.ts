/*
 * Paints the game's evening background in layers: sky, glow, distant skyline, haze, houses, banks,
 * pavement, lamps and a vignette. Later layers cover the edges of earlier ones, so the order of
 * calls in `street` is part of the picture. A `StreetLook` supplies most of the colours, while the
 * buildings and lamps stand at fixed positions that do not follow `w`. The fronts share the ground
 * line `PAVEMENT` and the sideways light of `fromLeft`, and one random generator varies the
 * skyline and the houses.
 */
import type { Ctx, Draw } from '../../../art/frames.ts';
import { clear, dark, light, mix } from '../../../art/kit/color.ts';
import { chance } from '../../../art/kit/noise.ts';
import { filled, GOLD, linear, lined, radial, shadowed } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { lightAt, vignette, wash } from '../../../art/kit/scenery.ts';
import { circle, Path2D, polygon, rect, rounded } from '../../../art/kit/shapes.ts';

export interface StreetLook {
  sky: Stops;
  /** Behind the roofs. */
  glow: string;
  /**
   * Also tints the skyline, the window frames and the pavement, so a change here shifts the whole
   * scene.
   */
  stone: string;
  roofs: string;
  /**
   * Colours the bank doors and the street lamps as well as the lit panes.
   */
  windows: string;
}

/**
 * The ground line: the house walls end here, and the pavement is painted from here down to `h`.
 */
const PAVEMENT = 592;

/** The light comes from above left. */
const fromLeft = (ctx: Ctx, left: number, width: number, color: string) =>
  linear(ctx, left, 0, left + width, 0, [light(color, 0.22), [0.35, color], dark(color, 0.42)]);

/** A stone band across a front, with the shadow that it throws. */
function ledge(ctx: Ctx, left: number, y: number, width: number, height: number, color: string): void {
  filled(ctx, rect(left + 3, y + height, width - 6, 5), 'rgba(0,0,0,0.35)');
  filled(ctx, rect(left, y, width, height), fromLeft(ctx, left, width, light(color, 0.2)));
}

function pane(ctx: Ctx, x: number, y: number, w: number, h: number, look: StreetLook, isLit: boolean): void {
  filled(ctx, rounded(x - 3, y - 3, w + 6, h + 6, 3), dark(look.stone, 0.55));
  const glass = isLit ? [light(look.windows, 0.5), look.windows, dark(look.windows, 0.2)] : ['#5a7a98', '#22344c'];
  filled(ctx, rect(x, y, w, h), linear(ctx, x, y, x + w, y + h, glass));
  ctx.fillStyle = dark(look.stone, 0.4);
  ctx.fillRect(x + w / 2 - 1, y, 2, h);
  ctx.fillRect(x, y + h * 0.42, w, 2);
  filled(ctx, rect(x - 5, y + h + 2, w + 10, 4), light(look.stone, 0.3));
}

/** A town house with a slate roof. */
function house(ctx: Ctx, left: number, top: number, width: number, look: StreetLook, random: () => number): void {
  // One draw lightens the stone by up to 16%, and each pane below takes one more, so a different
  // number of windows changes the draws that later houses get.
  const stone = mix(look.stone, '#ffffff', random() * 0.16);
  ctx.fillStyle = fromLeft(ctx, left, width, look.roofs);
  ctx.fill(polygon([left - 4, top], [left + 12, top - 46], [left + width - 12, top - 46], [left + width + 4, top]));
  // The chimney ends 10 below the roof ridge and is painted after the roof, so no gap shows
  // between them.
  filled(ctx, rect(left + width * 0.68, top - 70, 18, 34), fromLeft(ctx, left + width * 0.68, 18, dark(stone, 0.2)));
  filled(ctx, rect(left, top, width, PAVEMENT - top), fromLeft(ctx, left, width, stone));
  ledge(ctx, left - 5, top - 3, width + 10, 9, stone);
  // A width of 120 gives 3 columns with a step of 40, and 96 gives 2 with a step of 48. Half a
  // step less 9 centres a pane that is 18 wide.
  const columns = Math.max(2, Math.floor(width / 40));
  const step = width / columns;
  // The limit keeps windows off the foot of the wall: a top of 300 gives rows at 326, 388, 450 and
  // 512.
  for (let y = top + 26; y < PAVEMENT - 60; y += 62) {
    for (let i = 0; i < columns; i++) pane(ctx, left + (i + 0.5) * step - 9, y, 18, 34, look, random() < 0.6);
  }
}

/** A bank with columns under a gable; `x` is its middle. */
function bank(ctx: Ctx, x: number, top: number, width: number, look: StreetLook): void {
  const left = x - width / 2;
  const stone = light(look.stone, 0.32);
  filled(ctx, rect(left + 8, top, width - 16, PAVEMENT - top), dark(look.stone, 0.5));
  // Painted before the columns, which cover its sides: at a width of 150 the middle gap is about
  // 21, and the door is 34 wide.
  const door = new Path2D(
    `M${x - 17} ${PAVEMENT - 20}V${top + 118}Q${x} ${top + 92} ${x + 17} ${top + 118}V${PAVEMENT - 20}z`,
  );
  ctx.fillStyle = linear(ctx, 0, top + 90, 0, PAVEMENT, [light(look.windows, 0.4), look.windows]);
  shadowed(ctx, look.windows, 16, 0, () => ctx.fill(door));
  // The 34 is a margin of 8 at each end plus one column of 18. For a width of 150 the gap is about
  // 38.7, and the fourth column ends flush with the wall behind it.
  const gap = (width - 34) / 3;
  for (let i = 0; i < 4; i++) {
    const column = left + 8 + i * gap;
    ctx.fillStyle = linear(ctx, column, 0, column + 18, 0, [light(stone, 0.4), [0.35, stone], dark(stone, 0.45)]);
    ctx.fillRect(column, top + 24, 18, PAVEMENT - top - 42);
    ledge(ctx, column - 4, top + 22, 26, 8, stone);
    ledge(ctx, column - 4, PAVEMENT - 28, 26, 8, stone);
  }
  // The lower step is wider by 8 on each side and comes second, so it hides the shadow of the
  // upper one.
  for (const [i, y] of [PAVEMENT - 20, PAVEMENT - 10].entries()) ledge(ctx, left - i * 8, y, width + i * 16, 10, stone);
  ledge(ctx, left - 4, top, width + 8, 22, stone);
  const gable = polygon([left - 8, top], [x, top - width * 0.3], [left + width + 8, top]);
  filled(ctx, gable, fromLeft(ctx, left, width, stone));
  lined(ctx, gable, light(stone, 0.4), 5);
  filled(ctx, circle(x, top - width * 0.11, width * 0.07), linear(ctx, 0, top - 40, 0, top - 8, GOLD));
}

function streetLamp(ctx: Ctx, x: number, top: number, color: string): void {
  ctx.fillStyle = linear(ctx, x - 4, 0, x + 4, 0, ['#7d8c94', '#2a363c', '#0c1418']);
  ctx.fillRect(x - 3, top, 6, PAVEMENT + 4 - top);
  ctx.fill(rounded(x - 8, PAVEMENT - 22, 16, 28, 4));
  filled(ctx, circle(x, top - 8, 60), radial(ctx, x, top - 8, 0, 60, [clear(color, 0.55), clear(color, 0)]));
  filled(ctx, circle(x, top - 8, 12), radial(ctx, x, top - 8, 0, 15, ['#ffffff', color]));
}

/** A street of banks in the evening. The reels hide its middle. */
export const street =
  (look: StreetLook): Draw =>
  (ctx, w, h) => {
    const random = chance(7);
    wash(ctx, w, h, look.sky);
    lightAt(ctx, w / 2, 430, 900, 400, look.glow, 0.6);
    for (let x = -30; x < w; x += 64) {
      const top = 250 + random() * 110;
      ctx.fillStyle = linear(ctx, 0, top, 0, 560, [mix(look.stone, look.glow, 0.45), mix(look.stone, look.glow, 0.75)]);
      ctx.fillRect(x, top, 58 + random() * 20, h - top);
    }
    // Fades in from nothing, to sink the feet of the skyline into the dark before the nearer
    // houses are painted.
    ctx.fillStyle = linear(ctx, 0, 500, 0, PAVEMENT, [clear(dark(look.stone, 0.6), 0), dark(look.stone, 0.6)]);
    ctx.fillRect(0, 500, w, PAVEMENT - 500);
    for (const [left, top, width] of [
      [-36, 300, 96],
      [192, 340, 120],
      [980, 330, 110],
      [1206, 286, 100],
    ] as const) {
      house(ctx, left, top, width, look, random);
    }
    bank(ctx, 128, 380, 150, look);
    bank(ctx, 1142, 400, 140, look);
    ctx.fillStyle = linear(ctx, 0, PAVEMENT, 0, h, [
      light(look.stone, 0.1),
      [0.08, dark(look.stone, 0.4)],
      dark(look.stone, 0.75),
    ]);
    ctx.fillRect(0, PAVEMENT, w, h - PAVEMENT);
    for (const x of [26, 1254]) streetLamp(ctx, x, 400, look.windows);
    vignette(ctx, w, h, 0.45);
  };
