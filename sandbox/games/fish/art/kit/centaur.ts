/*
 * Paints an armoured centaur whose trot follows phase and who blends into a rearing pose as rear
 * goes from 0 to 1. The fixed pieces (head, torso, shoulder plates, staff) are prepared once as
 * constants; legs, arms and tail are worked out on each call. leg turns a swing and a fold into
 * solids for the body and a place for the hoof, which hooves later colours. centaur then paints
 * from back to front: far legs, tail, horse, resting arm, torso, staff, raised arm, plates and
 * head.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { burning } from '../../../../art/kit/burst.ts';
import { clear, dark } from '../../../../art/kit/color.ts';
import { heroHead } from '../../../../art/kit/heroHead.ts';
import type { Mood } from '../../../../art/kit/heroHead.ts';
import { arm } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { filled, lined, moved, radial } from '../../../../art/kit/paint.ts';
import { chest } from '../../../../art/kit/people/chest.ts';
import { clay, METAL } from '../../../../art/kit/people/clay.ts';
import { over } from '../../../../art/kit/people/person.ts';
import { strand } from '../../../../art/kit/people/solids.ts';
import type { Knot, Solid } from '../../../../art/kit/people/solids.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, rect } from '../../../../art/kit/shapes.ts';

const COAT = '#8a4a22';
const SKIN = '#e0a070';
const GOLD = '#ffb81f';
const BOX = [520, 480] as const;

const fire = burning('fire', 3);

const head = heroHead({
  skin: SKIN,
  hair: '#3a1a10',
  iris: '#ffb02a',
  brows: 9,
  beard: (ctx, hair) => {
    const beard =
      'M58 140C66 168 88 170 104 170Q120 164 136 170C152 170 174 168 182 140C190 186 160 220 120 230C80 220 50 186 58 140z';
    filled(ctx, beard, hair);
  },
  behind: (ctx, hair) => filled(ctx, 'M120 50C196 48 204 120 196 196C170 214 70 214 44 196C36 120 44 48 120 50z', hair),
  hat: (ctx) => {
    filled(ctx, 'M54 118C50 62 80 40 120 40C160 40 190 62 186 118L168 108L150 118L134 96H106L90 118L72 108z', GOLD);
    for (const side of [-1, 1]) {
      // One formula draws both horns: side mirrors every x about the middle of the face at 120.
      const horn = `M${120 + side * 50} 66C${120 + side * 96} 60 ${120 + side * 108} 24 ${120 + side * 86} 0C${120 + side * 86} 24 ${120 + side * 66} 40 ${120 + side * 36} 44z`;
      filled(ctx, horn, '#f4ead0');
    }
    filled(ctx, 'M112 40C108 20 112 6 120 0C128 6 132 20 128 40L120 92z', '#e0203a');
  },
  hatLight: { round: 11, shine: 0.9, metal: 0.7, carve: 1 },
});

const HIDE = { shade: [0.5, 0.34, 0.32], wrap: 0.3, shine: 0.25, polish: 14, rim: 0.3 } as const;
const BARREL = strand('166 284 0 47, 206 286 0 46, 262 286 0 43, 318 280 0 46');

const torso = part([150, 140], [75, 120], undefined, (ctx) => {
  moved(ctx, [1, -2, 0, 0.78, 0.82], () => chest(SKIN)(ctx));
  over(ctx, clay(METAL, [strand('28 20 0 9, 78 62 24 10, 116 112 0 8', { flat: 0.4 })], GOLD));
  over(ctx, clay(METAL, [strand('34 126 0 9, 75 132 16 10, 116 126 0 9', { flat: 0.5 })], GOLD));
});

const shoulder = part([60, 50], [30, 25], { round: 12, shine: 0.9, metal: 0.8, carve: 2 }, (ctx) => {
  filled(ctx, 'M4 40C0 14 16 2 32 2C48 2 60 16 56 40Q30 52 4 40z', GOLD);
  filled(ctx, oval(30, 22, 8, 9), '#e0203a');
});

/**
 * The solids give the leg its form; hoof keeps the last joint and its turn, so that colour can be
 * laid at the same spot.
 */
