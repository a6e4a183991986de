import { frame, held, listed } from '../../../art/frames.ts';
import type { Ctx, Draw, Frame, Frames } from '../../../art/frames.ts';
import { clear, dark } from '../../../art/kit/color.ts';
import { lay, placed, turned } from '../../../art/kit/combine.ts';
import { clipped, filled } from '../../../art/kit/paint.ts';
import { clay, CLOTH, fleshOf } from '../../../art/kit/people/clay.ts';
import { headAndShoulders, over } from '../../../art/kit/people/person.ts';
import type { Person } from '../../../art/kit/people/person.ts';
import { ball, sides, strand } from '../../../art/kit/people/solids.ts';
import { oval, Path2D } from '../../../art/kit/shapes.ts';
import { still } from '../../../art/kit/still.ts';
import { lollipop, RAINBOW } from './sweets.ts';

const GIRL: Person = { isChild: true, skin: '#f6cba8', hair: '#8a3d1c', style: 'pigtails', clothes: '#ff3d8b' };
const BOY: Person = { isChild: true, skin: '#e8b082', hair: '#2f2238', style: 'short', clothes: '#1f8fff' };

type Paint = (ctx: Ctx) => void;

/** A dress ends above the knees. */
const HEM = new Path2D('M0 180H240V318Q120 338 0 318z');

/** Legs, shoes and a dress or trousers, on the grid of a face. */
function clothed({ skin, clothes }: Person, isDress: boolean): Paint[] {
  const legs = sides('98 300 0 16, 97 340 0 13');
  const skirt = '120 236 0 34, 120 280 0 46, 120 330 0 66';
  return [
    clay(
      fleshOf(skin),
      legs.map((leg) => strand(leg)),
      skin,
    ),
    clay(CLOTH, [ball([92, 350, 0], [21, 12, 14]), ball([148, 350, 0], [21, 12, 14])], dark(clothes, 0.3)),
    ...(isDress
      ? []
      : [
          clay(
            CLOTH,
            sides('100 290 0 24, 98 322 0 20').map((leg) => strand(leg)),
            clothes,
          ),
        ]),
    (ctx) =>
      clipped(ctx, HEM, () =>
        clay(CLOTH, [strand(isDress ? skirt : '120 238 0 36, 120 286 0 40', { flat: 0.7 })], clothes)(ctx),
      ),
    clay(CLOTH, [ball([120, 250, 0], [6, 6, 4]), ball([120, 274, 0], [6, 6, 4])], '#ffffff'),
  ];
}

/** How large the grid of a face is in a box of 140 by 190. */
const SCALE = 0.52;

/** A child with a lollipop; `lift` runs from 0 on the ground to 1 at the top of a jump. */
function child(person: Person, sweet: string[]): (lift: number) => Draw {
  const parts = clothed(person, person === GIRL);
  const onGrid = (ctx: Ctx): void => {
    ctx.scale(SCALE, SCALE);
    ctx.translate(70 / SCALE - 120, -12);
  };
  const body = still((ctx) => {
    onGrid(ctx);
    headAndShoulders(ctx, person, (own) => {
      for (const paint of parts) over(own, paint, 2);
    });
  });
  return (lift) => (ctx, w, h) => {
    filled(ctx, oval(70, 180, 34 - lift * 8, 6), clear('#500a50', 0.3));
    ctx.translate(0, -lift * 11);
    lay(ctx, body(ctx, 140, 190));
    ctx.save();
    onGrid(ctx);
    const arms = sides(`88 236 0 14, 56 ${258 - lift * 20} 8 12, 38 ${240 - lift * 34} 14 12`);
    over(
      ctx,
      clay(
        fleshOf(person.skin),
        arms.map((arm) => strand(arm)),
        person.skin,
      ),
      2,
    );
    ctx.restore();
    placed(98, 70 - lift * 18, 38, 58, turned(0.25, lollipop(sweet)))(ctx, w, h);
  };
}

const [girl, boy] = [child(GIRL, RAINBOW), child(BOY, ['#22d3b0', '#ffffff', '#22d3b0', '#ffffff'])];

const jump = (hers: number, his: number): Frame =>
  frame(296, 190, placed(22, 0, 140, 190, girl(hers)), placed(148, 0, 140, 190, boy(his)));

const ground = jump(0, 0);
const [herStart, herTop] = [jump(0.59, 0), jump(0.95, 0)];
const [hisStart, hisTop] = [jump(0, 0.59), jump(0, 0.95)];

/** They jump in turn. Each pose is held for two frames, which share one picture. */
export const childrenFrames: Frames = listed(
  'children',
  held([ground, herStart, herTop, herTop, herStart, ground, hisStart, hisTop, hisTop, hisStart], 2),
);
