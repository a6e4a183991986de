/*
 * Paints a mermaid who plucks her harp, all of it driven by `phase`: one slow swing moves body,
 * tail and hair, and one twice as fast moves the hands. Head, torso and harp are set up once at
 * load, the rest is worked out in each call. The hair goes down first and the head last, in a
 * space whose point (215, 205) lands near the caller's (0, 0).
 */
import type { Ctx } from '../../../../art/frames.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { heroHead } from '../../../../art/kit/heroHead.ts';
import type { Mood } from '../../../../art/kit/heroHead.ts';
import { arm, scalyLimb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { clipped, filled, linear, moved } from '../../../../art/kit/paint.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, rounded } from '../../../../art/kit/shapes.ts';

const SKIN = '#ffdcc4';
const HAIR = '#ff4a7a';
const GOLD = '#ffb81f';
const BOX = [440, 440] as const;

const head = heroHead({
  skin: SKIN,
  hair: HAIR,
  iris: '#1ab8c8',
  lips: '#f0306a',
  fringe: (ctx, hair) => {
    ctx.fillStyle = hair;
    const lock = new Path2D(
      'M56 150C40 84 70 42 122 42C172 42 200 84 184 150C184 118 166 94 138 84C118 104 84 110 68 118C60 128 58 138 56 150z',
    );
    ctx.fill(lock);
    clipped(ctx, lock, () => {
      ctx.strokeStyle = dark(hair, 0.35);
      ctx.lineWidth = 2.6;
      ctx.stroke(new Path2D('M134 42Q120 80 70 112M144 44Q166 76 182 130M120 44Q92 70 60 120M154 48Q176 80 186 130'));
    });
  },
  hat: (ctx) => {
    ctx.fillStyle = '#fff0f8';
    // Nine pearls from x 70 to 170; dividing by 8 brings both ends to y 72, with the middle one at
    // 52.
    for (let i = 0; i < 9; i++) ctx.fill(circle(70 + i * 12.5, 72 - Math.sin((i / 8) * Math.PI) * 20, 5));
    ctx.fillStyle = '#ffb02a';
    for (let i = 0; i < 5; i++) {
      // The quarter turn back puts the first petal at the top, and passing `a` on turns each
      // petal's long side outward.
      const a = (i / 5) * TURN - Math.PI / 2;
      ctx.fill(oval(164 + Math.cos(a) * 12, 70 + Math.sin(a) * 12, 11, 6, a));
    }
    filled(ctx, circle(164, 70, 6), '#ffffff');
  },
  hatLight: { round: 5, shine: 0.8 },
});

const torso = part([110, 120], [55, 104], { round: 20, shine: 0.3 }, (ctx) => {
  const body = 'M26 14C36 6 74 6 84 14C94 22 92 40 82 54C76 68 88 86 92 118H18C22 86 34 68 28 54C18 40 16 22 26 14z';
  filled(ctx, body, SKIN);
  for (const x of [40, 70]) {
    filled(ctx, `M${x - 15} 30Q${x} 22 ${x + 15} 30Q${x + 13} 50 ${x} 52Q${x - 13} 50 ${x - 15} 30z`, '#8a3af0');
    ctx.strokeStyle = '#4a1a9a';
    ctx.lineWidth = 1.6;
    for (let i = -2; i <= 2; i++) ctx.stroke(new Path2D(`M${x} 51L${x + i * 6} 28`));
  }
});

const harp = part([130, 180], [44, 96], { round: 7, shine: 0.9, metal: 0.75, carve: 1 }, (ctx) => {
  ctx.strokeStyle = '#ffffff';
  ctx.lineWidth = 1.8;
  // The strings come before the frame, which then lies over them. They shorten to the right: the
  // first runs from y 38 to 160, the last from 36 to 97.
  for (let i = 0; i < 8; i++) ctx.stroke(new Path2D(`M${32 + i * 9} ${30 + Math.abs(i - 4) * 2}V${160 - i * 9}`));
  const lyre =
    'M14 20C18 4 40 2 48 18C66 34 92 6 112 14C128 22 122 46 108 40C112 30 100 28 92 32C74 44 50 50 34 34L32 160C60 160 88 120 98 44L112 46C106 130 70 178 22 176C14 176 12 168 14 160z';
  filled(ctx, lyre, GOLD);
  ctx.fillStyle = '#2ad0e8';
  ctx.fill(circle(24, 30, 8));
  ctx.fill(circle(24, 166, 6));
});

/**
 * Seven locks fan out behind her: roots 9 apart, tips 26 apart, the middle tip lowest at y 250 and
 * the outer two at 214.
 */
function locks(ctx: Ctx, phase: number): void {
  round(ctx, BOX, { round: 12, shine: 0.6, polish: 14, carve: 3 }, (own) => {
    for (let i = 0; i < 7; i++) {
      // `k` grows toward the tip, so the swing widens from 3 to 9, while the roots at y 104 take
      // no wave and stay on the head.
      const wave = (k: number): number => Math.sin(phase * TURN + k * 0.9 + i) * (3 + k * 3);
      const foot = 179 + i * 9;
      const end = 88 + i * 26;
      const lock = `M${foot - 10} 104C${foot - 40 + wave(0)} 140 ${end - 20 + wave(1)} 180 ${end + wave(2)} ${250 + Math.abs(i - 3) * -12}C${end + 28 + wave(1)} 190 ${foot + 4 + wave(0)} 150 ${foot + 10} 104z`;
      filled(own, lock, i % 2 ? HAIR : light(HAIR, 0.14));
    }
  });
}

export interface MermaidPose {
  phase: number;
  mood?: Mood;
}

/** A mermaid with her harp, about 360 by 380 around (0, 0), looking to the right. */
export function mermaid(ctx: Ctx, { phase, mood = 'smile' }: MermaidPose): void {
  const beat = Math.sin(phase * TURN);
  const pluck = Math.sin(phase * TURN * 2) * 6;
  moved(ctx, [-215, -205 + beat * 3], () => {
    locks(ctx, phase);
    const tail: Joint[] = [
      [206, 244, 34],
      [204 + beat * 4, 294, 33],
      [166, 338 + beat * 4, 26],
      [122, 344 - beat * 6, 17],
      [102 - beat * 4, 312 - beat * 10, 9],
    ];
    round(ctx, BOX, { round: 6, shine: 0.6, carve: 2, rim: 0.8 }, (own) => {
      // Follows the last tail joint, (102 - beat * 4, 312 - beat * 10), so the two must be changed
      // together. The fluke is painted before the tail, whose end hides its root.
      own.translate(103 - beat * 4, 315 - beat * 10);
      own.rotate(-2 - beat * 0.3);
      own.fillStyle = linear(own, 0, 0, 80, 0, ['#12b0b8', '#8affe0', '#ffc0f0']);
      const fluke = new Path2D('M-6 -9C16 -20 30 -58 86 -62C76 -36 58 -18 56 0C58 18 76 36 86 62C30 58 16 20 -6 9z');
      own.fill(fluke);
      clipped(own, fluke, () => {
        own.strokeStyle = 'rgba(0,90,110,0.5)';
        own.lineWidth = 2;
        for (let i = -5; i <= 5; i++) own.stroke(new Path2D(`M0 0L90 ${i * 15}`));
      });
    });
    round(ctx, BOX, { round: 22, shine: 0.65, carve: 2 }, (own) =>
      scalyLimb(own, tail, { color: '#12b0b8', belly: '#b8ffe8', side: -1, marks: '#f06ad0' }),
    );
    // The hands pluck against each other: while this one drops by 6, the front one rises by 6.
    round(ctx, BOX, { round: 8, shine: 0.3 }, (own) =>
      arm(own, SKIN, [180, 174, 11], [166, 212, 10], [234, 222 + pluck, 8]),
    );
    torso(ctx, 206, 256);
    ctx.save();
    ctx.globalAlpha = 0.95;
    round(ctx, BOX, { round: 3, metal: 0.8, shine: 0.9 }, (own) => filled(own, rounded(168, 238, 76, 11, 5), GOLD));
    ctx.restore();
    harp(ctx, 262, 206, 0.08 + beat * 0.03);
    round(ctx, BOX, { round: 8, shine: 0.3 }, (own) =>
      arm(own, SKIN, [232, 174, 11], [262, 206, 10], [296, 186 - pluck, 8]),
    );
    // The head goes last, since these transforms would also move, tilt and shrink whatever is
    // painted after it in this callback.
    ctx.translate(206, 156);
    ctx.rotate(beat * 0.05);
    ctx.scale(0.56, 0.56);
    head(mood)(ctx);
  });
}
