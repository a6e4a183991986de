import { clear, dark, light } from './color.ts';
import { Path2D, chance, circle, clipped, gleam, linear, oval, radial } from './paint.ts';
import { TURN, eyes, grid, solid } from './seaParts.ts';

export const jelly = (color: string) =>
  grid(100, 100, (ctx, phase) => {
    // It swims to the right: the bell on the right, the arms behind.
    const pulse = Math.sin(phase * TURN);
    for (let i = 0; i < 7; i++) {
      const y = 27 + i * 7.6;
      ctx.strokeStyle = linear(ctx, 2, 0, 58, 0, [clear(light(color, 0.5), 0.1), light(color, 0.3)]);
      ctx.lineWidth = i % 2 ? 2.2 : 4.4;
      ctx.beginPath();
      ctx.moveTo(56, y);
      for (let k = 1; k <= 8; k++)
        ctx.lineTo(56 - k * (6 + (i % 3)), y + Math.sin(phase * TURN - k * 0.8 + i) * (1 + k * 0.7));
      ctx.stroke();
    }
    const shape = new Path2D(
      `M54 ${20 - pulse * 4}C${88 + pulse * 5} ${8 - pulse * 3} ${98 + pulse * 2} 32 ${97 + pulse * 2} 50C${98 + pulse * 2} 68 ${88 + pulse * 5} ${92 + pulse * 3} 54 ${80 + pulse * 4}Q62 72 55 65Q63 57 56 50Q63 43 55 35Q62 28 54 ${20 - pulse * 4}z`,
    );
    ctx.fillStyle = radial(
      ctx,
      76,
      50,
      0,
      44,
      [clear('#ffffff', 0.95), [0.3, clear(light(color, 0.45), 0.88)], clear(color, 0.85)],
      84,
      38,
    );
    ctx.fill(shape);
    ctx.strokeStyle = clear(light(color, 0.65), 0.95);
    ctx.lineWidth = 2;
    ctx.stroke(shape);
    for (const [x, y] of [
      [72, 30],
      [84, 42],
      [70, 66],
      [83, 62],
    ] as const) {
      ctx.fillStyle = clear('#ffffff', 0.4);
      ctx.fill(circle(x, y, 3.4));
    }
    eyes(
      ctx,
      [
        [80, 46],
        [80, 58],
      ],
      4.2,
    );
  });

export const turtle = (color: string, shell: string) =>
  grid(132, 116, (ctx, phase) => {
    ctx.translate(2, 8);
    const stroke = Math.sin(phase * TURN) * 0.38;
    for (const [x, y, long, angle, side] of [
      [84, 30, 38, -1.95, -1],
      [84, 70, 38, 1.95, 1],
      [34, 32, 22, -2.5, -0.6],
      [34, 68, 22, 2.5, 0.6],
    ] as const) {
      ctx.save();
      ctx.translate(x, y);
      ctx.rotate(angle + stroke * side);
      solid(
        ctx,
        new Path2D(`M0 -7Q${long * 0.6} -11 ${long} -2Q${long * 0.7} 8 0 7z`),
        color,
        1.8,
        long / 2,
        0,
        long * 0.7,
      );
      ctx.restore();
    }
    solid(ctx, new Path2D('M24 45L8 50L24 55z'), color, 1.6, 16, 50, 12);
    solid(ctx, new Path2D('M88 40Q108 32 120 42Q127 50 120 58Q108 68 88 60z'), color, 2, 106, 50, 22);
    eyes(
      ctx,
      [
        [114, 43],
        [114, 57],
      ],
      3.6,
    );
    const plate = oval(60, 50, 40, 32);
    solid(ctx, plate, shell, 2.6, 60, 50, 42);
    clipped(ctx, plate, () => {
      ctx.strokeStyle = dark(shell, 0.45);
      ctx.lineWidth = 2;
      for (const [x, y, r] of [
        [60, 50, 13],
        [38, 50, 11],
        [82, 50, 11],
        [49, 30, 11],
        [71, 30, 11],
        [49, 70, 11],
        [71, 70, 11],
      ] as const) {
        const hex = new Path2D(
          `M${x - r} ${y}L${x - r / 2} ${y - r * 0.87}H${x + r / 2}L${x + r} ${y}L${x + r / 2} ${y + r * 0.87}H${x - r / 2}z`,
        );
        ctx.fillStyle = radial(ctx, x, y, 0, r, [light(shell, 0.45), light(shell, 0.06)]);
        ctx.fill(hex);
        ctx.stroke(hex);
      }
    });
    gleam(ctx, 54, 28, 16, 5, -0.1, 0.55);
  });

