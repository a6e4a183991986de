import { circle, large, linear, numbered, oval, Path2D, shadowed } from '../../../art/kit.ts';
import type { AtlasTable, Ctx, Draw } from '../../../art/kit.ts';
import { heroHead } from '../../../art/kit/heroHead.ts';
import type { Mood } from '../../../art/kit/heroHead.ts';
import { limb } from '../../../art/kit/limbs.ts';
import type { Joint } from '../../../art/kit/limbs.ts';
import { FAR_EDGE } from './table.ts';

type Point = readonly [x: number, y: number];

/** Hands are on the stage, "left" as the player sees it. */
interface Pose {
  left: Point;
  right: Point;
  /** How far the shoulders move sideways and down. */
  lean: Point;
}

/** The app centres the frames on (640, 132). */
const FRAME = { w: 400, h: 340, left: 440, top: -38 };
const SKIN = '#f7cfae';

const head = heroHead({
  skin: SKIN,
  hair: '#2b1710',
  iris: '#6b3a1a',
  lips: '#d0304a',
  brows: 3.5,
  behind(ctx, hair) {
    ctx.fillStyle = hair;
    ctx.fill(oval(120, 44, 36, 28));
    ctx.fill(new Path2D('M120 46C184 46 198 100 192 150Q188 186 166 196H74Q52 186 48 150C42 100 56 46 120 46z'));
  },
  fringe(ctx, hair) {
    ctx.fillStyle = hair;
    ctx.fill(
      new Path2D('M55 138C46 80 78 52 120 52C164 52 194 80 185 138Q178 100 146 82Q112 108 70 108Q60 120 55 138z'),
    );
  },
});

function paintBody(ctx: Ctx, [dx, dy]: Point): void {
  ctx.save();
  // Sheared, so that the waist stays at the table's edge.
  ctx.translate(640, FAR_EDGE);
  ctx.transform(1, 0, -dx / 70, 1 - dy / 70, 0, 0);
  const fill = (style: Ctx['fillStyle'], path: string): void => {
    ctx.fillStyle = style;
    ctx.fill(new Path2D(path));
  };
  fill('#e5b28d', 'M-8 -92H8V-70H-8z');
  fill(linear(ctx, -40, 0, 40, 0, ['#c9c6d6', '#ffffff', '#c9c6d6']), 'M-10 -80H10L38 -68L27 0H-27L-38 -68z');
  const vest = linear(ctx, -36, 0, 36, 0, ['#4a0714', '#b3182f', '#8a1024', '#b3182f', '#4a0714']);
  fill(vest, 'M-17 -77L0 -38L17 -77L31 -71Q28 -56 34 -44Q25 -20 30 0H-30Q-25 -20 -34 -44Q-28 -56 -31 -71z');
  fill('#17101c', 'M0 -73L-12 -79V-66zM0 -73L12 -79V-66zM-3 -76H3V-70H-3z');
  ctx.fillStyle = '#f5cb5c';
  for (const y of [-31, -20, -9]) ctx.fill(circle(0, y, 2));
  ctx.fillRect(13, -50, 13, 4);
  ctx.restore();
}

function paintArm(ctx: Ctx, side: number, [dx, dy]: Point, [x, y]: Point): void {
  const shoulder: Joint = [640 + side * 35 + dx, 125 + dy, 10];
  // The shorter the reach, the further the elbow stands out.
  const bend = Math.max(4, (125 - Math.hypot(x - shoulder[0], y - shoulder[1])) * 0.42);
  const elbow: Joint = [(shoulder[0] + x) / 2 + side * bend, (shoulder[1] + y) / 2 + 8, 8.5];
  const angle = Math.atan2(y - elbow[1], x - elbow[0]);
  const along = (distance: number): Point => [x + Math.cos(angle) * distance, y + Math.sin(angle) * distance];
  shadowed(ctx, 'rgba(0,0,0,0.45)', 5, 3, () => {
    ctx.fillStyle = SKIN;
    ctx.fill(oval(...along(3), 12, 6.5, angle));
    ctx.fill(oval(x, y, 9, 2.8, angle + side * 0.9));
    limb(ctx, [shoulder, elbow, [...along(-11), 6]], '#d5d2e2');
  });
  limb(
    ctx,
    [
      [shoulder[0], shoulder[1] - 1, 7],
      [elbow[0], elbow[1] - 2, 5.5],
      [...along(-12), 3.5],
    ],
    '#ffffff',
  );
}

