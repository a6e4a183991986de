/*
 * Paints presents, a dancing present, a gold bar and clouds. Each look in BOXES is a pair of crate
 * and lid, built once and then placed, turned and scaled by both gift and giftFriend. Movement
 * comes from sines of phase, while the scattered coins and puffs draw their places from a
 * generator that starts anew at each painting. The cloud and its front puffs share one relief, so
 * that they look like one body.
 */
import type { Ctx, Draw } from '../../../../art/frames.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { eye } from '../../../../art/kit/eye.ts';
import { limb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { chance } from '../../../../art/kit/noise.ts';
import { clipped, filled, linear, moved, radial } from '../../../../art/kit/paint.ts';
import type { Relief } from '../../../../art/kit/relief.ts';
import { grid, part, round, TURN } from '../../../../art/kit/seaParts.ts';
import type { Part } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, rect, rounded } from '../../../../art/kit/shapes.ts';

const GOLD = '#ffb81f';

const box = (color: string, ribbon: string): Part =>
  part([120, 100], [60, 50], { round: 12, shine: 0.5, carve: 1.4 }, (ctx) => {
    const crate = rounded(8, 4, 104, 92, 8);
    filled(ctx, crate, linear(ctx, 0, 0, 0, 100, [color, dark(color, 0.22)]));
    clipped(ctx, crate, () => {
      ctx.fillStyle = light(color, 0.25);
      // The remainders scatter the dots without a random source: dots 1, 2 and 3 land at (53, 39),
      // (90, 62) and (35, 85). The ribbon comes afterwards and covers those in the middle.
      for (let i = 0; i < 12; i++) ctx.fill(circle(16 + ((i * 37) % 92), 16 + ((i * 23) % 74), 4));
      filled(ctx, rect(48, 0, 24, 100), ribbon);
    });
  });

const lid = (color: string, ribbon: string): Part =>
  part([136, 78], [68, 66], { round: 9, shine: 0.6, carve: 1.4 }, (ctx) => {
    filled(ctx, rounded(4, 46, 128, 28, 7), light(color, 0.1));
    ctx.fillStyle = ribbon;
    ctx.fillRect(54, 46, 28, 28);
    for (const side of [-1, 1]) {
      // Side flips the offsets from x 68, so one formula gives both loops of the bow: the far end
      // is at x 124 or at x 12.
      const loop = `M68 48C${68 + side * 12} 20 ${68 + side * 44} -2 ${68 + side * 56} 16C${68 + side * 62} 36 ${68 + side * 32} 50 68 48z`;
      ctx.fill(new Path2D(loop));
      filled(ctx, oval(68 + side * 34, 26, 12, 8, side * -0.5), dark(ribbon, 0.3));
      // The dark hollow was filled in another colour; the second loop and the knot need the
      // ribbon's colour again.
      ctx.fillStyle = ribbon;
    }
    ctx.fill(circle(68, 44, 11));
  });

/**
 * Crate first, lid second: both users unpack the pairs in this order.
 */
const BOXES = {
  red: [box('#e8203a', GOLD), lid('#e8203a', GOLD)],
  purple: [box('#8a2af0', '#ff5ab0'), lid('#8a2af0', '#ff5ab0')],
} as const;

