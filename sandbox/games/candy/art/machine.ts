import type { Ctx, Draw, Frames } from '../../../art/kit.ts';
import {
  circle,
  clear,
  clipped,
  dark,
  frame,
  gleam,
  held,
  layers,
  lifted,
  light,
  linear,
  listed,
  numbered,
  oval,
  Path2D,
  pictures,
  placed,
  radial,
  reused,
  rounded,
  turned,
} from '../../../art/kit.ts';
import { cane, drips, flavours, jelly, lollipop, plainCandy, RAINBOW, swirl } from './sweets.ts';

const candies = flavours.map((flavour) => reused(plainCandy(flavour)));

/** A glass pipe. Over one turn of the animation each candy rises to the place of the next one of its colour. */
const pipe =
  (phase: number): Draw =>
  (ctx, w, h) => {
    const [gap, colors] = [46, [4, 0, 1]];
    const glass = rounded(0, 0, w, h, 14);
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, [clear('#bff0ff', 0.85), clear('#7a5cff', 0.4), clear('#bff0ff', 0.7)]);
    ctx.fill(glass);
    clipped(ctx, glass, () => {
      for (let i = -1; i < h / gap + colors.length; i++) {
        const candy = candies[colors.at(i % colors.length)!]!;
        placed(w / 2 - 21, (i - phase * colors.length) * gap, 42, 42, candy)(ctx, w, h);
      }
      ctx.fillStyle = clear('#ffffff', 0.5);
      ctx.fillRect(7, 0, 6, h);
    });
    ctx.strokeStyle = '#ffffff';
    ctx.lineWidth = 3;
    ctx.stroke(glass);
  };

const wheel = (color: string, turn: number): Draw =>
  lifted(swirl([color, '#ffffff', color, '#ffffff', color, '#ffffff', color, '#ffffff'], turn), 3, 2);

/** It stands behind the jackpot plates, which cover its left part from y 160 to 522. */
const machine = (phase: number): Draw =>
  layers(
    (ctx) => cane(ctx, new Path2D('M283 190V120Q283 74 237 74H0'), 20, '#22b8d3'),
    placed(-20, 160, 262, 386, lifted(jelly('#ff6fb0', 34, 4), 10, 4, 'rgba(90,10,80,0.5)')),
    placed(254, 190, 58, 340, pipe(phase)),
    placed(246, 172, 74, 28, jelly('#ffc21f', 10)),
    placed(176, 366, 62, 62, wheel('#22d3b0', (phase * Math.PI) / 2)),
    placed(164, 436, 76, 76, wheel('#8f4bff', (-phase * Math.PI) / 2)),
    placed(-20, 524, 342, 100, jelly('#8f4bff', 22, 4)),
    placed(0, 528, 306, 30, drips(['#ffffff', '#ffd3ea'], 34)),
    ...RAINBOW.map((color, i): Draw => {
      const isLit = Math.floor(phase * RAINBOW.length) === i;
      return placed(26 + i * 40, 566, 26, 26, jelly(isLit ? light(color, 0.7) : color, 13, 2));
    }),
  );

/** The tier's name stands near its top edge, and its amount in black on the cream field. */
const jackpotPlate = (w: number, h: number, color: string, amountY: number, top = 0) =>
  frame(
    w,
    h,
    placed(0, top, w, h - 3 - top, jelly(color, 18, 3)),
    placed(12, amountY - 17, w - 24, 34, (ctx, width, height) => {
      ctx.fillStyle = linear(ctx, 0, 0, 0, height, ['#ffe9c4', '#fffdf4']);
      ctx.fill(rounded(0, 0, width, height, 15));
    }),
  );

interface Child {
  skin: string;
  hair: string;
  clothes: string;
  hasPigtails: boolean;
}

function fillOutlined(ctx: Ctx, shape: Path2D, color: string, top: number, bottom: number): void {
  ctx.fillStyle = linear(ctx, 0, top, 0, bottom, [light(color, 0.2), color, dark(color, 0.14)]);
  ctx.fill(shape);
  ctx.strokeStyle = dark(color, 0.5);
  ctx.lineWidth = 1.8;
  ctx.stroke(shape);
}

function limb(ctx: Ctx, path: string, color: string): void {
  for (const [style, width] of [[dark(color, 0.5), 13] as const, [color, 10] as const]) {
    ctx.strokeStyle = style;
    ctx.lineWidth = width;
    ctx.stroke(new Path2D(path));
  }
}

