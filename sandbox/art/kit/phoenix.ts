import type { Ctx, Draw } from '../frames.ts';
import { onGrid, reused } from './combine.ts';
import { circle, linear, oval, radial } from './paint.ts';
import { clay, GOLD, HAIR, METAL } from './people/clay.ts';
import { over } from './people/person.ts';
import type { Knot } from './people/solids.ts';
import { ball, strand } from './people/solids.ts';

const PLUMAGE = { ...HAIR, shade: [0.6, 0.3, 0.3], wrap: 0.3, shine: 0.3 } as const;
const FIRE = ['#ffe27a', '#ff9a1f', '#f0521c', '#c01a2c'];

/** Feathers from a point, each with its direction (0 is straight down) and its length. */
function fan(
  x: number,
  y: number,
  thick: number,
  feathers: readonly (readonly [angle: number, length: number])[],
): (ctx: Ctx) => void {
  const reach = Math.max(...feathers.map(([, length]) => length));
  return clay(
    PLUMAGE,
    feathers.map(([angle, length], i) => {
      const at = (share: number, r: number): Knot => [
        x + Math.sin(angle) * length * share,
        y + Math.cos(angle) * length * share,
        i * 0.6,
        r,
      ];
      return strand([at(0, thick * 0.7), at(0.45, thick), at(0.8, thick * 0.9), at(1, 0.8)], { flat: 0.8, melt: 0.3 });
    }),
    (ctx) => {
      ctx.fillStyle = radial(ctx, x, y, 6, reach, FIRE);
      ctx.fillRect(-20, -20, 140, 140);
    },
  );
}

const wing = (side: number): ((ctx: Ctx) => void) =>
  fan(50 + side * 8, 48, 5, [
    [side * 2.75, 34],
    [side * 2.45, 42],
    [side * 2.15, 45],
    [side * 1.85, 44],
    [side * 1.55, 40],
    [side * 1.2, 33],
  ]);

const tail = fan(50, 54, 4.6, [
  [-0.62, 36],
  [0.62, 36],
  [-0.32, 42],
  [0.32, 42],
  [0, 46],
]);

const body = clay(PLUMAGE, [ball([50, 50, 0], [13, 18, 13]), ball([50, 28, 4], [11.5, 11, 11], 4)], (ctx) => {
  ctx.fillStyle = linear(ctx, 0, 18, 0, 68, ['#ffc23a', '#ff8a1f', '#d8301c']);
  ctx.fillRect(0, 0, 100, 100);
  ctx.fillStyle = radial(ctx, 50, 47, 0, 13, ['#ffe99a', 'rgba(255,200,90,0)']);
  ctx.fillRect(0, 30, 100, 40);
});
const crest = clay(
  PLUMAGE,
  [
    strand('47 20 0 2.4, 40 12 0 2.6, 37 4 0 1'),
    strand('53 20 0 2.4, 60 12 0 2.6, 63 4 0 1'),
    strand('50 20 2 2.6, 50 10 2 3, 50 1 0 1'),
  ],
  '#f0364a',
);
const beak = clay(METAL, [strand('50 31 4 4.6, 50 36 6 3, 50 40 2 0.8')], GOLD);

function markings(ctx: Ctx): void {
  for (const [x, y] of [
    [32, 79],
    [68, 79],
    [39, 88],
    [61, 88],
    [50, 93],
  ] as const) {
    ctx.fillStyle = radial(ctx, x, y, 0, 3, ['#c8f6ff', '#2ab4f0', '#0a5aa8']);
    ctx.fill(circle(x, y, 2.6));
  }
  for (const x of [45, 55]) {
    ctx.fillStyle = '#1c0a10';
    ctx.fill(oval(x, 27.5, 2.5, 3));
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(x - 0.8, 26.4, 0.9));
  }
}

/** A bird of fire: wings, a tail of flames and a crowned head. */
export const phoenix: Draw = reused(
  onGrid((ctx) => {
    for (const paint of [tail, wing(-1), wing(1), crest, body, beak]) over(ctx, paint, 1.5);
    markings(ctx);
  }),
);
