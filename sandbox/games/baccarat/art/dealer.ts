/*
 * Builds the dealer's animation atlases, each from a few key poses. A table of poses by frame
 * number goes into atlas, which gets the blended pose of a frame from poseAt and its picture from
 * figure. Body, arms and head are painted from that one pose in stage coordinates, so they stay
 * joined while the dealer leans. The clips begin and end in REST or HOLDING, so that one can
 * follow another without a jump.
 */
import { large, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Ctx, Draw } from '../../../art/frames.ts';
import { dark } from '../../../art/kit/color.ts';
import { headOf } from '../../../art/kit/heroHead.ts';
import type { Mood } from '../../../art/kit/heroHead.ts';
import { filled, lined, moved } from '../../../art/kit/paint.ts';
import { clay, CLOTH, GOLD, METAL } from '../../../art/kit/people/clay.ts';
import { neck } from '../../../art/kit/people/clothes.ts';
import { relaxed } from '../../../art/kit/people/hands.ts';
import { HEROES } from '../../../art/kit/people/heroes.ts';
import { over } from '../../../art/kit/people/person.ts';
import { ball, sides, strand, swell } from '../../../art/kit/people/solids.ts';
import type { Knot } from '../../../art/kit/people/solids.ts';
import { part } from '../../../art/kit/seaParts.ts';
import { rect } from '../../../art/kit/shapes.ts';
import type { Point } from '../../../art/kit/shapes.ts';
import { FAR_EDGE } from './table.ts';

/** Hands are on the stage, "left" as the player sees it. */
interface Pose {
  left: Point;
  right: Point;
  /** How far the shoulders move sideways and down. */
  lean: Point;
}

/** The app centres the frames on (640, 132). */
const FRAME = { w: 400, h: 340, left: 440, top: -38 };
const { skin: SKIN, clothes: VEST } = HEROES.dealer;
const SHIRT = '#f2eff6';

const head = headOf(HEROES.dealer);

/** On the grid of a face, down to the waist. */
const WAIST = 394;
const body = part(
  [240, 420],
  [120, WAIST],
  undefined,
  (ctx) => {
    ctx.beginPath();
    // The belly, centred at 330 with a half height of 124, would reach down to 454, so what lies
    // below the waist is cut off.
    ctx.rect(0, 0, 240, WAIST);
    ctx.clip();
    neck(SKIN, 'shirt')(ctx);
    clay(
      CLOTH,
      [
        ball([120, 330, 0], [66, 124, 44]),
        ball([120, 256, -4], [80, 38, 36], 14),
        swell(92, 296, 26, 24, 8),
        swell(148, 296, 26, 24, 8),
      ],
      (own) => {
        // The shirt covers the whole width first, and the vest then leaves it showing in its V.
        // The other way round, the shirt would hide the vest.
        filled(own, rect(0, 180, 240, 300), SHIRT);
        filled(own, 'M74 214L120 322L166 214L184 236Q176 300 192 480H48Q64 300 56 236z', VEST);
        lined(own, 'M74 214L120 322L166 214M120 322V480', dark(VEST, 0.5), 2.5);
        filled(own, 'M146 286H170V295H146z', '#f5cb5c');
      },
    )(ctx);
    over(
      ctx,
      clay(
        CLOTH,
        sides('88 218 0 5, 98 236 5 9, 116 250 8 4').map((wing) => strand(wing, { flat: 0.5 })),
        SHIRT,
      ),
      2,
    );
    over(
      ctx,
      clay(
        CLOTH,
        [...sides('118 246 0 5, 102 244 4 9')].map((bow) => strand(bow, { flat: 0.5 })),
        '#221828',
      ),
      2,
    );
    clay(
      METAL,
      [338, 360, 382].map((y) => ball([120, y, 0], [4.5, 4.5, 4])),
      GOLD,
    )(ctx);
  },
  0,
);

/** How large the grid of a face is on the stage. */
const SCALE = 0.46;

const hand = part(
  [60, 40],
  [10, 20],
  undefined,
  (ctx) => {
    ctx.translate(10, 20);
    relaxed(SKIN)(ctx);
  },
  2,
);

function paintArm(ctx: Ctx, side: number, [dx, dy]: Point, [x, y]: Point): void {
  const shoulder: Knot = [640 + side * 31 + dx, 127 + dy, 0, 11];
  // The shorter the reach, the further the elbow stands out.
  const bend = Math.max(4, (125 - Math.hypot(x - shoulder[0], y - shoulder[1])) * 0.42);
  // At REST the right hand is about 60 from its shoulder at (671, 127), which gives a bend of
  // about 27. In DealerLeft the reach of about 138 exceeds 125, and the minimum of 4 keeps that
  // elbow from turning inward.
  const elbow: Knot = [(shoulder[0] + x) / 2 + side * bend, (shoulder[1] + y) / 2 + 8, 6, 9.5];
  const angle = Math.atan2(y - elbow[1], x - elbow[0]);
  // A negative distance leads back from the hand's target towards the elbow, so along(-11) is the
  // wrist.
  const along = (distance: number): Point => [x + Math.cos(angle) * distance, y + Math.sin(angle) * distance];
  // Thumbs point to each other.
  hand(ctx, ...along(-11), angle, 0.72, -0.72 * side);
  // The sleeve ends at the wrist and is painted after the hand, so that it covers the joint.
  const cuff: Knot = [...along(-11), 10, 7];
  over(ctx, clay(CLOTH, [strand([shoulder, elbow, cuff])], SHIRT), 3);
}

