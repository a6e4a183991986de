import { clear, dark, light } from './color.ts';
import { eye } from './eye.ts';
import { clipped, filled, linear, lined, radial } from './paint.ts';
import { grid, part, round, TURN } from './seaParts.ts';
import { circle, oval, Path2D, spots } from './shapes.ts';

/** A jellyfish with its bell to the right and its arms behind. */
export const jelly = (color: string) => {
  const bell = part([70, 100], [35, 50], { round: 17, shine: 0.9, polish: 18, rim: 0.9, shade: 0.45 }, (ctx) => {
    const shape =
      'M16 6C52 -2 68 24 68 50C68 76 52 102 16 94Q24 86 16 78Q26 70 17 62Q27 50 17 38Q26 30 16 22Q24 14 16 6z';
    filled(ctx, shape, radial(ctx, 34, 50, 0, 50, [light(color, 0.6), [0.5, light(color, 0.2)], color]));
    clipped(ctx, shape, () => {
      ctx.strokeStyle = clear('#ffffff', 0.5);
      ctx.lineWidth = 2;
      for (let i = -3; i <= 3; i++) ctx.stroke(new Path2D(`M10 ${50 + i * 14}Q50 ${50 + i * 13} 68 50`));
      filled(ctx, spots([34, 22, 4], [46, 34, 4], [46, 66, 4], [34, 78, 4]), clear(light(color, 0.75), 0.8));
    });
  });
  return grid(124, 104, (ctx, phase) => {
    const pulse = Math.sin(phase * TURN);
    const arm = (i: number, count: number, long: number, wide: number): Path2D => {
      const path = new Path2D();
      const y = 52 + ((i - (count - 1) / 2) * 66) / count;
      path.moveTo(76, y);
      for (let k = 1; k <= 12; k++) {
        const spread = (y - 52) * k * 0.02;
        path.lineTo(76 - (k * long) / 12, y + spread + Math.sin(phase * TURN - k * 0.55 + i * 1.3) * (0.6 + k * wide));
      }
      return path;
    };
    ctx.globalAlpha = 0.8;
    round(ctx, [124, 104], { round: 2.5, shine: 0.5, rim: 0.8, shade: 0.3 }, (own) => {
      own.strokeStyle = linear(own, 0, 0, 76, 0, [clear(light(color, 0.6), 0.25), light(color, 0.35)]);
      own.lineWidth = 2.2;
      for (let i = 0; i < 7; i++) own.stroke(arm(i, 7, 72, 0.5));
      own.strokeStyle = linear(own, 10, 0, 76, 0, [clear('#ffffff', 0.5), light(color, 0.1)]);
      own.lineWidth = 6;
      for (let i = 0; i < 4; i++) own.stroke(arm(i, 4, 48, 0.42));
    });
    ctx.globalAlpha = 0.94;
    bell(ctx, 86, 52, 0, 1 - pulse * 0.07, 0.92 + pulse * 0.07);
    ctx.globalAlpha = 1;
    eye(ctx, 97, 43, 6, { iris: dark(color, 0.1) });
    eye(ctx, 97, 60, 6, { iris: dark(color, 0.1) });
  });
};

