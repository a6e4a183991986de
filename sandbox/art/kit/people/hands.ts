import type { Ctx } from '../../frames.ts';
import { clear, dark, light } from '../color.ts';
import { filled, linear, lined, radial } from '../paint.ts';
import { oval, Path2D, rect } from '../shapes.ts';
import { clay, CLOTH, fleshOf } from './clay.ts';
import { over } from './person.ts';
import { ball, strand, swell } from './solids.ts';
import type { Solid } from './solids.ts';

/**
 * Hands on a grid of 260 by 260, held out to the viewer from above right. They are right hands; mirrored they are left
 * ones.
 */
export interface HandLook {
  skin: string;
  cuff: string;
}

const WRIST = strand('138 176 -8 40, 146 194 -14 36', { melt: 20 });
/** From the little finger to the first one: x, and the y of the joint. */
const FINGERS = [
  [68, 98, 17],
  [102, 84, 19],
  [138, 80, 20],
  [174, 88, 19],
] as const;

const FIST: readonly Solid[] = [
  WRIST,
  ball([128, 150, 0], [68, 52, 34], 20),
  ...FINGERS.map(([x, y, r]) =>
    strand(
      [
        [x, y, 14, r],
        [x, y + 18, 36, r + 1],
        [x + 3, y + 46, 38, r],
        [x + 7, y + 62, 22, r - 3],
      ],
      { melt: 2 },
    ),
  ),
  // The thumb lies across the fingers.
  strand('190 178 10 28, 204 146 34 23, 176 138 58 20, 138 146 62 17', { melt: 6 }),
];

const OPEN: readonly Solid[] = [
  WRIST,
  ball([128, 150, 0], [64, 56, 28], 20),
  ...[
    '82 132 4 17, 58 94 10 16, 42 64 12 13',
    '106 112 6 18, 94 62 12 17, 86 28 12 14',
    '134 106 6 19, 134 50 12 18, 134 16 12 14',
    '162 114 6 18, 174 64 12 17, 182 30 12 14',
  ].map((finger) => strand(finger, { melt: 8 })),
  strand('172 178 6 26, 206 148 14 20, 230 118 16 15', { melt: 12 }),
  // The hollow of the palm between its pads.
  swell(126, 150, 30, 30, -12),
  swell(166, 168, 20, 30, 8, 0.6),
  swell(92, 166, 18, 30, 6, -0.2),
];

function skinOf(ctx: Ctx, skin: string, spots: readonly (readonly [x: number, y: number, r: number])[]): void {
  filled(ctx, rect(0, 0, 280, 280), skin);
  // Blood shows at the joints and at the tips.
  for (const [x, y, r] of spots) {
    ctx.fillStyle = radial(ctx, x, y, 0, r, [clear('#e2503e', 0.32), clear('#e2503e', 0)]);
    ctx.fillRect(x - r, y - r, 2 * r, 2 * r);
  }
}

function nail(ctx: Ctx, x: number, y: number, angle: number, skin: string): void {
  ctx.fillStyle = linear(ctx, x - 8, y - 8, x + 8, y + 8, [light(skin, 0.65), light(skin, 0.2)]);
  ctx.fill(oval(x, y, 10, 7.5, angle));
  lined(ctx, oval(x, y, 10, 7.5, angle), clear(dark(skin, 0.5), 0.5), 1.4);
}

/** Its edge lies on the wrist. */
const CUFF = strand('110 206 -4 17, 148 219 8 22, 188 204 -4 17', { flat: 0.7 });

export function fist(ctx: Ctx, { skin, cuff }: HandLook): void {
  const joints = FINGERS.map(([x, y]) => [x, y + 8, 20] as const);
  clay(fleshOf(skin), FIST, (own) => skinOf(own, skin, [...joints, [140, 146, 22], [204, 146, 22]]))(ctx);
  nail(ctx, 132, 145, 0.1, skin);
  over(ctx, clay(CLOTH, [CUFF], cuff));
}

export function openHand(ctx: Ctx, { skin, cuff }: HandLook): void {
  clay(fleshOf(skin), OPEN, (own) => {
    skinOf(own, skin, [
      [42, 64, 18],
      [86, 28, 18],
      [134, 16, 18],
      [182, 30, 18],
      [230, 118, 18],
      [126, 150, 44],
    ]);
    own.strokeStyle = clear(dark(skin, 0.5), 0.28);
    own.lineWidth = 2;
    own.stroke(new Path2D('M160 134Q134 150 140 190M172 128Q140 140 84 138M164 116Q130 128 82 154'));
  })(ctx);
  over(ctx, clay(CLOTH, [CUFF], cuff));
}

const GRIP: readonly Solid[] = [
  ball([-4, 0, -2], [17, 21, 12]),
  ...[-15, -5, 5, 15].map((y) =>
    strand(
      [
        [-17, y - 1, 2, 5.5],
        [-3, y, 12, 6.4],
        [12, y + 1, 8, 5.6],
      ],
      { melt: 1 },
    ),
  ),
  strand('-14 -16 6 6, 0 -25 10 5.6, 12 -24 6 4.6', { melt: 2 }),
];

/** A right hand around an upright hilt, seen from its fingers, around (0, 0). */
export const grip = (skin: string): ((ctx: Ctx) => void) => clay(fleshOf(skin), GRIP, skin);

const RELAXED: readonly Solid[] = [
  strand('0 0 0 6.5, 8 0 2 8.5, 15 0 2 8.5', { flat: 0.7 }),
  ...['16 -5.5 4 3.6, 24 -6.5 5 3.2, 30 -6 3 2.6', '17 -1.5 5 3.7, 27 -2 6 3.3, 33 -1.5 4 2.7'].map((finger) =>
    strand(finger, { melt: 1.5 }),
  ),
  ...['17 2.5 5 3.6, 26 3 5 3.2, 32 3 3 2.6', '15 6.5 3 3.3, 22 7.5 4 2.9, 27 7.5 2 2.3'].map((finger) =>
    strand(finger, { melt: 1.5 }),
  ),
  strand('5 -6 4 4, 12 -11 6 3.6, 19 -12 5 2.8', { melt: 3 }),
];

/** A hand that lies on something. Its wrist is at (0, 0), and it points to the right. */
export const relaxed = (skin: string): ((ctx: Ctx) => void) => clay(fleshOf(skin), RELAXED, skin);
