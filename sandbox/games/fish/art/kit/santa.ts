/*
 * Draws Santa's sleigh ride for one moment of its animation, from a pose that the caller supplies.
 * The head, the steed and the sleigh are prepared once when the module loads, while the body, the
 * presents and the arm are painted anew at each call because they depend on the pose. One sine
 * value sways the whole group, and a separate toss value moves the arm. The parts are painted from
 * back to front, so the order of calls in santa decides what covers what.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { heroHead } from '../../../../art/kit/heroHead.ts';
import type { Mood } from '../../../../art/kit/heroHead.ts';
import { arm, limb } from '../../../../art/kit/limbs.ts';
import type { Joint } from '../../../../art/kit/limbs.ts';
import { clipped, filled, linear, lined, moved } from '../../../../art/kit/paint.ts';
import { part, round, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, rect, rounded } from '../../../../art/kit/shapes.ts';

const RED = '#e0202a';
const GOLD = '#ffb81f';
const WOOL = '#ffffff';
const BOX = [500, 340] as const;

const head = heroHead({
  skin: '#ffc8a0',
  hair: WOOL,
  iris: '#2a7ae0',
  brows: 9,
  beard: (ctx, hair) => {
    const beard =
      'M56 134C60 160 82 172 100 168Q120 160 140 168C158 172 180 160 184 134C204 190 176 244 120 256C64 244 36 190 56 134z';
    filled(ctx, beard, hair);
    const moustache =
      'M120 166C104 154 80 160 70 176C88 186 110 184 120 174C130 184 152 186 170 176C160 160 136 154 120 166z';
    // The moustache sets no colour, so it relies on the hair colour left in fillStyle by the
    // beard's fill.
    ctx.fill(new Path2D(moustache));
  },
  hat: (ctx) => {
    filled(ctx, 'M58 92C60 40 96 14 140 12C176 12 204 36 214 74C196 58 182 60 180 92z', RED);
    ctx.fillStyle = WOOL;
    // Ten balls of wool form the brim in an arch: their centres run from x = 56 to about 186, at y
    // = 98 at both ends and about 84 in the middle.
    for (let i = 0; i < 10; i++) ctx.fill(circle(56 + i * 14.4, 98 - Math.sin((i / 9) * Math.PI) * 14, 13));
    ctx.fill(circle(214, 80, 17));
  },
});

/** A seahorse that draws the sleigh. */
const steed = part([130, 170], [20, 100], { round: 18, shine: 0.6, carve: 2.4 }, (ctx) => {
  const body =
    'M30 170C10 140 16 96 44 78C50 60 46 44 56 30C68 12 92 12 98 28C112 32 126 42 126 52C122 62 106 58 96 56C90 66 92 76 88 90C86 120 66 130 62 150C62 166 44 176 30 170z';
  filled(ctx, body, linear(ctx, 0, 0, 130, 0, ['#1a9ab8', '#5ae0e0', '#d0fff0']));
  clipped(ctx, body, () => {
    ctx.strokeStyle = '#0a5a7a';
    ctx.lineWidth = 2.4;
    // The rings start at y = 66, so the head stays plain, and the clip trims them to the body.
    for (let y = 66; y < 170; y += 9) ctx.stroke(new Path2D(`M0 ${y}Q50 ${y + 12} 110 ${y - 4}`));
  });
  filled(ctx, 'M56 30L40 22L50 36L32 38L46 48L30 58L46 62z', '#ff9a2a');
  filled(ctx, circle(127, 50, 7), '#e0202a');
  filled(ctx, 'M36 84L84 96L82 106L32 96z', RED);
});

const sleigh = part([300, 170], [150, 85], { round: 20, shine: 0.7, carve: 2 }, (ctx) => {
  const hull = new Path2D(
    'M14 24C40 20 52 50 64 70C100 76 190 76 226 68C250 60 258 30 290 30C294 80 266 124 220 126H74C30 120 8 70 14 24z',
  );
  filled(ctx, hull, linear(ctx, 0, 20, 0, 130, [light(RED, 0.15), RED, dark(RED, 0.35)]));
  ctx.strokeStyle = GOLD;
  ctx.lineWidth = 7;
  ctx.stroke(hull);
  ctx.stroke(new Path2D('M40 150H262C290 150 296 130 286 118M92 126V150M204 126V150'));
  ctx.fillStyle = GOLD;
  for (const x of [100, 146, 192])
    ctx.fill(
      new Path2D(
        `M${x} 84L${x + 5} 96L${x + 18} 97L${x + 8} 105L${x + 12} 118L${x} 111L${x - 12} 118L${x - 8} 105L${x - 18} 97L${x - 5} 96z`,
      ),
    );
});