function paintBody(ctx: Ctx, { skin, clothes, hasPigtails }: Child, lift: number): void {
  for (const side of [-1, 1]) {
    limb(ctx, `M${side * 10} 140L${side * (12 + lift * 4)} 166`, skin);
    fillOutlined(ctx, oval(side * (15 + lift * 4), 171, 11, 7), dark(clothes, 0.3), 164, 178);
    limb(ctx, `M${side * 16} 104Q${side * 36} ${116 - lift * 12} ${side * 46} ${106 - lift * 18}`, skin);
  }
  const dress = 'M-15 94H15Q26 122 33 146Q0 158 -33 146Q-26 122 -15 94Z';
  const overalls = 'M-17 94H17Q25 120 22 152H3L0 140L-3 152H-22Q-25 120 -17 94Z';
  fillOutlined(ctx, new Path2D(hasPigtails ? dress : overalls), clothes, 94, 156);
  ctx.fillStyle = '#ffffff';
  for (const y of [114, 128]) ctx.fill(circle(0, y, 3.4));
}

function paintHead(ctx: Ctx, { skin, hair, clothes, hasPigtails }: Child, lift: number): void {
  for (const side of hasPigtails ? [-1, 1] : []) {
    fillOutlined(ctx, oval(side * 47, 56 - lift * 6, 13, 22, -side * (0.4 + lift * 0.5)), hair, 30, 80);
    fillOutlined(ctx, circle(side * 37, 38, 7), clothes, 30, 46);
  }
  fillOutlined(ctx, oval(0, 54, 40, 38), hair, 14, 92);
  fillOutlined(ctx, oval(0, 66, 36, 33), skin, 30, 110);
  const fringe = hasPigtails
    ? 'M-38 62Q-40 18 0 18Q40 18 38 62Q14 56 0 36Q-14 56 -38 62Z'
    : 'M-39 60Q-42 20 -8 16L0 6L6 16Q42 20 39 60L26 44L16 52L4 41L-10 51L-24 43Z';
  fillOutlined(ctx, new Path2D(fringe), hair, 10, 62);
  gleam(ctx, -14, 28, 14, 5, -0.4, 0.45);
  for (const side of [-1, 1]) {
    ctx.fillStyle = radial(ctx, side * 24, 79, 0, 9, [clear('#ff5a7a', 0.6), clear('#ff5a7a', 0)]);
    ctx.fill(circle(side * 24, 79, 9));
    ctx.fillStyle = '#33160f';
    ctx.fill(oval(side * 14, 67, 5.5, 7.5));
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(side * 14 - 1.6, 64, 2.4));
  }
  ctx.fillStyle = '#a3182f';
  ctx.fill(new Path2D(`M-9 81H9Q0 ${96 + lift * 5} -9 81Z`));
}

/** A child with a lollipop; `lift` runs from 0 on the ground to 1 at the top of a jump. */
const child =
  (look: Child, lift: number, sweet: string[]): Draw =>
  (ctx, w, h) => {
    ctx.save();
    ctx.lineCap = ctx.lineJoin = 'round';
    ctx.translate(w / 2, 6);
    ctx.fillStyle = clear('#500a50', 0.3);
    ctx.fill(oval(0, 176, 36 - lift * 8, 6));
    ctx.translate(0, -lift * 11);
    paintBody(ctx, look, lift);
    paintHead(ctx, look, lift);
    placed(34, 58 - lift * 18, 38, 58, turned(0.25, lollipop(sweet)))(ctx, w, h);
    ctx.restore();
  };

const girl: Child = { skin: '#ffd5b0', hair: '#8a3d1c', clothes: '#ff3d8b', hasPigtails: true };
const boy: Child = { skin: '#eeb584', hair: '#2f2238', clothes: '#1f8fff', hasPigtails: false };

const children = (phase: number): Draw =>
  layers(
    placed(22, 0, 140, 190, child(girl, Math.max(0, Math.sin(phase * Math.PI * 2)), RAINBOW)),
    placed(148, 0, 140, 190, child(boy, Math.max(0, -Math.sin(phase * Math.PI * 2)), ['#22d3b0', '#ffffff'])),
  );

/** Each pose is held for two frames, which share one picture. */
const poses = pictures(10, 296, 190, children);
const childrenFrames: Frames = listed('children', held(poses, 2));

export const machineFrames: Frames = {
  ...numbered('Machine', 6, 325, 612, machine),
  ...childrenFrames,
  BgGrand: jackpotPlate(216, 104, '#e0202f', 74, 8),
  BgMajor: jackpotPlate(200, 90, '#7a2bd6', 60),
  BgMinor: jackpotPlate(180, 88, '#1f6fe0', 57),
  BgMini: jackpotPlate(160, 80, '#1c9e3a', 52),
};
