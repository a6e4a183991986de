import { lightUp } from '../../../art/atlases/betting.ts';
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { filled, GOLD, innerShadow, linear, lined } from '../../../art/kit/paint.ts';
import { Path2D, rounded } from '../../../art/kit/shapes.ts';

/** The doors' outlines follow the polygons in which the app takes taps. Mirrored doors use the same pictures. */
const SHAPES = {
  BtnChan: {
    w: 304,
    h: 222,
    path: new Path2D('M290 3Q301 3 301 14V204Q301 215 290 215H14Q3 215 3 204C4 90 66 3 176 3Z'),
  },
  Btn0: { w: 210, h: 156, path: new Path2D('M196 3Q207 3 207 14V142Q207 153 196 153H168C84 150 28 96 4 16Q1 3 14 3Z') },
  Btn4: { w: 222, h: 156, path: rounded(3, 3, 216, 150, 11) },
};

const resting =
  (path: Path2D): Draw =>
  (ctx, w, h) => {
    filled(ctx, path, linear(ctx, 0, 0, 0, h, ['rgba(2,40,24,0.55)', 'rgba(2,40,24,0.3)']));
    innerShadow(ctx, path, 'rgba(0,0,0,0.7)', 12);
    lined(ctx, path, linear(ctx, 0, 0, w * 0.3, h, GOLD), 2.5);
  };

const pointedAt =
  (path: Path2D): Draw =>
  (ctx) => {
    filled(ctx, path, 'rgba(255,255,255,0.08)');
    lined(ctx, path, '#fff6c8', 3.5);
  };

export const doorFrames: Frames = Object.fromEntries(
  Object.entries(SHAPES).flatMap(([name, { w, h, path }]) => [
    [`${name}_normal`, frame(w, h, resting(path))],
    [`${name}_hover`, frame(w, h, pointedAt(path))],
    [`${name}_hightlight`, frame(w, h, (ctx) => lightUp(ctx, path, 19))],
  ]),
);
