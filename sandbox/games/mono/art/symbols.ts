/*
 * Draws the reel symbols, the frame around a win and the small symbols of the bar, and collects
 * them by name in `symbolFrames`. Ordinary symbols come from `figures` and fill one `CELL`, while
 * symbols 3, 4 and 5 come from `BIG` and stand four rows tall. Each drawing becomes a function of
 * a strength, which `movie` samples into a short run of pictures and holds to fill the animation.
 */
import { held, listed, pictures, series } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { letter } from '../../../art/kit/classics.ts';
import { coinPile, coinStack } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { faded, inset, layers, lifted, nothing, placed, stretched, turned } from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { shadowed } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { chest, fortuneWheel, goldBar, moneyBag } from '../../../art/kit/treasure.ts';
import { lady, oldMan, trader } from './figures.ts';
import { goldWord } from './shapes.ts';

const CELL = { width: 160, height: 112 };

/**
 * Works out the offsets from the size: 112 lands at (24, 0), while 118 lands at (21, -3) and so
 * reaches 3 past the cell above and below.
 */
const centred = (size: number, figure: Draw): Draw =>
  placed((CELL.width - size) / 2, (CELL.height - size) / 2, size, size, lifted(figure));
/**
 * The ribbon comes last because it overlaps the figure, which ends at 94 while the ribbon starts
 * at 66.
 */
const named = (color: Color, word: string, figure: Draw): Draw =>
  layers(glow('yellow', 0.5), placed(34, 2, 92, 92, figure), placed(8, 66, 144, 44, ribbon(color, word)));

/**
 * Keyed by symbol id. The ids 3 to 5 are absent because `BIG` draws them, and an id in both would
 * give two movies with one name.
 */
const figures: Record<number, Draw> = {
  1: layers(
    inset(3, panel({ color: 'red', radius: 12, rimWidth: 4, shadow: 1, lattice: true })),
    inset(14, goldWord('WILD', 46)),
  ),
  2: named('purple', 'BONUS', fortuneWheel()),
  6: centred(112, moneyBag()),
  7: centred(118, goldBar()),
  8: centred(110, chest()),
  9: centred(108, letter('A', 'red')),
  10: centred(108, letter('K', 'blue')),
  11: centred(108, letter('Q', 'pink')),
  12: centred(108, letter('J', 'teal')),
  100: named('red', 'JACKPOT', coinPile(4)),
};

const BIG: Record<number, { color: Color; face: Draw; treasure: Draw }> = {
  3: { color: '#b3202f', face: oldMan, treasure: coinPile(3) },
  4: { color: '#8a2bc0', face: lady, treasure: gem('pink', 'diamond') },
  5: { color: '#1668c4', face: trader, treasure: coinStack(5) },
};

/** Four rows tall. It has a face at both ends, because a reel may show only one of them. */
function bigSymbol(id: number, strength: number): Draw {
  const { color, face, treasure } = BIG[id]!;
  // At rest the face has its own size, and at full strength it is 6% larger.
  const scale = 1 + 0.06 * strength;
  const bust = layers(
    turned(0.3 * strength, rays('yellow', 14, 0.5 + 0.5 * strength)),
    stretched(scale, scale, lifted(face)),
  );
  // Four cells make a height of 448. The faces take 8 to 148 and 298 to 438, with the treasure
  // between them at 168 to 280.
  return layers(
    inset(2, panel({ color, radius: 14, rimWidth: 5, shadow: 1, lattice: true })),
    placed(10, 8, 140, 140, bust),
    placed(24, 168, 112, 112, glow('yellow', 0.6), lifted(treasure)),
    placed(10, 298, 140, 140, bust),
  );
}

/** Swells once, with light behind it. The first frame is the symbol at rest. */
const swelling = (figure: Draw) => (strength: number) =>
  layers(faded(strength, rays('yellow', 14)), stretched(0.94 + 0.08 * strength, 0.94 + 0.08 * strength, figure));

/**
 * The sparkles run in opposite directions, along the top and the bottom: at a phase of 0.25 they
 * are at 32 and 96. The 128 is the cell width less the 32 of a sparkle.
 */
const border = (phase: number): Draw =>
  layers(
    (ctx, w, h) => {
      const outline = rounded(6, 6, w - 12, h - 12, 12);
      // The wide stroke must come first, or it would bury the thin bright one.
      for (const [width, color] of [
        [9, '#ff9a1a'],
        [4, '#fff6c0'],
      ] as const) {
        ctx.lineWidth = width;
        ctx.strokeStyle = color;
        shadowed(ctx, '#ffb400', 14, 0, () => ctx.stroke(outline));
      }
    },
    placed(phase * 128, -6, 32, 32, sparkle()),
    placed(128 - phase * 128, 86, 32, 32, sparkle()),
  );

/** For the bar, whose well holds five of them: `itemWin3` is symbol 3. */
function smallSymbol(id: number): Draw {
  if (id in BIG) return BIG[id]!.face;
  const figure = figures[id];
  // At a scale of 0.24 a picture 24 wide shows 100 units of the 160 in a cell, so the shift of -30
  // trims both sides equally. The height of 112 becomes about 27. An id without a figure, such as
  // 0, stays blank.
  return figure
    ? (ctx) => (ctx.scale(0.24, 0.24), placed(-30, 0, CELL.width, CELL.height, figure)(ctx, 0, 0))
    : nothing;
}

/** Sixteen frames from few pictures. */
function movie(id: number | string, steps: number, rows: number, make: (strength: number) => Draw): Frames {
  const frames = Object.values(thereAndBack(steps, CELL.width, rows * CELL.height, make)('step'));
  // Fewer steps are held longer, so the length stays the same: 2 steps hold each picture for 4
  // frames. `steps` should divide 8.
  return listed(`item${id}Run`, held(frames, 8 / steps));
}

export const symbolFrames: Frames = Object.assign(
  {
    // It plays once, for most of the time that a win is shown.
    ...listed('itemBorder', held(pictures(8, CELL.width, CELL.height, border), 11)),
    ...series('itemWin', 13, 24, 27, (_, id) => smallSymbol(id)),
  },
  ...Object.entries(figures).map(([id, figure]) => movie(id, 2, 1, swelling(figure))),
  ...[3, 4, 5].map((id) => movie(id, 2, 4, (strength) => bigSymbol(id, strength))),
);
