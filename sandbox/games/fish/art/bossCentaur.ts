/*
 * Paints the frames of boss 102 for swimming, attack and death, and a flash of lightning beside
 * them. All its poses go through one stage, so the figure keeps its place when the action changes.
 */
import { large, series } from '../../../art/frames.ts';
import type { AtlasTable } from '../../../art/frames.ts';
import { filled, linear } from '../../../art/kit/paint.ts';
import { rect, rounded } from '../../../art/kit/shapes.ts';
import { acts, falls } from './bossFrames.ts';
import type { Stage } from './bossFrames.ts';
import { bolt } from './kit/bolt.ts';
import { centaur } from './kit/centaur.ts';

const STAGE: Stage = { w: 540, h: 520, x: 272, y: 272 };

/** The thunder rider, and the lightning that he calls. */
export const bossCentaur: AtlasTable = {
  AtlasBossCentaur: large(0.7, {
    ...acts('fish102Swim', 10, 10, STAGE, (ctx, phase) => centaur(ctx, { phase })),
    ...acts('fish102Attack', 24, 6, STAGE, (ctx, phase) =>
      centaur(ctx, {
        phase,
        rear: Math.sin(Math.min(1, phase * 1.5) * (Math.PI / 2)),
        mood: phase > 0.5 ? 'shout' : 'angry',
      }),
    ),
    ...falls('fish102Die', STAGE, (ctx, phase) => centaur(ctx, { phase: 0.1, mood: phase > 0.4 ? 'sleep' : 'shout' })),
    ...series('thunderEffect', 5, 150, 400, (phase, index) => (ctx, w, h) => {
      // The bolt is painted lying down: after a quarter turn about the middle, the frame of 150 by
      // 400 offers a box 400 long and 150 high, whose left end is the top.
      ctx.translate(w / 2, h / 2);
      ctx.rotate(Math.PI / 2);
      ctx.translate(-h / 2, -w / 2);
      bolt(index + 3, '#7ac8ff', 1 - phase * 0.4)(ctx, h, w);
      // It comes out of the dark and ends in it.
      ctx.clip(rounded(0, 0, h, w, 0));
      // Keeps the bolt only where the next fill is opaque: fully from 100 to 320 of its 400
      // pixels, fading towards both ends.
      ctx.globalCompositeOperation = 'destination-in';
      filled(ctx, rect(0, 0, h, w), linear(ctx, 0, 0, h, 0, ['#fff0', [0.25, '#fff'], [0.8, '#fff'], '#fff0']));
    }),
  }),
};