/**
 * The bow rises above y, the top of the box, so a present needs some free space over it. The
 * ribbon follows the box because its measures are fractions of size.
 */
function present(ctx: Ctx, x: number, y: number, size: number, color: string, ribbon: string): void {
  filled(ctx, rounded(x, y, size, size, 4), color);
  ctx.fillStyle = ribbon;
  ctx.fillRect(x + size * 0.4, y, size * 0.2, size);
  ctx.fillRect(x, y + size * 0.36, size, size * 0.18);
  ctx.fill(oval(x + size * 0.34, y - size * 0.08, size * 0.2, size * 0.12, 0.5));
  ctx.fill(oval(x + size * 0.66, y - size * 0.08, size * 0.2, size * 0.12, -0.5));
}

export interface SantaPose {
  /**
   * It feeds only the sine that sways the group, so any number is accepted, and it has no effect
   * on the toss.
   */
  phase: number;
  mood?: Mood;
  /** He swings a present over his head and throws it, from 0 to 1. */
  toss?: number;
}

/** Santa in a sleigh that a seahorse draws, about 470 by 320 around (0, 0), looking to the right. */
export function santa(ctx: Ctx, { phase, mood = 'smile', toss = 0 }: SantaPose): void {
  const beat = Math.sin(phase * TURN);
  moved(ctx, [-240, -170 + beat * 4], () => {
    lined(ctx, `M250 190Q310 ${206 + beat * 4} 372 ${168 - beat * 5}`, '#7a3a10', 4);
    // The steed moves against the sleigh: the group shifts by +4 times beat and the steed by -6
    // times beat within it, a net -2, so it rises a little while the sleigh sinks.
    steed(ctx, 356, 196 - beat * 6, 0.08 + beat * 0.06);
    round(ctx, BOX, { round: 9, shine: 0.5, carve: 1 }, (own) => {
      present(own, 30, 138, 46, '#2a8af0', GOLD);
      present(own, 66, 118, 54, '#2ab84a', RED);
      present(own, 40, 100, 38, '#ff5ab0', WOOL);
    });
    round(ctx, BOX, { round: 30, shine: 0.4 }, (own) => {
      filled(own, 'M122 240C112 170 134 132 176 130C220 130 244 172 232 240z', RED);
      filled(own, rounded(166, 132, 20, 90, 8), WOOL);
      filled(own, rect(112, 196, 130, 15), '#20141a');
      filled(own, rounded(162, 192, 28, 23, 4), GOLD);
    });
    // The hand circles (196, 146) at a distance of 74. Just above toss 0 it is behind him near
    // (133, 108), at 0.4 overhead near (197, 72), and at 1 in front at (270, 146). Exactly 0 means
    // no throw, and the hand rests by the reins instead.
    const angle = -2.6 + toss * 2.6;
    const hand: Joint = toss ? [196 + Math.cos(angle) * 74, 146 + Math.sin(angle) * 74, 12] : [258, 186 + beat * 4, 12];
    sleigh(ctx, 158, 226);
    // From 0.95 on the present is no longer drawn, so the hand ends its swing empty. Painted
    // before the arm, the present lies behind the hand.
    if (toss && toss < 0.95) {
      round(ctx, BOX, { round: 8, shine: 0.5, carve: 1 }, (own) =>
        present(own, hand[0] - 22, hand[1] - 44, 44, '#9a3af0', GOLD),
      );
    }
    round(ctx, BOX, { round: 12, shine: 0.4 }, (own) => {
      // The elbow is halfway between shoulder and hand, pushed 8 right and 10 down so that the arm
      // bends. For a resting hand at (258, 186) it is (241, 179), and the red sleeve ends two
      // thirds of the way on, near (252, 184), under the woollen cuff.
      const elbow: Joint = [(208 + hand[0]) / 2 + 8, (152 + hand[1]) / 2 + 10, 17];
      arm(own, '#2a8a3a', [208, 156, 19], elbow, hand);
      limb(own, RED, [208, 156, 20], elbow, [(elbow[0] + hand[0] * 2) / 3, (elbow[1] + hand[1] * 2) / 3, 15]);
      filled(own, circle((elbow[0] + hand[0] * 2) / 3, (elbow[1] + hand[1] * 2) / 3, 16), WOOL);
    });
    // These calls change ctx for everything after them inside the callback, so the head has to
    // stay the last thing drawn.
    ctx.translate(178, 134);
    ctx.rotate(beat * 0.04);
    ctx.scale(0.52, 0.52);
    head(mood)(ctx);
  });
}
