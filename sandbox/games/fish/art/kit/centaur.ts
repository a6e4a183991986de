import type { Ctx } from '../../../../art/frames.ts';
import { burning } from '../../../../art/kit/burst.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { heroHead } from '../../../../art/kit/heroHead.ts';
import type { Mood } from '../../../../art/kit/heroHead.ts';
import { arm, limb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { clipped, filled, linear, lined, moved, radial } from '../../../../art/kit/paint.ts';
import { chest } from '../../../../art/kit/people/chest.ts';
import { clay, METAL } from '../../../../art/kit/people/clay.ts';
import { over } from '../../../../art/kit/people/person.ts';
import { strand } from '../../../../art/kit/people/solids.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D } from '../../../../art/kit/shapes.ts';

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
      const horn = `M${120 + side * 50} 66C${120 + side * 96} 60 ${120 + side * 108} 24 ${120 + side * 86} 0C${120 + side * 86} 24 ${120 + side * 66} 40 ${120 + side * 36} 44z`;
      filled(ctx, horn, '#f4ead0');
    }
    filled(ctx, 'M112 40C108 20 112 6 120 0C128 6 132 20 128 40L120 92z', '#e0203a');
  },
  hatLight: { round: 11, shine: 0.9, metal: 0.7, carve: 1 },
});

const barrel = part([280, 170], [140, 85], { round: 46, shine: 0.45, polish: 18, carve: 1.5 }, (ctx) => {
  const body =
    'M22 76C26 36 70 28 110 36C150 42 190 20 232 32C264 44 272 96 250 126C226 146 190 128 150 130C110 134 70 148 42 130C24 118 18 100 22 76z';
  filled(ctx, body, linear(ctx, 0, 20, 0, 150, [light(COAT, 0.12), COAT, dark(COAT, 0.25)]));
  clipped(ctx, body, () => {
    filled(ctx, 'M70 20H190L204 112Q136 132 60 112z', '#b01a2a');
    lined(ctx, 'M56 108Q136 130 208 108', GOLD, 7);
  });
});

const torso = part([150, 140], [75, 120], undefined, (ctx) => {
  moved(ctx, [1, -2, 0, 0.78, 0.82], () => chest(SKIN)(ctx));
  over(ctx, clay(METAL, [strand('28 20 0 9, 78 62 24 10, 116 112 0 8', { flat: 0.4 })], GOLD));
  over(ctx, clay(METAL, [strand('34 126 0 9, 75 132 16 10, 116 126 0 9', { flat: 0.5 })], GOLD));
});

const shoulder = part([60, 50], [30, 25], { round: 12, shine: 0.9, metal: 0.8, carve: 2 }, (ctx) => {
  filled(ctx, 'M4 40C0 14 16 2 32 2C48 2 60 16 56 40Q30 52 4 40z', GOLD);
  filled(ctx, oval(30, 22, 8, 9), '#e0203a');
});

/** A leg of a horse in full gallop; `turn` is its own place in the stride. */
function leg(ctx: Ctx, x: number, y: number, turn: number, rear: boolean, color: string): void {
  const swing = Math.sin(turn) * 0.75;
  const fold = Math.max(0, Math.cos(turn)) * 1.1;
  const thigh = Math.PI / 2 - swing;
  const [kx, ky] = [x + Math.cos(thigh) * 54, y + Math.sin(thigh) * 54];
  const shin = thigh + (rear ? -0.35 : 0.15) + fold * (rear ? 0.8 : 1.1);
  const [fx, fy] = [kx + Math.cos(shin) * 58, ky + Math.sin(shin) * 58];
  const joints: Joint[] = [
    [x, y, rear ? 27 : 21],
    [(x + kx) / 2, (y + ky) / 2, rear ? 21 : 16],
    [kx, ky, 11],
    [(kx + fx) / 2, (ky + fy) / 2, 8.5],
    [fx, fy, 9],
  ];
  limb(ctx, color, ...joints);
  moved(ctx, [fx, fy, shin - Math.PI / 2], () => {
    filled(ctx, oval(0, -4, 13, 9), '#f4e4c8');
    filled(ctx, 'M-9 0H9L13 14H-13z', '#2a1a1a');
  });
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
  const leap = Math.sin(stride) * 8 * (1 - rear);
  ctx.save();
  ctx.rotate(-rear * 0.32 + Math.cos(stride) * 0.035 * (1 - rear));
  ctx.translate(-250, -250 + leap - rear * 12);
  const legs = (near: boolean): void =>
    round(ctx, BOX, { round: 11, shine: 0.35 }, (own) => {
      const color = near ? COAT : dark(COAT, 0.38);
      const shift = near ? 0 : 0.9;
      leg(own, near ? 160 : 184, 306, stride + Math.PI + shift, true, color);
      const raised = rear > 0 ? 2 * rear + Math.sin(stride * 2 + shift) * 0.5 * rear : 0;
      leg(own, near ? 318 : 344, 304, (stride + shift) * (1 - rear) + raised, false, color);
    });
  legs(false);
  // The tail burns.
  moved(ctx, [146, 262, -1.25 + Math.sin(stride) * 0.1], () => {
    ctx.translate(-60, -170);
    fire(phase)(ctx, 120, 180);
  });
  barrel(ctx, 246, 290);
  legs(true);
  const lift = rear;
  const hand: Joint = [404 - lift * 4, 178 - lift * 74, 11];
  round(ctx, BOX, { round: 10, shine: 0.35 }, (own) =>
    arm(own, SKIN, [300, 176, 16], [268, 206 + leap, 14], [290, 236, 11]),
  );
  torso(ctx, 334, 268);
  staff(ctx, hand[0], hand[1], 0.25 - lift * 0.1);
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
  ctx.translate(336, 150);
  ctx.rotate(rear * 0.25 + Math.sin(stride) * 0.03);
  ctx.scale(0.58, 0.58);
  head(mood)(ctx);
  ctx.restore();
}
