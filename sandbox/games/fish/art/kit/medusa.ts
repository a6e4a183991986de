/*
 * Paints an archer with snakes for hair and a coiled tail, along with two effects that stand
 * alone, an arrow and a cone of light. Head, torso and bow are set up once at load, while arms,
 * tail and snakes are worked out from `phase` in each call. She is painted back to front in a
 * space whose point (200, 195) lands on the caller's (0, 0), so the order of calls decides what
 * covers what.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { heroHead, NECK } from '../../../../art/kit/heroHead.ts';
import type { Mood } from '../../../../art/kit/heroHead.ts';
import { arm, curve, limb, scalyLimb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { clipped, filled, linear, lined, moved, radial } from '../../../../art/kit/paint.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, rect } from '../../../../art/kit/shapes.ts';

const SKIN = '#b8e08a';
const SNAKE = '#2fa84a';
const GOLD = '#ffb81f';
/** The snake woman is painted around the middle of her body and looks to the right. */
const BOX = [400, 400] as const;

const head = heroHead({
  skin: SKIN,
  hair: '#1f7a3a',
  iris: '#ffb01a',
  lips: '#c02a5a',
  ears: 'pointed',
  fringe: (ctx, hair) => {
    const locks =
      'M54 132C42 72 78 44 120 44C162 44 198 72 186 132C180 104 160 88 142 90C134 78 106 78 98 90C80 88 60 104 54 132z';
    filled(ctx, locks, hair);
  },
  hat: (ctx) => {
    filled(ctx, 'M62 96C90 70 150 70 178 96L172 106C150 86 134 86 128 90L120 104L112 90C106 86 90 86 68 106z', GOLD);
    filled(ctx, oval(120, 84, 7, 9), '#e0203a');
  },
  hatLight: { round: 6, shine: 0.9, metal: 0.8 },
});

const glaring = heroHead({
  skin: SKIN,
  hair: '#1f7a3a',
  iris: '#ff3a1a',
  glow: '#ffe23a',
  lips: '#c02a5a',
  ears: 'pointed',
});

const torso = part([130, 130], [65, 60], { round: 22, shine: 0.35, carve: 2 }, (ctx) => {
  const body =
    'M42 20C52 12 78 12 88 20C98 28 98 46 90 62C84 76 96 92 102 112C102 122 96 128 88 130H42C34 128 28 122 28 112C34 92 46 76 40 62C32 46 32 28 42 20z';
  filled(ctx, body, SKIN);
  filled(ctx, 'M56 0H74V22H56z', light(SKIN, 0.1));
  clipped(ctx, body, () => {
    filled(ctx, 'M28 34Q46 28 65 40Q84 28 102 34V58Q84 70 65 58Q46 70 28 58z', '#7a2ab0');
    filled(ctx, 'M24 98Q65 112 106 98V112Q65 126 24 112z', GOLD);
  });
});

const bow = part([70, 220], [44, 110], { round: 5, shine: 0.9, metal: 0.8 }, (ctx) => {
  limb(ctx, GOLD, [20, 6, 3], [10, 22, 5], [42, 60, 7], [52, 110, 8], [42, 160, 7], [10, 198, 5], [20, 214, 3]);
  filled(ctx, oval(51, 110, 9, 20), '#2f8a3a');
});

/**
 * Places snakes `from` to `to` on a fan of 13 seats, 0 to 12: seat 0 lies at -198 degrees, 12 at
 * 18, and 6 points straight up with its root at (200, 86). Each snake takes five steps of `size`
 * outward, so 15 gives a body 75 long.
 */
