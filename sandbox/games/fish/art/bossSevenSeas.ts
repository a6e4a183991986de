/*
 * Builds one atlas page for each of the bosses 103, 104 and 105, with the effects that belong to
 * them. Figures pass through a stage into the helpers for actions and deaths, while effects paint
 * straight into their frames. Where there are more names than pictures, a helper lets several
 * names share one, so the number of names can change without new art.
 */
import { frame, large, pictures, repeated, series } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import type { Color } from '../../../art/kit/color.ts';
import { glow, halo, rays, sparkle } from '../../../art/kit/effects.ts';
import { words } from '../../../words.ts';
import { acts, falls, held } from './bossFrames.ts';
import type { Stage } from './bossFrames.ts';
import { bolt, sparks } from './kit/bolt.ts';
import { cerberus } from './kit/cerberus.ts';
import { corona } from './kit/corona.ts';
import { mermaid } from './kit/mermaid.ts';
import { note, rainbow, softLight, trebleClef } from './kit/music.ts';
import { poseidon } from './kit/poseidon.ts';
import { iceOrb } from './kit/water.ts';

/**
 * Without x and y the figure's middle is that of the frame, (290, 380).
 */
const GOD: Stage = { w: 580, h: 760 };
const SINGER: Stage = { w: 440, h: 430, x: 222, y: 212 };
/**
 * The middle lies 27 pixels below that of the frame, which leaves more room above the figure.
 */
const DOG: Stage = { w: 580, h: 470, x: 292, y: 262 };

/**
 * Lets a drawing made to lie stand on its left end: for a frame of 60 by 120 it is given 120 by
 * 60, turned by a quarter about the middle.
 */
const upright =
  (draw: Draw): Draw =>
  (ctx, w, h) => {
    ctx.translate(w / 2, h / 2);
    ctx.rotate(Math.PI / 2);
    ctx.translate(-h / 2, -w / 2);
    draw(ctx, h, w);
  };

const TONES = words('#ff4a6a #ff9a2a #ffd82a #5ad84a #2ad0c8 #3a9aff #8a5aff #ff5ad0');

/** Every kind of fish that can become a note has a name of its own, but there are only eight colours. */
function notes(): Frames {
  // Here `kind` is the place of the tone, 0 to 7, and not the number in a frame's name.
  const shown = TONES.map((tone, kind) => pictures(4, 64, 84, (phase) => note(tone, kind % 3, phase)));
  // The remainder by eight picks the tone: 8 and 16 get the first, 1 and 17 the second. The number
  // 9 gets no frames.
  const kinds = Array.from({ length: 20 }, (_, i) => i + 1).filter((kind) => kind !== 9);
  return Object.assign(
    {},
    ...kinds.map((kind) => repeated(`Note${kind}Play`, 4, shown[kind % TONES.length]!)),
  ) as Frames;
}

/**
 * The place makes the name: pink is Item2Efect, orange Item7Efect. Another order would give the
 * names other colours.
 */
const LIGHTS: readonly Color[] = ['pink', 'sky', 'purple', 'yellow', 'teal', 'orange'];

/** The three rulers of the seven seas. */
export const bossSevenSeas: AtlasTable = {
  AtlasBossSevenSeaFish103: large(0.7, {
    ...acts('fish103Swim', 28, 12, GOD, (ctx, phase) => poseidon(ctx, { phase })),
    ...acts('fish103Attack', 15, 5, GOD, (ctx, phase) => poseidon(ctx, { phase, attacks: true, mood: 'shout' })),
    ...falls('fish103Die', GOD, (ctx, phase) => poseidon(ctx, { phase: 0.1, mood: phase > 0.4 ? 'sleep' : 'shout' })),
    ...held(
      'Fish103Base',
      20,
      pictures(5, 500, 150, (phase) => (ctx, w, h) => {
        // The glow comes first, so that the squeeze and the falling alpha below don't touch it.
        glow('sky', 0.8)(ctx, w, h);
        ctx.translate(w / 2, h / 2);
        // Squeezes a square of 500 by 500 to the frame's height of 150 about the middle, so that
        // the round ring lies flat.
        ctx.scale(1, h / w);
        ctx.translate(-w / 2, -w / 2);
        // The ring widens while its alpha sinks from 1 towards 0.3: at phase 0.5 it is 387.5
        // pixels wide with alpha 0.65, and 56.25 pixels on either side keep it centred.
        const size = w * (0.55 + phase * 0.45);
        ctx.globalAlpha = 1 - phase * 0.7;
        ctx.translate((w - size) / 2, (w - size) / 2);
        halo('sky', 0.07)(ctx, size, size);
      }),
    ),
    ...series('Fish103Light', 2, 500, 500, (phase) => corona(rays(phase ? 'sky' : 'blue', phase ? 20 : 16, 0.8))),
    ...series('ThunderBoss', 5, 60, 120, (_, index) => upright(bolt(index + 11, '#8ad8ff'))),
    ...held('EffectIceBeam', 36, pictures(9, 160, 160, iceOrb)),
    ThunderStunFish: frame(128, 128, sparks(0.3, '#ffe05a', 7)),
  }),
  AtlasBossSevenSeaFish104: large(0.8, {
    ...acts('fish104Swim', 26, 12, SINGER, (ctx, phase) => mermaid(ctx, { phase })),
    ...falls('fish104Die', SINGER, (ctx, phase) => mermaid(ctx, { phase: 0.1, mood: phase > 0.4 ? 'sleep' : 'shout' })),
    ...notes(),
    ...series('Treble', 4, 150, 300, (phase) => trebleClef(phase)),
    ...series('BGRainbow', 2, 900, 300, (phase) => rainbow(phase)),
    ...Object.fromEntries(LIGHTS.map((tone, i) => [`Item${i + 2}Efect`, frame(600, 300, softLight(tone, i))])),
    ...series('LightEffectMermaid', 1, 96, 96, () => sparkle('white')),
  }),
  AtlasBossSevenSeaFish105: large(0.7, {
    ...acts('fish105Swim', 10, 10, DOG, (ctx, phase) => cerberus(ctx, { phase })),
    ...acts('fish105AttackOne', 12, 4, DOG, (ctx, phase) => cerberus(ctx, { phase: 0.2 + phase * 0.1, roar: phase })),
    ...acts('fish105AttackTwo', 12, 3, DOG, (ctx, phase) =>
      cerberus(ctx, { phase: 0.3 + phase * 0.08, roar: 1 - (phase % 0.5) * 0.5 }),
    ),
    ...falls('fish105Die', DOG, (ctx, phase) => cerberus(ctx, { phase: 0.1, roar: 1 - phase })),
    // A hundred of them make one explosion.
    ...held(
      'fireExplode',
      3,
      pictures(3, 30, 30, (phase) => burst(0.2 + phase * 0.4, 'fire', 5)),
    ),
  }),
};