/** A present that floats in the sea; `open` (0 to 1) lifts the lid and lets its treasure out. */
export const gift = (phase: number, open = 0, look: keyof typeof BOXES = 'red'): Draw => {
  const [crate, cover] = BOXES[look];
  // The grid painter is called at once, and the drawing keeps the phase, open and look it was made
  // with. A new moment needs a new call of gift.
  return grid(150, 170, (ctx) => {
    const bob = Math.sin(phase * TURN) * 3;
    const glow = 0.45 + open * 0.5;
    ctx.fillStyle = radial(ctx, 75, 92, 0, 75, [
      clear('#fff2a0', glow),
      [0.5, clear('#ffb02a', glow * 0.4)],
      clear('#ffb02a', 0),
    ]);
    ctx.fill(circle(75, 92, 75));
    // Light and coins are painted before the crate and lid, so they seem to rise from inside the
    // box.
    if (open > 0) {
      // The same start value on each painting keeps every coin's own spread and height, so only
      // open moves them. Adding a random() call in the loop would shift the coins after it.
      const random = chance(5);
      ctx.fillStyle = linear(ctx, 0, 90, 0, 90 - 86 * open, ['#fffbe0', clear('#ffd84a', 0.7), clear('#ffd84a', 0)]);
      // The beam widens and grows with open: at 0.5 its upper edge runs from x 19 to 131 at y 52,
      // at 1 from x 4 to 146 at y 4.
      ctx.fill(new Path2D(`M34 96L${34 - 30 * open} ${100 - 96 * open}H${116 + 30 * open}L116 96z`));
      round(ctx, [150, 170], { round: 4, shine: 0.9, metal: 0.7 }, (own) => {
        own.fillStyle = GOLD;
        for (let i = 0; i < 14; i++) {
          const [dx, high] = [random() - 0.5, 0.3 + random() * 0.7];
          // Fully open, the centres stay between x 10 and 140, which leaves room for the coin's
          // radius of 7 in the 150 wide frame.
          own.fill(oval(75 + dx * (60 + 70 * open), 92 - high * open * 92, 7, 4 + random() * 3, random() * 3));
        }
      });
    }
    crate(ctx, 75, 118 + bob, 0, 0.92, 0.92);
    // At open 1 the lid has moved 26 to the right and 44 up and is tilted by 0.7 radians. It
    // shares the crate's bob, so a closed box moves as one.
    cover(ctx, 75 + open * 26, 82 + bob - open * 44, open * 0.7 + Math.sin(phase * TURN) * 0.03, 0.92, 0.92);
  })();
};

const FRIEND_BOX = [320, 320] as const;

/** A present with arms, legs and a face that dances, about 290 by 290 around (0, 0). */
export function giftFriend(ctx: Ctx, { phase }: { phase: number }): void {
  const beat = Math.sin(phase * TURN);
  const step = Math.sin(phase * TURN * 2);
  moved(ctx, [-160 + beat * 10, -168 - Math.abs(step) * 10], () => {
    // Moving to (160, 170), turning and moving back makes the whole figure rock around its middle
    // instead of the corner of the box.
    ctx.translate(160, 170);
    ctx.rotate(beat * 0.12);
    ctx.translate(-160, -170);
    round(ctx, FRIEND_BOX, { round: 9, shine: 0.6 }, (own) => {
      // Legs come first, then arms; the loop below gives shoes to the first two and round hands to
      // the rest. The arms work against each other: at beat 1 the left hand is at y 104 and the
      // right at y 184.
      const limbs: Joint[][] = [
        [
          [130, 226, 11],
          [118 - step * 8, 256, 10],
          [122 - step * 14, 284 - Math.max(0, step) * 18, 9],
        ],
        [
          [190, 226, 11],
          [202 - step * 8, 256, 10],
          [198 - step * 14, 284 + Math.min(0, step) * 18, 9],
        ],
        [
          [96, 186, 10],
          [62, 180 - beat * 26, 9],
          [46, 144 - beat * 40, 9],
        ],
        [
          [224, 186, 10],
          [258, 180 + beat * 26, 9],
          [274, 144 + beat * 40, 9],
        ],
      ];
      limbs.forEach((joints, i) => {
        limb(own, '#ff5a3a', ...joints);
        const [x, y] = joints[2]!;
        filled(own, i < 2 ? oval(x + 8, y + 5, 20, 11) : circle(x, y, 14), i < 2 ? '#7a2af0' : '#ffffff');
      });
    });
    const [crate, cover] = BOXES.purple;
    // The crate goes over the limbs and hides where they begin.
    crate(ctx, 160, 182, 0, 1.3, 1.1);
    // The lid hops on each swing to either side, since the absolute value peaks twice per phase.
    cover(ctx, 160, 136 - Math.abs(beat) * 8, beat * 0.08, 1.28, 1.28);
    eye(ctx, 134, 176, 17, { iris: '#2a8af0' });
    eye(ctx, 186, 176, 17, { iris: '#2a8af0' });
    const mouth = new Path2D('M136 202Q160 212 184 202Q180 228 160 228Q140 228 136 202z');
    filled(ctx, mouth, '#5a0a20');
    clipped(ctx, mouth, () => {
      filled(ctx, oval(160, 226, 14, 9), '#ff6a80');
      filled(ctx, rect(136, 198, 50, 9), '#ffffff');
    });
  });
}

