/*
 * Paints a burning dog with three heads, running in step with phase and opening its mouths with
 * roar. dogHead prepares a skull and a jaw for one colouring and returns a painter that joins them
 * at a given place, angle and gape. cerberus places these heads, the trunk, the collar and the
 * legs in one shared box and paints them from back to front. Sines of the same stride drive legs,
 * bounce, nod, flames and breathing, so the movement closes after one phase wherever the flames do
 * too.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { burning } from '../../../../art/kit/burst.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { limb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { clipped, filled, linear, lined, moved, radial } from '../../../../art/kit/paint.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import type { Part } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D } from '../../../../art/kit/shapes.ts';

const FUR = '#3a2a4a';
const BOX = [560, 470] as const;

/** A dog's head that looks to the right; it opens its mouth by `open`. */
function dogHead(
  tone: string,
  iris: string,
): (ctx: Ctx, x: number, y: number, angle: number, open: number, size: number) => void {
  // The second pair is the anchor: the point (60, 90) of this drawing lands on the head's origin.
  // The eye and upper teeth below are given relative to that origin, so moving the anchor would
  // shift them off the skull.
  const skull: Part = part([200, 160], [60, 90], { round: 26, shine: 0.45, carve: 2, polish: 16 }, (ctx) => {
    filled(ctx, 'M52 50C40 20 46 6 56 2C72 12 84 28 88 46z', dark(tone, 0.15));
    const skull =
      'M20 90C14 50 50 32 86 38C108 40 118 56 136 64C168 68 192 74 192 90C192 104 168 108 140 106C110 112 84 130 52 128C34 126 22 112 20 90z';
    filled(ctx, skull, tone);
    filled(ctx, 'M72 44C76 16 92 4 104 4C112 20 110 40 102 54z', dark(tone, 0.3));
    filled(ctx, 'M82 42C84 24 92 14 100 12C104 24 104 38 98 48z', '#e07a9a');
    filled(ctx, oval(186, 80, 11, 9), '#140a18');
    lined(ctx, 'M146 74Q156 66 168 72M150 84Q160 78 172 84', dark(tone, 0.5), 3);
  });
  const jaw: Part = part([150, 70], [26, 20], { round: 13, shine: 0.4 }, (ctx) => {
    filled(ctx, 'M4 12C30 4 100 14 136 14C146 20 142 34 126 40C90 54 40 58 14 44C2 34 0 20 4 12z', dark(tone, 0.1));
    filled(ctx, 'M30 18C60 12 100 16 124 20C100 34 50 34 30 18z', '#e0506a');
    ctx.fillStyle = '#ffffff';
    for (const [x, tall] of [
      [128, 20],
      [110, 12],
      [94, 10],
      [78, 10],
    ] as const)
      ctx.fill(new Path2D(`M${x - 7} 20L${x + 1} ${20 - tall}L${x + 6} 20z`));
  });
  return (ctx, x, y, angle, open, size) => {
    moved(ctx, [x, y, angle, size], () => {
      // Opening turns the jaw clockwise, which drops its front end, and lowers its hinge a little:
      // open = 1 gives an angle of 0.58 and a shift of 4.
      jaw(ctx, 22, 18 + open * 4, 0.08 + open * 0.5);
      // The dark throat fills the wedge between the jaws. It lies over the jaw and under the
      // skull, so the skull hides its upper edge.
      if (open > 0.1)
        filled(ctx, `M20 12L124 12L${110 - open * 20} ${18 + open * 40}L30 ${18 + open * 14}z`, '#4a0614');
      skull(ctx);
      ctx.fillStyle = '#ffffff';
      // The upper teeth follow the skull, because they hang over its lower edge; the lower ones
      // belong to the jaw.
      for (const [tx, tall] of [
        [118, 20],
        [100, 11],
        [84, 10],
        [68, 10],
      ] as const)
        ctx.fill(new Path2D(`M${tx - 7} 12L${tx} ${12 + tall}L${tx + 7} 13z`));
      const glow = radial(ctx, 47, -17, 0, 24, [clear(light(iris, 0.3), 0.7), clear(iris, 0)]);
      filled(ctx, 'M28 -30Q50 -28 68 -8Q44 -2 28 -30z', '#1a0610');
      filled(ctx, 'M33 -26Q48 -25 62 -10Q45 -6 33 -26z', linear(ctx, 32, 0, 62, 0, ['#fff6c0', iris]));
      filled(ctx, oval(49, -16, 2.4, 6), '#1a0610');
      // The glow adds light over the finished eye. Normal blending is set again afterwards, or
      // later drawing would brighten instead of cover.
      ctx.globalCompositeOperation = 'lighter';
      filled(ctx, circle(47, -17, 24), glow);
      ctx.globalCompositeOperation = 'source-over';
    });
  };
}

const fire = burning('fire', 3);

/**
 * The order matters to cerberus: 0 is the upper head, 1 the large middle one in front, 2 the lower
 * one.
 */
const heads = [dogHead('#4a3458', '#ffb02a'), dogHead('#5a2a3a', '#ff3a1a'), dogHead('#5a4468', '#ff7a1a')] as const;

const trunk = part([340, 210], [170, 105], { round: 54, shine: 0.4, polish: 14, carve: 2 }, (ctx) => {
  const body =
    'M20 110C20 60 70 44 120 50C170 54 210 14 270 20C324 28 336 100 312 140C286 180 230 170 180 160C130 160 90 182 52 168C28 158 20 140 20 110z';
  filled(ctx, body, linear(ctx, 0, 20, 0, 190, [light(FUR, 0.14), FUR, dark(FUR, 0.3)]));
  // The glowing cracks are clipped to the body, so that their wide strokes cannot spill past its
  // outline.
  clipped(ctx, body, () => {
    const cracks =
      'M60 90L84 112L76 134L100 150M120 70L136 96L126 120M168 66L160 96L184 116L176 142M214 50L206 84L228 104';
    lined(ctx, cracks, '#ff6a1a', 3.4);
  });
});

