import { frame, large, pictures, repeated, series } from '../../../art/frames.ts';
import type { AtlasTable, Ctx, Draw, Frame, Frames } from '../../../art/frames.ts';
import { rays } from '../../../art/kit/effects.ts';
import { moved } from '../../../art/kit/paint.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { held } from './bossFrames.ts';
import { corona } from './kit/corona.ts';
import { lightLance } from './kit/gunShots.ts';
import { glareCone, medusa, stoneArrow } from './kit/medusa.ts';
import type { MedusaPose } from './kit/medusa.ts';
import { stoned } from './kit/stoned.ts';

/** A view: size of its frames, where her middle lies in them, and which way she looks. */
interface View {
  size: readonly [w: number, h: number];
  x: number;
  y: number;
  side: 1 | -1;
}

/**
 * The game holds each view at a point of its own: her middle lies there in all of them, so that she doesn't jump when
 * she turns. Before her there is room for what she shoots; what stays empty takes no room on the page.
 */
const VIEWS = {
  Left: { size: [580, 600], x: 145, y: 210, side: 1 },
  Right: { size: [580, 450], x: 435, y: 225, side: -1 },
  TopLeft: { size: [560, 1540], x: 140, y: 200, side: 1 },
  TopRight: { size: [700, 1540], x: 560, y: 200, side: -1 },
  BotRight: { size: [560, 900], x: 420, y: 720, side: -1 },
} as const satisfies Record<string, View>;

const shown =
  ({ x, y, side }: View, paint: (ctx: Ctx) => void): Draw =>
  (ctx) => {
    ctx.translate(x, y);
    ctx.scale(side, 1);
    paint(ctx);
  };

const figure = (view: View, pose: MedusaPose): Draw => shown(view, (ctx) => medusa(ctx, pose));

const swim = (view: View): Frames =>
  repeated(
    'fish101Swim',
    8,
    pictures(8, ...view.size, (phase) => figure(view, { phase })),
  );

/** She draws her bow for 17 frames and lets go. */
function attack(view: View): Frames {
  const [w, h] = view.size;
  const step = (draw: number, mood: MedusaPose['mood']): Frame =>
    frame(w, h, figure(view, { phase: draw * 0.4, draw, mood }));
  const drawn = [0.16, 0.4, 0.7, 1].map((draw) => step(draw, 'angry'));
  const loose = step(0, 'shout');
  const order = [0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 3].map((at) => drawn[at]!);
  return repeated('fish101Attack', 20, [...order, loose, loose, loose]);
}

/** Her eyes fill with light, which falls on those below or above her. */
function glare(view: View, down: boolean): Frames {
  const [w, h] = view.size;
  const step = (strength: number, beam: number): Frame =>
    frame(w, h, (ctx) =>
      shown(view, (own) => {
        medusa(own, { phase: 0.2 + strength * 0.3, glare: strength });
        own.translate(0, -58);
        glareCone(own, down ? 0.85 : -0.8, down ? 430 : 400, beam);
      })(ctx, w, h),
    );
  const [first, second, third] = [step(0.12, 0), step(0.45, 0), step(0.8, 0.3)];
  const [full, flicker] = [step(1, 1), step(0.9, 0.75)];
  return repeated('fish101Frezze', 16, [
    first,
    first,
    first,
    second,
    second,
    second,
    third,
    third,
    third,
    full,
    flicker,
    full,
    full,
    flicker,
    full,
    third,
  ]);
}

/** Her outline above the neck, around her middle. */
const HEAD = 'M-150 -225H150V-70L60 -60L46 -24Q38 -12 0 -12Q-38 -12 -46 -24L-150 -18z';
/** The game holds the head 20 pixels above the middle of the dead body, where it has to sit on the neck. */
const [HEAD_Y, BODY_Y] = [70, 50];
const BODY: readonly [number, number] = [450, 540];

const deadPart =
  (outline: string, down: number): Draw =>
  (ctx, w, h) => {
    moved(ctx, [w / 2, h / 2 + down], () => {
      ctx.clip(new Path2D(outline), 'evenodd');
      medusa(ctx, { phase: 0.15, mood: 'sleep' });
    });
  };
const body = deadPart(`M-225 -225H225V225H-225z${HEAD}`, BODY_Y);

/** The snake woman, one page for each view and action. */
export const bossMedusa: AtlasTable = {
  AtlasBossMedusaLeftSwim: large(1, swim(VIEWS.Left)),
  AtlasBossMedusaRightSwim: large(1, swim(VIEWS.Right)),
  AtlasBossMedusaLeftAttack: large(1, attack(VIEWS.Left)),
  AtlasBossMedusaRightAttack: large(1, attack(VIEWS.Right)),
  AtlasBossMedusaTopLeftFrezze: large(0.75, glare(VIEWS.TopLeft, true)),
  AtlasBossMedusaTopRightFrezze: large(0.75, glare(VIEWS.TopRight, true)),
  AtlasBossMedusaBotRightFrezze: large(0.75, glare(VIEWS.BotRight, false)),
  AtlasBossMedusaDie: large(0.8, {
    ...held('MedusaBodyAfterDie', 1, [frame(...BODY, body)]),
    ...held('MedusaBodyDie', 1, [frame(...BODY, stoned(body))]),
    ...held('MedusaLight', 1, [frame(600, 600, corona(rays('yellow', 20, 0.9)))]),
    ...series('frezze', 3, 1300, 110, (phase) => lightLance(phase)),
    ...series('MedusaArrow', 2, 140, 40, (phase) => (ctx, w, h) => {
      ctx.translate(w, h / 2);
      ctx.scale(-1, 1);
      stoneArrow(ctx, 6, 0, 108 - phase * 2);
    }),
    MedusaHeadDie: frame(300, 300, stoned(deadPart(HEAD, HEAD_Y))),
  }),
};
