/*
 * Draws what accompanies free spins: the enlarged scatter, the lights around it and on the reels,
 * and the announcement. Each effect is a function that takes a phase and returns the drawing for
 * that moment; `numbered` and `series` turn it into the pictures of an animation. Nothing is
 * remembered between two pictures, so a movement must follow from the phase alone. The rising
 * glitter is shared by the pillar of light and the counter.
 */
import { frame, numbered, series } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import { clear } from '../../../art/kit/color.ts';
import { layers, lifted, mirrored, placed, reused, stretched, turned, within } from '../../../art/kit/combine.ts';
import { dragonFace } from '../../../art/kit/dragonFace.ts';
import { flame, glow, halo, rays } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { chance } from '../../../art/kit/noise.ts';
import { filled, GOLD, linear, radial } from '../../../art/kit/paint.ts';
import { panel, plate } from '../../../art/kit/panels.ts';
import { hero } from '../../../art/kit/people/heroes.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { circle, star } from '../../../art/kit/shapes.ts';

/** The scatter of the reels two and a half times as large, for its moment in the middle of the screen. */
const size = 340;
const scatter: Draw = reused(
  within(0.14, 0.15, 0.72, 0.7, panel({ color: 'red', radius: 44, rimWidth: 13 })),
  within(0.19, 0.1, 0.62, 0.62, hero('wealth')),
  within(0.06, 0.63, 0.88, 0.295, ribbon('purple', 'FREE')),
);

/**
 * The flames are placed in pixels of this size: 170 plus half the width of 140 is 240, the middle.
 * Each is then turned to its sixteenth of the circle, so another size would need other places to
 * keep the ring even.
 */
const fireSize = 480;
const flames = 16;
/** The fire behind the flaring scatter. */
const burning = (phase: number): Draw =>
  layers(
    turned((phase * Math.PI) / 8, rays('yellow', 16, 0.95)),
    ...Array.from({ length: flames }, (_, index) =>
      turned((index / flames) * 2 * Math.PI, placed(170, 14, 140, 170, flame((phase + index * 0.37) % 1, 'orange'))),
    ),
  );

/** Glitter that rises, each grain at its own pace; `phase` runs round from 0 to 1. */
const rising =
  (phase: number, count: number, seed: number): Draw =>
  (ctx, w, h) => {
    // Starting from the same seed in each picture gives the same grains again, so only the phase
    // moves them. A grain takes three random numbers whatever the phase; a draw that depended on
    // the phase would make the later grains jump about.
    const random = chance(seed);
    for (let grain = 0; grain < count; grain++) {
      // The remainder sends a grain back to the bottom when it has reached the top: a start of 0.7
      // at phase 0.5 gives an age of 0.2, a fifth of the way up. The sine below shrinks it to
      // nothing at both ends, which hides the jump.
      const age = (random() + phase) % 1;
      const [x, y, r] = [random() * w, h * (1 - age), (2 + random() * 9) * Math.sin(age * Math.PI)];
      ctx.fillStyle = radial(ctx, x, y, 0, r * 1.6, ['#ffffff', clear('#ffe27a', 0.8), clear('#ffb01a', 0)]);
      ctx.fill(star(x, y, 4, r * 1.6, r * 0.3));
    }
  };

/** A pillar of light that shoots up a reel. */
const pillar = (phase: number): Draw => {
  // The light peaks at phase 0.4, where 0.4 * 1.25 is half a sine wave's arch, and is gone from
  // 0.8 on. The cap at 1 matters, since beyond it the sine would turn negative and its fractional
  // power would be NaN.
  const strength = Math.sin(Math.min(1, phase * 1.25) * Math.PI) ** 0.7;
  return layers(
    (ctx, w, h) => {
      // The upper edge reaches the top after a third of the animation; at phase 0.2 it stands at
      // 0.4 of the height.
      const top = h * Math.max(0, 1 - phase * 3);
      const side = (from: string, to: string): void => {
        ctx.fillStyle = linear(ctx, 0, 0, w, 0, [from, to, [0.5, clear('#ffffff', 0.75 * strength)], to, from]);
        ctx.fillRect(0, top, w, h - top);
      };
      side(clear('#ff9a1a', 0), clear('#ffd23f', 0.55 * strength));
      // A second fill over the same area adds two bright edges, each fading out within 8 percent
      // of the width, about 12 pixels of 146.
      ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
        clear('#fff3b0', strength),
        [0.08, clear('#ffc62e', 0)],
        [0.92, clear('#ffc62e', 0)],
        clear('#fff3b0', strength),
      ]);
      ctx.fillRect(0, top, w, h - top);
    },
    rising(phase, 26, 4),
  );
};

