import { dark, light } from './color.ts';
import { eye } from './eye.ts';
import { clipped, filled, GOLD, linear, lined, moved, radial } from './paint.ts';
import { grid, part, round, TURN } from './seaParts.ts';
import { circle, oval, Path2D, polygon, rect, spots } from './shapes.ts';

export const starfish = (color: string) => {
  const body = part([108, 108], [54, 56], { round: 14, shine: 0.6, carve: 2 }, (ctx) => {
    let path = '';
    const at = (angle: number, r: number): string => `${54 + Math.cos(angle) * r} ${56 + Math.sin(angle) * r}`;
    for (let i = 0; i < 5; i++) {
      const a = (i / 5) * TURN - Math.PI / 2;
      path += `${i ? 'L' : 'M'}${at(a - 0.2, 42)}Q${at(a, 56)} ${at(a + 0.2, 42)}Q${at(a + Math.PI / 5, 17)} ${at(a + TURN / 5 - 0.2, 42)}`;
    }
    const shape = new Path2D(`${path}z`);
    filled(ctx, shape, radial(ctx, 54, 56, 0, 54, [light(color, 0.3), color, dark(color, 0.12)]));
    ctx.fillStyle = light(color, 0.65);
    for (let i = 0; i < 5; i++)
      for (let k = 2; k < 6; k++) {
        const a = (i / 5) * TURN - Math.PI / 2;
        ctx.fill(circle(54 + Math.cos(a) * k * 8.4, 56 + Math.sin(a) * k * 8.4, 3.8 - k * 0.45));
      }
  });
  return grid(112, 112, (ctx, phase) => {
    const sway = Math.sin(phase * TURN) * 0.2;
    body(ctx, 56, 58, sway);
    eye(ctx, 48, 54, 7, { iris: '#2a6ae0' });
    eye(ctx, 66, 54, 7, { iris: '#2a6ae0' });
    lined(ctx, 'M50 67Q57 74 64 67', dark(color, 0.65), 2.4);
  });
};

/** The golden toad that brings money: a coin in its mouth and jewels on its back. */
export const toad = () => {
  const gold = { round: 22, shine: 0.7, metal: 0.8, carve: 1.6, polish: 30 };
  const leg = part([62, 40], [52, 12], { ...gold, round: 8 }, (ctx) => {
    const outline =
      'M58 4C40 0 30 8 22 18C14 14 6 14 2 18C8 20 10 22 4 26C10 26 12 28 8 34C16 34 22 32 28 28C40 28 54 24 58 16z';
    filled(ctx, outline, linear(ctx, 0, 0, 60, 0, ['#e08a10', '#ffc42a']));
  });
  const body = part([132, 104], [66, 52], gold, (ctx) => {
    const outline =
      'M6 66C10 34 40 22 70 22C76 10 96 4 104 16C124 20 132 38 128 56C124 82 92 98 62 98C34 98 8 92 6 66z';
    filled(ctx, outline, linear(ctx, 0, 0, 0, 104, ['#f09a14', '#ffbc24', '#ffe690']));
    filled(ctx, spots([36, 42, 5], [52, 34, 6], [26, 58, 4], [46, 56, 4], [66, 46, 4]), '#a85a06');
  });
  const coin = part([40, 40], [20, 20], { round: 6, shine: 0.8, metal: 0.7, carve: 3 }, (ctx) => {
    filled(ctx, circle(20, 20, 19), linear(ctx, 0, 0, 40, 40, GOLD));
    lined(ctx, circle(20, 20, 14), '#9a5a06', 2.4);
    filled(ctx, rect(15, 15, 10, 10), '#9a5a06');
  });
  return grid(176, 132, (ctx, phase) => {
    const kick = Math.sin(phase * TURN);
    leg(ctx, 48, 84, -0.2 + kick * 0.35, 1.1 + kick * 0.12, 1);
    body(ctx, 84, 66 + kick);
    leg(ctx, 68, 96, -0.35 + kick * 0.4, 0.9, 0.9);
    leg(ctx, 112, 98, -0.9 - kick * 0.35, 0.62, 0.8);
    // Jewels along the back.
    for (const [x, y, tone] of [
      [46, 42, '#ff2a4a'],
      [64, 33, '#22d07a'],
      [83, 30, '#3aa0ff'],
    ] as const)
      round(ctx, [176, 132], { round: 4, shine: 1, polish: 12 }, (own) =>
        filled(own, oval(x, y + kick, 6.4, 5.4), tone),
      );
    lined(ctx, `M146 ${64 + kick}C132 ${76 + kick} 116 ${76 + kick} 104 ${68 + kick}`, '#7a3a02', 2.6);
    eye(ctx, 118, 34 + kick, 10.5, { iris: '#e02020' });
    coin(ctx, 148, 76 + kick, kick * 0.12);
  });
};

/** A sea mine that has come alive. Its light shows how far it will reach. */
export const mine = () => {
  const ball = part(
    [150, 150],
    [75, 75],
    { round: 60, shine: 0.8, polish: 30, rim: 0.9, rimColor: [1, 0.5, 0.2] },
    (ctx) => {
      filled(ctx, circle(75, 75, 66), linear(ctx, 0, 0, 0, 150, ['#5a6480', '#353c56', '#22263a']));
      clipped(ctx, circle(75, 75, 66), () => {
        filled(ctx, rect(0, 96, 150, 18), '#e0301a');
        ctx.fillStyle = '#ffd02a';
        for (let i = -1; i < 9; i++)
          ctx.fill(polygon([i * 20, 114], [i * 20 + 10, 96], [i * 20 + 20, 96], [i * 20 + 10, 114]));
      });
    },
  );
  const horn = part([30, 34], [15, 32], { round: 8, shine: 0.9, metal: 0.6 }, (ctx) => {
    filled(ctx, rect(5, 14, 20, 18), '#8a94b0');
    filled(ctx, circle(15, 11, 9.5), '#ff5a2a');
  });
  return grid(174, 169, (ctx, phase) => {
    const bob = Math.sin(phase * TURN) * 2;
    ctx.translate(87, 86 + bob);
    ctx.rotate(Math.sin(phase * TURN) * 0.06);
    for (let i = 0; i < 9; i++) {
      const a = (i / 9) * TURN;
      horn(ctx, Math.sin(a) * 58, -Math.cos(a) * 58, a, 0.82, 0.82);
    }
    ball(ctx);
    eye(ctx, -4, -16, 16, { iris: '#ff3a1a', lid: '#1c2034' });
    moved(ctx, [34, -16, 0, -1, 1], () => eye(ctx, 0, 0, 14, { iris: '#ff3a1a', lid: '#1c2034', look: [-0.28, 0.04] }));
    const grin = new Path2D('M-14 10Q16 20 44 8Q38 34 16 34Q-8 34 -14 10z');
    filled(ctx, grin, '#3a0410');
    clipped(ctx, grin, () => {
      ctx.fillStyle = '#ffffff';
      for (let i = 0; i < 7; i++) ctx.fill(new Path2D(`M${-16 + i * 9} 6h9l-4.5 14zM${-12 + i * 9} 38h9l-4.5 -12z`));
    });
    lined(ctx, grin, '#12141f', 2);
  });
};
