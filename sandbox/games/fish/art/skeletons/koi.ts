import { frame } from '../../../../art/frames.ts';
import type { Frame } from '../../../../art/frames.ts';
import { rounded } from '../../../../art/kit/shapes.ts';
import { fish, SPECIES } from '../../../../art/kit/species.ts';
import type { Motion, SkeletonTable } from '../../../../art/skeletons/Skeleton.ts';
import { SKELETON_FISH } from '../../config/room.ts';

const { w: WIDTH, h: HEIGHT } = SPECIES.koi;
/** Where its picture is cut, from the tail on. */
const [TAIL, WAIST] = [62, 104];
/** Pieces reach under the next one, so that no gap opens when they bend. */
const OVERLAP = 8;

const piece = (from: number, to: number): Frame =>
  frame(to - from, HEIGHT, (ctx, w, h) => {
    ctx.clip(rounded(0, 0, w, h, 0));
    ctx.translate(-from, 0);
    fish('koi')(ctx, WIDTH, HEIGHT);
  });

/** To one side and to the other, `lag` of a beat after the head. */
const sway = (degrees: number, seconds: number, lag: number): Motion => ({
  even: true,
  turn: Object.fromEntries(
    Array.from({ length: 13 }, (_, i) => [(seconds * i) / 12, degrees * Math.sin((i / 12 - lag) * 2 * Math.PI)]),
  ),
});

/** The fish that is a skeleton. Its head is painted last. */
export const koi: SkeletonTable = {
  [`AtlasFish${SKELETON_FISH}Bones`]: {
    bones: {
      spine: {},
      waist: { parent: 'spine' },
      tail: { parent: 'waist', x: TAIL - WAIST, picture: piece(0, TAIL + OVERLAP), offset: [(OVERLAP - TAIL) / 2, 0] },
      belly: { parent: 'waist', picture: piece(TAIL, WAIST + OVERLAP), offset: [(TAIL - WAIST + OVERLAP) / 2, 0] },
      head: { parent: 'spine', picture: piece(WAIST, WIDTH), offset: [(WIDTH - WAIST) / 2, 0] },
    },
    animations: {
      swim: { spine: sway(2, 0.9, 0), waist: sway(4, 0.9, 0.15), tail: sway(11, 0.9, 0.3) },
      hit: { spine: sway(14, 0.5, 0), waist: sway(7, 0.5, 0.15), tail: sway(16, 0.5, 0.3) },
    },
  },
};
