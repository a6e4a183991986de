/*
 * Makes the painters for a neck and for the clothes around it. Both choose their shapes by the
 * cut, form their solids once, and return a function that can paint them repeatedly. The clothes
 * leave a hole at the neckline, so the neck has to be painted before them to show through with the
 * collar on top.
 */
import type { Ctx } from '../../frames.ts';
import { dark, light } from '../color.ts';
import { filled, linear } from '../paint.ts';
import { Path2D, rect } from '../shapes.ts';
import { clay, CLOTH, fleshOf, GOLD, METAL, STEEL } from './clay.ts';
import { ball, sides, strand } from './solids.ts';

/**
 * Each cut needs an entry in both `COLLARS` and `OPENING`; the `Record` types demand it.
 */
export type Cut = 'shirt' | 'suit' | 'robe' | 'armour' | 'dress';

type Paint = (ctx: Ctx) => void;

const pair = (curve: string, flat: number): ReturnType<typeof strand>[] =>
  sides(curve).map((half) => strand(half, { flat }));

/** What lies on the shoulders, in the colour of the cloth. */
const COLLARS: Record<Cut, (color: string) => Paint[]> = {
  shirt: (color) => [clay(CLOTH, pair('84 210 0 5, 89 230 4 10, 110 254 8 4', 0.5), light(color, 0.3))],
  suit: () => [
    clay(CLOTH, pair('84 210 0 5, 89 230 4 10, 110 254 8 4', 0.5), '#f4f1f6'),
    clay(CLOTH, [strand('120 254 4 6, 120 290 4 12', { flat: 0.4 }), ball([120, 250, 8], [8, 7, 6], 1)], '#b01830'),
  ],
  robe: () => [clay(METAL, pair('86 206 0 5, 92 234 4 7, 134 286 8 7', 0.4), GOLD)],
  armour: () => [
    clay(METAL, [ball([120, 230, 0], [48, 20, 24])], STEEL),
    clay(
      METAL,
      [36, 204].flatMap((x) => [ball([x, 262, 0], [46, 34, 30]), ball([x, 284, 4], [50, 30, 30])]),
      STEEL,
    ),
  ],
  dress: () => [clay(METAL, [strand('82 232 0 3, 120 252 8 3, 158 232 0 3')], GOLD)],
};

/** How wide the cloth is open at the neck. */
const OPENING: Record<Cut, number> = { shirt: 34, suit: 36, robe: 34, armour: 0, dress: 66 };

export function neck(skin: string, cut: Cut): Paint {
  // A dress opens almost twice as wide as a shirt, so it needs a broader and deeper chest behind
  // the gap.
  const chest = cut === 'dress' ? ball([120, 300, -40], [108, 78, 50], 14) : ball([120, 258, -40], [48, 42, 36], 14);
  return clay(fleshOf(skin), [strand('120 180 -10 27, 120 216 -8 26, 120 250 -14 34', { flat: 0.7 }), chest], (ctx) => {
    // In the shade of the chin.
    filled(ctx, rect(0, 100, 260, 300), linear(ctx, 0, 196, 0, 240, [dark(skin, 0.5), skin]));
  });
}

export function clothing(color: string, cut: Cut): Paint {
  const shoulders = clay(
    CLOTH,
    [ball([120, 308, -30], [112, 88, 60]), ...[36, 204].map((x) => ball([x, 292, -34], [52, 52, 46], 20))],
    (ctx) => filled(ctx, rect(-40, 180, 340, 260), linear(ctx, 0, 220, 0, 300, [light(color, 0.08), dark(color, 0.2)])),
  );
  const wide = OPENING[cut];
  // Under `evenodd` the inner outline is a hole in the outer box. A shirt, with 34, is open from x
  // = 86 to 154 and down to a point at y = 260; armour, with 0, stays closed.
  const cloth = new Path2D(
    `M-60 180H300V420H-60zM${120 - wide} 180H${120 + wide}V226L120 ${226 + wide}L${120 - wide} 226z`,
  );
  const collar = COLLARS[cut](color);
  return (ctx) => {
    ctx.save();
    ctx.clip(cloth, 'evenodd');
    shoulders(ctx);
    ctx.restore();
    // Comes after the clip is lifted, as collars reach over the edge of the opening. Later paints
    // cover earlier ones, so a suit's tie lies on its collar.
    for (const paint of collar) paint(ctx);
  };
}
