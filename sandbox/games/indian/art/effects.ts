/*
 * Draws the moving effects of the slot as numbered series of frames, along with the single
 * particle pictures. Most painters take a phase that grows from 0 towards 1 and work out size,
 * position and opacity from it, so no frame depends on the one before.
 */
import { frame, large, numbered, series } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { layers, placed, silhouette, stretched, turned, within } from '../../../art/kit/combine.ts';
import { flame, glow, halo, rays } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { feather, tepee } from '../../../art/kit/prairie.ts';
import { board } from './panels.ts';

const DOOR = { w: 338, h: 440, frames: 10 };
const FLAMES = 20;

const door =
  (shut: number): Draw =>
  (ctx, w, h) => {
    // The door slides in from the left. The first of ten frames has `shut` at 0.1 and is moved by
    // about 0.84 of the width, the last has 1 and stands in place.
    ctx.translate(-w * (1 - shut) ** 1.6, 0);
    layers(board(undefined, 24), within(0.1, 0.2, 0.8, 0.6, tepee))(ctx, w, h);
  };

/**
 * Twenty flames stand 18 degrees apart. Each is 0.37 of a cycle ahead of its neighbour, and the
 * remainder keeps its phase below 1.
 */
const fireRing = (phase: number): Draw =>
  layers(
    glow('orange', 0.7),
    ...Array.from({ length: FLAMES }, (_, index) =>
      turned((index / FLAMES) * 2 * Math.PI, placed(330, 8, 180, 230, flame((phase + index * 0.37) % 1))),
    ),
  );

export const effectFrames: Frames = large(0.55, {
  ...numbered('fireloop', 6, 840, 840, fireRing),
  ...numbered('doorEffect', DOOR.frames, DOOR.w, DOOR.h, (_, index) => door((index + 1) / DOOR.frames)),
});

function plus(phase: number): Draw {
  // Grows from about 0.56 to full size at phase 0.4 and then shrinks to almost nothing. Without
  // the limit of 1 the sine would turn negative after phase 0.9, and its root would be NaN.
  const size = Math.sin(Math.min(1, phase + 0.1) * Math.PI) ** 0.5;
  return layers(
    stretched(0.4 + phase * 0.6, 0.4 + phase * 0.6, halo('yellow', 0.14 * (1 - phase) + 0.02)),
    stretched(size, size, glow('orange', 0.9), within(0.2, 0.2, 0.6, 0.6, glyph('plus', GOLD, '#7a1402'))),
  );
}

const counter = (phase: number): Draw =>
  layers(
    stretched(0.6 + phase * 0.4, 0.6 + phase * 0.4, rays('yellow', 22, 1 - phase)),
    placed(40, 14, 320, 176, board('#0b5a56', 10)),
  );

export const plusFreeFrames: Frames = {
  ...numbered('plusFreeRun', 14, 150, 150, plus),
  ...numbered('numberScatterRun', 6, 400, 230, counter),
};

/** Small feathers tumble where other slots have petals. */
const tumbling =
  (phase: number): Draw =>
  (ctx, w, h) =>
    stretched(0.35 + 0.65 * Math.abs(Math.cos(phase * Math.PI)), 1, () => feather(ctx, w / 2, h, h, 0))(ctx, w, h);

export const particleFrames: Frames = {
  Particle: frame(48, 48, glow('white')),
  Fire: frame(64, 64, silhouette('#ffffff', turned(Math.PI / 2, flame(0.3)))),
  ...series('sakuraEffect', 25, 11, 24, tumbling),
};
