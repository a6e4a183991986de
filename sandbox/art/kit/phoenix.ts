/*
 * Builds a bird of fire from clay solids: each part is a set of strands with its own paint, turned
 * into a function that draws on a context. Tail, body, crest, beak and collar are made once when
 * the module loads, the wings while the picture is drawn. The picture lays the parts over each
 * other from back to front, then adds flat spots and an eye, all in one slightly shrunken grid.
 */
import type { Ctx, Draw } from '../frames.ts';
import { onGrid, reused } from './combine.ts';
import { filled, linear, radial } from './paint.ts';
import { clay, GOLD, HAIR } from './people/clay.ts';
import { over } from './people/person.ts';
import { strand } from './people/solids.ts';
import type { Knot } from './people/solids.ts';
import { circle, Path2D, rect } from './shapes.ts';

const PLUMAGE = { ...HAIR, shade: [0.6, 0.3, 0.3], wrap: 0.3, shine: 0.3 } as const;
const FIRE = ['#ffe27a', '#ff9a1f', '#f0521c', '#c01a2c'];

/** Feathers from a point, each with its direction (0 is straight down) and its length. */
function fan(
  x: number,
  y: number,
  thick: number,
  feathers: readonly (readonly [angle: number, length: number])[],
): (ctx: Ctx) => void {
  // The longest feather sets how far the fire gradient reaches, so a shorter one ends before the
  // last colour: in a wing, at 34 of 45.
  const reach = Math.max(...feathers.map(([, length]) => length));
  return clay(
    PLUMAGE,
    feathers.map(([angle, length], i) => {
      // Later feathers lie 0.6 nearer to the viewer, so the order of the list decides which covers
      // its neighbour.
      const at = (share: number, r: number): Knot => [
        x + Math.sin(angle) * length * share,
        y + Math.cos(angle) * length * share,
        i * 0.6,
        r,
      ];
      return strand([at(0, thick * 0.7), at(0.45, thick), at(0.8, thick * 0.9), at(1, 0.8)], { flat: 0.8, melt: 0.3 });
    }),
    (ctx) => filled(ctx, rect(-20, -20, 140, 140), radial(ctx, x, y, 6, reach, FIRE)),
  );
}

/**
 * A negative `side` mirrors the wing about x = 50. Angles beyond a quarter turn (1.57) point
 * upwards: 2.75 with length 34 runs from (58, 48) to about (71, 17).
 */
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

const body = clay(
  PLUMAGE,
  [strand('50 66 0 8, 50 56 2 12.5, 48 44 5 10, 44 33 7 6.5, 47 24 8 6, 55 19 9 7.5, 59 20 9 7', { melt: 3 })],
  (ctx) => {
    filled(ctx, rect(0, 0, 100, 100), linear(ctx, 0, 12, 0, 74, ['#ffd24a', '#ff9a1f', [0.6, '#f0521c'], '#a8142a']));
    // Rows of small feathers on neck and breast.
    ctx.strokeStyle = 'rgba(140,20,10,0.45)';
    ctx.lineWidth = 0.9;
    // Odd rows shift by 2.5, half a feather, so that the rows interlock.
    for (let row = 0; row < 9; row++)
      for (let i = 0; i < 8; i++) ctx.stroke(new Path2D(`M${33 + i * 5 + (row % 2) * 2.5} ${32 + row * 4}q2.5 4 5 0`));
  },
);
const crest = clay(
  PLUMAGE,
  [
    strand('54 14 0 2.6, 46 7 0 3, 34 6 0 0.8'),
    strand('57 13 1 2.6, 53 3 0 3, 44 -3 0 0.8'),
    strand('60 14 2 2.4, 62 4 1 2.6, 58 -5 0 0.8'),
  ],
  '#e8243a',
);
const beak = clay(PLUMAGE, [strand('64 20 8 4, 71 21 7 2.8, 77 26 5 0.6')], GOLD);
const collar = clay(PLUMAGE, [strand('39 45 10 2, 44 49 16 2.2, 53 49 16 2.2, 58 44 10 2')], GOLD);

function markings(ctx: Ctx): void {
  // Each spot sits about 85% along one feather of `tail`, so the two lists must change together.
  for (const [x, y] of [
    [32, 79],
    [68, 79],
    [39, 88],
    [61, 88],
    [50, 93],
  ] as const)
    filled(ctx, circle(x, y, 2.6), radial(ctx, x, y, 0, 3, ['#c8f6ff', '#2ab4f0', '#0a5aa8']));
  filled(ctx, 'M55 17Q61 14 65 19Q60 22 55 17z', '#1c0a10');
  filled(ctx, circle(60.6, 17.6, 0.9), '#ffffff');
}

/** A bird of fire: wings, a tail of flames and a crowned head. */
export const phoenix: Draw = reused(
  onGrid((ctx) => {
    // The crest reaches out above the grid.
    ctx.translate(2, 6);
    // The highest crest knot, at y = -5, lands at -5 * 0.94 + 6 = 1.3.
    ctx.scale(0.94, 0.94);
    for (const paint of [tail, wing(-1), wing(1), crest, body, collar, beak]) over(ctx, paint, 1.5);
    markings(ctx);
  }),
);
