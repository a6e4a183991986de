/*
 * Paints the symbols on the reels and derives their other pictures from them. Each drawing is
 * wrapped as a live symbol, a figure with an optional colour, and `symbolSet` receives them keyed
 * by symbol number. The set then supplies the movies, the blurred pictures for the spinning reels,
 * the still wild under its burst, and the icons. The same numbers are used by the rules and the
 * pay table, so a symbol's key here cannot change alone.
 */
import { large, listed, numbered } from '../../../art/frames.ts';
import type { Ctx, Draw, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import { faded, layers, lifted, onGrid, placed, reused, turned, within } from '../../../art/kit/combine.ts';
import { coinFrames, phucSymbol, symbolSet, wildSymbol } from '../../../art/kit/lineB.ts';
import { BRONZE, filled, GOLD, linear } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { clay, GOLD as BRASS, HAIR, METAL } from '../../../art/kit/people/clay.ts';
import { over } from '../../../art/kit/people/person.ts';
import { ball, strand } from '../../../art/kit/people/solids.ts';
import { rank } from '../../../art/kit/reelSymbols.ts';
import type { LiveSymbol } from '../../../art/kit/reelSymbols.ts';
import { embossed, relief } from '../../../art/kit/relief.ts';
import type { Relief } from '../../../art/kit/relief.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { sword } from '../../../art/kit/weapons.ts';
import { bust, HEROES } from './heroes.ts';

/** At this height the three rows lie in the middle of the reels' window. */
const SIZE = 192;
/**
 * The pictures are made for the numbers from 1 to this one, so a further symbol needs both a
 * higher value here and an entry in `live`.
 */
const HIGHEST_SYMBOL = 14;

/** Outlined shapes on a grid of 100 by 100, each with its own gradient, lit as if they were round. */
const carved = (look: Relief, ...parts: [path: string, stops: Stops][]): Draw =>
  embossed(look, (ctx) => {
    ctx.lineJoin = 'round';
    ctx.lineWidth = 1.2;
    ctx.strokeStyle = '#3a1408';
    for (const [path, stops] of parts) {
      // The gradient spans y 5 to 95 of the grid for any part, however small, so a stop at 0.24
      // lies at 5 + 0.24 * 90 = 26.6 in each. That is what lines up the stripes of the two sails.
      filled(ctx, new Path2D(path), linear(ctx, 0, 5, 0, 95, stops));
      ctx.stroke(new Path2D(path));
    }
  });

const [LINEN, STRIPE] = ['#fff2dc', '#d8202a'];
/**
 * Two colours at one place make a hard edge instead of a blend. The sails are linen down to 26.6,
 * striped to 37.4, linen to 48.2 and striped below.
 */
const SAIL: Stops = [
  [0.24, LINEN],
  [0.24, STRIPE],
  [0.36, STRIPE],
  [0.36, LINEN],
  [0.48, LINEN],
  [0.48, STRIPE],
];

/**
 * The hull comes last to hide the mast's foot, which reaches down to 70 while the hull begins at
 * 54.
 */
const warship = layers(
  carved({ round: 5 }, ['M48 3H52V70H48Z', BRONZE], ['M52 4L70 9L52 14z', GOLD]),
  carved(
    { round: 14, shine: 0.35 },
    ['M52 14Q90 24 88 62L53 64Q62 38 52 14Z', SAIL],
    ['M47 20Q16 30 13 62L46 64Q40 40 47 20Z', SAIL],
  ),
  carved(
    { round: 10, carve: 6 },
    ['M1 54Q14 68 28 67H74Q90 67 99 50Q97 84 74 90H26Q6 84 1 54Z', ['#d08a4a', '#a85a24', '#6a3210']],
    ['M7 70Q50 78 93 69L91 76Q50 84 9 77Z', GOLD],
  ),
);

const VISOR = new Path2D('M28 56Q50 50 72 56L68 66Q60 68 55 66L54 92Q50 96 46 92L45 66Q40 68 32 66z');
const helmet = onGrid((ctx) => {
  // Painted from back to front: the plume, the shell with its cheek pieces, the dark opening, then
  // the brass trim. The opening is a flat fill that would vanish under the shell if it came
  // earlier.
  for (const paint of [
    clay(HAIR, [strand('50 22 0 7, 54 8 4 9, 70 5 4 10, 86 16 2 9, 94 34 0 7, 97 52 0 1', { flat: 0.7 })], '#e02432'),
    clay(
      METAL,
      [
        ball([50, 52, 0], [33, 34, 26]),
        strand('24 56 8 10, 22 74 10 9, 15 90 8 3', { melt: 6 }),
        strand('76 56 8 10, 78 74 10 9, 85 90 8 3', { melt: 6 }),
      ],
      '#e6edfb',
    ),
    (own: Ctx) => filled(own, VISOR, '#120c1c'),
    clay(
      METAL,
      [
        strand('17 56 18 4.5, 34 50 26 4.5, 50 48 28 4.5, 66 50 26 4.5, 83 56 18 4.5'),
        strand('50 20 20 4, 50 72 22 4'),
      ],
      BRASS,
    ),
  ])
    over(ctx, paint, 1.6);
});

const swords = relief({ round: 5, metal: 0.5 }, layers(turned(0.7, sword()), turned(-0.7, sword())));

/**
 * The hero's number is both the symbol and the index into HEROES, whose colour goes with the
 * figure. A number without an entry there would fail while this module loads.
 */
const heroSymbol = (hero: number): LiveSymbol => ({
  figure: placed(21, 13, 94, 94, bust(hero)),
  color: HEROES[hero]!.color,
});
const thing = (figure: Draw, color: LiveSymbol['color']): LiveSymbol => ({
  figure: placed(24, 24, 88, 88, reused(lifted(figure, 3, 2))),
  color,
});
const card = (...args: Parameters<typeof rank>): LiveSymbol => ({ figure: rank(...args) });

/**
 * Heroes are 3 to 5, things 6 to 8 and card ranks 9 to 14; 1 is the wild and 2 starts the free
 * spins. The swords are drawn a fifth larger than their box, a tenth out on each side.
 */
export const symbols = symbolSet({
  size: SIZE,
  live: {
    1: wildSymbol('gold', 'purple'),
    2: phucSymbol,
    3: heroSymbol(3),
    4: heroSymbol(4),
    5: heroSymbol(5),
    6: thing(warship, '#1a7a9a'),
    7: thing(helmet, '#5a2a7a'),
    8: thing(within(-0.1, -0.1, 1.2, 1.2, swords), '#8a5a1a'),
    9: card('A', 'red'),
    10: card('K', 'blue'),
    11: card('Q', 'green'),
    12: card('J', 'purple'),
    13: card('10', 'orange'),
    14: card('9', 'teal'),
  },
  still: {},
});

const ids = Array.from({ length: HIGHEST_SYMBOL }, (_, index) => index + 1);

/**
 * The wild fades in under its burst and is fully there after two thirds of the movie: a phase of
 * 1/3 gives 0.5, and from 2/3 on `Math.min` holds it at 1.
 */
export const symbolFrames: Frames = large(1, {
  ...symbols.movies,
  ...Object.fromEntries(ids.map((id) => [`item${id}Spinning0001`, symbols.blurred(id)])),
  ...numbered('effectWild', 14, SIZE, SIZE, (phase) =>
    layers(faded(Math.min(1, phase * 1.5), symbols.still(1)), within(0.05, 0.05, 0.9, 0.9, burst(phase))),
  ),
});

/** The list of icons is indexed by the symbol itself, so its first place holds a stand-in. */
export const itemFrames: Frames = {
  ...listed(
    'itemWin',
    [1, ...ids].map((id) => symbols.icon(id, 20)),
  ),
  ...coinFrames('ParticleBigWin'),
};
