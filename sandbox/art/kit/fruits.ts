import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { onGrid } from './combine.ts';
import type { Path2D as Path, Stops } from './paint.ts';
import { circle, clipped, gleam, linear, oval, Path2D, radial, shadowed } from './paint.ts';

function body(ctx: Ctx, shape: Path, color: string, lightX: number, lightY: number, r: number): void {
  shadowed(ctx, 'rgba(0,0,0,0.45)', 5, 2.5, () => {
    ctx.fillStyle = radial(
      ctx,
      lightX + r * 0.2,
      lightY + r * 0.35,
      0,
      r * 1.25,
      [light(color, 0.5), [0.35, color], [0.8, dark(color, 0.38)], dark(color, 0.55)],
      lightX,
      lightY,
    );
    ctx.fill(shape);
  });
  ctx.strokeStyle = dark(color, 0.65);
  ctx.lineWidth = 2;
  ctx.stroke(shape);
}

function leaf(ctx: Ctx, x: number, y: number, length: number, angle: number, color = '#3aa832'): void {
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(angle);
  const shape = new Path2D(`M0 0Q${length * 0.4} ${-length * 0.42} ${length} 0Q${length * 0.45} ${length * 0.36} 0 0z`);
  ctx.fillStyle = linear(ctx, 0, -length * 0.2, 0, length * 0.2, [light(color, 0.5), color, dark(color, 0.35)]);
  ctx.fill(shape);
  ctx.strokeStyle = dark(color, 0.6);
  ctx.lineWidth = 1.6;
  ctx.stroke(shape);
  ctx.beginPath();
  ctx.moveTo(2, 0);
  ctx.lineTo(length * 0.8, 0);
  ctx.lineWidth = 1;
  ctx.stroke();
  ctx.restore();
}

function stem(ctx: Ctx, path: string, width = 3.4): void {
  ctx.strokeStyle = '#3c2a10';
  ctx.lineWidth = width + 1.8;
  ctx.stroke(new Path2D(path));
  ctx.strokeStyle = '#7ea63a';
  ctx.lineWidth = width;
  ctx.stroke(new Path2D(path));
}

const cherry = onGrid((ctx) => {
  stem(ctx, 'M30 60Q38 26 62 12M70 66Q72 34 62 12');
  leaf(ctx, 60, 13, 34, 0.15);
  for (const [x, y, r] of [
    [29, 68, 23],
    [70, 73, 22],
  ] as const) {
    body(ctx, circle(x, y, r), '#e3122f', x - r * 0.35, y - r * 0.4, r);
    gleam(ctx, x - r * 0.35, y - r * 0.45, r * 0.36, r * 0.2, -0.6);
  }
});

const lemon = onGrid((ctx) => {
  leaf(ctx, 66, 24, 28, -0.6);
  const shape = new Path2D(
    'M8 62Q10 52 20 46Q34 20 62 22Q78 22 84 32Q92 34 93 42Q92 48 89 51Q84 78 54 84Q34 87 22 76Q10 74 8 62z',
  );
  body(ctx, shape, '#ffd21f', 40, 40, 46);
  clipped(ctx, shape, () => {
    ctx.fillStyle = 'rgba(160,110,0,0.22)';
    for (let i = 0; i < 40; i++) ctx.fill(circle(14 + ((i * 37) % 76), 26 + ((i * 53) % 56), 0.9));
  });
  gleam(ctx, 40, 38, 15, 6, -0.55);
});

const orange = onGrid((ctx) => {
  body(ctx, circle(50, 56, 37), '#ff8a14', 38, 42, 38);
  ctx.fillStyle = 'rgba(150,60,0,0.22)';
  for (let i = 0; i < 60; i++) {
    const [a, r] = [i * 2.4, Math.sqrt(i / 60) * 33];
    ctx.fill(circle(50 + Math.cos(a) * r, 56 + Math.sin(a) * r, 0.9));
  }
  stem(ctx, 'M50 21Q49 15 52 10', 3);
  leaf(ctx, 51, 20, 32, -0.35);
  gleam(ctx, 36, 40, 12, 6, -0.6);
});