const figure =
  ({ left, right, lean }: Pose, mood: Mood): Draw =>
  (ctx) => {
    ctx.save();
    ctx.translate(-FRAME.left, -FRAME.top);
    paintBody(ctx, lean);
    paintArm(ctx, -1, lean, left);
    paintArm(ctx, 1, lean, right);
    head(mood)(ctx, 640 + lean[0] * 1.2, 98 + lean[1] * 1.2, lean[0] / 160, 0.46, 0.46);
    ctx.restore();
  };

const REST: Pose = { left: [622, 186], right: [658, 186], lean: [0, 0] };
const HOLDING: Pose = { left: [626, 200], right: [660, 200], lean: [0, 3] };

/** Poses by their frame numbers. Between them the motion eases in and out. */
type Keys = [frame: number, pose: Pose][];

function poseAt(keys: Keys, frame: number): Pose {
  const next = Math.max(
    1,
    keys.findIndex(([at]) => at >= frame),
  );
  const [[start, from], [end, to]] = [keys[next - 1]!, keys[next]!];
  const share = (1 - Math.cos((Math.PI * (frame - start)) / (end - start))) / 2;
  const mix = ([ax, ay]: Point, [bx, by]: Point): Point => [ax + (bx - ax) * share, ay + (by - ay) * share];
  return { left: mix(from.left, to.left), right: mix(from.right, to.right), lean: mix(from.lean, to.lean) };
}

function atlas(name: string, keys: Keys, moodAt: (frame: number) => Mood = () => 'calm'): AtlasTable {
  const count = keys.at(-1)![0] + 1;
  const entries = Object.entries(numbered(name, count, FRAME.w, FRAME.h, (_, i) => figure(poseAt(keys, i), moodAt(i))));
  // Two frames share each picture, to halve the texture memory. The odd one is kept: cards leave on odd frames.
  const frames = Object.fromEntries(entries.map(([key], i) => [key, entries[Math.min(i | 1, count - 1)]![1]]));
  return { [`AtlasBaccarat${name}`]: large(1, frames) };
}

/** The hand is furthest out at the frame in which the app lets the card go. */
const throwing = (name: string, cardFrame: number, reach: Partial<Pose>): AtlasTable =>
  atlas(name, [
    [0, HOLDING],
    [cardFrame, { ...REST, ...reach }],
    [cardFrame + 6, REST],
  ]);

export const dealerAtlases: AtlasTable = {
  ...atlas(
    'DealerIdle',
    [
      [0, REST],
      [5, { ...REST, lean: [1, 1.5] }],
      [9, REST],
    ],
    (i) => (i === 4 || i === 5 ? 'sleep' : 'calm'),
  ),
  ...atlas(
    'DealerInviteBets',
    [
      [0, REST],
      [9, { left: [548, 186], right: [732, 186], lean: [0, 4] }],
      [15, { left: [536, 180], right: [744, 180], lean: [0, 2] }],
      [23, REST],
    ],
    (i) => (i > 2 && i < 22 ? 'smile' : 'calm'),
  ),
  ...atlas('DealerPullOut', [
    [0, REST],
    [6, { ...REST, right: [786, 216], lean: [16, 5] }],
    [11, HOLDING],
  ]),
  ...throwing('DealerLeft', 13, { left: [500, 246], lean: [-20, 14] }),
  ...throwing('DealerLeftAhead', 11, { left: [584, 268], lean: [-8, 16] }),
  ...throwing('DealerRight', 11, { right: [734, 260], lean: [12, 15] }),
  ...throwing('DealerRightAhead', 11, { right: [698, 264], lean: [7, 16] }),
};