/** A sea turtle that rows with its flippers. */
export const turtle = (color: string, shell: string) => {
  const flipper = (long: number): ReturnType<typeof part> =>
    part([long + 8, 36], [6, 10], { round: 6, shine: 0.45, carve: 1.6 }, (ctx) => {
      const shape = `M4 2C${long * 0.4} -2 ${long * 0.85} 8 ${long + 4} 30C${long * 0.7} 36 ${long * 0.2} 30 2 18z`;
      filled(ctx, shape, linear(ctx, 0, 0, long, 20, [color, dark(color, 0.25)]));
      clipped(ctx, shape, () => {
        ctx.fillStyle = light(color, 0.35);
        for (let i = 0; i < 16; i++) ctx.fill(oval(8 + ((i * 17) % long), 8 + ((i * 11) % 22), 3.6, 2.6, 0.5));
      });
    });
  const [front, rear] = [flipper(58), flipper(30)];
  const head = part([46, 40], [8, 22], { round: 13, shine: 0.6, carve: 1.2 }, (ctx) => {
    const shape = new Path2D('M2 14C12 10 16 2 28 3C40 4 45 12 44 20C43 30 34 36 24 35C14 35 10 32 2 32z');
    filled(ctx, shape, linear(ctx, 0, 2, 0, 36, [color, light(color, 0.45)]));
    clipped(ctx, shape, () => {
      ctx.fillStyle = dark(color, 0.22);
      for (const [x, y] of [
        [22, 7],
        [30, 6],
        [14, 13],
        [8, 20],
      ] as const)
        ctx.fill(oval(x, y, 3.6, 2.6));
    });
  });
  const armour = part([112, 70], [56, 44], { round: 30, shine: 0.6, carve: 3, polish: 34 }, (ctx) => {
    const rim = new Path2D('M2 50C4 18 30 3 58 3C88 3 108 20 110 46C108 60 84 64 56 64C26 64 6 62 2 50z');
    filled(ctx, rim, dark(shell, 0.28));
    const dome = new Path2D('M9 46C12 20 34 8 58 8C84 8 100 22 103 43C98 54 80 56 56 56C32 56 14 55 9 46z');
    filled(ctx, dome, shell);
    clipped(ctx, dome, () => {
      for (const [x, y, r] of [
        [56, 30, 15],
        [30, 32, 13],
        [82, 31, 13],
        [43, 9, 11],
        [69, 9, 11],
        [43, 53, 12],
        [69, 53, 12],
        [12, 42, 9],
        [100, 42, 9],
      ] as const) {
        const hex = `M${x - r} ${y}L${x - r / 2} ${y - r * 0.84}H${x + r / 2}L${x + r} ${y}L${x + r / 2} ${y + r * 0.84}H${x - r / 2}z`;
        filled(ctx, hex, radial(ctx, x, y, 0, r, [light(shell, 0.42), light(shell, 0.08)]));
        lined(ctx, hex, dark(shell, 0.55), 1.8);
      }
    });
  });
  return grid(150, 116, (ctx, phase) => {
    const row = Math.sin(phase * TURN);
    const back = Math.sin(phase * TURN - 1.2);
    front(ctx, 92, 50, -1.9 - row * 0.4, 0.8, -0.8);
    rear(ctx, 28, 60, 2.5 + back * 0.25, 0.9, -0.9);
    head(ctx, 106, 50 + row * 1.5, -0.08 + row * 0.05);
    eye(ctx, 130, 45 + row * 2.2, 5.6, { iris: '#6a3a10' });
    lined(ctx, `M140 ${55 + row * 2}Q132 ${60 + row * 2} 125 ${56 + row * 2}`, dark(color, 0.6), 1.8);
    armour(ctx, 62, 52 - row);
    rear(ctx, 30, 66, 2.1 - back * 0.3);
    front(ctx, 92, 64, 1.6 + row * 0.5);
  });
};

/** A ray seen from the side and above, with wings that wave. */
export const ray = (color: string, spots: string) => {
  const wing = part([92, 62], [46, 2], { round: 12, shine: 0.5, carve: 1.4 }, (ctx) => {
    const shape = new Path2D('M2 2H90C84 16 66 40 30 60C32 40 22 20 2 2z');
    filled(ctx, shape, linear(ctx, 0, 0, 0, 60, [color, dark(color, 0.2)]));
    clipped(ctx, shape, () => {
      ctx.fillStyle = spots;
      for (let i = 0; i < 15; i++) ctx.fill(circle(22 + ((i * 23) % 62), 4 + ((i * 13) % 40), 1.6 + (i % 3)));
    });
  });
  const body = part([104, 34], [52, 17], { round: 15, shine: 0.7, rim: 0.6 }, (ctx) => {
    const shape =
      'M2 17C20 4 60 0 84 4C92 2 100 4 102 8C98 11 97 14 97 17C97 20 98 23 102 26C100 30 92 32 84 30C60 34 20 30 2 17z';
    filled(ctx, shape, linear(ctx, 0, 0, 0, 34, [light(color, 0.1), color, light(color, 0.1)]));
    clipped(ctx, shape, () => {
      ctx.fillStyle = spots;
      for (let i = 0; i < 14; i++) ctx.fill(circle(14 + ((i * 19) % 58), 6 + ((i * 9) % 22), 1.4 + (i % 3) * 0.8));
    });
  });
  return grid(170, 140, (ctx, phase) => {
    const flap = Math.sin(phase * TURN);
    round(ctx, [170, 140], { round: 2, shine: 0.4 }, (own) => {
      own.strokeStyle = dark(color, 0.2);
      own.lineWidth = 3.6;
      own.beginPath();
      own.moveTo(58, 70);
      for (let k = 1; k <= 10; k++) own.lineTo(58 - k * 5.4, 70 + Math.sin(phase * TURN - k * 0.5) * k * 0.9);
      own.stroke();
    });
    wing(ctx, 104, 68, 0, 1, -(0.82 + flap * 0.26));
    wing(ctx, 104, 72, 0, 1, 0.82 - flap * 0.26);
    body(ctx, 106, 70);
    eye(ctx, 138, 60, 6, { iris: '#20a0ff' });
    eye(ctx, 138, 80, 6, { iris: '#20a0ff' });
    lined(ctx, 'M149 64Q154 70 149 76', dark(color, 0.6), 1.8);
  });
};