const figure =
  ({ left, right, lean }: Pose, mood: Mood): Draw =>
  (ctx) => {
    // From the stage to the frame: the centre (640, 132) lands on (200, 170), the middle of 400 by
    // 340.
    moved(ctx, [-FRAME.left, -FRAME.top], () => {
      ctx.save();
      // Sheared, so that the waist stays at the table's edge.
      ctx.translate(640, FAR_EDGE);
      // The origin is at the waist, which therefore stays put. A point 70 above it moves by
      // exactly the lean: with [-20, 14] it goes 20 to the left and 14 down, and lower points move
      // in proportion.
      ctx.transform(1, 0, -lean[0] / 70, 1 - lean[1] / 70, 0, 0);
      body(ctx, 0, 0, 0, SCALE, SCALE);
      ctx.restore();
      paintArm(ctx, -1, lean, left);
      paintArm(ctx, 1, lean, right);
      // The head is higher above the fixed waist than the shoulders, so it moves farther than they
      // do.
      head(mood)(ctx, 640 + lean[0] * 1.2, 98 + lean[1] * 1.2, lean[0] / 160, SCALE, SCALE);
    });
  };

const REST: Pose = { left: [622, 186], right: [658, 186], lean: [0, 0] };
const HOLDING: Pose = { left: [626, 200], right: [660, 200], lean: [0, 3] };

/** Poses by their frame numbers. Between them the motion eases in and out. */
type Keys = Record<number, Pose>;

/**
 * Needs a key at 0, a later one, and a frame no greater than the last key. Number-like keys come
 * in rising order, whatever order they were written in. With keys 0, 13 and 19, frame 16 lies
 * halfway between 13 and 19 and gets a share of 0.5.
 */
function poseAt(keys: Keys, frame: number): Pose {
  const times = Object.keys(keys).map(Number);
  // Frame 0 has to skip the key at 0, as no earlier key exists to start from.
  const end = times.find((at) => at > 0 && at >= frame)!;
  const start = times[times.indexOf(end) - 1]!;
  const [from, to] = [keys[start]!, keys[end]!];
  const share = (1 - Math.cos((Math.PI * (frame - start)) / (end - start))) / 2;
  const mix = ([ax, ay]: Point, [bx, by]: Point): Point => [ax + (bx - ax) * share, ay + (by - ay) * share];
  return { left: mix(from.left, to.left), right: mix(from.right, to.right), lean: mix(from.lean, to.lean) };
}

function atlas(name: string, keys: Keys, moodAt: (frame: number) => Mood = () => 'calm'): AtlasTable {
  const count = Math.max(...Object.keys(keys).map(Number)) + 1;
  const entries = Object.entries(numbered(name, count, FRAME.w, FRAME.h, (_, i) => figure(poseAt(keys, i), moodAt(i))));
  // Two frames share each picture, to halve the texture memory. The odd one is kept: cards leave on odd frames.
  const frames = Object.fromEntries(entries.map(([key], i) => [key, entries[Math.min(i | 1, count - 1)]![1]]));
  // The name must match the dealer list in config.ts. In the frames, i | 1 turns 12 into 13 and
  // leaves 13 alone; the limit of count - 1 matters when the count is odd.
  return { [`AtlasBaccarat${name}`]: large(1, frames) };
}

/** The hand is furthest out at the frame in which the app lets the card go. */
const throwing = (name: string, cardFrame: number, reach: Partial<Pose>): AtlasTable =>
  atlas(name, { 0: HOLDING, [cardFrame]: { ...REST, ...reach }, [cardFrame + 6]: REST });

export const dealerAtlases: AtlasTable = {
  ...atlas('DealerIdle', { 0: REST, 5: { ...REST, lean: [1, 1.5] }, 9: REST }, (i) =>
    i === 4 || i === 5 ? 'sleep' : 'calm',
  ),
  ...atlas(
    'DealerInviteBets',
    {
      0: REST,
      9: { left: [548, 186], right: [732, 186], lean: [0, 4] },
      15: { left: [536, 180], right: [744, 180], lean: [0, 2] },
      23: REST,
    },
    (i) => (i > 2 && i < 22 ? 'smile' : 'calm'),
  ),
  ...atlas('DealerPullOut', { 0: REST, 6: { ...REST, right: [786, 216], lean: [16, 5] }, 11: HOLDING }),
  ...throwing('DealerLeft', 13, { left: [500, 246], lean: [-20, 14] }),
  ...throwing('DealerLeftAhead', 11, { left: [584, 268], lean: [-8, 16] }),
  ...throwing('DealerRight', 11, { right: [734, 260], lean: [12, 15] }),
  ...throwing('DealerRightAhead', 11, { right: [698, 264], lean: [7, 16] }),
};