/** A golden plus leaps up out of a ring of light. */
const plus = (phase: number): Draw => {
  const up = Math.min(1, phase * 2.2);
  // The plus overshoots to 1.15 of its size by about phase 0.45, then settles back to 1 at phase
  // 0.7, where (0.7 - 0.45) * 0.6 makes up the 0.15.
  const grown = up < 1 ? Math.sin((up * Math.PI) / 2) * 1.15 : 1.15 - Math.min(0.15, (phase - 0.45) * 0.6);
  // Stays at 1 until phase 0.75 and then falls evenly to 0; at phase 0.9 it is 0.4.
  const left = phase > 0.75 ? (1 - phase) * 4 : 1;
  return layers(
    stretched(0.4 + phase * 0.6, 0.4 + phase * 0.6, halo('yellow', 0.14 * (1 - phase) + 0.02)),
    stretched(grown, grown, within(0.1, 0.1, 0.8, 0.8, glow('orange', 0.9 * left))),
    stretched(grown * left, grown * left, within(0.22, 0.22, 0.56, 0.56, glyph('plus', GOLD, '#7a1402'))),
  );
};

/** The plate of the counter; it bursts when the number flies off. */
const counter = (phase: number): Draw =>
  layers(
    stretched(1, 1, glow('yellow', 0.8)),
    phase > 0 ? stretched(0.5 + phase, 0.5 + phase, rays('yellow', 22, 1 - phase)) : () => {},
    placed(50, 34, 320, 134, panel({ color: 'purple', radius: 60, rimWidth: 9, lattice: true })),
    rising(phase, 18, 9),
  );

const grain =
  (color: `#${string}`, phase: number): Draw =>
  (ctx, w, h) => {
    const r = (w / 2) * (0.55 + 0.45 * Math.abs(Math.cos(phase * Math.PI)));
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, [clear(color, 0.9), [0.5, clear(color, 0.3)], clear(color, 0)]);
    ctx.fill(circle(w / 2, h / 2, w / 2));
    // The glow above is filled first because it uses the unshifted coordinates. A star of four
    // points looks the same after a quarter turn, and its size is equal at phases 0 and 1, so the
    // twinkling closes without a jerk.
    ctx.translate(w / 2, h / 2);
    ctx.rotate((phase * Math.PI) / 2);
    filled(ctx, star(0, 0, 4, r, r * 0.16), '#ffffff');
  };

/** On the reels and above them. */
export const scatterFrames: Frames = {
  scatterRun0001: frame(size, size, scatter),
  ...series('collectGrain', 6, 44, 44, (phase) => grain('#ffc62e', phase)),
};

/**
 * Kept apart from the scatter itself because these soft pictures are packed at half resolution.
 */
export const scatterLightFrames: Frames = {
  ...numbered('fireScatterRun', 6, fireSize, fireSize, burning),
  ...numbered('winFreeRun', 14, 146, 480, pillar),
  ...numbered('plusFreeRun', 16, 170, 170, plus),
  ...numbered('numberScatterRun', 12, 420, 230, counter),
};

const dragon = lifted(dragonFace('gold'), 12, 6);

/** The announcement of free spins and of what they have won. */
export const freeSpinFrames: Frames = {
  BackgroundFreeSprin: frame(
    980,
    600,
    placed(90, 110, 800, 400, panel({ color: '#2436c8', radius: 70, rimWidth: 13, lattice: true })),
    placed(190, 190, 600, 220, glow('sky', 0.75)),
    placed(60, 400, 300, 150, coinPile(3)),
    placed(620, 400, 300, 150, coinPile(8)),
    placed(210, 408, 560, 76, plate('night')),
    placed(100, 82, 780, 178, ribbon('red')),
    placed(0, 200, 210, 210, dragon),
    placed(770, 200, 210, 210, mirrored(dragon)),
  ),
};
