import { frame, large } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { colorOf } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { lifted, placed } from '../../../art/kit/combine.ts';
import { filled, GOLD, lined, striped } from '../../../art/kit/paint.ts';
import { rim } from '../../../art/kit/panels.ts';
import { circle, Path2D, rounded } from '../../../art/kit/shapes.ts';
import { lines } from '../tuning.ts';
import { rope, shape, woodPanel } from './pirate.ts';

/** By line. */
export const LINE_COLORS: Color[] = ['red', 'green', 'blue', 'orange', 'purple'];

/** On the stage: the corner of the frame's picture, the left edge and width of each window, and the cells' centres. */
const ORIGIN = { x: 52, y: 74 };
const WINDOWS = [
  [246, 236],
  [514, 250],
  [796, 236],
] as const;
const CELLS = { x: [360, 640, 913], y: [306, 396, 486] };
/** The top of each line's picture, and the middle of its button. */
const LINE_TOPS = [365, 320, 417, 261, 265];
const BUTTON_YS = [380, 325, 432, 276, 490];
const LINE_X = 186;
const LINE_WIDTH = 10;

const cabinet: Draw = (ctx, w, h) => {
  ctx.translate(-ORIGIN.x, -ORIGIN.y);
  for (const x of [230, 1046]) shape(ctx, rounded(x - 11, 84, 22, 140, 4), ['#4e260d', '#8a4c20'], 84, 224, 2);
  // Behind the jackpots.
  placed(190, 76, 906, 102, woodPanel(22, 5))(ctx, w, h);
  placed(168, 204, 922, 394, woodPanel(26, 7))(ctx, w, h);
  rope(ctx, 'M176 224H1082M176 579H1082', 9);
  for (const x of [498, 780, 1062])
    for (let y = 262; y < 560; y += 46) shape(ctx, circle(x, y, 4.5), GOLD, y - 5, y + 5, 1);
  for (const [x, width] of WINDOWS) {
    ctx.globalCompositeOperation = 'destination-out';
    filled(ctx, rounded(x, 243, width, 316, 14), '#000000');
    ctx.globalCompositeOperation = 'source-over';
    rim(ctx, x - 5, 238, width + 10, 326, 18, 7, GOLD);
  }
};

/** Sailcloth with a seam on each side. */
const strip: Draw = (ctx, w, h) => {
  shape(ctx, rounded(0, 0, w, h, 0), ['#fdf3d8'], 0, h, 0);
  for (let y = 0; y < h; y += 6) lined(ctx, `M0 ${y}H${w}`, `rgba(150,105,40,${y % 90 === 0 ? 0.14 : 0.04})`, 2);
  lined(ctx, `M48 0V${h}M${w - 48} 0V${h}`, 'rgba(150,95,30,0.3)', 2, [10, 8]);
};

/** Shadow at both ends, which makes the strip look round. */
const drumShade: Draw = (ctx, w, h) => {
  const [shadow, clear] = ['rgba(50,20,0,0.85)', 'rgba(120,70,10,0)'];
  shape(ctx, rounded(0, 0, w, h, 0), [shadow, [0.26, clear], [0.74, clear], shadow], 0, h, 0);
};

const payline =
  (rows: number[], index: number): Draw =>
  (ctx) => {
    const top = LINE_TOPS[index]!;
    // The line of the upper row runs a little below its middle, where its picture begins.
    const heights = rows.map((row) => Math.max(CELLS.y[row - 1]!, top + LINE_WIDTH / 2));
    const points = heights.map((y, reel) => `L${CELLS.x[reel]} ${y}`).join('');
    const path = new Path2D(`M226 ${BUTTON_YS[index]}L262 ${heights[0]}${points}H1036`);
    ctx.translate(-LINE_X, -top);
    ctx.lineJoin = ctx.lineCap = 'round';
    striped(
      ctx,
      path,
      [LINE_WIDTH, 'rgba(30,10,0,0.7)'],
      [7, colorOf(LINE_COLORS[index]!)],
      [2, 'rgba(255,255,255,0.75)'],
    );
  };

export const cabinetFrames: Frames = {
  UiSpin: frame(1050, 534, lifted(cabinet, 10, 4)),
  BgSpin: frame(270, 720, strip),
  lightScroll: frame(290, 346, drumShade),
};

export const lineFrames: Frames = large(
  0.7,
  Object.fromEntries(lines.map((rows, index) => [`itemLine000${index + 1}`, frame(860, 260, payline(rows, index))])),
);
