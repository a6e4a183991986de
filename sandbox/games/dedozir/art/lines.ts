import { frame, large, listed } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { hsl } from '../../../art/kit/color.ts';
import { placed } from '../../../art/kit/combine.ts';
import { text } from '../../../art/kit/text.ts';
import { LINES } from '../lines.ts';

/** Stage coordinates: the middles of the reels and rows, and where a line's picture is laid. */
const REEL_X = [334, 486, 640, 796, 950];
const ROW_Y = [273, 405, 537];
const PICTURE = { leftEdge: 215, rightEdge: 1068, width: 800 };
const LEFT_LINES = [20, 8, 2, 14, 17, 7, 1, 11, 22, 15, 9, 3, 21];
const RIGHT_LINES = [18, 4, 12, 24, 6, 23, 16, 10, 19, 13, 5, 25];
const PICTURE_TOP = [
  388, 280, 523, 255, 257, 275, 361, 253, 270, 268, 268, 276, 408, 266, 408, 267, 334, 226, 264, 226, 267, 263, 268,
  262, 261,
];
const MARGIN = 8;

const colorOfLine = (id: number): string => hsl((id * 137.5) % 360, 0.95, 0.6);

/** A line runs from its circle through its cells, shifted towards the circle so that lines don't hide each other. */
function linePicture(rows: number[], index: number): Frame {
  const id = index + 1;
  const isLeft = LEFT_LINES.includes(id);
  const circleY = 240 + (isLeft ? 27 * LEFT_LINES.indexOf(id) : 29 * RIGHT_LINES.indexOf(id));
  const shift = Math.max(-36, Math.min(36, circleY - ROW_Y[rows.at(isLeft ? 0 : -1)! - 1]!));
  const [left, top] = [isLeft ? PICTURE.leftEdge : PICTURE.rightEdge - PICTURE.width, PICTURE_TOP[index]!];
  const cells = rows.map((row, reel) => [REEL_X[reel]!, Math.max(top + MARGIN, ROW_Y[row - 1]! + shift)] as const);
  const points = isLeft ? [[229, circleY] as const, ...cells] : [...cells, [1054, circleY] as const];
  return frame(PICTURE.width, Math.max(...points.map(([, y]) => y)) - top + MARGIN, (ctx) => {
    ctx.lineJoin = ctx.lineCap = 'round';
    ctx.beginPath();
    for (const [x, y] of points) ctx.lineTo(x - left, y - top);
    for (const [width, color] of [
      [9, 'rgba(0,0,0,0.55)'],
      [6, colorOfLine(id)],
      [2, 'rgba(255,255,255,0.8)'],
    ] as const) {
      ctx.lineWidth = width;
      ctx.strokeStyle = color;
      ctx.stroke();
    }
  });
}

export const lineFrames: Frames = large(0.4, listed('line', LINES.map(linePicture)), false);

const CELL = 14;

const lineGrid =
  (rows: number[], id: number): Draw =>
  (ctx) => {
    for (const [reel, lit] of rows.entries()) {
      for (const row of [1, 2, 3]) {
        ctx.fillStyle = row === lit ? colorOfLine(id) : 'rgba(255,255,255,0.16)';
        ctx.fillRect(28 + reel * CELL, (row - 1) * CELL, CELL - 1, CELL - 1);
      }
    }
  };

/** All lines for the guide, seven in a row. */
export const lineChart: Frame = frame(
  840,
  230,
  ...LINES.map((rows, index) =>
    placed(
      (index % 7) * 120 + 10,
      Math.floor(index / 7) * 58,
      110,
      44,
      placed(0, 8, 26, 26, text(String(index + 1), { size: 17, fill: ['#ffffff'] })),
      lineGrid(rows, index + 1),
    ),
  ),
);
