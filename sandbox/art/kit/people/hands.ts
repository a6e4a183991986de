import type { Ctx } from '../../frames.ts';
import { clear, dark, light } from '../color.ts';
import { linear, oval, Path2D, radial } from '../paint.ts';
import { clay, CLOTH, fleshOf } from './clay.ts';
import type { Solid } from './solids.ts';
import { ball, strand, swell } from './solids.ts';

/**
 * Hands on a grid of 260 by 260, held out to the viewer from above right. They are right hands; mirrored they are left
 * ones.
 */
export interface HandLook {
  skin: string;
  cuff: string;
}

const FIST: readonly Solid[] = [
  // The back of the hand with its knuckles, the fingers that bend under, and the thumb across them.
  ball([132, 98, 6], [70, 46, 42], 0, 0.1),
  ...[74, 110, 146, 180].map((x, i) => {
    const y = [106, 97, 96, 104][i]!;
    return strand(
      [
        [x + 4, y - 22, 14, 19],
        [x, y + 10, 36, 21],
        [x - 1, y + 42, 42, 20],
        [x + 2, y + 64, 34, 17],
      ],
      { melt: 3 },
    );
  }),
  ...[74, 110, 146, 180].map((x, i) => swell(x, [110, 101, 100, 108][i]!, 17, 13, 5)),
  strand('204 108 8 22, 210 146 24 21, 184 178 48 20, 146 186 58 17', { melt: 4 }),
  swell(204, 150, 14, 18, 4),
];

const OPEN: readonly Solid[] = [
  strand('180 74 -10 38, 154 102 0 46, 128 134 2 52', { flat: 0.5 }),
  strand('96 104 4 24, 64 128 12 20, 34 134 16 16', { melt: 10 }),
  ...['92 152 6 19, 74 190 12 17, 62 222 16 14', '118 164 8 19, 112 206 14 18, 108 238 18 14'].map((finger) =>
    strand(finger, { melt: 7 }),
  ),
  ...['148 162 8 19, 154 204 14 17, 158 236 18 14', '174 146 6 17, 192 180 12 15, 204 206 16 12'].map((finger) =>
    strand(finger, { melt: 7 }),
  ),
  // The hollow of the palm between its pads.
  swell(134, 130, 34, 30, -12),
  swell(98, 124, 22, 30, 9, 0.5),
  swell(172, 126, 16, 30, 6, -0.2),
];

function skinOf(ctx: Ctx, skin: string, spots: readonly (readonly [x: number, y: number, r: number])[]): void {
  ctx.fillStyle = skin;
  ctx.fillRect(0, 0, 280, 280);
  // Blood shows at the joints and at the tips.
  for (const [x, y, r] of spots) {
    ctx.fillStyle = radial(ctx, x, y, 0, r, [clear('#e2503e', 0.32), clear('#e2503e', 0)]);
    ctx.fillRect(x - r, y - r, 2 * r, 2 * r);
  }
}

function nail(ctx: Ctx, x: number, y: number, angle: number, skin: string): void {
  ctx.fillStyle = linear(ctx, x - 8, y - 8, x + 8, y + 8, [light(skin, 0.65), light(skin, 0.2)]);
  ctx.fill(oval(x, y, 10, 7.5, angle));
  ctx.strokeStyle = clear(dark(skin, 0.5), 0.5);
  ctx.lineWidth = 1.4;
  ctx.stroke(oval(x, y, 10, 7.5, angle));
}

const CUFF = strand('204 60 -30 46, 184 76 -26 47', { flat: 0.7 });

export function fist(ctx: Ctx, { skin, cuff }: HandLook): void {
  clay(CLOTH, [CUFF], cuff)(ctx);
  const knuckles = [74, 110, 146, 180].map((x, i) => [x, [108, 99, 98, 106][i]!, 20] as const);
  clay(fleshOf(skin), FIST, (own) => skinOf(own, skin, [...knuckles, [146, 186, 22], [206, 148, 22]]))(ctx);
  ctx.strokeStyle = clear(dark(skin, 0.55), 0.35);
  ctx.lineWidth = 1.6;
  for (const [x, y] of knuckles)
    ctx.stroke(
      new Path2D(
        `M${x - 9} ${y - 2}Q${x} ${y - 7} ${x + 9} ${y - 2}M${x - 7} ${y + 3}Q${x} ${y - 1} ${x + 7} ${y + 3}`,
      ),
    );
  nail(ctx, 140, 186, 0.1, skin);
}

export function openHand(ctx: Ctx, { skin, cuff }: HandLook): void {
  clay(CLOTH, [CUFF], cuff)(ctx);
  clay(fleshOf(skin), OPEN, (own) => {
    skinOf(own, skin, [
      [62, 222, 20],
      [108, 238, 20],
      [158, 236, 20],
      [204, 206, 18],
      [34, 134, 20],
      [134, 146, 44],
    ]);
    own.strokeStyle = clear(dark(skin, 0.5), 0.28);
    own.lineWidth = 2;
    own.stroke(
      new Path2D(
        'M104 98Q126 122 118 160M92 146Q130 132 176 120M104 158Q140 154 178 134M84 176L100 182M112 190H130M148 190L164 186M178 168L190 160',
      ),
    );
  })(ctx);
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
