/*
 * Paints a sitting dog from soft solids on a fixed grid. The parts that keep their shape are built
 * once, when the module loads, and the tail is built anew for each pose. Body parts use the grid's
 * own coordinates, while the parts of the head lie around a zero point which `dog` moves to the
 * neck before it calls `face`.
 */
import type { Ctx, Draw } from '../../../art/frames.ts';
import { onGrid } from '../../../art/kit/combine.ts';
import { filled } from '../../../art/kit/paint.ts';
import { clay, CLOTH, GOLD, METAL } from '../../../art/kit/people/clay.ts';
import { over } from '../../../art/kit/people/person.ts';
import { ball, strand } from '../../../art/kit/people/solids.ts';
import { circle, oval, rect } from '../../../art/kit/shapes.ts';

const FUR = '#d08a3c';
const CREAM = '#fff0d8';
const FLESH = { ...CLOTH, shade: [0.6, 0.42, 0.36], wrap: 0.4 } as const;

const BODY = clay(
  FLESH,
  [
    ball([50, 74, 0], [21, 23, 18]),
    ball([31, 84, -2], [12, 13, 12], 5),
    ball([69, 84, -2], [12, 13, 12], 5),
    strand('41 66 10 8, 40 82 13 6.5, 39 92 15 7', { melt: 3 }),
    strand('59 66 10 8, 60 82 13 6.5, 61 92 15 7', { melt: 3 }),
  ],
  (ctx) => {
    // The fur covers the whole grid first, and the cream belly and paws are painted on top of it.
    filled(ctx, rect(0, 0, 100, 110), FUR);
    ctx.fillStyle = CREAM;
    ctx.fill(oval(50, 68, 9, 15));
    for (const x of [39, 61]) ctx.fill(oval(x, 94, 9, 6));
  },
);
const COLLAR = clay(CLOTH, [strand('35 50 0 3, 50 56 6 3.6, 65 50 0 3')], '#d0202c');
const TAG = clay(METAL, [ball([50, 61, 0], [4, 4, 3])], GOLD);
const EARS = clay(
  FLESH,
  [strand('-15 -27 0 6, -24 -16 2 7.5, -23 0 0 7'), strand('15 -27 0 6, 24 -16 2 7.5, 23 0 0 7')],
  '#7a4420',
);
/**
 * The two smaller balls lie further forward and form the muzzle, 5 to either side of the middle.
 */
const SKULL = clay(
  FLESH,
  [ball([0, -16, 0], [20, 18, 18]), ball([-5, -4, 10], [8.5, 7.5, 9], 3), ball([5, -4, 10], [8.5, 7.5, 9], 3)],
  (ctx) => {
    filled(ctx, rect(-30, -50, 60, 70), FUR);
    filled(ctx, 'M-3 -36H3L5 -14Q16 -10 14 6H-14Q-16 -10 -5 -14z', CREAM);
  },
);
const NOSE = clay({ ...CLOTH, shine: 0.8, polish: 20 }, [ball([0, -10, 0], [4.6, 3.4, 4])], '#2a1a18');
const TONGUE = clay(FLESH, [strand('0 2 0 3.4, 0 8 2 3.4')], '#e8607a');

function face(ctx: Ctx): void {
  // The tongue comes first, so that the muzzle hides its root, and the nose last.
  for (const paint of [TONGUE, SKULL, EARS, NOSE]) over(ctx, paint, 1.5);
  // Both highlights sit up and to the left of their pupil, so the two eyes catch the same light.
  for (const x of [-8, 8]) {
    filled(ctx, oval(x, -19, 3, 3.6), '#1c0f0a');
    filled(ctx, circle(x - 1, -20.5, 1.1), '#ffffff');
  }
}

/** A sitting dog. `wag` moves its tail, and `tilt` its head. */
export const dog = (wag: number, tilt: number): Draw =>
  onGrid((ctx) => {
    // The root stays at (66, 88) while the tip swings from (84, 58) to (96, 62) as `wag` goes from
    // 0 to 1. The body is painted afterwards and covers the root.
    clay(FLESH, [strand(`66 88 0 5, ${82 + 6 * wag} 80 0 4.6, ${84 + 12 * wag} ${58 + 4 * wag} 0 2.6`)], FUR)(ctx);
    for (const paint of [BODY, COLLAR, TAG]) over(ctx, paint, 1.5);
    // Moving before rotating makes (50, 44) the pivot, so the head tips on the neck and the collar
    // stays still.
    ctx.translate(50, 44);
    ctx.rotate(tilt);
    face(ctx);
  });
