import { frame, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { clear } from '../../../art/kit/color.ts';
import { layers, lifted, placed, reused } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { clipped, filled, linear, lined } from '../../../art/kit/paint.ts';
import { Path2D, rect, rounded } from '../../../art/kit/shapes.ts';
import { childrenFrames } from './children.ts';
import { cane, drips, flavours, jelly, plainCandy, swirl } from './sweets.ts';

const candies = flavours.map((flavour) => reused(plainCandy(flavour)));

/** A glass pipe. Over one turn of the animation each candy rises to the place of the next one of its colour. */
const pipe =
  (phase: number): Draw =>
  (ctx, w, h) => {
    const [gap, colors] = [46, [4, 0, 1]];
    const glass = rounded(0, 0, w, h, 14);
    filled(ctx, glass, linear(ctx, 0, 0, w, 0, [clear('#bff0ff', 0.85), clear('#7a5cff', 0.4), clear('#bff0ff', 0.7)]));
    clipped(ctx, glass, () => {
      for (let i = -1; i < h / gap + colors.length; i++) {
        const candy = candies[colors.at(i % colors.length)!]!;
        placed(w / 2 - 21, (i - phase * colors.length) * gap, 42, 42, candy)(ctx, w, h);
      }
      filled(ctx, rect(7, 0, 6, h), clear('#ffffff', 0.5));
    });
    lined(ctx, glass, '#ffffff', 3);
  };

const wheel = (color: string, turn: number): Draw =>
  lifted(swirl([color, '#ffffff', color, '#ffffff', color, '#ffffff', color, '#ffffff'], turn), 3, 2);

/** It stands behind the jackpot plates, which cover its left part from y 166 to 522. */
const machine = (phase: number): Draw =>
  layers(
    (ctx) => cane(ctx, new Path2D('M283 190V120Q283 74 237 74H0'), 20, '#22b8d3'),
    placed(-20, 166, 262, 380, lifted(jelly('#ff6fb0', 34, 4), 10, 4, 'rgba(90,10,80,0.5)')),
    placed(254, 190, 58, 340, pipe(phase)),
    placed(246, 172, 74, 28, jelly('#ffc21f', 10)),
    placed(176, 366, 62, 62, wheel('#22d3b0', (phase * Math.PI) / 2)),
    placed(164, 436, 76, 76, wheel('#8f4bff', (-phase * Math.PI) / 2)),
    placed(-20, 524, 342, 100, jelly('#8f4bff', 22, 4)),
    placed(0, 528, 306, 30, drips(['#ffffff', '#ffd3ea'], 34)),
    // Candies that have come out of the pipe. A gleam runs over them.
    ...candies.map((candy, i) => placed(18 + i * 41, 558, 40, 40, candy)),
    placed(2 + Math.floor(phase * candies.length) * 41, 542, 72, 72, glow('white', 0.7)),
  );

/** The tier's name stands near its top edge, and its amount in black on the cream field. */
const jackpotPlate = (w: number, h: number, color: string, amountY: number, top = 0) =>
  frame(
    w,
    h,
    placed(0, top, w, h - 3 - top, jelly(color, 18, 3)),
    placed(12, amountY - 17, w - 24, 34, (ctx, width, height) =>
      filled(ctx, rounded(0, 0, width, height, 15), linear(ctx, 0, 0, 0, height, ['#ffe9c4', '#fffdf4'])),
    ),
  );

export const machineFrames: Frames = {
  ...numbered('Machine', 6, 325, 612, machine),
  ...childrenFrames,
  BgGrand: jackpotPlate(216, 104, '#e0202f', 74, 12),
  BgMajor: jackpotPlate(200, 90, '#7a2bd6', 60),
  BgMinor: jackpotPlate(180, 88, '#1f6fe0', 57),
  BgMini: jackpotPlate(160, 80, '#1c9e3a', 52),
};