export const ray = (color: string, spots: string) =>
  grid(130, 110, (ctx, phase) => {
    const flap = Math.sin(phase * TURN) * 9;
    ctx.strokeStyle = dark(color, 0.35);
    ctx.lineWidth = 3.4;
    ctx.beginPath();
    ctx.moveTo(42, 55);
    for (let k = 1; k <= 8; k++) ctx.lineTo(42 - k * 5, 55 + Math.sin(phase * TURN - k * 0.55) * k * 0.9);
    ctx.stroke();
    const shape = new Path2D(
      `M122 48Q128 55 122 62Q112 66 104 70Q84 ${92 - flap} 52 ${106 - flap}Q58 84 40 62Q34 55 40 48Q58 26 52 ${4 + flap}Q84 ${18 + flap} 104 40Q112 44 122 48z`,
    );
    solid(ctx, shape, color, 2.2, 82, 55, 58);
    clipped(ctx, shape, () => {
      ctx.fillStyle = clear(spots, 0.85);
      const random = chance(4);
      for (let i = 0; i < 26; i++) ctx.fill(circle(46 + random() * 56, 14 + random() * 82, 1.2 + random() * 2.2));
      ctx.fillStyle = clear('#ffffff', 0.14);
      ctx.fill(oval(84, 55, 34, 12));
    });
    eyes(
      ctx,
      [
        [108, 46],
        [108, 64],
      ],
      4,
    );
  });

export const puffer = (color: string) =>
  grid(110, 100, (ctx, phase) => {
    const swell = 1 + Math.sin(phase * TURN) * 0.035;
    const wag = Math.sin(phase * TURN) * 0.4;
    ctx.save();
    ctx.translate(20, 50);
    ctx.rotate(wag);
    solid(ctx, new Path2D('M6 -5Q-8 -18 -18 -15Q-12 0 -18 15Q-8 18 6 5z'), '#ffb03a', 1.8, -6, 0, 16);
    ctx.restore();
    ctx.save();
    ctx.translate(60, 50);
    ctx.scale(swell, swell);
    for (let i = 0; i < 22; i++) {
      ctx.save();
      ctx.rotate((i / 22) * TURN);
      solid(ctx, new Path2D('M33 -4L46 0L33 4z'), light(color, 0.3), 1.2, 38, 0, 10);
      ctx.restore();
    }
    const body = circle(0, 0, 37);
    solid(ctx, body, color, 2.2, 0, 0, 38);
    clipped(ctx, body, () => {
      ctx.fillStyle = clear('#fff8e0', 0.9);
      ctx.fill(oval(4, 26, 36, 20));
      ctx.fillStyle = clear(dark(color, 0.5), 0.5);
      for (const [x, y, r] of [
        [-20, -16, 5],
        [-6, -26, 4],
        [10, -24, 5],
        [-28, 0, 4],
        [-10, -8, 3],
      ] as const)
        ctx.fill(circle(x, y, r));
    });
    eyes(
      ctx,
      [
        [12, -10],
        [28, -8],
      ],
      7,
    );
    ctx.fillStyle = '#d8455a';
    ctx.fill(oval(26, 9, 5, 3.6));
    ctx.restore();
    ctx.save();
    ctx.translate(50, 58);
    ctx.rotate(0.5 + Math.sin(phase * TURN * 2) * 0.35);
    solid(ctx, new Path2D('M0 -5Q-12 -8 -17 0Q-12 9 0 6z'), '#ffb03a', 1.5, -8, 0, 12);
    ctx.restore();
    gleam(ctx, 48, 26, 10, 5, -0.5, 0.75);
  });

export const crab = (color: string) =>
  grid(130, 100, (ctx, phase) => {
    ctx.strokeStyle = dark(color, 0.12);
    for (const side of [-1, 1]) {
      for (let i = 0; i < 3; i++) {
        const step = Math.sin(phase * TURN + i * 2 + (side > 0 ? 0 : 1.5)) * 5;
        ctx.lineWidth = 5.5;
        ctx.beginPath();
        ctx.moveTo(65 + side * 24, 60 + i * 6);
        ctx.lineTo(65 + side * (45 + i * 2), 58 + i * 9 + step);
        ctx.lineTo(65 + side * (50 + i), 74 + i * 8 + step);
        ctx.stroke();
      }
      ctx.save();
      ctx.translate(65 + side * 32, 42);
      ctx.scale(side, 1);
      ctx.rotate(-0.5 + Math.sin(phase * TURN) * 0.16);
      solid(ctx, new Path2D('M-8 8Q6 -2 12 -12L20 -8Q14 6 0 14z'), color, 2, 4, 0, 22);
      solid(
        ctx,
        new Path2D('M10 -8Q2 -28 18 -36Q16 -24 22 -22Q24 -30 32 -32Q38 -16 24 -6Q16 -2 10 -8z'),
        light(color, 0.08),
        2,
        20,
        -20,
        20,
      );
      ctx.restore();
    }
    solid(
      ctx,
      new Path2D('M65 34C96 34 104 52 98 64C92 80 78 84 65 84C52 84 38 80 32 64C26 52 34 34 65 34z'),
      color,
      2.4,
      65,
      58,
      40,
    );
    ctx.strokeStyle = dark(color, 0.4);
    ctx.lineWidth = 4;
    for (const x of [54, 76]) {
      ctx.beginPath();
      ctx.moveTo(x, 38);
      ctx.lineTo(x, 28);
      ctx.stroke();
    }
    eyes(
      ctx,
      [
        [54, 25],
        [76, 25],
      ],
      6.5,
    );
    ctx.strokeStyle = dark(color, 0.6);
    ctx.lineWidth = 2.2;
    ctx.stroke(new Path2D('M55 62Q65 71 75 62'));
    gleam(ctx, 56, 43, 14, 4, -0.1, 0.65);
  });

