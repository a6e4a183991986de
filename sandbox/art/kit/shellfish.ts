/*
 * Draws a crab, a lobster and a clam that move with a phase. Each factory first builds its rigid
 * pieces once for the given colour, then returns a `grid` whose callback places them anew for each
 * phase. Limbs that bend are stroked directly in that callback, because their points change.
 * Movement comes from sines of the phase, and the order of the calls decides what covers what.
 * Coordinates belong to the size given to `grid`, not to the frame size chosen in species.ts.
 */
import { clear, dark, light } from './color.ts';
import { eye } from './eye.ts';
import { clipped, filled, linear, lined, moved, radial } from './paint.ts';
import { grid, part, round, TURN } from './seaParts.ts';
import type { Part } from './seaParts.ts';
import { circle, oval, Path2D, spots } from './shapes.ts';

/** A claw that points up; its lower left end is the wrist. */
const claw = (color: string, size: number): Part =>
  part([size, size], [size * 0.3, size * 0.94], { round: size * 0.2, shine: 0.7, carve: 1 }, (ctx) => {
    // The outline is drawn on a field of 50 units and scaled to the size: at 44, one unit becomes
    // 0.88. The anchor at 0.3 and 0.94 of the size is therefore the point (15, 47) of that field,
    // near the wrist, and the claw turns around it.
    const u = size / 50;
    ctx.scale(u, u);
    ctx.fillStyle = linear(ctx, 0, 0, 0, 50, [light(color, 0.12), color]);
    ctx.fill(new Path2D('M12 47C2 34 0 16 14 3C14 12 17 17 22 19C24 12 32 6 44 8C48 22 40 40 22 48z'));
    filled(ctx, spots([12, 24, 2], [18, 32, 2], [34, 22, 2]), light(color, 0.55));
  });

export const crab = (color: string) => {
  const pinch = claw(color, 44);
  const shell = part([88, 64], [44, 32], { round: 24, shine: 0.7, carve: 1.6 }, (ctx) => {
    const shape = new Path2D('M44 3C76 3 88 20 82 36C76 54 60 62 44 62C28 62 12 54 6 36C0 20 12 3 44 3z');
    filled(ctx, shape, linear(ctx, 0, 0, 0, 64, [color, color, light(color, 0.4)]));
    clipped(ctx, shape, () => {
      ctx.fillStyle = light(color, 0.4);
      ctx.fill(spots([22, 17, 4], [34, 11, 3], [54, 11, 3], [66, 17, 4], [14, 28, 3], [74, 28, 3]));
    });
  });
  return grid(150, 112, (ctx, phase) => {
    round(ctx, [150, 112], { round: 3.4, shine: 0.6 }, (own) => {
      own.strokeStyle = dark(color, 0.08);
      for (const side of [-1, 1]) {
        for (let i = 0; i < 3; i++) {
          // Neighbouring legs are 2 radians apart and the left side runs 1.5 ahead, so the six
          // legs don't step together. The step shifts a joint by at most 5 units.
          const step = Math.sin(phase * TURN + i * 2 + (side > 0 ? 0 : 1.5)) * 5;
          own.lineWidth = 7;
          // Hip, knee and foot; the step moves only the last two, so the hip stays fixed under the
          // shell. The first right leg runs from (105, 70) through (127, 64) to (135, 86) when the
          // step is 0.
          const leg = `M${75 + side * 30} ${70 + i * 6}L${75 + side * (52 + i * 2)} ${64 + i * 10 + step}L${75 + side * (60 - i * 3)} ${86 + i * 8 + step}`;
          own.stroke(new Path2D(leg));
        }
        own.lineWidth = 10;
        own.stroke(new Path2D(`M${75 + side * 34} 58L${75 + side * 50} 46`));
      }
    });
    // The right claw is the same piece mirrored by a scale of -1, and it gets the opposite swing:
    // at a snap of 0.14 the angles are -0.08 and -0.36, so the claws take turns.
    const snap = Math.sin(phase * TURN) * 0.14;
    pinch(ctx, 25, 46, -0.22 + snap, 1, 1);
    moved(ctx, [125, 46, 0, -1, 1], () => pinch(ctx, 0, 0, -0.22 - snap));
    // Runs twice as fast as the claws. The stalks and eyes use it with opposite signs, so one eye
    // rises as the other sinks and each keeps 4 units above its stalk's end. The shell and mouth
    // share half of it and must stay in step. Stalks come before the shell, which hides their
    // lower ends.
    const bob = Math.sin(phase * TURN * 2) * 1.2;
    round(ctx, [150, 112], { round: 2 }, (own) => lined(own, `M62 48V${32 + bob}M88 48V${32 - bob}`, color, 6));
    shell(ctx, 75, 70 + bob * 0.5);
    eye(ctx, 61, 28 + bob, 9, { iris: '#3a2a10' });
    eye(ctx, 89, 28 - bob, 9, { iris: '#3a2a10' });
    lined(ctx, `M62 ${76 + bob * 0.5}Q75 ${87 + bob * 0.5} 88 ${76 + bob * 0.5}`, dark(color, 0.6), 2.6);
  });
};

