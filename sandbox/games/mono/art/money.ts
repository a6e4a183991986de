/*
 * Paints banknotes of several values, the movies in which they swell on the reels, and the small
 * particles of a win. `banknote` is the common source: it scales its details to the box it is
 * given, so one drawing serves for particles, counters and movies. Other modules import it
 * together with the list of collected values.
 */
import { frame, held, listed, series } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { clear, colorOf, dark, light } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, faded, inset, lifted, placed, stretched, turned, within } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { filled, linear } from '../../../art/kit/paint.ts';
import { latticeOver } from '../../../art/kit/panels.ts';
import { circle, oval, rounded } from '../../../art/kit/shapes.ts';
import { text } from '../../../art/kit/text.ts';

/**
 * A value without an entry here has no colour, and `banknote` does not check for that, so add the
 * colour before using a new value.
 */
const NOTE_COLORS: Record<number, string> = {
  20: '#3f9be0',
  30: '#27b5a6',
  50: '#e0589a',
  100: '#4cae45',
  200: '#e8862a',
  500: '#9160dc',
  1000: '#dc3a3a',
};
/** The values that paid spins collect, in the order of their pictures. */
export const COLLECTED_VALUES = [20, 50, 100, 200, 500];

export const banknote =
  (value: number): Draw =>
  (ctx, w, h) => {
    const color = NOTE_COLORS[value]!;
    filled(ctx, rounded(0, 0, w, h, h * 0.08), light(color, 0.8));
    const margin = h * 0.08;
    // The pale paper stays visible as a border of 8% of the height around the print.
    const print = rounded(margin, margin, w - 2 * margin, h - 2 * margin, h * 0.06);
    filled(ctx, print, linear(ctx, 0, 0, w, h, [light(color, 0.2), color, dark(color, 0.3)]));
    latticeOver(ctx, print, w, h, clear('#ffffff', 0.25), h / 5);
    // The dark oval lies over the lattice, so that the white number stays readable.
    filled(ctx, oval(w / 2, h / 2, w * 0.36, h * 0.36), clear(dark(color, 0.55), 0.85));
    ctx.fillStyle = light(color, 0.8);
    // Four dots, one near each corner.
    for (const x of [0.11, 0.89]) for (const y of [0.24, 0.76]) ctx.fill(circle(w * x, h * y, h * 0.06));
    within(0.14, 0.14, 0.72, 0.72, text(String(value), { fill: ['#ffffff'], weight: 900, size: h * 0.52 }))(ctx, w, h);
  };

/** It lies tilted in a corner while the reels land (13 frames), and then swells in the middle and goes back. */
function noteMovie(name: string, value: number): Frames {
  const note = banknote(value);
  // At a `swell` of 0 the note is 92 by 48 at (62, 56), tilted in the lower right. At 1 it is 130
  // by 68 at (15, 22), upright, with its centre at (80, 56), the middle of the frame.
  const pose = (swell: number, scale = 1): Frame =>
    frame(
      160,
      112,
      faded(swell, glow('yellow', 0.9)),
      placed(
        62 - 47 * swell,
        56 - 34 * swell,
        92 + 38 * swell,
        48 + 20 * swell,
        stretched(scale, scale, turned(-0.16 * (1 - swell), lifted(note, 4, 2))),
      ),
    );
  // Only four pictures are painted, and the whole movie repeats them.
  const [rest, third, most, full] = [0, 0.4, 0.8, 1].map((swell) => pose(swell)) as [Frame, Frame, Frame, Frame];
  const landing = [full, full, most, most, third, third, ...held([rest], 7)];
  // The movie has 30 frames: 13 for the landing, 3 to swell, 9 at full size and 5 to go back. It
  // ends on the resting pose.
  return listed(name, [...landing, third, third, most, ...held([full], 9), most, most, third, third, rest]);
}

/**
 * The keys are the numbers in the movies' names. Numbers 1 to 5 must follow the order of
 * `COLLECTED_VALUES`, so that `money3Run` and `money3Enable` both show 100.
 */
const MOVIE_VALUES = { 1: 20, 2: 50, 3: 100, 4: 200, 5: 500, 7: 30, 8: 1000 };

export const moneyFrames: Frames = Object.assign(
  {},
  ...Object.entries(MOVIE_VALUES).map(([number, value]) => noteMovie(`money${number}Run`, value)),
  ...COLLECTED_VALUES.map((value, index) => ({
    [`money${index + 1}Enable`]: frame(44, 22, banknote(value)),
    [`money${index + 1}Disable`]: frame(44, 22, disabled(banknote(value))),
  })),
);

/**
 * The key gets the ending `FW`, so `White` becomes `WhiteFW`, a picture 12 px long and 4 px high.
 */
const SPARKS: Record<string, [color: Color, length: number]> = {
  White: ['white', 12],
  Orange: ['orange', 18],
  Red: ['red', 17],
  RedLong: ['red', 38],
  ShortGreen: ['lime', 18],
  LongGreen: ['lime', 38],
  LongBlue: ['sky', 38],
  LongPurple: ['purple', 38],
  Tim: ['pink', 22],
  Xanh: ['sky', 22],
};

const spark =
  (color: Color): Draw =>
  (ctx, w, h) => {
    // The colour fades in from nothing at the left and turns white at the right, like a tail
    // behind a bright head.
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, [clear(colorOf(color), 0), colorOf(color), '#ffffff']);
    ctx.fill(oval(w / 2, h / 2, w / 2, h / 2));
  };

/** One atlas for all of them, because an emitter draws from one page. They fall over the amount won, so they are small. */
export const particleFrames: Frames = {
  ...series('gem', 20, 26, 26, (phase) => turned(phase * 2 * Math.PI, inset(3, gem('green', 'emerald')))),
  ...Object.fromEntries(
    Object.entries(SPARKS).map(([name, [color, length]]) => [`${name}FW`, frame(length, 4, spark(color))]),
  ),
  Banknote: frame(52, 28, banknote(100)),
};