function leg(ctx: Ctx, x: number, y: number, turn: number, rear: boolean, color: string): void {
  // The leg folds only while it swings forward, when the cosine is positive; on the way back it
  // stays stretched.
  const swing = Math.sin(turn) * 0.7;
  const fold = Math.max(0, Math.cos(turn));
  const thigh = Math.PI / 2 - swing;
  const [kx, ky] = [x + Math.cos(thigh) * 46, y + Math.sin(thigh) * 46];
  // Hind shins lean forward by 0.4 and front ones back by 0.1, before the fold bends either
  // backwards. A foreleg at (298, 320) with turn 0 has its knee at (298, 366) and, fully folded,
  // its foot near (259, 391).
  const shin = thigh + (rear ? -0.4 : 0.1) + fold * 0.9;
  const [fx, fy] = [kx + Math.cos(shin) * 46, ky + Math.sin(shin) * 46];
  const joints: Joint[] = [
    [x, y, rear ? 34 : 29],
    [(x + kx) / 2, (y + ky) / 2, 25],
    [kx, ky, 17],
    [fx, fy, 14],
  ];
  limb(ctx, color, ...joints);
  // The paw turns with the shin, and its three claws sit towards the front, reaching just below
  // the pad.
  moved(ctx, [fx, fy, shin - Math.PI / 2 + 0.1], () => {
    filled(ctx, oval(6, 6, 23, 13), light(color, 0.1));
    ctx.fillStyle = '#f4ecd8';
    for (const cx of [8, 18, 27]) ctx.fill(new Path2D(`M${cx - 5} 8L${cx + 5} 7L${cx + 5} 21z`));
  });
}

const collar = part([80, 150], [40, 75], { round: 9, shine: 0.9, metal: 0.8 }, (ctx) => {
  limb(ctx, '#9aa4c0', [50, 10, 11], [34, 50, 12], [32, 100, 12], [46, 140, 11]);
  for (const [x, y] of [
    [36, 30],
    [24, 62],
    [24, 96],
    [36, 126],
  ] as const)
    ctx.fill(new Path2D(`M${x} ${y - 9}L${x - 22} ${y}L${x} ${y + 9}z`));
});

export interface CerberusPose {
  phase: number;
  /** How wide the mouths stand open, from 0 to 1. */
  roar?: number;
}

/** The dog with three heads, about 520 by 430 around (0, 0), looking to the right. */
export function cerberus(ctx: Ctx, { phase, roar = 0 }: CerberusPose): void {
  const stride = phase * TURN;
  const leap = Math.sin(stride) * 7;
  moved(ctx, [-270, -250 + leap, Math.cos(stride) * 0.025], () => {
    const legs = (near: boolean): void =>
      round(ctx, BOX, { round: 15, shine: 0.35 }, (own) => {
        const color = near ? light(FUR, 0.05) : dark(FUR, 0.4);
        const shift = near ? 0 : 0.9;
        // The hind leg runs half a cycle apart from the foreleg of its side, and the far pair is
        // 0.9 radians ahead of the near one.
        leg(own, near ? 122 : 150, 318, stride + Math.PI + shift, true, color);
        leg(own, near ? 298 : 330, 320, stride + shift, false, color);
      });
    legs(false);
    // Fire burns along its back and tail.
    for (const [x, y, wide, high, lean, seed] of [
      [78, 296, 110, 160, -0.95, 2],
      [150, 262, 110, 160, -0.45, 4],
      [226, 246, 110, 160, -0.35, 6],
    ] as const) {
      // The seed shifts the sway and the flame's phase, so the three fires do not move alike. Seed
      // 6 adds 1.02, so fire is handed phases beyond 1.
      moved(ctx, [x, y, lean + Math.sin(stride + seed) * 0.06], () => {
        ctx.translate(-wide / 2, -high + 16);
        fire(phase + seed * 0.17)(ctx, wide, high);
      });
    }
    // The trunk covers the feet of the flames, and the near legs then cover the trunk.
    trunk(ctx, 206, 300);
    legs(true);
    const nod = Math.sin(stride * 2) * 3;
    // The mouths breathe between 0.13 and 0.37 at rest and between 0.88 and 1.12 in a full roar,
    // so open can go slightly above 1.
    const gape = 0.25 + 0.12 * Math.sin(stride) + roar * 0.75;
    // The two outer necks are darker and come first, with their heads, so the middle neck, its
    // collar and its head stand in front of them.
    round(ctx, BOX, { round: 24, shine: 0.35 }, (own) => {
      limb(own, dark(FUR, 0.12), [300, 270, 46], [330, 210, 36], [344, 150, 32]);
      limb(own, dark(FUR, 0.05), [310, 290, 46], [370, 296, 38], [392, 300, 34]);
    });
    // The upper and lower heads nod in opposite directions, and a roar tilts them further apart.
    // The necks stay still, so the nod has to remain small enough for the heads to cover their
    // ends.
    heads[0](ctx, 346, 132 + nod, -0.3 - roar * 0.16, gape, 0.82);
    heads[2](ctx, 384, 316 - nod, 0.24 + roar * 0.1, gape * 0.9, 0.82);
    round(ctx, BOX, { round: 28, shine: 0.35 }, (own) =>
      limb(own, FUR, [288, 280, 56], [340, 244, 46], [362, 230, 42]),
    );
    collar(ctx, 338, 238, 0.1, 1, 0.86);
    heads[1](ctx, 372, 222 - nod * 0.6, -0.04, gape, 1.02);
  });
}
