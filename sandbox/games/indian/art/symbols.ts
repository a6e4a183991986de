/*
 * Draws the slot symbols and turns each into the named frames of its winning animation. `looks`
 * describes a symbol by id, `symbol` composes that into a resting picture, `winning` adds light
 * and swelling for one strength, and `movie` arranges a few strengths into 31 frames.
 * `symbolFrames` gathers the movies with the `lightRun` flash. The resting pictures are shared
 * through `stills`, so the ids in `looks` are the only ones that `symbol` can draw.
 */
import { frame, large, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { beast } from '../../../art/kit/beasts.ts';
import type { BeastName } from '../../../art/kit/beasts.ts';
import { letter } from '../../../art/kit/classics.ts';
import type { Color } from '../../../art/kit/color.ts';
import {
  layers,
  lifted,
  nothing,
  placed,
  reused,
  scaled,
  stretched,
  turned,
  within,
} from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { panel } from '../../../art/kit/panels.ts';
import { hero } from '../../../art/kit/people/heroes.ts';
import { beadBand, dreamcatcher, feather, tepee, thunderbird } from '../../../art/kit/prairie.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';

/** The app places the rows by the frames' height. The symbol takes the middle 136 pixels. */
const FRAME = 334;
const SYMBOL = 136;
const STRENGTHS = 6;

interface Look {
  figure: Draw;
  /** Without it the figure stands free. */
  tile?: Color;
  word?: [text: string, color: Color];
}

const animal = (name: BeastName, tile: Color): Look => ({ figure: within(0.09, 0.06, 0.82, 0.82, beast(name)), tile });

/**
 * The two feathers share one root at the middle and lean 1.15 to either side. They come first, so
 * that the letter lies over them.
 */
const card = (word: string, color: Color): Look => ({
  figure: layers(
    (ctx, w, h) => [-1.15, 1.15].forEach((angle) => feather(ctx, w / 2, h * 0.78, w * 0.5, angle)),
    within(0.16, 0.12, 0.68, 0.72, letter(word, color)),
  ),
});

const looks: Record<number, Look> = {
  1: { figure: within(0.06, -0.02, 0.88, 0.88, hero('chief')), tile: '#e8761a', word: ['WILD', 'red'] },
  2: { figure: within(0.06, 0.04, 0.88, 0.72, thunderbird), tile: '#c8321f', word: ['WILD', 'purple'] },
  3: { figure: within(0.13, 0.04, 0.74, 0.74, tepee), tile: '#7a2bd6', word: ['WILD', 'red'] },
  4: { figure: layers(glow('sky', 0.9), within(0.04, 0, 0.92, 0.92, dreamcatcher)), word: ['SCATTER', '#0e8f86'] },
  5: animal('bull', '#d89a1c'),
  6: animal('wolf', '#1f5fc0'),
  7: animal('fox', '#2a8a3a'),
  8: animal('deer', '#12968c'),
  9: card('A', 'red'),
  10: card('K', 'blue'),
  11: card('Q', 'green'),
  12: card('J', 'purple'),
  13: card('10', 'orange'),
  14: card('9', 'teal'),
  100: { figure: layers(rays('yellow', 16, 1), within(0.18, 0.08, 0.64, 0.64, gem('teal'))), word: ['JACKPOT', 'red'] },
};

const tileOf = (color: Color): Draw =>
  layers(
    within(0.04, 0.04, 0.92, 0.92, panel({ color, radius: 16, rimWidth: 5, shadow: 2 })),
    within(0.12, 0.79, 0.76, 0.09, beadBand),
  );

/**
 * One composed picture for each id, shared by the six strengths of a movie and by other callers of
 * `symbol`.
 */
const stills = new Map<number, Draw>();

/** A symbol at rest, filling a box of any size. */
export function symbol(id: number): Draw {
  // The id must be a key of `looks`: for another one the destructuring throws.
  const { figure, tile, word } = looks[id]!;
  const banner = word ? within(0.04, 0.66, 0.92, 0.32, ribbon(word[1], word[0])) : nothing;
  const still = stills.get(id) ?? reused(tile ? tileOf(tile) : nothing, lifted(figure, 4, 2), banner);
  stills.set(id, still);
  return scaled(SYMBOL, SYMBOL, still);
}

/**
 * The margin is half of what the size leaves: 99 pixels for a symbol of 136, and 75 for the light
 * of 184.
 */
const centred = (size: number, draw: Draw): Draw => placed((FRAME - size) / 2, (FRAME - size) / 2, size, size, draw);

/** A winning symbol swells before rays of light. `strength` runs from 0 to 1. */
function winning(id: number, strength: number): Draw {
  const swell = 1 + 0.12 * strength;
  // At rest there is no light or sparkle to draw, so the plain symbol is enough.
  if (strength === 0) return centred(SYMBOL, symbol(id));
  return layers(
    centred(184, layers(glow('yellow', strength), turned(strength * 0.3, rays('yellow', 14, strength)))),
    stretched(swell, swell, centred(SYMBOL, symbol(id))),
    centred(SYMBOL, stretched(strength, strength, within(0.62, 0.02, 0.36, 0.36, sparkle()))),
  );
}

/** 31 frames, which swell and shrink through the same few pictures. */
function movie(id: number): Frames {
  // Six pictures with strengths 0, 0.2, 0.4, 0.6, 0.8 and 1. At the last one the symbol is 1.12
  // times its size.
  const pictures = Array.from({ length: STRENGTHS }, (_, step) =>
    frame(FRAME, FRAME, winning(id, step / (STRENGTHS - 1))),
  );
  // Half a sine wave picks the picture: index 0 gives 0, index 14 gives 5 (0.998 × 5, rounded),
  // and index 29 is back at 0. Index 30 is held at 29, so the movie ends with two resting frames.
  return Object.fromEntries(
    Array.from({ length: 31 }, (_, index) => [
      `item${id}Run${String(index + 1).padStart(4, '0')}`,
      pictures[Math.round(Math.sin((Math.min(index, 29) / 29) * Math.PI) * (STRENGTHS - 1))]!,
    ]),
  );
}

/**
 * The rays are strongest at phase 0.5 and vanish at 0 and 1.
 */
const flash = (phase: number): Draw => turned(phase, rays('yellow', 12, Math.sin(phase * Math.PI)));

/**
 * The id is part of each frame's name, so the merged movies can't overwrite one another. A new
 * entry in `looks` gets its movie here without further work.
 */
export const symbolFrames: Frames = large(
  1,
  Object.assign(
    numbered('lightRun', 6, SYMBOL, SYMBOL, flash),
    ...Object.keys(looks).map((id) => movie(Number(id))),
  ) as Frames,
);
