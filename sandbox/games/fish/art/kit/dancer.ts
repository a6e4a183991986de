/*
 * Paints a dancer who moves in a loop, driven by one number, phase. Two sine waves come from it:
 * beat sways once per unit of phase, half runs twice as fast, and nearly every moving point is a
 * multiple of one of them. The layers go on from back to front in a box of 400 by 420: scarf, legs
 * and skirt, torso, arms, gold bands, head. The arm joints are worked out once and read by two
 * layers, so the bands stay on the arms. The head and torso are built once, when the module loads.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { heroHead } from '../../../../art/kit/heroHead.ts';
import type { Mood } from '../../../../art/kit/heroHead.ts';
import { arm, limb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { clipped, filled, linear, lined } from '../../../../art/kit/paint.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, polygon } from '../../../../art/kit/shapes.ts';

const SKIN = '#e8b078';
const GOLD = '#ffb81f';
const SILK = '#e0205a';
const BOX = [400, 420] as const;
const METAL = { round: 6, shine: 0.95, metal: 0.8, carve: 1.6 } as const;

const head = heroHead({
  skin: SKIN,
  hair: '#1a0e14',
  iris: '#5a2a10',
  lips: '#e0203a',
  behind: (ctx, hair) => {
    // The outline mirrors around x 120, the middle line that the crown and fringe also use.
    const locks = 'M120 46C190 44 196 110 190 176C182 196 164 190 160 170H80C76 190 58 196 50 176C44 110 50 44 120 46z';
    filled(ctx, locks, hair);
  },
  fringe: (ctx, hair) =>
    filled(ctx, 'M56 130C50 76 78 50 120 50C162 50 190 76 184 130C174 104 150 92 120 78C90 92 66 104 56 130z', hair),
  hat: (ctx) => {
    ctx.fillStyle = GOLD;
    // The crown of a temple dancer: three towers over a band of flowers.
    for (const [x, top, wide] of [
      [70, 34, 15],
      [170, 34, 15],
      [94, 12, 17],
      [146, 12, 17],
      [120, -16, 20],
    ] as const) {
      // Each tower stands on y 92, so a smaller top makes it taller. For top -16 the height is
      // 108, and the outline steps in at y 38 and about y 29 before it runs to the tip.
      const high = 92 - top;
      const point = `M${x - wide} 92L${x - wide * 0.7} ${top + high * 0.5}L${x - wide * 0.42} ${top + high * 0.42}L${x} ${top}L${x + wide * 0.42} ${top + high * 0.42}L${x + wide * 0.7} ${top + high * 0.5}L${x + wide} 92z`;
      ctx.fill(new Path2D(point));
    }
    ctx.fill(new Path2D('M52 104Q120 58 188 104L182 116Q120 76 58 116z'));
    for (let i = 0; i < 7; i++) {
      // Half a sine wave arches the row: the first and last flowers lie at y 100, the fourth at
      // (120, 80).
      const [x, y] = [66 + i * 18, 100 - Math.sin((i / 6) * Math.PI) * 20];
      filled(ctx, circle(x, y, 5), i % 2 ? '#2ad0e8' : '#ff2a5a');
    }
    ctx.fillStyle = GOLD;
    for (const side of [-1, 1]) ctx.fill(oval(120 + side * 62, 162, 7, 14));
  },
  hatLight: METAL,
});

const torso = part([120, 120], [60, 100], { round: 18, shine: 0.35 }, (ctx) => {
  const body = 'M28 16C40 8 80 8 92 16C102 26 100 44 90 58C84 72 94 92 98 118H22C26 92 36 72 30 58C20 44 18 26 28 16z';
  filled(ctx, body, SKIN);
  // Silk and gold are drawn wider than the body here and cut to its outline, so a change of the
  // outline needs no change of the clothes.
  clipped(ctx, body, () => {
    filled(ctx, 'M16 34Q40 24 60 36Q80 24 104 34V56Q80 66 60 56Q40 66 16 56z', SILK);
    ctx.fillStyle = GOLD;
    ctx.fill(new Path2D('M22 12Q60 46 98 12L104 22Q60 62 16 22z'));
    ctx.fill(new Path2D('M14 98Q60 112 106 98V120H14z'));
  });
});

export interface DancerPose {
  phase: number;
  mood?: Mood;
  /** How wide her movements are, from 0 to 1. */
  swing?: number;
}

