/*
 * Paints the mobile board's betting areas. Each outline serves the line drawing, the tinted fill
 * and the winning light, so the three agree when a path changes.
 */
import type { Frames } from '../../../art/frames.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { onStage, outlines, tableFrames, tintable, winLight } from './table.ts';

// The areas of the left half, on the stage. They follow the app's hit outlines.
const SIDE = new Path2D('M160 370Q310 388 464 394L399 574Q190 562 55 520Q36 513 26 503z');
/**
 * Symmetric about x 640: the fill's frame stops there, at 436 + 204, while the light's spans both
 * halves.
 */
const TIE = new Path2D('M464 394Q640 398 816 394L844 472Q640 484 436 472z');
const PAIR = new Path2D('M436 472Q538 478 640 478V584Q520 584 399 574z');
const AREAS = [SIDE, TIE, PAIR];

export const mobileBoard: Frames = {
  ...tableFrames,
  LineBoard: onStage(0, 325, 640, 266, outlines(AREAS)),
  BgBetNormal: onStage(25, 369, 440, 206, tintable(SIDE)),
  BgBetTie: onStage(436, 393, 204, 85, tintable(TIE)),
  BgBetPair: onStage(389, 470, 250, 115, tintable(PAIR)),
  HighLightNormal: onStage(15, 362, 458, 222, winLight(SIDE)),
  HighLightTie: onStage(426, 384, 428, 104, winLight(TIE)),
  HighLightPair: onStage(389, 463, 260, 131, winLight(PAIR)),
};