function snakeHair(ctx: Ctx, phase: number, from: number, to: number, size: number): void {
  round(ctx, BOX, { round: 6, shine: 0.6, polish: 14, carve: 1 }, (own) => {
    for (let i = from; i <= to; i++) {
      const angle = -Math.PI * 1.1 + (i / 12) * Math.PI * 1.2;
      let [x, y] = [200 + Math.cos(angle) * 42, 124 + Math.sin(angle) * 38];
      const joints: Joint[] = [[x, y, 8]];
      for (let k = 1; k <= 5; k++) {
        // The bend stays within 0.6 radians of the root angle, which keeps the snake heading
        // outward; `k` runs the wave along the body and `i` puts neighbours out of step.
        const turn = angle + Math.sin(phase * TURN + k * 1.1 + i * 1.9) * 0.6;
        x += Math.cos(turn) * size;
        y += Math.sin(turn) * size;
        joints.push([x, y, 8 - k * 0.4]);
      }
      const tone = i % 3 ? SNAKE : '#6ac83a';
      limb(own, tone, ...joints);
      const bends = curve(joints);
      const tip = bends.at(-1)!;
      // The head is drawn with its eyes toward negative x, hence the half turn: a normal of (0, 1)
      // gives π, and the eye at (-5, -4.4) lands on (5, 4.4).
      const look = Math.atan2(-tip.nx, tip.ny) + Math.PI;
      moved(own, [tip.x, tip.y, look], () => {
        filled(own, oval(-3, 0, 11, 8.4), light(tone, 0.15));
        own.fillStyle = '#fff04a';
        own.fill(circle(-5, -4.4, 2.8));
        own.fill(circle(-5, 4.4, 2.8));
        own.fillStyle = '#1a0a10';
        own.fill(circle(-5.6, -4.6, 1.3));
        own.fill(circle(-5.6, 4.6, 1.3));
      });
    }
  });
}

export interface MedusaPose {
  phase: number;
  mood?: Mood;
  /** How far she has drawn her bow, from 0 to 1; left out, she holds it low. */
  draw?: number;
  /** The light in her eyes, from 0 to 1. */
  glare?: number;
}

/** Paints her around (0, 0), about 300 by 340. */
export function medusa(ctx: Ctx, { phase, mood = 'calm', draw, glare = 0 }: MedusaPose): void {
  const sway = Math.sin(phase * TURN);
  moved(ctx, [-200, -195], () => {
    snakeHair(ctx, phase, 0, 12, 15);
    const tail: Joint[] = [
      [200, 244, 36],
      [200 + sway * 4, 292, 38],
      [164, 336 + sway * 3, 33],
      [112, 334 - sway * 4, 25],
      [82 + sway * 6, 292, 17],
      [100 - sway * 8, 258, 10],
      [84 + sway * 12, 236, 3],
    ];
    round(ctx, BOX, { round: 24, shine: 0.55, carve: 2.2 }, (own) =>
      scalyLimb(own, tail, { color: SNAKE, belly: '#e8f07a', side: -1, marks: '#146a3a' }),
    );
    const pull = draw ?? 0;
    // A `draw` of 0 still lifts the bow, with the string at rest; only a missing one leaves it
    // low, so test for undefined, not for truth.
    const raised = draw !== undefined;
    const hand: Joint = raised ? [290, 196, 9] : [272 + sway * 3, 250 - sway * 4, 9];
    // A full draw takes this hand from x 272 back to 206; string and arrow read their x from it
    // and follow.
    const rear: Joint = raised ? [272 - pull * 66, 196, 9] : [150, 262 + sway * 5, 9];
    round(ctx, BOX, { round: 9, shine: 0.35 }, (own) =>
      arm(own, SKIN, [172, 196, 12], raised ? [168 - pull * 10, 226, 11] : [146, 232, 11], rear),
    );
    torso(ctx, 200, 228 + sway);
    if (raised) {
      // The string's ends at y 92 and 300 match the bow's own ends, 6 and 214, once its point (44,
      // 110) sits on (282, 196).
      lined(ctx, `M266 92L${rear[0]} 196L266 300`, '#f4ffe0', 2);
      if (pull > 0.15) stoneArrow(ctx, rear[0], 196, 112);
      bow(ctx, 282, 196, 0);
    } else bow(ctx, hand[0], hand[1], 0.5 + sway * 0.05, 0.9, 0.9);
    // The front arm comes after the bow so that the hand closes over the grip.
    round(ctx, BOX, { round: 9, shine: 0.35 }, (own) =>
      arm(own, SKIN, [228, 196, 12], raised ? [254, 206, 11] : [252, 230, 11], hand),
    );
    moved(ctx, [200, 172 + sway * 1.5, sway * 0.03, 0.6], () => {
      if (glare > 0.25) glaring('angry')(ctx);
      head(glare ? 'angry' : mood)(ctx);
      if (glare) {
        // Adds the glow to the colours beneath, and the mode must go back to 'source-over'
        // afterwards or later painting would brighten too. A glare of 0.5 gives each eye a radius
        // of 23.
        ctx.globalCompositeOperation = 'lighter';
        for (const x of [-29, 29]) {
          const [ex, ey, r] = [x, 136 - NECK[1], 12 + 22 * glare];
          ctx.fillStyle = radial(ctx, ex, ey, 0, r, ['#ffffff', [0.3, clear('#fff26a', glare)], clear('#9aff3a', 0)]);
          ctx.fill(circle(ex, ey, r));
        }
        ctx.globalCompositeOperation = 'source-over';
      }
    });
  });
}

