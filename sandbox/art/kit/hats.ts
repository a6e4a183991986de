/*
 * Paints headgear in two passes around a head: hatBehind lays down what must be covered by the
 * head, and headwear paints what sits over the brow. Shapes are fixed paths centred near x = 50 on
 * a grid about 100 wide, and some rise above y = 0, so the caller has to place and scale the
 * context and leave room on top. Both passes build their shapes from part, which leaves its fill,
 * stroke and line width set on the context.
 */
import type { Ctx } from '../frames.ts';
import { dark, light } from './color.ts';
import type { Stops } from './paint.ts';
import { circle, linear, Path2D, radial } from './paint.ts';

/**
 * Adding a name here widens Hat, and the compiler then demands a painter in FRONT. It demands
 * nothing of hatBehind, which simply paints nothing for a hat it does not test for.
 */
const HATS = [
  'crown',
  'cap',
  'cowboy',
  'conical',
  'topHat',
  'feathers',
  'official',
  'helmet',
  'pharaoh',
  'pirate',
  'turban',
  'tiara',
  'wizard',
  'headband',
] as const;
export type Hat = (typeof HATS)[number];

const BRIGHT: Stops = ['#fff6c0', '#ffcf3f', '#c77a0a'];

/**
 * The gradient runs between top and bottom in the coordinates of the path, so these two should
 * follow the height of the shape. The outline is stroked after the fill and therefore lies half
 * over it.
 */
function part(ctx: Ctx, path: string, stops: Stops, top: number, bottom: number): void {
  const shape = new Path2D(path);
  ctx.fillStyle = linear(ctx, 0, top, 0, bottom, stops);
  ctx.fill(shape);
  ctx.strokeStyle = 'rgba(30,10,0,0.6)';
  ctx.lineWidth = 1.4;
  ctx.stroke(shape);
}

const shades = (color: string): Stops => [light(color, 0.35), color, dark(color, 0.3)];

/** What stands behind the head. */
export function hatBehind(ctx: Ctx, hat: Hat, color: string): void {
  if (hat === 'feathers') {
    // Eleven feathers fan out 0.25 radians apart, from -1.25 to 1.25, painted from left to right
    // so that each overlaps the one before.
    for (let i = -5; i <= 5; i++) {
      ctx.save();
      ctx.translate(50, 44);
      ctx.rotate(i * 0.25);
      // The absolute value mirrors the colours about the middle and keeps the index from going
      // negative: 0 is white, 1 and -1 orange, 2 and -2 the given colour, 3 and -3 white again.
      const tone = ['#ffffff', '#ffb03a', color][Math.abs(i) % 3]!;
      part(ctx, 'M-5 -14Q-9 -40 0 -50Q9 -40 5 -14z', ['#3a1a10', [0.2, light(tone, 0.3)], tone], -50, -14);
      ctx.restore();
    }
  }
  // The outline steps in at x = 30 and 70 below y = 30, so the cloth hangs as two flaps with the
  // neck free between them.
  if (hat === 'pharaoh')
    part(
      ctx,
      'M50 4C78 4 84 30 82 50L90 86Q76 84 70 74V30H30V74Q24 84 10 86L18 50C16 30 22 4 50 4z',
      [
        '#2a5ac8',
        [0.15, '#ffcf3f'],
        [0.3, '#2a5ac8'],
        [0.45, '#ffcf3f'],
        [0.6, '#2a5ac8'],
        [0.75, '#ffcf3f'],
        '#2a5ac8',
      ],
      4,
      86,
    );
  // Two mirrored wings in one path; their inner ends at x = 30 and 70 vanish under the cap that
  // FRONT paints later.
  if (hat === 'official') {
    part(ctx, 'M2 20Q10 10 30 18V28Q10 32 2 20zM98 20Q90 10 70 18V28Q90 32 98 20z', BRIGHT, 10, 32);
  }
}