const plum = onGrid((ctx) => {
  const shape = new Path2D('M50 20C78 12 94 34 90 58C86 80 68 92 50 92C32 92 13 80 10 58C7 34 24 12 50 20z');
  body(ctx, shape, '#7a2bd6', 36, 38, 44);
  ctx.strokeStyle = 'rgba(40,5,80,0.6)';
  ctx.lineWidth = 2.4;
  ctx.stroke(new Path2D('M50 21Q62 50 52 90'));
  stem(ctx, 'M50 21Q50 13 55 8', 3);
  leaf(ctx, 53, 17, 30, -0.2);
  gleam(ctx, 31, 38, 12, 6, -0.7);
});

const grapes = onGrid((ctx) => {
  stem(ctx, 'M52 22L55 6', 4);
  leaf(ctx, 54, 16, 34, 0.05);
  leaf(ctx, 52, 16, 30, Math.PI - 0.1);
  const rows = [
    [26, 4],
    [41, 5],
    [56, 4],
    [70, 3],
    [83, 2],
  ] as const;
  for (const [y, count] of rows.toReversed()) {
    for (let i = 0; i < count; i++) {
      const x = 50 + (i - (count - 1) / 2) * 16.5;
      body(ctx, circle(x, y + 3, 10), '#8e35d6', x - 3, y, 10);
      gleam(ctx, x - 3.2, y - 1, 3.6, 2, -0.6);
    }
  }
});

const watermelon = onGrid((ctx) => {
  const slice = (r: number): Path => new Path2D(`M${50 - r} 32A${r} ${r * 1.12} 0 0 0 ${50 + r} 32z`);
  body(ctx, slice(44), '#2f9e2a', 34, 40, 48);
  ctx.fillStyle = '#eaf7c0';
  ctx.fill(slice(38));
  ctx.fillStyle = linear(ctx, 0, 30, 0, 76, ['#ff6b6b', '#f0233c', '#c30d2c']);
  ctx.fill(slice(34));
  ctx.fillStyle = '#3a0d10';
  for (const [x, y] of [
    [30, 42],
    [42, 40],
    [56, 41],
    [69, 42],
    [37, 53],
    [50, 54],
    [63, 53],
    [44, 63],
    [57, 63],
  ] as const)
    ctx.fill(oval(x, y, 1.9, 3.1, (x - 50) / -60));
  ctx.fillStyle = clear('#ffffff', 0.35);
  ctx.fill(new Path2D('M18 34H82L80 38H20z'));
});

const banana = onGrid((ctx) => {
  const shape = new Path2D('M20 12Q30 8 32 18Q34 58 88 66Q94 68 91 76Q70 92 44 82Q12 68 18 24Q16 16 20 12z');
  body(ctx, shape, '#ffd52e', 34, 50, 52);
  ctx.strokeStyle = 'rgba(150,95,0,0.55)';
  ctx.lineWidth = 2;
  ctx.stroke(new Path2D('M24 22Q26 68 84 73'));
  ctx.fillStyle = '#5a3a10';
  ctx.fill(new Path2D('M19 13Q28 8 31 15L25 20z'));
  ctx.fill(new Path2D('M89 67L94 70L90 77L86 74z'));
});

const apple = onGrid((ctx) => {
  const shape = new Path2D(
    'M50 28C62 16 92 20 90 50C88 76 70 96 58 92Q50 89 42 92C30 96 12 76 10 50C8 20 38 16 50 28z',
  );
  body(ctx, shape, '#e5202f', 34, 42, 46);
  stem(ctx, 'M50 29Q48 16 54 9', 3.4);
  leaf(ctx, 53, 20, 30, -0.35);
  gleam(ctx, 29, 42, 12, 6.5, -0.9);
});