/** A heavenly dancer with a golden crown, about 330 by 380 around (0, 0). */
export function dancer(ctx: Ctx, { phase, mood = 'smile', swing = 0.4 }: DancerPose): void {
  // At phase 0.25 beat is 1 and half is 0; at 0.125 half is at its peak. Both return to 0 at whole
  // phases, which closes the loop.
  const beat = Math.sin(phase * TURN);
  const half = Math.sin(phase * TURN * 2);
  ctx.save();
  // Puts (200, 215) of the box on the caller's origin. The absolute value means that she only hops
  // up from there, by 3.2 at most with the default swing.
  ctx.translate(-200 + beat * 8 * swing, -215 - Math.abs(half) * 8 * swing);
  // A long scarf floats behind her.
  round(ctx, BOX, { round: 8, shine: 0.6, carve: 1 }, (own) => {
    // Swing is left out on purpose of the wave's height, so the scarf still floats by 14 when
    // swing is 0. The offset k makes the joints move one after another.
    const wave = (k: number): number => Math.sin(phase * TURN + k) * 14;
    for (const side of [-1, 1]) {
      const joints: Joint[] = [
        [200 + side * 30, 180, 12],
        [200 + side * 96, 130 + wave(side), 13],
        [200 + side * 150, 190 + wave(side + 1), 12],
        [200 + side * 136, 270 + wave(side + 2), 11],
        [200 + side * 172, 330 + wave(side + 3), 4],
      ];
      limb(own, side > 0 ? '#ff7ac0' : '#ffa0d0', ...joints);
    }
  });
  // Knees, feet and the hem of the skirt take their shift from this one value, so that the cloth
  // follows the legs.
  const lean = beat * 14 * swing;
  // The left foot rises while half is above 0, the right one while it is below, so one foot stays
  // at y 360.
  const legs: [Joint[], Joint[]] = [
    [
      [184, 276, 21],
      [166 - lean, 318, 16],
      [178 - lean * 1.6, 360 - Math.max(0, half) * 16 * swing, 9],
    ],
    [
      [218, 276, 21],
      [238 - lean, 316, 16],
      [222 - lean * 1.2, 360 + Math.min(0, half) * 16 * swing, 9],
    ],
  ];
  round(ctx, BOX, { round: 12, shine: 0.4, carve: 1.6 }, (own) => {
    for (const joints of legs) {
      limb(own, SILK, ...joints);
      const [x, y] = joints.at(-1)!;
      filled(own, oval(x, y - 4, 13, 5), GOLD);
      filled(own, oval(x + 5, y + 8, 14, 7), SKIN);
    }
    const skirt = new Path2D(`M164 244H236L${250 - lean} 330Q${200 - lean} 350 ${152 - lean} 330z`);
    filled(own, skirt, linear(own, 0, 244, 0, 340, [light(SILK, 0.1), SILK, dark(SILK, 0.25)]));
    clipped(own, skirt, () => {
      lined(own, `M150 322Q200 342 252 322M188 240L${184 - lean} 340M212 240L${216 - lean} 340`, GOLD, 4);
      own.fillStyle = GOLD;
      // At rest the row reaches from x 155 to 246, slightly wider than the skirt at this height;
      // the clip trims its ends.
      for (let i = 0; i < 10; i++)
        own.fill(polygon([160 + i * 9, 280], [165 + i * 9, 286], [160 + i * 9, 292], [155 + i * 9, 286]));
    });
  });
  torso(ctx, 200, 252, beat * 0.06 * swing);
  // Added to one arm and taken from the other: at a lift of 10 the left hand is at y 126 and the
  // right at 136.
  const lift = half * 26 * swing;
  // The order counts: shoulder, elbow, hand, with the left arm first. The fingers and bands below
  // pick joints by index.
  const arms: Joint[][] = [
    [
      [168, 176, 11],
      [124, 186 - lift, 10],
      [112, 136 - lift, 8],
    ],
    [
      [232, 176, 11],
      [280, 176 + lift, 10],
      [292, 126 + lift, 8],
    ],
  ];
  round(ctx, BOX, { round: 8, shine: 0.35 }, (own) => {
    arms.forEach((joints, i) => {
      arm(own, SKIN, ...joints);
      const [x, y] = joints[2]!;
      const side = i ? 1 : -1;
      // Fingers bent far back, as the dance asks.
      const curl = `M${x} ${y - 6}Q${x + side * 4} ${y - 24} ${x + side * 22} ${y - 26}M${x + side * 4} ${y - 4}Q${x + side * 14} ${y - 16} ${x + side * 27} ${y - 14}M${x - side * 4} ${y - 6}L${x - side * 10} ${y - 22}`;
      lined(own, curl, light(SKIN, 0.06), 6);
    });
  });
  round(ctx, BOX, METAL, (own) => {
    own.fillStyle = GOLD;
    for (const joints of arms) {
      const [[ex, ey], [hx, hy]] = [joints[1]!, joints[2]!];
      // Two thirds of the way from elbow to hand; with no lift the left band is centred near (116,
      // 153). The upper band lies halfway between shoulder and elbow.
      own.fill(circle((ex + hx * 2) / 3, (ey + hy * 2) / 3, 11));
      own.fill(circle((joints[0]![0] + ex) / 2, (joints[0]![1] + ey) / 2, 13));
    }
  });
  // Moving the origin before turning makes the head tilt around (200, 160), and against the sway
  // of the body.
  ctx.translate(200, 160);
  ctx.rotate(-beat * 0.12 * swing);
  ctx.scale(0.56, 0.56);
  head(mood)(ctx);
  ctx.restore();
}