/** An octopus that looks to the right and trails its arms. */
export const octopus = (color: string) => {
  const head = part([84, 96], [42, 48], { round: 36, shine: 0.75, polish: 30 }, (ctx) => {
    const shape = new Path2D('M10 30C18 2 78 -4 82 46C82 96 18 94 10 66Q2 48 10 30z');
    filled(ctx, shape, linear(ctx, 0, 0, 0, 96, [light(color, 0.12), color, dark(color, 0.12)]));
    clipped(ctx, shape, () => {
      ctx.fillStyle = clear(light(color, 0.55), 0.75);
      for (const [x, y, r] of [
        [62, 18, 5],
        [50, 11, 3.4],
        [70, 30, 3.4],
        [64, 80, 5],
        [52, 86, 3],
        [74, 68, 3],
      ] as const)
        ctx.fill(oval(x, y, r * 1.1, r));
    });
  });
  return grid(160, 128, (ctx, phase) => {
    const pulse = Math.sin(phase * TURN);
    const arm = (i: number): [number, number, number][] => {
      const side = i - 3.5;
      let [x, y] = [88, 64 + side * 9];
      return Array.from({ length: 15 }, (_, k) => {
        const angle = Math.PI + side * -0.05 * k * 0.6 + Math.sin(phase * TURN - k * 0.5 + i * 1.7) * 0.055 * k;
        x += Math.cos(angle) * (6.4 - Math.abs(side) * 0.3);
        y += Math.sin(angle) * 6;
        return [x, y, 7.4 * (1 - k / 16.5)];
      });
    };
    for (const order of [
      [0, 2, 5, 7],
      [1, 3, 4, 6],
    ])
      round(ctx, [160, 128], { round: 6, shine: 0.45, carve: 1 }, (own) => {
        for (const i of order) {
          const joints = arm(i);
          own.fillStyle = i % 2 ? color : dark(color, 0.14);
          for (let k = 0; k < joints.length; k++) {
            const [x, y, r] = joints[k]!;
            own.fill(circle(x, y, r));
            const next = joints[k + 1];
            if (next) own.fill(circle((x + next[0]) / 2, (y + next[1]) / 2, (r + next[2]) / 2));
          }
          own.fillStyle = light(color, 0.6);
          for (const [x, y, r] of joints.slice(2)) own.fill(circle(x, y + r * 0.45, r * 0.32));
        }
      });
    head(ctx, 112, 64, 0, 1 + pulse * 0.03, 0.96 - pulse * 0.03);
    eye(ctx, 103, 50, 10, { iris: '#ffb020' });
    eye(ctx, 103, 78, 10, { iris: '#ffb020' });
    lined(ctx, 'M121 57Q128 64 121 71', dark(color, 0.65), 2.4);
  });
};

/** A ball with spikes and a small tail. */
export const puffer = (color: string) => {
  const body = part([96, 96], [48, 48], { round: 34, shine: 0.65, carve: 1.4 }, (ctx) => {
    for (let i = 0; i < 24; i++) {
      const a = (i / 24) * TURN;
      const at = (turn: number, r: number): string => `${48 + Math.cos(a + turn) * r} ${48 + Math.sin(a + turn) * r}`;
      filled(ctx, `M${at(-0.12, 36)}L${at(0, 47)}L${at(0.12, 36)}z`, light(color, 0.4));
    }
    const ball = circle(48, 48, 38);
    filled(ctx, ball, linear(ctx, 0, 10, 0, 86, [dark(color, 0.12), color, [0.6, '#fff6d8'], '#ffffff']));
    clipped(ctx, ball, () => {
      ctx.fillStyle = clear(dark(color, 0.55), 0.8);
      ctx.fill(spots([24, 26, 6], [40, 17, 5], [56, 16, 6], [16, 44, 5], [34, 34, 4], [70, 22, 4]));
    });
  });
  const tail = part([30, 36], [28, 18], { round: 4, carve: 1.4 }, (ctx) => {
    ctx.fillStyle = linear(ctx, 0, 0, 30, 0, [light(color, 0.5), '#ff9a20']);
    ctx.fill(new Path2D('M28 13C16 2 8 0 2 2C8 12 8 24 2 34C8 36 16 34 28 23z'));
    ctx.strokeStyle = clear('#8a4a00', 0.5);
    for (let i = -2; i <= 2; i++) ctx.stroke(new Path2D(`M28 18L2 ${18 + i * 8}`));
  });
  return grid(118, 100, (ctx, phase) => {
    const swell = Math.sin(phase * TURN);
    tail(ctx, 25, 50, 0, 0.75 + Math.cos(phase * TURN * 2) * 0.25, 1);
    body(ctx, 66, 50, 0, 1 + swell * 0.03, 1 - swell * 0.02);
    tail(ctx, 52, 58, -0.4 + Math.sin(phase * TURN * 2) * 0.4, 0.8, 0.6);
    eye(ctx, 78, 40, 9.6, { iris: '#3a9a4a' });
    eye(ctx, 98, 42, 7.6, { iris: '#3a9a4a' });
    filled(ctx, oval(92, 59, 6, 4.4), '#e04a6a');
    filled(ctx, oval(92, 59, 3.2, 1.8), '#5a1020');
  });
};