interface Leg {
  solids: Solid[];
  hoof: readonly [x: number, y: number, angle: number];
}

/** A horse's leg that swings forward by `swing` and is drawn up by `fold`. */
function leg(x: number, y: number, isHind: boolean, swing: number, fold: number): Leg {
  // Angles start at the x axis with y pointing down, so a quarter turn hangs straight down and a
  // positive swing moves the foot to the right, which is forward.
  const down = Math.PI / 2 - swing;
  // The hind leg has a knee before its hock: length, angle and thickness of each piece.
  const pieces = isHind
    ? [
        [36, down - 0.45, 23],
        [44, down + 0.5 + fold * 0.9, 11.5],
        [42, down - 0.1 + fold * 0.8, 8.5],
      ]
    : [
        [52, down, 12],
        [50, down + 0.08 + fold * 1.3, 8.5],
      ];
  const line: Knot[] = [[x, y, 12, isHind ? 32 : 26]];
  let [px, py, angle] = [x, y, down];
  // Each piece starts where the last one ended. A foreleg from (320, 304) without swing or fold
  // has its knee at (320, 356) and its last joint near (316, 406). Fold adds to the angle of the
  // lower pieces, which draws them backwards.
  for (const [length, turned, r] of pieces as [number, number, number][]) {
    angle = turned;
    px += Math.cos(angle) * length;
    py += Math.sin(angle) * length;
    line.push([px, py, 16, r]);
  }
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  // A point 15 beyond the last joint, shifted across the leg. For a leg straight down it is (px +
  // along, py + 15), so the sole reaches 8 back and 10 forward.
  const sole = (along: number): Knot => [px + cos * 15 + sin * along, py + sin * 15 - cos * along, 16, 5];
  return {
    solids: [
      strand(line, { melt: 26 }),
      strand([
        [px, py, 16, 9],
        [px + cos * 9, py + sin * 9, 16, 10.5],
      ]),
      strand([sole(-8), sole(10)], { melt: 8 }),
    ],
    hoof: [px, py, angle - Math.PI / 2],
  };
}

function hooves(ctx: Ctx, legs: readonly Leg[]): void {
  for (const { hoof } of legs) {
    // The hoof's turn is zero for a leg that hangs straight down, so these rectangles are written
    // upright: a pale band above, the dark hoof below.
    moved(ctx, hoof, () => {
      filled(ctx, rect(-16, -10, 32, 14), '#f4e4c8');
      filled(ctx, rect(-16, 4, 32, 24), '#2a1a1a');
    });
  }
}

const staff = part([60, 300], [30, 190], { round: 5, shine: 0.9, metal: 0.8 }, (ctx) => {
  ctx.fillStyle = GOLD;
  ctx.fillRect(26, 70, 8, 224);
  ctx.fill(new Path2D('M30 4L44 34L36 34L52 66L34 60V84H26V60L8 66L24 34L16 34z'));
  filled(ctx, circle(30, 84, 10), '#5ad8ff');
});

export interface CentaurPose {
  phase: number;
  mood?: Mood;
  /** He rears up and lifts his staff, from 0 to 1. */
  rear?: number;
}

