/*
 * Builds the picture of a dragon's head from solids laid out on a 120 by 120 square whose middle
 * is at x 60. Mane, antlers, skull, teeth and the rest are constant lists of solids, mostly made
 * in mirrored pairs. `paintDragon` joins each list with a material and a colour or paint function,
 * adds a few flat paintings between them, and hands the ordered parts to `modelled`. Both
 * colourings share the solids and differ only in their entry in `LOOKS`.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { clipped, filled, linear, lined, moved, radial } from './paint.ts';
import { clay, GLASS, GOLD, HAIR, METAL } from './people/clay.ts';
import type { Matter } from './people/clay.ts';
import { modelled } from './people/person.ts';
import { ball, knots, strand, swell } from './people/solids.ts';
import type { Solid } from './people/solids.ts';
import { circle, oval, Path2D, rect } from './shapes.ts';

const HIDE: Matter = { shade: [0.5, 0.3, 0.34], wrap: 0.3, shine: 0.45, polish: 14, rim: 0.45 };
const HORN: Matter = { shade: [0.66, 0.5, 0.4], wrap: 0.3, shine: 0.4, polish: 16, rim: 0.3 };

/** Strands on both sides of the middle, which is at 60; `x` counts from there. */
const both = (curve: string, flat = 1, melt = 2): Solid[] =>
  [1, -1].map((side) =>
    strand(
      knots(curve).map(([x, y, z, r]) => [60 + side * x, y, z, r] as const),
      { flat, melt },
    ),
  );
/**
 * Two mirrored balls, `x` to either side of 60, so 22 gives centres at 82 and 38. The turn changes
 * sign with the side, or both balls would lean the same way.
 */
const pair = (x: number, y: number, z: number, rx: number, ry: number, rz: number, melt = 0, turn = 0): Solid[] =>
  [1, -1].map((side) => ball([60 + side * x, y, z], [rx, ry, rz], melt, side * turn));

/** Tongues of the mane, from behind the cheeks outwards and up. */
const MANE = [
  '20 92 0 8, 34 104 0 6, 38 117 0 0.6',
  '26 84 0 9, 44 92 0 7, 54 106 0 0.6',
  '30 70 0 10, 48 74 0 7.5, 59 84 0 0.6',
  '30 56 0 10, 48 56 0 7.5, 60 60 0 0.6',
  '26 44 0 10, 42 38 0 7, 56 36 0 0.6',
  '16 34 0 10, 28 22 0 7, 42 14 0 0.6',
  '4 30 0 9, 9 16 0 6, 16 4 0 0.6',
].flatMap((curve) => both(curve, 0.7, 1));

/**
 * The second strand starts at 26 15, close to the point 22 18 on the first, so it reads as a
 * branch. Move the two together.
 */
const ANTLERS = [
  ...both('14 30 6 5, 22 18 8 4.6, 32 10 8 3.6, 36 0 8 1'),
  ...both('26 15 8 3.4, 38 15 8 2.6, 45 9 8 0.8'),
];

/**
 * The two swells of -5 lie at x 40 and 80, y 47, right where `eyes` paints at 60 ± 20, 48.
 * Shifting one without the other takes the eyes off their places.
 */
const SKULL = [
  ball([60, 46, 0], [29, 25, 24]),
  ...pair(22, 62, 0, 15, 16, 18, 8),
  // The bridge of the nose and the wide snout at its end.
  strand('60 40 16 9, 60 54 24 11, 60 64 28 13', { melt: 8 }),
  ...pair(12, 70, 18, 17, 11, 17, 6),
  ...[40, 80].map((x) => swell(x, 47, 12, 10, -5)),
];

const BROWS = both('5 43 24 5, 14 37 24 6, 26 32 18 5.4, 37 20 12 1');
const NOSTRILS = pair(10, 64, 36, 7.5, 6.5, 9, 3, -0.3);
const FEELERS = both('19 68 34 3, 36 64 32 2.8, 48 72 28 2.2, 56 62 26 0.6');
const BEARD = ['4 98 0 5, 7 108 0 4, 3 119 0 0.6', '13 94 0 5, 18 105 0 4, 17 116 0 0.6'].flatMap((curve) =>
  both(curve),
);
/**
 * The first three pairs start near y 78 and taper downwards. The last pair runs from y 98 up to 86
 * and so stands in the lower jaw.
 */
const TEETH = [
  ...both('20 78 0 4, 20.5 86 1 3, 18 94 0 0.5'),
  ...both('4 79 0 2.6, 4 84 0 1'),
  ...both('11.5 79 0 2.6, 11.5 84 0 1'),
  ...both('13 98 0 2.6, 13.5 91 1 2, 13 86 0 0.5'),
];

const LOOKS = {
  red: { hide: '#c8141e', snout: '#f04a2a', mane: '#f08a0a', tips: '#ffe060', iris: '#f0a010' },
  gold: { hide: '#e0980c', snout: '#ffc83a', mane: '#d81820', tips: '#ff8a1a', iris: '#e02010' },
};
/**
 * Taken from the red entry, so the compiler refuses a gold entry that lacks one of its colours.
 */
