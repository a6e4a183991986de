/*
 * Draws the six pictures that stand for the faces of the dice. The gourd and the rooster are
 * modelled here from balls and strands, on a grid whose coordinates run from about 0 to 100; the
 * other four come from the shared art kit. `painted` lays the parts of a figure over each other,
 * and `ANIMALS` then turns and fits each picture into its square.
 */
import type { Ctx, Draw } from '../../../art/frames.ts';
import { beast } from '../../../art/kit/beasts.ts';
import { onGrid, turned, within } from '../../../art/kit/combine.ts';
import { filled, radial } from '../../../art/kit/paint.ts';
import { clay, CLOTH, GOLD, HAIR } from '../../../art/kit/people/clay.ts';
import { over } from '../../../art/kit/people/person.ts';
import { ball, strand } from '../../../art/kit/people/solids.ts';
import { circle, rect } from '../../../art/kit/shapes.ts';
import { crab, lobster } from '../../../art/kit/shellfish.ts';
import { fish } from '../../../art/kit/species.ts';

/**
 * Shared by the gourd with its stalk and leaf and by the rooster's head and beak, so a change
 * shows in both pictures.
 */
const RIND = { ...CLOTH, shade: [0.72, 0.45, 0.25], wrap: 0.3, shine: 0.5, polish: 18 } as const;
const PLUMAGE = { ...HAIR, shade: [0.5, 0.35, 0.35], wrap: 0.3 } as const;

/**
 * Colors a part with a gradient that spreads from x, y to the radius r. The rectangle reaches from
 * -20 to 120 both ways, so parts that stick out of the grid are colored too.
 */
const tinted =
  (x: number, y: number, r: number, colors: string[]) =>
  (ctx: Ctx): void =>
    filled(ctx, rect(-20, -20, 140, 140), radial(ctx, x, y, 0, r, colors));

const painted = (parts: readonly ((ctx: Ctx) => void)[]): Draw =>
  onGrid((ctx) => {
    // The order of the list is the depth: each part covers those before it.
    for (const paint of parts) over(ctx, paint, 1.6);
  });

/**
 * Stalk and leaf lie at the back, the ribbon in front. The two balls form one part and so share
 * one gradient. They overlap between y 41 and 51, and the ribbon is tied there to hide the seam.
 */
const gourd = painted([
  clay(RIND, [strand('48 20 0 3, 47 10 0 3, 53 3 0 2.4')], '#5f9a2c'),
  clay(RIND, [strand('50 13 0 2, 64 7 2 6, 82 12 0 0.8', { flat: 0.4 })], '#6fb83a'),
  clay(
    RIND,
    [ball([50, 69, 0], [32, 28, 28]), ball([50, 33, 0], [18, 18, 18], 10)],
    tinted(42, 50, 60, ['#ffd65c', '#f5a623', '#d9700e']),
  ),
  clay(CLOTH, [strand('60 50 0 3, 66 60 4 4.5, 64 72 0 3', { flat: 0.5 })], '#c8182a'),
  clay(CLOTH, [strand('33 45 0 2.6, 50 50 10 3.6, 67 45 0 2.6', { flat: 0.5 })], '#e0283a'),
]);

const feathers = (color: string, ...curves: string[]): ((ctx: Ctx) => void) =>
  clay(
    PLUMAGE,
    curves.map((curve) => strand(curve, { melt: 0.5, flat: 0.7 })),
    color,
  );

/**
 * From the tail at the back to the eye in front. The legs start at y 74 and the body, painted
 * later, reaches down to 81, so it hides their upper ends. In the same way the head covers the
 * roots of the comb.
 */
const rooster = painted([
  feathers('#1c9a78', '66 56 0 6, 68 28 2 7, 84 12 0 5, 96 22 0 0.8', '68 60 2 6, 76 38 4 7, 90 28 2 5, 98 40 0 0.8'),
  feathers('#2a6fd0', '68 64 0 6, 82 50 2 6, 95 48 0 4, 98 60 0 0.8'),
  clay(
    CLOTH,
    [
      strand('44 74 0 2.4, 44 92 0 2'),
      strand('57 74 0 2.4, 57 92 0 2'),
      strand('38 95 0 1.8, 51 95 0 1.8'),
      strand('51 95 0 1.8, 65 95 0 1.8'),
    ],
    GOLD,
  ),
  clay(PLUMAGE, [ball([49, 61, 0], [27, 20, 20])], tinted(42, 54, 40, ['#f58a2c', '#d8501c', '#8f1d10'])),
  feathers('#f0b83a', '40 56 6 7, 54 60 12 8, 70 58 8 2', '40 60 8 6, 52 67 14 7, 66 66 8 2'),
  clay(
    CLOTH,
    [
      strand('21 18 0 3, 18 9 0 3.6'),
      strand('27 16 0 3, 27 5 0 4'),
      strand('33 18 0 3, 37 8 0 3.6'),
      strand('18 34 0 2.4, 18 42 0 3.6'),
    ],
    '#e0242e',
  ),
  feathers(
    '#ffc94a',
    '29 28 4 10, 28 44 4 10, 20 56 0 2',
    '29 28 6 10, 33 46 8 10, 32 60 2 2',
    '30 28 4 10, 40 46 6 10, 45 58 0 2',
  ),
  clay(RIND, [ball([28, 25, 8], [11, 11, 10])], '#ffd65c'),
  clay(RIND, [strand('18 26 4 3.8, 8 29 0 0.8')], '#f09a1c'),
  (ctx) => {
    filled(ctx, circle(25, 23, 2.2), '#1c0a08');
    // The glint sits a little up and to the left of the pupil's middle.
    filled(ctx, circle(24.3, 22.2, 0.8), '#ffffff');
  },
]);

/** Long animals lie across, to fill their square. */
const across = (draw: Draw): Draw => within(-0.04, -0.04, 1.08, 1.08, turned(-0.5, draw));

/** In the order of the faces: gourd, crab, shrimp, fish, rooster, deer. */
export const ANIMALS: Draw[] = [
  within(0.02, 0.02, 0.96, 0.96, turned(0.15, gourd)),
  crab('#f0452f')(0.1),
  across(within(0, 0.1, 1, 0.8, lobster('#2f9be0')(0.1))),
  across(within(0, 0.18, 1, 0.64, fish('koi', 0.2))),
  within(0.03, 0, 0.94, 0.94, rooster),
  within(0.05, 0.08, 0.9, 0.9, beast('deer')),
];