const FRONT: Record<Hat, (ctx: Ctx, color: string) => void> = {
  crown: (ctx) => {
    part(ctx, 'M27 30L23 7L37 18L50 2L63 18L77 7L73 30Q50 23 27 30z', BRIGHT, 4, 30);
    ctx.fillStyle = '#e3122f';
    ctx.fill(circle(50, 19, 3.2));
  },
  cap: (ctx, color) => {
    part(ctx, 'M25 32C22 10 40 8 50 8C62 8 78 10 75 32Q50 24 25 32z', shades(color), 8, 32);
    part(ctx, 'M44 29Q74 20 90 34Q70 30 46 34z', [dark(color, 0.3)], 20, 34);
  },
  cowboy: (ctx) => {
    part(
      ctx,
      'M8 30Q28 34 32 24C32 6 42 8 50 12C58 8 68 6 68 24Q72 34 92 30Q74 42 50 38Q26 42 8 30z',
      ['#c98a4a', '#7a4a20'],
      8,
      40,
    );
    part(ctx, 'M32 25Q50 32 68 25L68 30Q50 36 32 30z', ['#5a1a1a'], 25, 36);
  },
  conical: (ctx) => part(ctx, 'M50 2L92 36Q50 46 8 36z', ['#fff0b8', '#e8c472', '#a87a34'], 2, 44),
  topHat: (ctx, color) => {
    part(ctx, 'M30 28V4Q50 0 70 4V28z', ['#4a4460', '#1c1830', '#0c0a18'], 0, 28);
    part(ctx, 'M18 27Q50 36 82 27L80 33Q50 41 20 33z', ['#2a2640', '#0c0a18'], 27, 41);
    part(ctx, 'M30 20Q50 25 70 20V26Q50 31 30 26z', [color], 20, 30);
  },
  feathers: (ctx, color) => {
    part(ctx, 'M24 34Q50 22 76 34V41Q50 29 24 41z', [color, dark(color, 0.3)], 24, 41);
    ctx.fillStyle = '#ffffff';
    // The sine lifts the middle diamonds along the arch of the band: y is 33.5 for i = 0 and about
    // 29.7 for i = 2.
    for (let i = 0; i < 6; i++)
      ctx.fill(new Path2D(`M${30 + i * 8} ${33.5 - Math.sin((i / 5) * Math.PI) * 4}l3 -2.500l3 2.500l-3 2.500z`));
  },
  official: (ctx, color) => {
    part(ctx, 'M25 30Q24 2 50 2Q76 2 75 30Q50 22 25 30z', shades(color), 2, 30);
    part(ctx, 'M23 28Q50 18 77 28V35Q50 25 23 35z', BRIGHT, 18, 35);
    ctx.fillStyle = radial(ctx, 50, 13, 0, 6, ['#ffffff', '#3ac8ff', '#0a5a9a']);
    ctx.fill(circle(50, 13, 5));
  },
  helmet: (ctx, color) => {
    // The plume comes first so that the shell, which starts at y = 6, hides its foot.
    part(ctx, 'M46 -4Q54 -6 56 10L50 12L44 10z', shades(color), -4, 12);
    part(
      ctx,
      'M23 44C18 12 38 6 50 6C62 6 82 12 77 44L70 40Q68 30 56 30L50 42L44 30Q32 30 30 40z',
      ['#ffffff', '#c3cbe0', '#69738f'],
      6,
      44,
    );
    part(ctx, 'M47 7H53L52 36L50 40L48 36z', BRIGHT, 7, 40);
  },
  pharaoh: (ctx) => {
    part(
      ctx,
      'M25 34Q24 12 50 12Q76 12 75 34Q50 22 25 34z',
      ['#2a5ac8', [0.3, '#ffcf3f'], [0.55, '#2a5ac8'], '#ffcf3f'],
      12,
      34,
    );
    part(ctx, 'M47 24Q42 10 50 4Q58 10 53 24z', BRIGHT, 4, 24);
  },
  pirate: (ctx, color) => {
    part(ctx, 'M10 32Q20 2 50 2Q80 2 90 32Q70 24 50 24Q30 24 10 32z', ['#3a3350', '#141020'], 2, 32);
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(50, 12, 5));
    ctx.fill(new Path2D('M46 14H54V19H46z'));
    ctx.fillStyle = '#141020';
    ctx.fill(circle(48, 12, 1.3));
    ctx.fill(circle(52, 12, 1.3));
    // The upper edge of this trim retraces the lower edge of the hat, so no gap opens between
    // them.
    part(ctx, 'M10 32Q30 24 50 24Q70 24 90 32L89 35Q70 27 50 27Q30 27 11 35z', [color], 24, 35);
  },
  turban: (ctx, color) => {
    part(ctx, 'M22 36C14 8 36 2 50 2C64 2 86 8 78 36Q50 22 22 36z', shades(color), 2, 36);
    // The folds need their own stroke style here, since part has just left its outline colour and
    // width behind.
    ctx.strokeStyle = dark(color, 0.35);
    ctx.lineWidth = 1.5;
    ctx.stroke(new Path2D('M24 28Q46 20 62 4M30 14Q52 16 77 28'));
    part(ctx, 'M50 4Q44 -8 52 -6Q58 -2 54 10z', ['#ffffff', '#c9a8ff'], -8, 10);
    ctx.fillStyle = radial(ctx, 50, 17, 0, 6, ['#ffffff', '#ff3d5a', '#7a0418']);
    ctx.fill(circle(50, 17, 5));
  },
  tiara: (ctx) => {
    part(ctx, 'M27 30Q34 20 40 22L44 12L50 22L56 12L60 22Q66 20 73 30Q50 20 27 30z', BRIGHT, 10, 30);
    ctx.fillStyle = '#3ac8ff';
    ctx.fill(circle(50, 17, 2.6));
  },
  wizard: (ctx, color) => {
    part(ctx, 'M26 32Q38 24 40 8Q48 -8 66 -4Q58 2 62 12Q66 26 74 32Q50 24 26 32z', shades(color), -6, 32);
    // The brim has to follow the cone, whose lower edge it covers.
    part(ctx, 'M10 34Q50 20 90 34Q50 46 10 34z', shades(dark(color, 0.15)), 24, 42);
    ctx.fillStyle = '#ffe14a';
    for (const [x, y, r] of [
      [48, 14, 2.4],
      [57, 22, 1.8],
      [42, 24, 1.6],
    ] as const)
      ctx.fill(circle(x, y, r));
  },
  headband: (ctx, color) => {
    part(ctx, 'M25 32Q50 20 75 32V39Q50 27 25 39z', shades(color), 22, 39);
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(50, 28.5, 3.4));
  },
};

export function headwear(ctx: Ctx, hat: Hat, color: string): void {
  FRONT[hat](ctx, color);
}
