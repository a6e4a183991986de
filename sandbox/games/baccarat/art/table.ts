import { lightUp } from '../../../art/atlases/betting.ts';
import { frame, tile } from '../../../art/frames.ts';
import type { Ctx, Draw, Frame, Frames } from '../../../art/frames.ts';
import { cardBack } from '../../../art/kit/cards.ts';
import { clear } from '../../../art/kit/color.ts';
import { lifted, placed } from '../../../art/kit/combine.ts';
import { casinoHall } from '../../../art/kit/halls.ts';
import { chance } from '../../../art/kit/noise.ts';
import { clipped, filled, GOLD, innerShadow, linear, lined, moved, radial, shadowed } from '../../../art/kit/paint.ts';
import { rim } from '../../../art/kit/panels.ts';
import { relief } from '../../../art/kit/relief.ts';
import { Path2D, polygon, rect, rounded } from '../../../art/kit/shapes.ts';

const LINE_COLOR = '#e9cf86';
/** The y of the table's far edge, behind which the dealer stands. */
export const FAR_EDGE = 186;

/** A part of the stage, painted in the stage's coordinates. */
export function onStage(left: number, top: number, w: number, h: number, paint: (ctx: Ctx) => void): Frame {
  return tile(w, h, (ctx) => {
    moved(ctx, [-left, -top], () => {
      ctx.lineJoin = ctx.lineCap = 'round';
      paint(ctx);
    });
  });
}

/** Grey, as the app tints it in two greens, on which its red words must stand out. The cloth shines through. */
export const tintable = (shape: Path2D) => (ctx: Ctx) => filled(ctx, shape, clear('#868686', 0.78));

export const winLight = (shape: Path2D) => (ctx: Ctx) => lightUp(ctx, shape, 16);

export const outlines = (shapes: Path2D[]) => (ctx: Ctx) => {
  ctx.strokeStyle = LINE_COLOR;
  ctx.lineWidth = 2.2;
  for (const shape of shapes) ctx.stroke(shape);
};

const FELT = new Path2D(
  'M150 200H1130Q1330 204 1345 380C1365 565 1000 622 640 622C280 622 -85 565 -65 380Q-50 204 150 200z',
);
const NEAR_RAIL = new Path2D('M1385 380C1405 600 1020 656 640 656C260 656 -125 600 -105 380');

function paintFelt(ctx: Ctx): void {
  filled(ctx, FELT, radial(ctx, 640, 340, 60, 760, ['#17934e', [0.45, '#0d6e39'], '#04361b']));
  clipped(ctx, FELT, () => {
    const random = chance(14);
    for (let i = 0; i < 16_000; i++) {
      ctx.fillStyle = i % 2 ? 'rgba(255,255,255,0.035)' : 'rgba(0,0,0,0.06)';
      ctx.fillRect(random() * 640, 200 + random() * 430, 2, 1);
    }
  });
  innerShadow(ctx, FELT, '#000000', 34, 4);
}

function paintRails(ctx: Ctx): void {
  ctx.strokeStyle = linear(ctx, 0, FAR_EDGE, 0, 660, ['#d08a4a', [0.012, '#8a4a1e'], [0.03, '#4d240c'], '#3a1a08']);
  ctx.lineWidth = 2 * (200 - FAR_EDGE);
  shadowed(ctx, 'rgba(0,0,0,0.8)', 24, 0, () => ctx.stroke(FELT));
  for (const [width, color] of [
    [78, '#14060a'],
    [60, '#2c0d15'],
    [38, '#431520'],
    [12, '#5c2230'],
  ] as const) {
    ctx.lineWidth = width;
    ctx.strokeStyle = color;
    shadowed(ctx, color, 10, 0, () => ctx.stroke(NEAR_RAIL));
  }
}

/** The left half of the table. */
const tableHalf = onStage(0, 160, 640, 560, (ctx) => {
  filled(ctx, rect(0, 480, 640, 240), '#0b0408');
  paintRails(ctx);
  paintFelt(ctx);
  lined(ctx, FELT, linear(ctx, 0, 0, 640, 0, ['#8a5a16', '#ffe9a0', '#c8922c', '#ffe9a0']), 3);
});

/** An open box with a golden rim. */
const tray: Draw = (ctx, w, h) => {
  shadowed(ctx, 'rgba(0,0,0,0.6)', 5, 3, () =>
    filled(ctx, rounded(4, 2, w - 8, h - 9, 7), linear(ctx, 0, 0, 0, h, ['#0c0508', '#35161a'])),
  );
  rim(ctx, 4, 2, w - 8, h - 9, 7, 3, GOLD);
};

/** The colours of the chip levels. */
export const CHIP_COLORS = ['#1f6fe0', '#1d9e45', '#d9232f', '#7a2bd6', '#23202b'] as const;

/** Rolls of chips behind the five that the app lays into the box. */
const chipRolls: Draw = (ctx, w) => {
  [0, -68.5, 33.5, 67, -34].forEach((x, level) => {
    const left = w / 2 + x - 15;
    for (let y = 8; y < 44; y += 4) {
      const edge = rounded(left, y, 30, 14, 7);
      ctx.fillStyle = linear(ctx, left, 0, left + 30, 0, [
        '#000000',
        [0.3, CHIP_COLORS[level]!],
        [0.7, CHIP_COLORS[level]!],
        '#000000',
      ]);
      ctx.fill(edge);
      lined(ctx, edge, 'rgba(0,0,0,0.55)', 0.8);
      filled(ctx, rect(left + 7 + ((y * 5) % 12), y + 1, 5, 2.5), 'rgba(255,255,255,0.8)');
    }
  });
};

/** The box from which the dealer pulls the cards: polished, with golden edges. */
const cardBox: Draw = (ctx, w, h) => {
  const side = (colors: string[], ...points: [number, number][]): Draw =>
    lifted(
      relief({ round: 4, shine: 0.6, rim: 0.2 }, (own) =>
        filled(own, polygon(...points), linear(own, 24, 6, 112, 78, colors)),
      ),
      4,
      2,
    );
  side(['#6a1420', '#2c060c'], [47, 43], [113, 29], [113, 54], [41, 77])(ctx, w, h);
  side(['#f0545c', '#b01a2a', '#6e0f1b'], [23, 17], [84, 5], [113, 30], [48, 45])(ctx, w, h);
  side(['#3a0a10', '#14040a'], [24, 17], [49, 44], [42, 77], [5, 46])(ctx, w, h);
  ctx.save();
  ctx.transform(0.62, 0.6, -0.26, 0.6, 23, 23);
  cardBack('red')(ctx, 40, 48);
  ctx.restore();
  Object.assign(ctx, { strokeStyle: linear(ctx, 0, 6, 0, 78, GOLD), lineWidth: 2.2, lineJoin: 'round' });
  ctx.stroke(new Path2D('M24 18L48 44L112 30M48 44L42 76'));
};

/** What both boards have. */
export const tableFrames: Frames = {
  BgBoard: tableHalf,
  ChipsBox: frame(196, 68, tray, chipRolls),
  CardBox: frame(120, 84, cardBox),
  CardFake: frame(74, 76, placed(10, 2, 64, 74, tray)),
};

/** The hall behind the table, dimmed so that the dealer stands out. */
export const room = frame(1280, 720, placed(0, -130, 1280, 560, casinoHall('#6e1230', 'yellow')), (ctx, w, h) => {
  filled(ctx, rect(0, 0, w, h), radial(ctx, 640, 120, 80, 720, ['rgba(10,2,8,0.1)', 'rgba(10,2,8,0.75)']));
  filled(ctx, rect(0, 400, w, h), '#0b0408');
});