/** A bar of gold. */
export const bar = (phase: number): Draw =>
  grid(90, 60, (ctx) => {
    round(ctx, [90, 60], { round: 5, shine: 0.9, metal: 0.85, polish: 14 }, (own) => {
      filled(own, 'M20 14H62L72 34H12z', '#ffc42e');
      filled(own, 'M12 34H72L76 50H8z', '#e89a10');
      filled(own, 'M62 14L72 34L76 50L82 42L70 14z', '#b86a06');
    });
    // The glint slides from x 28 at phase 0 to x 64 at phase 1. It is painted after the relief, so
    // the bar's shading does not touch it.
    const x = 28 + phase * 36;
    filled(ctx, circle(x, 26, 12), radial(ctx, x, 26, 0, 12, ['#ffffff', clear('#fff2a0', 0)]));
  })();

const PUFFS: Relief = { round: 34, shine: 0.3, polish: 8, rim: 0.9, rimColor: [1, 0.8, 0.5], shade: 0.5 };

/** A cloud to stand on. */
export const cloud = (phase: number): Draw =>
  grid(500, 250, (ctx) => {
    ctx.globalAlpha = 0.92;
    round(ctx, [500, 250], PUFFS, (own) => {
      own.fillStyle = linear(own, 0, 60, 0, 230, ['#ffffff', '#ffe8c0', '#ffc88a']);
      const random = chance(9);
      for (let i = 0; i < 16; i++) {
        const share = i / 15;
        // Half a sine wave makes the puffs large in the middle and small at the ends: the radius
        // starts at 30 there and at about 66 in the middle, plus up to 12 by chance.
        const r = 30 + Math.sin(share * Math.PI) * 36 + random() * 12;
        own.fill(circle(50 + share * 400, 160 - Math.sin(share * Math.PI) * 28 + Math.sin(phase * TURN + i) * 5, r));
      }
    });
    ctx.globalAlpha = 1;
  })();

/** The puffs that lie before the feet of whoever stands on the cloud. Downwards they pass into it. */
export const cloudFront = part(
  [340, 90],
  [170, 45],
  undefined,
  (ctx) => {
    const puffs = [
      [32, 54, 16],
      [68, 54, 30],
      [114, 58, 24],
      [160, 52, 29],
      [206, 60, 23],
      [252, 54, 31],
      [298, 55, 19],
    ] as const;
    round(
      ctx,
      [340, 90],
      PUFFS,
      (own) => {
        own.fillStyle = linear(own, 0, 20, 0, 90, ['#fff8ea', '#ffeccc', '#ffd8a0']);
        for (const [x, y, r] of puffs) own.fill(circle(x, y, r));
      },
      0,
    );
    // This mode keeps the puffs only where the gradient is opaque: whole down to y 54, gone from y
    // 71. It has to follow the puffs, because it works on what is already painted.
    ctx.globalCompositeOperation = 'destination-in';
    filled(ctx, rect(0, 0, 340, 90), linear(ctx, 0, 54, 0, 71, ['#fff', '#fff0']));
  },
  0,
);
