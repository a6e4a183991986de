import { frame, listed } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { starBadge } from '../../../art/kit/badges.ts';
import { letter } from '../../../art/kit/classics.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import {
  faded,
  inset,
  layers,
  lifted,
  nothing,
  onGrid,
  placed,
  reused,
  stretched,
  turned,
  within,
} from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import type { GemCut } from '../../../art/kit/gems.ts';
import { filled, GOLD, linear, radial } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { embossed } from '../../../art/kit/relief.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { winFrame } from '../../../art/kit/winFrame.ts';

const SIZE = 136;
const MOVIE_STEPS = 5;
/** The frames for which a winner stays lit: most of the time that its win is shown. */
const LIT = 36;

/** A stone in a setting of the same cut. */
const jewel = (color: Color, cut: GemCut): Draw =>
  layers(glow(color, 0.35), lifted(inset(3, gem('gold', cut))), inset(12, gem(color, cut)));

const rank = (word: string, color: Color): Draw => inset(14, letter(word, color, '#c4cfe8'));

const heartShape = new Path2D('M50 95C20 72 2 55 2 33C2 6 38 -2 50 22C62 -2 98 6 98 33C98 55 80 72 50 95z');

/** The metal of the frames: silver that mirrors the cave. */
export const ICE: Stops = ['#ffffff', '#c4e6ff', [0.45, '#5c9ade'], [0.62, '#2b4fa0'], '#a8dcff'];

export const heart: Draw = reused(
  lifted(
    inset(
      3,
      onGrid((ctx) => filled(ctx, heartShape, linear(ctx, 0, 0, 0, 100, GOLD))),
    ),
  ),
  within(
    0.07,
    0.08,
    0.86,
    0.84,
    embossed({ round: 16, shine: 0.5 }, (ctx) => {
      // Darkest in the middle, where the golden value stands.
      filled(ctx, heartShape, radial(ctx, 50, 44, 8, 66, ['#7a0430', [0.45, '#a80a40'], '#ff4f8e']));
    }),
  ),
);

export const diamond: Draw = gem('#74d8ff', 'diamond');

export const figures: Record<number, Draw> = {
  2: layers(glow('yellow', 0.6), placed(14, 0, 108, 108, starBadge()), placed(4, 86, 128, 46, ribbon('blue', 'FREE'))),
  3: layers(glow('sky', 0.7), lifted(inset(2, diamond)), placed(18, 16, 44, 44, sparkle())),
  4: jewel('orange', 'octagon'),
  5: jewel('green', 'emerald'),
  6: jewel('blue', 'hexagon'),
  7: jewel('purple', 'square'),
  8: rank('A', 'red'),
  9: rank('K', 'teal'),
  10: rank('Q', 'pink'),
  11: rank('J', 'blue'),
  12: heart,
  13: layers(heart, placed(38, 28, 60, 72, text('?', GOLD_TEXT))),
  100: layers(
    rays('yellow', 16, 0.9),
    placed(12, 16, 112, 80, coinPile(4)),
    placed(0, 74, 136, 48, ribbon('red', 'JACKPOT')),
  ),
};

/** Swells in its frame, with light behind it, and stays so for a while. The first frame is the symbol at rest. */
function movie(figure: Draw, around = winFrame): (name: string) => Frames {
  const still = reused(figure);
  const steps = thereAndBack(MOVIE_STEPS, SIZE, SIZE, (strength) => {
    const swollen = stretched(0.94 + 0.04 * strength, 0.94 + 0.04 * strength, still);
    if (strength === 0) return swollen;
    return layers(faded(strength, glow('yellow', 0.8), rays('yellow', 14, 0.8), around), swollen);
  });
  return (name) => {
    const frames = Object.values(steps(name));
    const lit = Array.from({ length: LIT }, () => frames[MOVIE_STEPS]!);
    return listed(name, [...frames.slice(0, MOVIE_STEPS), ...lit, ...frames.slice(MOVIE_STEPS + 1)]);
  };
}

/** Three rows high. Each third reads as a wild by itself, because a reel may show only one. */
const wild = (strength: number): Draw =>
  layers(
    panel({ color: 'blue', radius: 14, rimWidth: 5, shadow: 3, lattice: true }),
    ...[0, 1, 2].map((row) =>
      placed(
        10,
        row * SIZE,
        SIZE,
        SIZE,
        strength > 0 ? turned(strength * 0.3, rays('white', 14, strength)) : nothing,
        glow('sky', 0.6),
        placed(26, 8, 84, 84, diamond),
        stretched(1 + 0.08 * strength, 1, placed(6, 70, 124, 56, text('WILD', { ...GOLD_TEXT, size: 42 }))),
      ),
    ),
  );

/** The bonus draws a frame around its hearts. */
const heartMovie = movie(heart, nothing);

export const symbolFrames: Frames = Object.assign(
  {
    ...thereAndBack(5, 156, 3 * SIZE, wild)('item1Run'),
    ...heartMovie('item13NoTextRun'),
    item100Idle0001: frame(SIZE, SIZE, figures[100]!),
  },
  ...Object.entries(figures).map(([id, figure]) => (figure === heart ? heartMovie : movie(figure))(`item${id}Run`)),
);
