/*
 * Draws one picture per winning line: a striped path from the line's number beside the reels
 * through its cell on each reel. Points are worked out in stage coordinates and then moved into
 * the picture.
 */
import { large, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { hsl } from '../../../art/kit/color.ts';
import { striped } from '../../../art/kit/paint.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { lines } from '../lines.ts';

// Where the app puts each line's picture: the numbers beside the reels from the top, and each picture's top
// measured from the top of its number.
const LEFT = [4, 2, 6, 12, 10, 8, 1, 9, 11, 14, 15, 3, 7, 5, 13];
const RIGHT = [18, 19, 22, 16, 20, 24, 27, 28, 29, 30, 26, 21, 17, 25, 23];
const TOPS = '3 3 3 3 342 3 166 3 158 71 34 27 210 198 90 22 155 3 3 58 256 3 340 80 312 220 110 140 165 200'.split(
  ' ',
);

const SIZE = { w: 736, h: 390 };
const PICTURE_X = { left: 253, right: 1023 - SIZE.w };
const NUMBER_X = { left: 267, right: 1009 };
const REEL_X = [356, 496, 636, 778, 920];

/**
 * A step of 137.5 degrees keeps neighbouring numbers apart in hue: 1, 2 and 3 give 137.5, 275 and
 * 52.5.
 */
export const lineColor = (id: number): string => hsl((id * 137.5) % 360, 0.95, 0.6);

function payline(id: number): Draw {
  const side = LEFT.includes(id) ? 'left' : 'right';
  const numberTop = 140 + 29 * (side === 'left' ? LEFT : RIGHT).indexOf(id);
  const top = numberTop - Number(TOPS[id - 1]);
  // Lines that share cells run side by side.
  const shift = 6 + ((id * 3) % 7) * 4;
  const cells = lines[id - 1]!.map(
    (row, reel) => [REEL_X[reel]!, 69 + 142 * row + shift - (row > 1 ? 18 : 0)] as const,
  );
  const number = [NUMBER_X[side], numberTop + 12] as const;
  const points = side === 'left' ? [number, ...cells, [985, cells[4]![1]]] : [[293, cells[0]![1]], ...cells, number];
  const path = new Path2D(`M${points.map(([x, y]) => `${x - PICTURE_X[side]} ${y - top}`).join('L')}`);
  return (ctx) => {
    ctx.lineJoin = ctx.lineCap = 'round';
    striped(ctx, path, [9, 'rgba(0,0,0,0.45)'], [6, lineColor(id)], [1.5, '#ffffff']);
  };
}

export const lineFrames: Frames = large(
  0.45,
  numbered('line', lines.length, SIZE.w, SIZE.h, (_, index) => payline(index + 1)),
);