/** A warrior on the body of a horse, about 460 by 440 around (0, 0), looking to the right. */
export function centaur(ctx: Ctx, { phase, mood = 'calm', rear = 0 }: CentaurPose): void {
  const stride = phase * TURN;
  // The bounce and the rocking fade out as he rears, so at rear = 1 the trot no longer shakes the
  // body.
  const leap = Math.sin(stride) * 8 * (1 - rear);
  ctx.save();
  // The turn comes before the shift, so he tips about the point (250, 250) of the box, inside the
  // horse. A negative angle lifts the front.
  ctx.rotate(-rear * 0.32 + Math.cos(stride) * 0.035 * (1 - rear));
  ctx.translate(-250, -250 + leap - rear * 12);
  // He trots: a foreleg steps with the hind leg of the other side. To rear up, he stands on the hind legs.
  const legs = (isNear: boolean): Leg[] =>
    [true, false].map((isHind) => {
      // The near hind leg and the far foreleg meet this test and get half a cycle's delay; the
      // other two move together without it.
      const turn = isHind === isNear ? stride + Math.PI : stride;
      const apart = isNear ? -0.25 : 0.25;
      // These are the angles for the rearing pose: the hind legs stand unfolded, the forelegs
      // reach forward and bend. The small sine keeps the forelegs pawing.
      const [swing, fold] = isHind ? [apart - 0.3, 0] : [1 + apart + Math.sin(stride * 2) * 0.12, 0.9 + apart];
      const x = (isHind ? 160 : 320) + (isNear ? 0 : 20);
      const step = Math.sin(turn) * 0.55;
      // The cosine is positive just while the step's sine grows, so the leg folds when it swings
      // forward and stays straight when it pushes back.
      const lifted = Math.max(0, Math.cos(turn)) * 0.8;
      // Both values slide from trot to rearing pose: rear = 0 keeps step and lifted, 0.5 lies
      // halfway, 1 gives swing and fold.
      return leg(x, 304, isHind, step + (swing - step) * rear, lifted + (fold - lifted) * rear);
    });
  const [far, near] = [legs(false), legs(true)];
  clay(
    HIDE,
    far.flatMap(({ solids }) => solids),
    (own) => {
      filled(own, rect(0, 0, ...BOX), dark(COAT, 0.38));
      hooves(own, far);
    },
  )(ctx);
  // The tail burns.
  moved(ctx, [146, 262, -1.25 + Math.sin(stride) * 0.1], () => {
    // The flame is 120 by 180; this puts the middle of its foot on the tail's root, which the
    // horse's body covers afterwards.
    ctx.translate(-60, -170);
    fire(phase)(ctx, 120, 180);
  });
  const horse = clay(HIDE, [BARREL, ...near.flatMap(({ solids }) => solids)], (own) => {
    // The coat fills the whole box and counts on the solids to give the outline; cloth, hem and
    // hooves are painted over it in that order.
    filled(own, rect(0, 0, ...BOX), COAT);
    filled(own, 'M184 220H298L306 312Q244 330 176 312z', '#b01a2a');
    lined(own, 'M174 310Q244 330 308 310', GOLD, 7);
    hooves(own, near);
  });
  over(ctx, horse);
  const lift = rear;
  // The hand rises from (404, 178) at rest to (400, 104) when he rears. Staff, glow and arm all
  // use this point, so they stay together.
  const hand: Joint = [404 - lift * 4, 178 - lift * 74, 11];
  round(ctx, BOX, { round: 10, shine: 0.35 }, (own) =>
    arm(own, SKIN, [300, 176, 16], [268, 206 + leap, 14], [290, 236, 11]),
  );
  torso(ctx, 334, 268);
  // The staff is painted before the arm that holds it, so the hand closes over the shaft.
  staff(ctx, hand[0], hand[1], 0.25 - lift * 0.1);
  // The glow starts at a radius of 24 and grows to 60. It adds light to what lies below, so normal
  // blending must return before the arm is painted.
  if (lift > 0.4) {
    const [sx, sy] = [hand[0] + 30, hand[1] - 150];
    ctx.globalCompositeOperation = 'lighter';
    ctx.fillStyle = radial(ctx, sx, sy, 0, 60 * lift, ['#ffffff', clear('#7ae0ff', 0.8), clear('#3a8aff', 0)]);
    ctx.fill(circle(sx, sy, 60 * lift));
    ctx.globalCompositeOperation = 'source-over';
  }
  round(ctx, BOX, { round: 10, shine: 0.35 }, (own) =>
    arm(own, SKIN, [374, 180, 16], [398, 212 - lift * 40, 14], hand),
  );
  shoulder(ctx, 296, 172, -0.2);
  shoulder(ctx, 374, 172, 0.2);
  // These moves stay in force until the restore below, so the head has to be the last thing
  // painted.
  ctx.translate(336, 150);
  ctx.rotate(rear * 0.25 + Math.sin(stride) * 0.03);
  ctx.scale(0.58, 0.58);
  head(mood)(ctx);
  ctx.restore();
}
