import type { Ctx, Draw } from '../../../art/frames.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import { reused, within } from '../../../art/kit/combine.ts';
import { filled, GOLD, linear, lined, radial } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { phoenix } from '../../../art/kit/phoenix.ts';
import { embossed } from '../../../art/kit/relief.ts';
import { circle, oval, Path2D, polygon, rounded } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { ingot } from '../../../art/kit/treasure.ts';

export const LACQUER = '#9c1220';
export const DARK_LACQUER = '#3a0710';

const OUTLINE = '#5a2c04';
const BRASS: Stops = ['#fff2b0', '#f7c33a', '#d98a12'];

export const goldText = (words: string): Draw => text(words, { ...GOLD_TEXT, weight: 900 });

function fill(ctx: Ctx, shape: Path2D, paint: Ctx['fillStyle'], line = 1.4): void {
  filled(ctx, shape, paint);
  lined(ctx, shape, OUTLINE, line);
}

/** Painted flat on a grid of 100 by 100, and lit as polished metal. */
const cast = (paint: (ctx: Ctx, brass: Ctx['fillStyle']) => void): Draw =>
  reused(
    embossed({ round: 6, shine: 0.7, metal: 0.5, polish: 20 }, (ctx) => paint(ctx, linear(ctx, 0, 5, 0, 95, BRASS))),
  );

export const gong = cast((ctx, brass) => {
  for (const x of [8, 85]) fill(ctx, rounded(x, 12, 7, 82, 2), '#c8162a');
  for (const x of [36, 62]) fill(ctx, rounded(x, 14, 2.5, 16, 1), '#ffd23f', 0.6);
  fill(ctx, new Path2D('M1 4Q50 16 99 4L94 16Q50 22 6 16z'), '#e32636');
  fill(ctx, circle(50, 57, 32), brass);
  fill(ctx, circle(50, 57, 24), radial(ctx, 50, 57, 6, 24, ['#d98a12', '#ffe27a']));
  fill(ctx, circle(50, 57, 10), radial(ctx, 47, 54, 0, 12, ['#fffbe0', '#f2a91c']));
});

export const boat = cast((ctx, brass) => {
  for (const [x, top, width] of [
    [14, 26, 24],
    [68, 24, 22],
    [38, 6, 30],
  ] as const) {
    fill(ctx, rounded(x + 3, top - 3, 2.5, 72 - top, 1), '#8a4a1c', 0.6);
    const sail = `M${x} ${top + 4}L${x + width * 0.7} ${top}Q${x + width * 1.2} ${top + 20} ${x + width} 60H${x}z`;
    fill(ctx, new Path2D(sail), linear(ctx, x, 0, x + width, 0, ['#ff6a4a', '#c8162a']));
    for (let y = top + 12; y < 58; y += 10) fill(ctx, rounded(x, y, width * 0.95, 1.4, 0.5), '#ffd23f', 0.3);
  }
  fill(ctx, new Path2D('M2 56Q18 68 40 67H72L76 58H98Q92 88 70 90H32Q10 84 2 56z'), brass);
  for (const x of [32, 45, 58, 71]) fill(ctx, circle(x, 77, 3), '#a3101f', 0.8);
});

export const turtle = cast((ctx, brass) => {
  for (const x of [30, 70]) fill(ctx, oval(x, 76, 9, 13, x < 50 ? 0.4 : -0.4), brass);
  fill(ctx, new Path2D('M88 64L99 70L86 72zM26 66Q12 64 8 50L22 44Q22 56 32 56z'), brass);
  fill(ctx, oval(14, 42, 13, 10, 0.2), brass);
  fill(ctx, circle(11, 39, 2), '#1b1220', 0.5);
  fill(ctx, new Path2D('M22 66Q22 20 56 20Q90 20 90 66z'), linear(ctx, 0, 20, 0, 66, ['#7ae0a0', '#12824a']));
  for (const [x, y] of [
    [56, 35],
    [39, 45],
    [73, 45],
    [56, 54],
  ] as const) {
    const corners = [0, 1, 2, 3, 4, 5].map(
      (i) => [x + 10 * Math.cos((i * Math.PI) / 3), y + 10 * Math.sin((i * Math.PI) / 3)] as const,
    );
    fill(ctx, polygon(...corners), brass, 1);
  }
  fill(ctx, rounded(19, 62, 74, 9, 4.5), brass);
});

export const coins: Draw = reused(
  within(0.02, 0.36, 0.56, 0.56, coin()),
  within(0.42, 0.36, 0.56, 0.56, coin()),
  within(0.19, 0.04, 0.62, 0.62, coin()),
);

/** The five treasures, the most precious first. */
export const TREASURES: Draw[] = [phoenix, boat, turtle, reused(ingot), coins];

const emptyBowl = cast((ctx) => {
  const gold = linear(ctx, 0, 45, 0, 98, GOLD);
  fill(ctx, new Path2D('M36 86H64L72 97H28z'), gold);
  fill(ctx, new Path2D('M8 54Q8 90 50 90Q92 90 92 54z'), linear(ctx, 0, 54, 0, 90, ['#2fd0a0', '#0a6a52']));
  fill(ctx, rounded(3, 49, 94, 9, 4.5), gold);
  for (const x of [28, 50, 72]) fill(ctx, circle(x, x === 50 ? 73 : 70, x === 50 ? 9 : 5), gold, 1);
});

/** The bowl in a square, from empty (0) to full (3). */
export const bowl = (stage: number): Draw =>
  stage === 0
    ? emptyBowl
    : reused(
        within(0.3 - 0.07 * stage, 0.44 - 0.075 * stage, 0.4 + 0.14 * stage, 0.12 + 0.075 * stage, coinPile(stage)),
        emptyBowl,
      );