export const octopus = (color: string) =>
  grid(124, 120, (ctx, phase) => {
    ctx.translate(4, 10);
    for (let i = 0; i < 8; i++) {
      const y = 26 + i * 6.9;
      ctx.beginPath();
      ctx.moveTo(62, y);
      const long = 6.6 - Math.abs(i - 3.5) * 0.45;
      for (let k = 1; k <= 9; k++)
        ctx.lineTo(62 - k * long, y + (i - 3.5) * k * 0.65 + Math.sin(phase * TURN - k * 0.62 + i * 0.8) * k * 0.75);
      ctx.strokeStyle = dark(color, 0.55);
      ctx.lineWidth = 8.4;
      ctx.stroke();
      ctx.strokeStyle = i % 2 ? color : light(color, 0.16);
      ctx.lineWidth = 6;
      ctx.stroke();
      ctx.strokeStyle = clear('#ffffff', 0.35);
      ctx.lineWidth = 2;
      ctx.setLineDash([0.1, 5]);
      ctx.stroke();
      ctx.setLineDash([]);
    }
    const pulse = Math.sin(phase * TURN) * 2;
    solid(
      ctx,
      new Path2D(
        `M56 28C66 ${6 - pulse} ${112 + pulse} 8 114 50C${112 + pulse} 92 66 ${94 + pulse} 56 72Q48 50 56 28z`,
      ),
      color,
      2.4,
      84,
      50,
      42,
    );
    eyes(
      ctx,
      [
        [76, 37],
        [76, 63],
      ],
      8,
    );
    gleam(ctx, 94, 26, 11, 5, 0.5, 0.7);
  });

export const seahorse = (color: string) =>
  grid(80, 110, (ctx, phase) => {
    ctx.save();
    ctx.translate(0, Math.sin(phase * TURN) * 2);
    ctx.save();
    ctx.translate(24, 50);
    ctx.scale(1, 1 + Math.sin(phase * TURN * 2) * 0.16);
    solid(ctx, new Path2D('M4 -12Q-14 -14 -18 -2Q-14 12 4 12z'), light(color, 0.3), 1.6, -6, 0, 16);
    ctx.restore();
    const shape = new Path2D(
      'M36 8Q54 4 58 16Q70 18 75 24Q74 29 64 29Q58 33 54 33Q60 44 58 58Q54 74 44 82Q34 92 42 100Q50 106 54 98Q55 92 49 92Q54 86 60 92Q66 104 54 109Q36 112 30 98Q26 86 32 74Q22 62 24 46Q26 38 34 32Q24 20 36 8z',
    );
    solid(ctx, shape, color, 2.2, 42, 48, 56);
    clipped(ctx, shape, () => {
      ctx.strokeStyle = clear(dark(color, 0.5), 0.5);
      ctx.lineWidth = 1.8;
      for (let y = 38; y < 100; y += 7) ctx.stroke(new Path2D(`M20 ${y}Q42 ${y + 8} 62 ${y}`));
      ctx.fillStyle = clear('#ffffff', 0.25);
      ctx.fill(oval(52, 52, 8, 20));
    });
    solid(ctx, new Path2D('M32 12L28 2L36 7L40 -1L44 6L52 2L50 9z'), light(color, 0.25), 1.5, 40, 4, 12);
    eyes(ctx, [[51, 18]], 4.6);
    ctx.restore();
  });

export const starfish = (color: string) =>
  grid(100, 100, (ctx, phase) => {
    ctx.translate(50, 52);
    ctx.rotate(Math.sin(phase * TURN) * 0.18);
    let path = '';
    for (let i = 0; i < 5; i++) {
      const a = (i / 5) * TURN - Math.PI / 2;
      const b = a + Math.PI / 5;
      const at = (angle: number, r: number): string => `${Math.cos(angle) * r} ${Math.sin(angle) * r}`;
      path += `${i ? 'L' : 'M'}${at(a - 0.16, 40)}Q${at(a, 50)} ${at(a + 0.16, 40)}Q${at(b, 12)} `;
      path += at(a + TURN / 5 - 0.16, 40);
    }
    const shape = new Path2D(`${path}z`);
    solid(ctx, shape, color, 2.4, 0, 0, 48);
    ctx.fillStyle = clear('#fff2c0', 0.85);
    for (let i = 0; i < 5; i++)
      for (let k = 1; k < 5; k++)
        ctx.fill(
          circle(
            Math.cos((i / 5) * TURN - Math.PI / 2) * k * 9,
            Math.sin((i / 5) * TURN - Math.PI / 2) * k * 9,
            2.6 - k * 0.35,
          ),
        );
    eyes(
      ctx,
      [
        [-7, -3],
        [8, -3],
      ],
      5.2,
    );
    ctx.strokeStyle = dark(color, 0.6);
    ctx.lineWidth = 2;
    ctx.stroke(new Path2D('M-5 7Q0 12 6 7'));
  });
