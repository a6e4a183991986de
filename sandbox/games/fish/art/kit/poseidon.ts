/*
 * Paints the sea god with cloak, fishtail, armour and trident, either at rest or with the weapon
 * swung overhead. Head, torso, shoulder plate and trident are set up once at load; cloak, tail and
 * arms are worked out from `phase` in each call. Pieces go down from back to front, cloak first
 * and head last, and the trident hand and elbow are chosen early because weapon, arm and cuff hang
 * on them.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { heroHead } from '../../../../art/kit/heroHead.ts';
import type { Mood } from '../../../../art/kit/heroHead.ts';
import { arm, limb, scalyLimb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { clipped, filled, linear, lined, moved } from '../../../../art/kit/paint.ts';
import { chest } from '../../../../art/kit/people/chest.ts';
import { clay, GLASS, METAL } from '../../../../art/kit/people/clay.ts';
import { over } from '../../../../art/kit/people/person.ts';
import { ball, strand } from '../../../../art/kit/people/solids.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D } from '../../../../art/kit/shapes.ts';

const SKIN = '#7ac0c8';
const HAIR = '#f0fbff';
const GOLD = '#ffb81f';
const BOX = [560, 520] as const;

/**
 * Strokes are clipped to `shape`, so no hair line can spill past the mane or the beard.
 */
function strands(ctx: Ctx, shape: Path2D, lines: string): void {
  clipped(ctx, shape, () => lined(ctx, new Path2D(lines), '#7aa8d8', 3));
}

const head = heroHead({
  skin: SKIN,
  hair: HAIR,
  iris: '#1a6af0',
  brows: 10,
  ears: 'pointed',
  behind: (ctx, hair) => {
    ctx.fillStyle = hair;
    const mane = new Path2D(
      'M120 40C204 38 214 110 206 160C214 200 226 220 214 240C190 226 170 236 120 226C70 236 50 226 26 240C14 220 26 200 34 160C26 110 36 38 120 40z',
    );
    ctx.fill(mane);
    strands(ctx, mane, 'M50 90Q30 170 40 236M66 90Q50 170 62 230M190 90Q210 170 200 236M174 90Q190 170 178 230');
  },
  beard: (ctx, hair) => {
    ctx.fillStyle = hair;
    const beard = new Path2D(
      'M58 140C64 164 84 168 102 164Q120 154 138 164C156 168 176 164 182 140C196 190 180 236 148 250Q134 240 120 260Q106 240 92 250C60 236 44 190 58 140z',
    );
    ctx.fill(beard);
    strands(ctx, beard, 'M74 166Q80 220 94 248M166 166Q160 220 146 248M96 176Q104 220 110 250M144 176Q136 220 130 250');
  },
  hat: (ctx) => {
    filled(ctx, 'M56 98L44 30L74 62L84 12L104 54L120 0L136 54L156 12L166 62L196 30L184 98Q120 74 56 98z', GOLD);
    for (const [x, y, tone] of [
      [120, 60, '#2ad0ff'],
      [88, 66, '#ff3a6a'],
      [152, 66, '#ff3a6a'],
    ] as const)
      filled(ctx, oval(x, y, 7, 9), tone);
  },
  hatLight: { round: 8, shine: 0.9, metal: 0.75 },
});

const torso = part([190, 170], [95, 140], undefined, (ctx) => {
  chest(SKIN)(ctx);
  // The gold strand crosses the chest with its middle at (95, 156), and the glass ball goes on
  // last to sit on that same point.
  over(ctx, clay(METAL, [strand('42 150 0 12, 95 156 20 13, 148 150 0 12', { flat: 0.5 })], GOLD));
  clay(GLASS, [ball([95, 156, 0], [13, 11, 8])], '#1a8ae8')(ctx);
});

const pauldron = part([90, 76], [45, 38], { round: 15, shine: 0.9, metal: 0.75, carve: 2.4 }, (ctx) => {
  const shell = new Path2D('M6 62C-2 26 20 4 45 4C70 4 92 26 84 62Q45 80 6 62z');
  filled(ctx, shell, GOLD);
  // Seven ribs fan up from (45, 82) and are trimmed to the shell.
  clipped(ctx, shell, () => {
    ctx.strokeStyle = '#9a5a06';
    ctx.lineWidth = 3;
    for (let i = -3; i <= 3; i++) ctx.stroke(new Path2D(`M45 82Q${45 + i * 8} 40 ${45 + i * 17} 0`));
  });
});

const trident = part([110, 370], [55, 214], { round: 5, shine: 0.95, metal: 0.85 }, (ctx) => {
  ctx.fillStyle = GOLD;
  ctx.fillRect(50, 90, 10, 274);
  ctx.fill(new Path2D('M55 2L70 34H61V104H49V34H40z'));
  // One outer prong is drawn and mirrored about the shaft: a side of -1 flips x around 55. The
  // gold set above holds for both.
  for (const side of [-1, 1])
    moved(ctx, [55, 0, 0, side, 1], () =>
      ctx.fill(new Path2D('M0 112C34 112 44 90 42 56L52 58L38 22L22 54L31 55C32 82 24 96 0 96z')),
    );
  filled(ctx, circle(55, 110, 13), '#2ad0ff');
});

