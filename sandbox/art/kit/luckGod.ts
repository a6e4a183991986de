import type { Ctx } from '../frames.ts';
import { dark, light } from './color.ts';
import type { Mood } from './heroHead.ts';
import { heroHead } from './heroHead.ts';
import type { Joint } from './limbs.ts';
import { arm, limb } from './limbs.ts';
import { circle, clipped, linear, oval, Path2D, rounded } from './paint.ts';
import { part, round, TURN } from './seaParts.ts';

const RED = '#d81a2a';
const GOLD = '#ffb81f';
const BOX = [400, 440] as const;
const METAL = { round: 7, shine: 0.95, metal: 0.8, carve: 1.4 } as const;

const head = heroHead({
  skin: '#ffd0a4',
  hair: '#1a1014',
  iris: '#3a1a10',
  brows: 7,
  beard: (ctx, hair) => {
    ctx.strokeStyle = hair;
    ctx.lineCap = 'round';
    ctx.lineWidth = 8;
    ctx.stroke(new Path2D('M112 172Q92 176 80 212M128 172Q148 176 160 212'));
    ctx.lineWidth = 10;
    ctx.stroke(new Path2D('M120 200Q118 226 122 254'));
  },
  hat: (ctx) => {
    ctx.fillStyle = '#1a1430';
    ctx.fill(new Path2D('M62 92C60 56 84 40 120 40C156 40 180 56 178 92Q120 70 62 92z'));
    ctx.fill(new Path2D('M88 48C92 14 148 14 152 48z'));
    for (const side of [-1, 1]) {
      ctx.save();
      ctx.translate(120 + side * 58, 74);
      ctx.scale(side, 1);
      ctx.fillStyle = GOLD;
      ctx.fill(rounded(0, -8, 56, 16, 8));
      ctx.restore();
    }
    ctx.fillStyle = GOLD;
    ctx.fill(new Path2D('M60 96Q120 72 180 96V84Q120 58 60 84z'));
    ctx.fillStyle = '#e0203a';
    ctx.fill(oval(120, 62, 11, 13));
  },
  hatLight: { round: 8, shine: 0.8, metal: 0.5 },
});

const ingot = part([110, 70], [55, 40], { ...METAL, round: 12 }, (ctx) => {
  ctx.fillStyle = GOLD;
  ctx.fill(new Path2D('M2 18C14 10 24 22 30 32H80C86 22 96 10 108 18C108 46 90 66 55 66C20 66 2 46 2 18z'));
  ctx.fillStyle = light(GOLD, 0.25);
  ctx.fill(oval(55, 30, 24, 14));
});

export interface LuckGodPose {
  phase: number;
  mood?: Mood;
  /** He lifts his gold and lets it rain, from 0 to 1. */
  give?: number;
}

/** The god of luck with his gold, about 330 by 390 around (0, 0). */
export function luckGod(ctx: Ctx, { phase, mood = 'smile', give = 0 }: LuckGodPose): void {
  const beat = Math.sin(phase * TURN);
  ctx.save();
  ctx.translate(-200, -225 + beat * 4);
  round(ctx, BOX, { round: 40, shine: 0.45, carve: 2, polish: 16 }, (own) => {
    const robe = new Path2D(
      'M146 176C170 160 230 160 254 176C300 220 318 330 300 396Q200 424 100 396C82 330 100 220 146 176z',
    );
    own.fillStyle = linear(own, 0, 170, 0, 400, [light(RED, 0.12), RED, dark(RED, 0.3)]);
    own.fill(robe);
    clipped(own, robe, () => {
      own.fillStyle = GOLD;
      own.fill(new Path2D('M186 160H214V420H186z'));
      own.fillRect(80, 376, 240, 14);
      own.fillStyle = '#2a2a7a';
      own.fillRect(80, 392, 240, 30);
      own.fillStyle = '#1a8a4a';
      own.fillRect(80, 276, 240, 22);
      own.strokeStyle = GOLD;
      own.lineWidth = 4;
      for (const x of [136, 264]) {
        own.stroke(circle(x, 338, 20));
        own.stroke(new Path2D(`M${x - 9} 329h18v18h-18z`));
      }
    });
  });
  round(ctx, BOX, METAL, (own) => {
    own.fillStyle = GOLD;
    own.fill(rounded(176, 268, 48, 38, 8));
    own.fillStyle = '#2ad07a';
    own.fill(oval(200, 287, 13, 10));
  });
  const hands: [Joint, Joint] = [
    [154 - give * 46, 262 - give * 110 + beat * 3, 12],
    [246 + give * 46, 262 - give * 110 + beat * 3, 12],
  ];
  if (give < 0.5) ingot(ctx, 200, 250 + beat * 3, beat * 0.04, 1.1, 1.1);
  else ingot(ctx, 200, 62 - give * 30, beat * 0.1, 1.2, 1.2);
  round(ctx, BOX, { round: 16, shine: 0.4 }, (own) => {
    for (const [i, side] of [
      [0, -1],
      [1, 1],
    ] as const) {
      const hand = hands[i];
      const elbow: Joint = [200 + side * (92 + give * 6), 250 - give * 60, 27];
      arm(own, [[200 + side * 56, 196, 22], elbow, hand], '#ffd0a4');
      limb(own, [[200 + side * 54, 196, 25], elbow, [(elbow[0] + hand[0]) / 2, (elbow[1] + hand[1]) / 2, 27]], RED);
      own.fillStyle = GOLD;
      own.fill(oval((elbow[0] + hand[0]) / 2, (elbow[1] + hand[1]) / 2, 13, 25, side * (0.6 + give)));
    }
  });
  ctx.translate(200, 174);
  ctx.rotate(beat * 0.04);
  ctx.scale(0.66, 0.66);
  head(mood)(ctx);
  ctx.restore();
}