/** An arrow of stone with a green glow; it flies to the right. */
export function stoneArrow(ctx: Ctx, x: number, y: number, long: number): void {
  // `x` marks the tail: with `long` 112 the point ends at x + 124.
  filled(ctx, circle(x + long, y, 22), radial(ctx, x + long, y, 0, 22, [clear('#e8ffa0', 0.9), clear('#8aff3a', 0)]));
  filled(ctx, rect(x, y - 2.4, long - 10, 4.8), linear(ctx, 0, y - 3, 0, y + 3, ['#ffffff', '#8a94a0']));
  const tip = `M${x + long + 12} ${y}L${x + long - 14} ${y - 9}L${x + long - 7} ${y}L${x + long - 14} ${y + 9}z`;
  filled(ctx, tip, linear(ctx, 0, y - 9, 0, y + 9, ['#f0f6ff', '#7a8490']));
  filled(ctx, `M${x + 18} ${y}L${x - 2} ${y - 9}L${x + 4} ${y}L${x - 2} ${y + 9}z`, dark('#8aff3a', 0.1));
}

/** The light that turns to stone: a cone from (0, 0) along `angle`. */
export function glareCone(ctx: Ctx, angle: number, long: number, strength: number): void {
  if (strength <= 0) return;
  ctx.save();
  ctx.rotate(angle);
  const wide = 0.42;
  // At `long` 200 the edges end at (200, ±84) and the rounded end reaches x 210, just where the
  // gradient, 216 in radius, has nearly faded out.
  const cone = new Path2D(`M0 0L${long} ${-long * wide}Q${long * 1.1} 0 ${long} ${long * wide}z`);
  ctx.fillStyle = radial(ctx, 0, 0, 10, long * 1.08, [
    clear('#ffffd0', 0.95 * strength),
    [0.4, clear('#b8ff5a', 0.5 * strength)],
    clear('#7ad83a', 0),
  ]);
  ctx.fill(cone);
  clipped(ctx, cone, () => {
    for (let i = -3; i <= 3; i++) {
      ctx.fillStyle = radial(ctx, 0, 0, 10, long, [clear('#ffffff', 0.22 * strength), clear('#ffffff', 0)]);
      // Seven thin rays, cut by the clip because they run past the rounded end.
      ctx.fill(new Path2D(`M0 0L${long * 1.1} ${long * (i * 0.13 - 0.03)}L${long * 1.1} ${long * (i * 0.13 + 0.03)}z`));
    }
  });
  ctx.restore();
}