const strawberry = onGrid((ctx) => {
  const shape = new Path2D('M50 26C70 18 92 28 88 50C84 74 60 92 50 94C40 92 16 74 12 50C8 28 30 18 50 26z');
  body(ctx, shape, '#f0243f', 36, 42, 46);
  ctx.fillStyle = '#ffe07a';
  for (const [x, y] of [
    [28, 44],
    [42, 48],
    [57, 47],
    [72, 43],
    [34, 60],
    [50, 63],
    [66, 59],
    [42, 75],
    [58, 75],
  ] as const)
    ctx.fill(oval(x, y, 1.9, 3));
  for (let i = 0; i < 5; i++) leaf(ctx, 50, 26, 24, -2.75 + i * 0.62 + (i > 1 ? 0.1 : 0));
  stem(ctx, 'M50 24L53 10', 3.4);
  gleam(ctx, 29, 42, 9, 5, -0.8, 0.7);
});

const pear = onGrid((ctx) => {
  const shape = new Path2D(
    'M50 16C62 16 62 30 66 40C80 50 86 64 80 78C74 92 60 94 50 94C40 94 26 92 20 78C14 64 20 50 34 40C38 30 38 16 50 16z',
  );
  body(ctx, shape, '#a8cf2a', 36, 56, 44);
  stem(ctx, 'M50 17Q50 10 55 5', 3.2);
  leaf(ctx, 52, 13, 26, 0);
  gleam(ctx, 33, 60, 9, 6, -1.1, 0.75);
});

export const FRUITS = {
  cherry,
  lemon,
  orange,
  plum,
  grapes,
  watermelon,
  banana,
  apple,
  strawberry,
  pear,
} satisfies Record<string, Draw>;
export type FruitName = keyof typeof FRUITS;
export const fruit = (name: FruitName): Draw => FRUITS[name];

const SWEET_STOPS = (color: string): Stops => [
  light(color, 0.55),
  [0.4, color],
  [0.85, dark(color, 0.25)],
  light(color, 0.15),
];

/** Glossy sweets in six shapes, for boards where things fall and vanish. */
export function sweet(kind: number, color: string): Draw {
  const shapes = [
    circle(50, 50, 40),
    new Path2D('M24 14H76Q88 14 88 26V74Q88 86 76 86H24Q12 86 12 74V26Q12 14 24 14z'),
    new Path2D('M50 8Q56 8 60 14L92 72Q96 84 84 88H16Q4 84 8 72L40 14Q44 8 50 8z'),
    new Path2D('M50 6Q54 6 58 10L90 42Q96 50 90 58L58 90Q50 96 42 90L10 58Q4 50 10 42L42 10Q46 6 50 6z'),
    new Path2D('M50 90C18 68 6 50 8 34C10 16 34 8 50 26C66 8 90 16 92 34C94 50 82 68 50 90z'),
    oval(50, 50, 43, 30, -0.6),
  ];
  const shape = shapes[kind % shapes.length]!;
  return onGrid((ctx) => {
    shadowed(ctx, 'rgba(0,0,0,0.45)', 5, 3, () => {
      ctx.fillStyle = linear(ctx, 0, 8, 0, 92, SWEET_STOPS(color));
      ctx.fill(shape);
    });
    clipped(ctx, shape, () => {
      ctx.fillStyle = radial(ctx, 50, 90, 0, 45, [clear(light(color, 0.7), 0.7), clear(color, 0)]);
      ctx.fillRect(0, 0, 100, 100);
      ctx.fillStyle = linear(ctx, 0, 8, 0, 50, [clear('#ffffff', 0.75), clear('#ffffff', 0.05)]);
      ctx.fill(oval(50, 24, 34, 20));
    });
    ctx.strokeStyle = dark(color, 0.5);
    ctx.lineWidth = 2.6;
    ctx.stroke(shape);
    gleam(ctx, 34, 26, 9, 4, -0.4);
  });
}