/** A cloak of water behind his shoulders. */
function cloak(ctx: Ctx, phase: number): void {
  round(ctx, BOX, { round: 16, shine: 0.6, carve: 2, rim: 0.8 }, (own) => {
    // Each `k` shifts the timing, so the hem ripples by up to 12 either way; points with fixed
    // numbers, such as the shoulders at y 190, stay put.
    const wave = (k: number): number => Math.sin(phase * TURN + k) * 12;
    const cloth = `M226 190C170 214 118 ${270 + wave(0)} ${70 + wave(1)} ${330 + wave(2)}C${96} ${330} ${104} ${352 + wave(3)} ${92 + wave(1)} ${392 + wave(1)}C${130} ${372} ${150} ${392} ${150 + wave(2)} ${424 + wave(3)}C210 390 260 330 300 300L330 190z`;
    filled(own, cloth, linear(own, 80, 400, 300, 190, ['#8af0ff', '#2a8af0', '#1a3ab8']));
    clipped(own, cloth, () => {
      own.strokeStyle = 'rgba(10,30,120,0.5)';
      own.lineWidth = 3;
      // Five folds start close together, x 240 to 296, and spread to 80 to 184 at the hem.
      for (let i = 0; i < 5; i++)
        own.stroke(
          new Path2D(
            `M${240 + i * 14} 200C${180 + i * 20} ${270 + wave(i)} ${130 + i * 20} ${320 + wave(i + 1)} ${80 + i * 26} ${360 + i * 16}`,
          ),
        );
    });
  });
}

export interface PoseidonPose {
  phase: number;
  mood?: Mood;
  /** He swings his trident over his head, with its prongs at (−80, −300). */
  attacks?: boolean;
}

/** The god of the sea, about 480 by 480 around (0, 0), looking to the right. */
export function poseidon(ctx: Ctx, { phase, mood = 'calm', attacks = false }: PoseidonPose): void {
  const beat = Math.sin(phase * TURN);
  moved(ctx, [-280, -250 + beat * 4], () => {
    cloak(ctx, phase);
    const hand: Joint = attacks ? [366, 68 + beat * 2, 15] : [418, 246, 15];
    const elbow: Joint = attacks ? [404, 140, 20] : [398, 226, 20];
    // Finds a point on the straight line from hand (0) to elbow (1), with a fixed width of 19. At
    // rest the cuff runs from (412, 240) to (407, 235), and it follows the arm when he attacks.
    const wrist = (share: number): Joint => [
      hand[0] + (elbow[0] - hand[0]) * share,
      hand[1] + (elbow[1] - hand[1]) * share,
      19,
    ];
    const tail: Joint[] = [
      [286, 292, 50],
      [290 + beat * 5, 356, 46],
      [240 + beat * 4, 410 - beat * 4, 36],
      [170, 424 + beat * 8, 25],
      [132, 402 - beat * 10, 15],
      [110, 366 - beat * 14, 9],
    ];
    round(ctx, BOX, { round: 10, shine: 0.5, carve: 2 }, (own) => {
      // Keeps the fin on the last tail joint, whose y has the same swing of 14; change both
      // together. It is painted before the tail so that the tail covers its root.
      const [x, y] = [111, 368 - beat * 14];
      own.translate(x, y);
      own.rotate(-2 - beat * 0.24);
      own.fillStyle = linear(own, 0, 0, 76, 0, ['#1a6ad8', '#6af0e8']);
      own.fill(new Path2D('M-8 -10C20 -24 40 -60 84 -62C70 -34 60 -16 62 0C60 16 70 34 84 62C40 60 20 24 -8 10z'));
    });
    round(ctx, BOX, { round: 30, shine: 0.6, carve: 2.4 }, (own) =>
      scalyLimb(own, tail, { color: '#1a8ad0', belly: '#9af0e0', side: -1, marks: '#1050a8' }),
    );
    round(ctx, BOX, { round: 13, shine: 0.4 }, (own) =>
      arm(own, SKIN, [212, 196, 24], [168, 236 + beat * 4, 20], [196, 282 + beat * 4, 15]),
    );
    torso(ctx, 286, 306);
    // At -0.95 radians the middle prong, 212 from the grip, ends about 172 left of the hand and
    // 123 above it, which is near (-86, -305) for the caller.
    trident(ctx, hand[0], hand[1], attacks ? -0.95 : 0.14);
    round(ctx, BOX, { round: 13, shine: 0.4 }, (own) => {
      arm(own, SKIN, [356, 196, 24], elbow, hand);
      limb(own, GOLD, wrist(0.3), wrist(0.55));
    });
    // The plates come after both arms to cover the shoulder joints at (212, 196) and (356, 196).
    pauldron(ctx, 212, 186, -0.25);
    pauldron(ctx, 358, 186, 0.25);
    // From here on the space is moved, tilted and shrunk for the head, so other pieces belong
    // above.
    ctx.translate(286, 172);
    ctx.rotate(beat * 0.03);
    ctx.scale(0.68, 0.68);
    head(mood)(ctx);
  });
}