/** A lobster seen from above that looks to the right. */
export const lobster = (color: string) => {
  const pinch = claw(color, 48);
  const ring = (r: number): Part =>
    part([20, r * 2 + 4], [10, r + 2], { round: 8, shine: 0.7 }, (ctx) =>
      filled(ctx, oval(10, r + 2, 9.5, r), linear(ctx, 0, 0, 20, 0, [dark(color, 0.25), color, light(color, 0.15)])),
    );
  // Radii grow from the tail to the chest. The pieces are placed 12 apart but are about 19 wide,
  // so each one overlaps the one before.
  const rings = [8, 11, 13.5, 15.5, 17].map(ring);
  const fan = part([34, 48], [32, 24], { round: 5, carve: 1.8 }, (ctx) => {
    ctx.fillStyle = linear(ctx, 0, 0, 34, 0, [light(color, 0.35), color]);
    for (const [y, lean] of [
      [12, -0.5],
      [36, 0.5],
      [24, 0],
    ] as const)
      ctx.fill(oval(15, y, 14, 7.5, lean));
  });
  const chest = part([66, 52], [33, 26], { round: 20, shine: 0.75, carve: 1.4 }, (ctx) => {
    const shape = new Path2D('M4 26C4 8 20 2 34 4C48 4 58 14 64 26C58 38 48 48 34 48C20 50 4 44 4 26z');
    filled(ctx, shape, color);
    clipped(ctx, shape, () => {
      lined(ctx, 'M4 26H40M34 4Q46 26 34 48', dark(color, 0.45), 2);
      ctx.fillStyle = light(color, 0.45);
      ctx.fill(spots([18, 14, 2], [26, 11, 2], [18, 38, 2], [26, 41, 2], [48, 20, 2], [48, 32, 2]));
    });
  });
  return grid(210, 112, (ctx, phase) => {
    const beat = Math.sin(phase * TURN);
    round(ctx, [210, 112], { round: 2.4, shine: 0.5 }, (own) => {
      own.strokeStyle = dark(color, 0.1);
      own.lineWidth = 4.4;
      for (const side of [-1, 1])
        for (let i = 0; i < 4; i++) {
          // The step doesn't depend on the side, so legs move in mirrored pairs, and only along
          // the body.
          const step = Math.sin(phase * TURN + i * 1.5) * 5;
          const leg = `M${94 + i * 10} ${56 + side * 18}L${90 + i * 12 + step} ${56 + side * 34}L${78 + i * 12 + step} ${56 + side * 46}`;
          own.stroke(new Path2D(leg));
        }
      own.lineWidth = 2;
      // The beat is multiplied by the side, so the feelers spread and close together: their ends
      // lie 4 to 16 units from the middle line.
      for (const side of [-1, 1])
        own.stroke(
          new Path2D(
            `M150 ${56 + side * 6}C180 ${56 + side * 6} 190 ${56 + side * (20 + beat * 4)} 206 ${56 + side * (10 + beat * 6)}`,
          ),
        );
      own.lineWidth = 9;
      for (const side of [-1, 1]) own.stroke(new Path2D(`M134 ${56 + side * 16}L154 ${56 + side * 28}`));
    });
    fan(ctx, 32, 56 + beat * 2.5, 0, 0.9 + beat * 0.12, 1);
    // The sway fades from 2 at the tail to 0.4 at the last ring, which meets a chest that stays
    // still. The fan swings by 2.5 to continue this curve.
    rings.forEach((own, i) => own(ctx, 36 + i * 12, 56 + beat * (2 - i * 0.4)));
    chest(ctx, 116, 56);
    // A claw points up by itself, so angles near 1.57 turn it to the right. The negative width
    // mirrors this one, and the opposite signs of the beat make the pair open and close together.
    pinch(ctx, 154, 82, 1.75 + beat * 0.1, -0.95, 0.95);
    pinch(ctx, 154, 30, 1.4 - beat * 0.1, 0.95, 0.95);
    eye(ctx, 143, 47, 5.6);
    eye(ctx, 143, 65, 5.6);
  });
};