type Look = (typeof LOOKS)['red'];

/**
 * Flat colour for the skull, painted over the square before the plates of the nose go on top.
 */
function scales(ctx: Ctx, { hide, snout }: Look): void {
  filled(ctx, rect(0, 0, 120, 120), linear(ctx, 0, 20, 0, 84, [light(hide, 0.1), hide, dark(hide, 0.12)]));
  ctx.lineWidth = 1.1;
  for (let row = 0; row < 9; row++) {
    for (let i = 0; i < 15; i++) {
      // Odd rows move by 4, half the width of a scale, so the rows interlock: row 0 starts at x 4,
      // row 1 at x 8 and 6 lower.
      ctx.strokeStyle = clear(dark(hide, 0.6), 0.5);
      ctx.stroke(new Path2D(`M${4 + i * 8 + (row % 2) * 4} ${20 + row * 6}q4 7 8 0`));
    }
  }
  // Broad plates run down the nose.
  filled(ctx, 'M52 26Q60 20 68 26L72 54Q94 56 98 92H22Q26 56 48 54z', snout);
  ctx.strokeStyle = clear(dark(snout, 0.5), 0.6);
  ctx.lineWidth = 1.4;
  for (const y of [32, 39, 46, 53]) ctx.stroke(new Path2D(`M48 ${y}Q60 ${y + 5} 72 ${y}`));
}

function eyes(ctx: Ctx, iris: string): void {
  for (const side of [1, -1]) {
    // The side also serves as the horizontal scale, so one outline does for both eyes and its
    // negative x points to the nose.
    moved(ctx, [60 + side * 20, 48, 0, side, 1], () => {
      const shape = new Path2D('M-10 4C-8 -5 4 -10 11 -6C13 3 4 9 -3 8Q-8 8 -10 4z');
      // The outline comes before the white, which then covers its inner half.
      lined(ctx, shape, '#1c0408', 3.4);
      filled(ctx, shape, linear(ctx, 0, -8, 0, 8, ['#d8c8b0', '#ffffff']));
      clipped(ctx, shape, () => {
        filled(ctx, circle(0, 0, 7), radial(ctx, 0, 0, 1, 7.5, [light(iris, 0.6), iris, dark(iris, 0.5)], 0, 4));
        filled(ctx, circle(0, 0, 3.4), '#0c0508');
        filled(ctx, rect(-12, -10, 26, 10), linear(ctx, 0, -9, 0, 0, ['rgba(20,0,8,0.75)', 'rgba(20,0,8,0)']));
      });
      // Multiplying by the side undoes the mirroring, so both glints sit 2 to the left of their
      // pupils, as if from one lamp.
      filled(ctx, circle(-2 * side, -2.6, 1.7), '#ffffff');
    });
  }
}

function throat(ctx: Ctx): void {
  filled(ctx, 'M33 74H87Q88 96 74 100H46Q32 96 33 74z', linear(ctx, 0, 74, 0, 100, ['#22020a', '#8a1428']));
  filled(ctx, oval(60, 94, 11, 7), linear(ctx, 0, 86, 0, 98, ['#ff8a94', '#c03a50']));
}

function paintDragon(look: Look): Draw {
  const { hide, snout, mane, tips, iris } = look;
  // Listed from back to front. The throat comes before the teeth that stand in it, and the eyes
  // follow the skull, whose colour would otherwise cover them.
  const parts: ((ctx: Ctx) => void)[] = [
    clay(HAIR, MANE, (ctx) =>
      filled(ctx, rect(-10, -10, 140, 140), radial(ctx, 60, 60, 24, 62, [dark(mane, 0.45), [0.55, mane], tips])),
    ),
    clay(HORN, ANTLERS, '#fff0cc'),
    clay(HAIR, BEARD, light(mane, 0.25)),
    clay(HIDE, [ball([60, 95, 0], [21, 9, 12])], snout),
    throat,
    clay(HORN, TEETH, '#fffaf0'),
    clay(HIDE, SKULL, (ctx) => scales(ctx, look)),
    (ctx) => eyes(ctx, iris),
    clay(METAL, BROWS, GOLD),
    clay(HIDE, NOSTRILS, light(hide, 0.1)),
    (ctx) => {
      // Dark holes painted flat, slightly outside and below the centres of the `NOSTRILS` balls,
      // so they must come after them.
      ctx.fillStyle = '#2a0408';
      for (const side of [1, -1]) ctx.fill(oval(60 + side * 11, 66, 3.4, 2.4, side * -0.4));
    },
    clay(GLASS, [ball([60, 29, 0], [5, 6, 6])], '#18b898'),
    clay(METAL, FEELERS, GOLD),
  ];
  return modelled(120, parts, 1.8);
}

/**
 * Both painters are made once when the module loads; `dragonFace` hands out the same one each
 * time.
 */
const dragons = { red: paintDragon(LOOKS.red), gold: paintDragon(LOOKS.gold) };

/** The head of a temple dragon from the front, as an emblem or a slot symbol. */
export const dragonFace = (color: 'red' | 'gold'): Draw => dragons[color];
