/*
 * Paints the old man who holds out his hands, and the hands as separate pictures. `holdingOut`
 * layers the coat, its trimmings and the head, while `closedHand` and `opened` add the same sleeve
 * end to two different hands. The pictures fit together through shared colours, so the skin and
 * the coat are each set in one place.
 */
import type { Draw } from '../../../art/frames.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { lifted } from '../../../art/kit/combine.ts';
import { filled, linear } from '../../../art/kit/paint.ts';
import { clay, CLOTH, GOLD, METAL } from '../../../art/kit/people/clay.ts';
import { fist, openHand } from '../../../art/kit/people/hands.ts';
import { head, over } from '../../../art/kit/people/person.ts';
import type { Person } from '../../../art/kit/people/person.ts';
import { ball, strand, swell } from '../../../art/kit/people/solids.ts';
import { rect } from '../../../art/kit/shapes.ts';

/**
 * The head, both hands and the clerk in `men.ts` take this colour, so a change reaches all of
 * them.
 */
export const SKIN = '#f0c09a';
const COAT = '#8a1c2b';

export const OLD_MAN: Person = {
  skin: SKIN,
  hair: '#eef1f6',
  iris: '#3a6a9a',
  style: 'bald',
  beard: 'long',
  glasses: 'round',
  clothes: COAT,
  cut: 'suit',
  jaw: 0.8,
  age: 1,
};

const HAND = { skin: SKIN, cuff: '#f4f1f6' };
/** The sleeve's end belongs to the hand, which lies before the arm: the cuff comes out of it. */
const sleeveEnd = clay(CLOTH, [strand('104 222 -4 17, 148 238 10 19, 192 222 -4 17', { flat: 0.6 })], dark(COAT, 0.22));
/**
 * Takes the painter of a hand, so that both hands get the same colours, sleeve and shadow and can
 * replace each other without a jump.
 */
const sleeved = (hand: typeof fist): Draw =>
  lifted(
    (ctx) => {
      // The hand comes first, and the sleeve then covers its wrist.
      hand(ctx, HAND);
      over(ctx, sleeveEnd, 4);
    },
    6,
    4,
  );
export const closedHand = sleeved(fist);
export const opened = sleeved(openHand);

/**
 * Multiplying an offset from the middle line, x 390, by these mirrors a shape: `390 + side * 292`
 * gives 98 and 682.
 */
const SIDES = [-1, 1] as const;

/** Arms that reach out to the hands, which are pictures of their own, and a round belly between them. */
const coat = clay(
  CLOTH,
  [
    ball([390, 560, -60], [172, 250, 110]),
    ...SIDES.flatMap((side) => [
      ball([390 + side * 112, 384, -50], [78, 70, 90], 30),
      strand(
        [
          [390 + side * 124, 380, -10, 58],
          [390 + side * 170, 464, 0, 56],
          [390 + side * 214, 548, 20, 54],
          [390 + side * 274, 590, 40, 54],
          [390 + side * 292, 544, 50, 54],
        ],
        { melt: 14, flat: 0.8 },
      ),
      // Folds at the shoulder and in the bend of the arm.
      swell(390 + side * 142, 420, 46, 12, -9, side * 0.8),
      swell(390 + side * 180, 520, 44, 10, -8, side * 0.5),
      swell(390 + side * 190, 552, 40, 10, 6, side * 0.3),
      swell(390 + side * 120, 470, 14, 70, -7, side * 0.2),
    ]),
  ],
  (ctx) => {
    // The shading runs down from y 300 to 620. The shirt and then the waistcoat are painted over
    // it.
    filled(ctx, rect(0, 0, 800, 900), linear(ctx, 0, 300, 0, 620, [light(COAT, 0.08), COAT, dark(COAT, 0.3)]));
    filled(ctx, 'M330 280H450L440 330L390 480L340 330z', '#f4f1f6');
    filled(ctx, 'M342 330L390 440L438 330L438 620H342z', '#c8962e');
  },
);

/**
 * Separate from the coat, so that they can be laid over the buttons and the front.
 */
const lapels = clay(
  CLOTH,
  SIDES.map((side) =>
    strand(
      [
        [390 + side * 62, 296, 0, 12],
        [390 + side * 66, 360, 4, 26],
        [390 + side * 46, 450, 8, 17],
        [390 + side * 46, 640, 6, 9],
      ],
      { flat: 0.3 },
    ),
  ),
  dark(COAT, 0.22),
);

const buttons = clay(
  METAL,
  [470, 520, 570].map((y) => ball([390, y, 0], [10, 10, 7])),
  GOLD,
);

/** The old man behind his hands. He turns his head by `tilt`. */
export const holdingOut = (tilt: number): Draw =>
  lifted(
    (ctx) => {
      // The order runs from back to front. The head comes last, so that the long beard falls over
      // the lapels and buttons.
      coat(ctx);
      over(ctx, buttons, 6);
      over(ctx, lapels, 8);
      // These four steps bring the point (120, 196) of the head's grid to (390, 262) and turn the
      // head around it. In another order the head would swing around a different point. Without a
      // tilt, a point 100 above that pivot in the grid ends up 140 above it in the picture.
      ctx.translate(390, 262);
      ctx.rotate(tilt);
      ctx.scale(1.4, 1.4);
      ctx.translate(-120, -196);
      head(ctx, OLD_MAN);
    },
    6,
    4,
  );
