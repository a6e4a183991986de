/*
 * Builds the atlas pages for the bosses 32 to 50. The large ones are figures around (0, 0) that go
 * through a stage into the helpers for actions and deaths; the small ones paint straight into
 * their frames. Each page is one record made by spreading, so a name that comes twice on a page
 * keeps its later picture.
 */
import { frame, large, pictures, series } from '../../../art/frames.ts';
import type { AtlasTable, Ctx, Draw, Frames } from '../../../art/frames.ts';
import { layers, placed, turned } from '../../../art/kit/combine.ts';
import { rays } from '../../../art/kit/effects.ts';
import { fish } from '../../../art/kit/species.ts';
import type { SpeciesName } from '../../../art/kit/species.ts';
import { acts, held, vanishes } from './bossFrames.ts';
import type { Figure, Stage } from './bossFrames.ts';
import { corona } from './kit/corona.ts';
import { dancer } from './kit/dancer.ts';
import { gift } from './kit/gifts.ts';
import { beam } from './kit/gunShots.ts';
import { rewards } from './kit/rewards.ts';
import { lightRing, rayRing } from './kit/seats.ts';

/** A ring of light that turns under a boss. */
const base = (color: string, inner: string): Draw =>
  layers(rayRing(color, 24), lightRing(color), placed(70, 70, 260, 260, turned(0.2, rayRing(inner, 16))));

const KING: Stage = { w: 370, h: 310 };
/**
 * A species paints from the upper left corner of its box, while a figure has to lie around (0, 0);
 * so the box is moved back by half its size.
 */
const swimmer =
  (species: SpeciesName, w: number, h: number): Figure =>
  (ctx: Ctx, phase: number) => {
    ctx.translate(-w / 2, -h / 2);
    fish(species, phase)(ctx, w, h);
  };

/**
 * In death the same figure gets the share of dying as its phase, so it swims on from 0 to 0.9
 * while it whirls away.
 */
const kraken = swimmer('kraken', 360, 290);
const dragonTurtle = swimmer('dragonTurtle', 360, 280);
const DANCER: Stage = { w: 400, h: 430, x: 200, y: 220 };

/** Small bosses that swim like fish; each pays more than its look-alikes. */
const SMALL: readonly SpeciesName[] = [
  'goldShark',
  'toad',
  'goldTurtle',
  'king',
  'orca',
  'clam',
  'kraken',
  'dragonTurtle',
  'eel',
  'narwhal',
  'lantern',
  'ray',
  'lobster',
  'sail',
  'koi',
];

/**
 * The place in the list makes the number: goldShark is fish36, koi is fish50, and a species put in
 * between would rename all after it. Six pictures fill the eight names as 0, 0, 1, 2, 3, 3, 4, 5.
 */
const small: Frames = Object.assign(
  {},
  ...SMALL.map((species, i) =>
    held(
      `fish${36 + i}Swim`,
      8,
      pictures(6, 220, 160, (phase) => fish(species, phase)),
    ),
  ),
) as Frames;

/** The bosses that are fish, and the presents among them. Only the kraken has death frames. */
export const bossFish: AtlasTable = {
  AtlasBoss32: large(0.8, {
    ...acts('fish32Swim', 10, 10, KING, kraken),
    ...vanishes('fish32Die', 12, KING, kraken),
    fish32Base1: frame(400, 400, base('#b84aff', '#ff9ae0')),
  }),
  AtlasBoss33: large(0.8, {
    ...acts('fish33Swim', 8, 8, DANCER, (ctx, phase) => dancer(ctx, { phase, swing: 0.3 })),
    ...acts('fish33Dance', 14, 14, DANCER, (ctx, phase) => dancer(ctx, { phase, swing: 1 })),
    fish33Base1: frame(400, 400, base('#ffb02a', '#ff5a8a')),
    ...held(
      'fish33EffectLight',
      12,
      pictures(3, 500, 500, (phase) => corona(turned(phase * (Math.PI / 9), rays('yellow', 18, 0.9)))),
    ),
    // The light shoots from the lower right corner.
    ...series('fish33EffectLaze', 4, 400, 120, (phase) => (ctx, w, h) => {
      ctx.translate(w, h);
      // The beam's box is narrow and tall; this lays it to the left and slightly upwards. At 400
      // by 120 the angle is -90 + 7.2 degrees, so the far end, 384 pixels from the corner, lies
      // near (19, 72).
      ctx.rotate(-Math.PI / 2 + Math.atan2(h * 0.42, w));
      ctx.translate(-h * 0.3, -w * 0.96);
      beam(0.25 + phase * 0.5, 'magic', 0.98)(ctx, h * 0.6, w * 0.98);
    }),
  }),
  AtlasBoss34: large(0.8, {
    ...acts('fish34Swim', 10, 10, KING, dragonTurtle),
    fish34Base1: frame(400, 400, base('#2ad8b0', '#ffe05a')),
  }),
  AtlasBossMini: large(0.85, {
    ...series('fish35Swim', 8, 136, 154, (phase) => gift(phase)),
    ...series('fish35Die', 10, 136, 154, (phase) => gift(0, Math.min(1, phase * 1.3))),
    ...small,
    ...rewards,
  }),
};
