import { nameFrames } from '../../../art/atlases/betting.ts';
import type { Draw } from '../../../art/frames.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { carpet, railedTable } from '../../../art/kit/halls.ts';
import { lined } from '../../../art/kit/paint.ts';
import { plate } from '../../../art/kit/panels.ts';
import { circle } from '../../../art/kit/shapes.ts';

/** The place of the round's words on the stage. It reaches over the upper edge of the table's picture. */
const PLAQUE = { x: 544, y: 131, w: 380, h: 38 };
const TABLE = { x: 253, y: 137 };
const plaque = (left: number, top: number): Draw =>
  placed(PLAQUE.x - left, PLAQUE.y - top, PLAQUE.w, PLAQUE.h, plate('#4a120c'));

const NAMES = [
  [210, 523],
  [180, 383],
  [208, 228],
  [325, 117],
  [521, 103],
  [865, 103],
  [1056, 116],
  [1180, 228],
] as const;

/** The table stands to the right of the results. */
export const hall = layers(carpet(['#8a1a18', '#520c10', '#1e0407'], 734), nameFrames(NAMES, 81, 28), plaque(0, 0));

/** The table, with a place for the bowl and a plaque on the rail for the words of the round. */
export const table: Draw = (ctx, w, h) => {
  railedTable([4, 2, w - 8, 490], 226, 22, '#0d7a45')(ctx, w, h);
  lined(ctx, circle(w / 2, 144, 114), 'rgba(255,222,130,0.35)', 1.5);
  plaque(TABLE.x, TABLE.y)(ctx, w, h);
};
