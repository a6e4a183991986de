import type { Draw, Frames } from '../../../art/kit.ts';
import { frame, glow, halo, layers, Path2D, placed, plate, rays, roundButton, tile } from '../../../art/kit.ts';

/** All pieces of the lock frames have this thickness. Corners are square, because straight pieces run into them. */
const THICKNESS = 12;
const CORNER = 27;
const STRIPES = [
  [THICKNESS - 2, '#7a3c02'],
  [THICKNESS - 4, '#ffc61a'],
  [3, '#fffbe0'],
] as const;

/** A golden tube along a path. */
export const tube =
  (path: string): Draw =>
  (ctx) => {
    for (const [width, color] of STRIPES) {
      ctx.lineWidth = width;
      ctx.strokeStyle = color;
      ctx.stroke(new Path2D(path));
    }
  };

const across = (length: number) => tile(length, THICKNESS, tube(`M0 6H${length}`));
const upright = (length: number) => tile(THICKNESS, length, tube(`M6 0V${length}`));
const corner = (path: string) => frame(CORNER, CORNER, tube(path));

export const padlock: Draw = roundButton('lock', 'red');

export const bonusFrames: Frames = {
  bgRemainSpin: frame(380, 56, plate('#4a0a3a')),
  bgTurnBack: frame(50, 50, roundButton(undefined, 'pink')),
  Explode: frame(256, 256, layers(glow('yellow'), rays('orange', 20, 1), halo('yellow'))),
  LineTopLeft: corner('M6 27V8H27'),
  LineTopRight: corner('M0 6H19V27'),
  LineBotLeft: corner('M6 0V21H27'),
  LineBotRight: corner('M19 0V21H0'),
  DocNgan: upright(106),
  DocDai: upright(136),
  VerticalLine: upright(136),
  HorizontalLine: across(156),
  NgangNormal: across(156),
  NgangNgan: across(156),
  NgangDai: across(160),
  LockFull: frame(116, 56, tube('M58 56V11H116'), placed(40, 0, 42, 42, padlock)),
};
