/*
 * Paints one figure in a pose set by two numbers: `phase` sways it and `give` raises the arms and
 * the gold. Ingot, robe and hand are set up once as parts when the module loads. Sleeves and cuffs
 * are formed anew in each call, since their shape follows the arms. Painting runs from back to
 * front: robe, hands, ingot, sleeves with cuffs, and the head last.
 */
import type { Ctx } from '../frames.ts';
import { headOf } from './heroHead.ts';
import type { Mood } from './heroHead.ts';
import { filled, moved } from './paint.ts';
import { clay, CLOTH, GLASS, GOLD, METAL } from './people/clay.ts';
import { relaxed } from './people/hands.ts';
import { HEROES } from './people/heroes.ts';
import { over } from './people/person.ts';
import { ball, strand, swell } from './people/solids.ts';
import type { Knot } from './people/solids.ts';
import { part, TURN } from './seaParts.ts';
import type { Part } from './seaParts.ts';
import { circle, oval, Path2D, rect } from './shapes.ts';

const { clothes: RED, skin: SKIN } = HEROES.wealth;
const head = headOf(HEROES.wealth);

const fixed = (size: readonly [number, number], pivot: readonly [number, number], paint: (ctx: Ctx) => void): Part =>
  part(size, pivot, undefined, paint, 0);

const ingot = fixed(
  [120, 80],
  [60, 46],
  clay(
    METAL,
    [
      ball([60, 44, 0], [38, 26, 24]),
      strand('10 24 0 6, 34 40 6 15, 60 46 8 20, 86 40 6 15, 110 24 0 6', { melt: 8 }),
      ball([60, 32, 12], [26, 17, 18], 5),
    ],
    GOLD,
  ),
);

const folds = [-88, -66, -22, 22, 66, 88].map((x) => swell(200 + x, 386, 16, 84, -6, -x / 500));

/** What lies above the hem, which swings forward between the folds. */
function above(y: number): Path2D {
  const shape = new Path2D('M340 0H60');
  // Runs left to right from x = 60 to 340, on from where the top edge ended, so the outline
  // doesn't cross itself. The square lifts the sides: for y = 400 the hem is at 405 in the middle
  // and near 383 at both ends.
  for (let x = -140; x <= 140; x += 4) {
    shape.lineTo(200 + x, y - (x / 32) ** 2 + 5 * Math.cos((x / 44) * TURN));
  }
  shape.closePath();
  return shape;
}

const robe = fixed([400, 440], [0, 0], (ctx) => {
  for (const x of [158, 242]) filled(ctx, oval(x, 402, 30, 13), '#2a1a2a');
  ctx.save();
  ctx.clip(above(400));
  clay(
    CLOTH,
    [ball([200, 330, 0], [108, 170, 76], 0, 0, -0.16), ball([200, 190, 0], [66, 40, 46], 16), ...folds],
    (own) => {
      // These fills use the robe's own coordinates, because `clay` shifts its sheet to match the
      // solids. Gold goes first and red over it down to a hem 16 higher, which leaves a gold
      // border.
      filled(own, rect(60, 120, 280, 320), GOLD);
      filled(own, above(384), RED);
      filled(own, rect(187, 140, 26, 250), GOLD);
      own.strokeStyle = GOLD;
      own.lineWidth = 4;
      for (const x of [143, 257]) {
        own.stroke(circle(x, 336, 19));
        own.strokeRect(x - 8, 328, 16, 16);
      }
    },
  )(ctx);
  over(ctx, clay(CLOTH, [strand('104 286 0 10, 200 304 44 12, 296 286 0 10', { flat: 0.5 })], '#1a8a4a'));
  over(ctx, clay(METAL, [ball([200, 302, 0], [24, 19, 12])], GOLD));
  clay(GLASS, [ball([200, 302, 0], [12, 10, 8])], '#2ad07a')(ctx);
});

const hand = fixed([60, 50], [10, 25], (ctx) => {
  // The origin goes to the pivot first, so the scaling leaves the wrist in its place.
  ctx.translate(10, 25);
  ctx.scale(1.25, 1.25);
  relaxed(SKIN)(ctx);
});

export interface LuckGodPose {
  phase: number;
  mood?: Mood;
  /** He lifts his gold and lets it rain, from 0 to 1. */
  give?: number;
}

/** The god of luck with his gold, about 330 by 390 around (0, 0). */
export function luckGod(ctx: Ctx, { phase, mood = 'smile', give = 0 }: LuckGodPose): void {
  const beat = Math.sin(phase * TURN);
  moved(ctx, [-200, -225 + beat * 4], () => {
    robe(ctx);
    const isLow = give < 0.5;
    const arms = [-1, 1].map((side) => {
      // Squaring `give` keeps the hands close at first: they stand 58 from the middle at 0, 79 at
      // 0.5 and 142 at 1.
      const wrist = [200 + side * (58 + give ** 2 * 84), 256 - give * 122 + beat * 3] as const;
      const elbow = [200 + side * (102 + give * 16), 262 - give * 40] as const;
      const sleeve: Knot[] = [
        [200 + side * 56, 192, 0, 28],
        [...elbow, 16, 31],
        [(elbow[0] + wrist[0] * 2) / 3, (elbow[1] + wrist[1] * 2) / 3, 30, 29],
      ];
      return { side, wrist, sleeve };
    });
    for (const { side, wrist } of arms) {
      // The final 1 is needed, as `moved` would otherwise reuse the mirroring -1 for the height
      // too.
      moved(ctx, [...wrist, 0, -side, 1], () => hand(ctx, 0, 0, 0.2 - give * 2.2));
    }
    // Below 0.5 the gold rises with the hands, from 242 to about 186; from 0.5 on it floats
    // between 47 and 32.
    ingot(ctx, 200, isLow ? 242 - give * 112 + beat * 3 : 62 - give * 30, beat * (isLow ? 0.04 : 0.1));
    for (const { side, sleeve } of arms) {
      const [, , end] = sleeve as [Knot, Knot, Knot];
      over(ctx, clay(CLOTH, [strand(sleeve)], RED));
      clay(METAL, [ball([end[0] - side * 20, end[1], 0], [9, 25, 9])], GOLD)(ctx);
    }
    head(mood)(ctx, 200, 172, beat * 0.04, 0.66, 0.66);
  });
}
