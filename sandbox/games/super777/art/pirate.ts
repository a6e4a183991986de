import type { Ctx, Draw } from '../../../art/frames.ts';
import { onGrid, reused, turned } from '../../../art/kit/combine.ts';
import { chance } from '../../../art/kit/noise.ts';
import { clipped, filled, GOLD, innerShadow, linear, lined, radial, striped } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { rim } from '../../../art/kit/panels.ts';
import { embossed } from '../../../art/kit/relief.ts';
import { circle, oval, Path2D, rounded } from '../../../art/kit/shapes.ts';

export const WOOD = '#6b3716';
export const INK = '#3a1c08';
export const OAK: Stops = ['#a86430', '#7a4119', '#4e260d'];
const CANVAS: Stops = ['#ffffff', '#f6e8c8', '#c9ab78'];

/** Fills a shape with a vertical gradient between two heights, and outlines it. */
export function shape(ctx: Ctx, path: string | Path2D, stops: Stops, top = 0, bottom = 100, edge = 1.4): void {
  filled(ctx, path, linear(ctx, 0, top, 0, bottom, stops));
  if (edge > 0) lined(ctx, path, INK, edge);
}

/** Horizontal boards with grain and joints. */
export const planks =
  (pitch = 40, stops: Stops = OAK): Draw =>
  (ctx, w, h) => {
    const next = chance(pitch);
    for (let y = 0; y < h; y += pitch) {
      shape(ctx, rounded(0, y, w, pitch, 0), stops, y - pitch * next(), y + pitch * (1.4 + next()), 0);
      for (let grain = 0; grain < w / 30; grain++) {
        const start = `M${next() * w - 60} ${y + next() * pitch}`;
        lined(ctx, `${start}q60 ${next() * 6 - 3} ${90 + next() * 120} 0`, 'rgba(40,14,0,0.16)', 1.2);
      }
      lined(ctx, `M0 ${y}H${w}M${next() * w} ${y}v${pitch}`, 'rgba(24,8,0,0.65)', 2);
    }
  };

/** Boards in a rim of brass. */
export const woodPanel =
  (radius = 14, rimWidth = 5, stops: Stops = OAK): Draw =>
  (ctx, w, h) => {
    const face = rounded(2, 2, w - 4, h - 4, radius);
    clipped(ctx, face, () => planks(44, stops)(ctx, w, h));
    innerShadow(ctx, face, 'rgba(0,0,0,0.9)', 22);
    rim(ctx, 2, 2, w - 4, h - 4, radius, rimWidth, GOLD);
  };

export const parchment: Draw = (ctx, w, h) => {
  const sheet = rounded(0, 0, w, h, 8);
  const next = chance(7);
  filled(ctx, sheet, radial(ctx, w / 2, h / 2, 0, Math.hypot(w, h) / 2, ['#f9e9bf', [0.65, '#ecce8e'], '#bf8d46']));
  clipped(ctx, sheet, () => {
    ctx.fillStyle = 'rgba(130,80,20,0.04)';
    for (let stain = 0; stain < 40; stain++) ctx.fill(oval(next() * w, next() * h, next() * 70, next() * 40, next()));
  });
  innerShadow(ctx, sheet, 'rgba(90,40,0,0.9)', 16);
};

export function rope(ctx: Ctx, path: string, width: number): void {
  striped(ctx, path, [width + 2, INK], [width, '#dcb46e']);
  lined(ctx, path, 'rgba(96,54,14,0.7)', width, [1.5, width * 0.8]);
}

const sail = (x: number, y: number, w: number, h: number): string =>
  `M${x} ${y}h${w}q5 ${h / 2} 0 ${h}q${-w / 2} -5 ${-w} 0q5 ${-h / 2} 0 ${-h}z`;

export const galleon: Draw = onGrid((ctx) => {
  lined(ctx, 'M47 4V72M23 22V68M70 18V70M80 68L99 54', INK, 2.2);
  lined(ctx, 'M47 8L98 55M47 8L23 24L6 58', 'rgba(58,28,8,0.7)', 0.6);
  shape(ctx, 'M47 2q8 -2 15 3q-8 1 -15 5zM23 19l10 3l-10 3z', ['#ff5a4a', '#b3121c'], 0, 24, 0.8);
  for (const [x, y, w, h] of [
    [15, 28, 15, 13],
    [12, 43, 19, 16],
    [62, 24, 16, 15],
    [60, 41, 21, 21],
    [36, 13, 21, 18],
    [32, 33, 28, 29],
  ] as const) {
    shape(ctx, sail(x, y, w, h), CANVAS, y, y + h, 1);
  }
  lined(ctx, 'M48 39v16M41 46h14', '#d11f26', 3.6);
  shape(ctx, 'M3 58H24V66H72L88 62Q84 86 66 90H24Q8 84 3 58z', OAK, 58, 92);
  lined(ctx, 'M5 63H22M8 71H84', '#ffd257', 2);
  for (let x = 24; x < 74; x += 11) shape(ctx, circle(x, 78, 2.4), ['#1a0c04'], 0, 1, 0);
  shape(
    ctx,
    'M2 90q8 -9 16 -3t16 -1t16 0t16 0t16 -1t14 3Q50 104 2 90z',
    ['#e6fbff', '#35b6ee', '#0d5cb0'],
    82,
    98,
    0.8,
  );
});

export const skull: Draw = reused(
  embossed({ round: 10, shine: 0.4 }, (ctx) => {
    shape(ctx, 'M50 8C14 8 10 50 24 62L32 70V86Q50 96 68 86V70L76 62C90 50 86 8 50 8z', CANVAS, 10, 110, 2);
    shape(ctx, 'M18 38C16 0 84 0 82 38Q50 26 18 38zM80 30l16 -6l-4 14l6 14l-17 -12z', ['#ff4a3c', '#a80f18'], 6, 48);
    for (const x of [37, 63]) shape(ctx, oval(x, 51, 9.5, 9), ['#1a0c04'], 0, 1, 0);
    shape(ctx, 'M50 58l6 12h-12z', ['#1a0c04'], 0, 1, 0);
    lined(ctx, 'M34 78H66M42 74v14M50 74v16M58 74v14', INK, 1.8);
  }),
);

export const cutlass: Draw = onGrid((ctx) => {
  shape(ctx, 'M6 4Q22 4 30 18Q50 52 76 70L71 76Q20 50 6 4z', ['#ffffff', '#b9c6dc', '#6c7a96'], 0, 80, 1);
  lined(ctx, 'M75 74L92 90', INK, 7);
  lined(ctx, 'M64 84L82 62M80 65Q100 72 93 91', '#f4b72e', 4);
});

export const helm =
  (face: Stops, handles = GOLD): Draw =>
  (ctx, w, h) => {
    for (let spoke = 0; spoke < 8; spoke++) {
      const handle = onGrid((own) => shape(own, 'M48 50V14C44 6 46 1 50 1S56 6 52 14V50z', handles, 0, 50, 1));
      turned((spoke * Math.PI) / 4, handle)(ctx, w, h);
    }
    onGrid((own) => {
      striped(own, circle(50, 50, 33), [12, INK], [9.5, '#9a5624'], [1.6, '#ffd257']);
      shape(own, circle(50, 50, 11), face, 38, 62);
    })(ctx, w, h);
  };