/** A shell that opens and shows its pearl. */
export const clam = (color: string) => {
  const half = part([132, 82], [66, 78], { round: 20, shine: 0.6, carve: 3.4 }, (ctx) => {
    const shape = new Path2D(
      'M58 80C22 78 2 52 4 34C10 20 20 22 24 16C30 6 42 10 48 5C56 -1 76 -1 84 5C90 10 102 6 108 16C112 22 122 20 128 34C130 52 110 78 74 80z',
    );
    ctx.fillStyle = radial(ctx, 66, 82, 0, 86, [light(color, 0.6), color, [0.72, dark(color, 0.1)], light(color, 0.5)]);
    ctx.fill(shape);
    clipped(ctx, shape, () => {
      ctx.strokeStyle = clear(dark(color, 0.6), 0.6);
      ctx.lineWidth = 2.4;
      // Nine ribs start below the hinge and spread by 17 units each at the top. They run past the
      // shell on purpose of a full fan, and the clip cuts them at its edge.
      for (let i = -4; i <= 4; i++) ctx.stroke(new Path2D(`M66 88Q${66 + i * 8} 40 ${66 + i * 17} -6`));
    });
  });
  const inside = part([124, 40], [62, 20], { round: 9, shine: 0.5 }, (ctx) =>
    filled(ctx, oval(62, 20, 60, 18), linear(ctx, 0, 0, 0, 40, ['#8a2a5a', '#ff9ac0'])),
  );
  const pearl = part(
    [60, 60],
    [30, 30],
    { round: 26, shine: 0.9, polish: 40, rim: 0.8, rimColor: [1, 0.7, 0.95], shade: 0.5 },
    (ctx) => filled(ctx, circle(30, 30, 27), radial(ctx, 30, 30, 0, 28, ['#ffffff', '#fff0fa', '#e8d8ff'])),
  );
  return grid(170, 170, (ctx, phase) => {
    // Runs from 0 to 1 and drives the glow, the height of the back shell and the rise of the pearl
    // together. The back half is stretched from 0.8 to 1.22 around its hinge, so its top climbs
    // from about y 50 to 17.
    const open = 0.5 + 0.5 * Math.sin(phase * TURN);
    ctx.fillStyle = radial(ctx, 85, 84, 0, 84, [
      clear('#fff4c0', 0.85 * open + 0.1),
      [0.5, clear('#ffd0f0', 0.35 * open)],
      clear('#ffd0f0', 0),
    ]);
    ctx.fill(circle(85, 84, 84));
    half(ctx, 85, 112, 0, 1.12, 0.8 + open * 0.42);
    inside(ctx, 85, 110, 0, 1.16, 1);
    pearl(ctx, 85, 92 - open * 4);
    // The same half with a negative height hangs down from its hinge. It comes last so that it
    // covers the lower part of the lining and the pearl.
    half(ctx, 85, 100, 0, 1.14, -0.74);
  });
};
