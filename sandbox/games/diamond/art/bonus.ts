import { frame, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { inset, placed } from '../../../art/kit/combine.ts';
import { glow, halo, rays } from '../../../art/kit/effects.ts';
import { lined } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { Path2D } from '../../../art/kit/shapes.ts';

/** All pieces of the lock frames have this thickness. Corners are square, because straight pieces run into them. */
const THICKNESS = 12;
/** Only at this size do the corner pieces also meet their edges where they serve as inner corners. */
const CORNER = { width: 30, height: 25 };
const STRIPES = [
  [THICKNESS - 2, '#7a3c02'],
  [THICKNESS - 4, '#ffc61a'],
  [3, '#fffbe0'],
] as const;

/** A golden tube along a path. */
export const tube =
  (path: string): Draw =>
  (ctx) => {
    for (const [width, color] of STRIPES) lined(ctx, new Path2D(path), color, width);
  };

const across = (length: number) => tile(length, THICKNESS, tube(`M0 6H${length}`));
const upright = (length: number) => tile(THICKNESS, length, tube(`M6 0V${length}`));
const corner = (path: string) => frame(CORNER.width, CORNER.height, tube(path));

export const padlock: Draw = roundButton('lock', 'red');

export const bonusFrames: Frames = {
  // It covers the board's lower frame, and ends above the captions of the bar.
  bgRemainSpin: frame(380, 36, placed(0, 0, 380, 31, panel({ color: '#2c0424', radius: 14, rimWidth: 4, shadow: 0 }))),
  bgTurnBack: frame(50, 50, inset(6, roundButton(undefined, 'pink'))),
  Explode: frame(256, 256, glow('yellow'), rays('orange', 20, 1), halo('yellow')),
  LineTopLeft: corner('M6 25V8H30'),
  LineTopRight: corner('M0 6H22V25'),
  LineBotLeft: corner('M6 0V19H30'),
  LineBotRight: corner('M22 0V19H0'),
  DocNgan: upright(110),
  DocDai: upright(136),
  VerticalLine: upright(136),
  HorizontalLine: across(158),
  NgangNormal: across(152),
  NgangNgan: across(156),
  NgangDai: across(160),
  LockFull: frame(116, 56, tube('M58 56V11H116'), placed(40, 0, 42, 42, padlock)),
};
