/*
 * Collects the effects of the water on one atlas page: waves, ice, lights and explosions painted
 * here or by shared painters, then three ready sets of frames. The sets are spread last, so a
 * frame of theirs would replace an earlier one of the same name.
 */
import { frame, large, numbered, series } from '../../../art/frames.ts';
import type { AtlasTable, Draw } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import { clear } from '../../../art/kit/color.ts';
import { glow, sparkle, sweep } from '../../../art/kit/effects.ts';
import { chance } from '../../../art/kit/noise.ts';
import { filled, linear } from '../../../art/kit/paint.ts';
import { roomExtras } from '../../../art/kit/seaSparks.ts';
import { circle, Path2D } from '../../../art/kit/shapes.ts';
import { catchFrames } from './catchFrames.ts';
import { bossIcons } from './kit/bossIcons.ts';
import { iceBlock } from './kit/water.ts';

const TURN = Math.PI * 2;

/** The front of a wave that runs to the left: foam, and behind it water that gets clear. The new floor begins at x = 20. */
const waveFront =
  (phase: number): Draw =>
  (ctx, w, h) => {
    // Three and seven whole waves fit the height and drift in opposite directions. Together they
    // move the edge by at most 10 pixels, so the front sheet, with reach 10, begins between x = 0
    // and 20.
    const edge = (y: number, reach: number, shift: number): number =>
      reach +
      Math.sin((y / h) * TURN * 3 + phase * TURN + shift) * 6 +
      Math.sin((y / h) * TURN * 7 - phase * TURN + shift * 2) * 4;
    const sheet = (reach: number, shift: number): Path2D => {
      const shape = new Path2D();
      shape.moveTo(w, 0);
      // The step has to divide the height, as 8 does 720, or the outline would miss the lower
      // corner.
      for (let y = 0; y <= h; y += 8) shape.lineTo(edge(y, reach, shift), y);
      shape.lineTo(w, h);
      return shape;
    };
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
      clear('#eafcff', 0.95),
      [0.3, clear('#7fdcff', 0.6)],
      clear('#3aa0e0', 0),
    ]);
    ctx.fill(sheet(10, 0));
    ctx.fillStyle = linear(ctx, 40, 0, w, 0, [
      clear('#ffffff', 0.8),
      [0.25, clear('#bff0ff', 0.35)],
      clear('#ffffff', 0),
    ]);
    ctx.fill(sheet(44, 2));
    // The fixed seed gives each picture the same bubbles, so only the phase moves them. Each takes
    // four numbers in a fixed order; one more call would change all that follow.
    const random = chance(5);
    for (let i = 0; i < 150; i++) {
      // Even bubbles sink, odd ones rise. Adding h keeps the remainder positive: 0.2 at phase 0.5
      // gives -216 for an odd one, which becomes 504 of 720.
      const y = ((random() + phase * (i % 2 ? 1 : -1)) * h + h) % h;
      const r = 2 + random() ** 2 * 13;
      // The reach includes the radius, so even a large bubble juts out at most 2 pixels before the
      // front sheet.
      filled(ctx, circle(edge(y, r + 8 + random() ** 2 * 100, 0), y, r), clear('#ffffff', 0.35 + random() * 0.5));
    }
  };

/** What happens in the water. */
export const fishEffects: AtlasTable = {
  AtlasEffectsInGame: large(
    0.8,
    {
      ...numbered('Wave', 5, 300, 720, waveFront),
      Freeze: frame(160, 160, iceBlock),
      LightDot: frame(32, 32, glow('white')),
      Light: frame(80, 110, sweep(0.9)),
      ...series('EffectBoom', 12, 200, 200, (phase) => burst(phase, 'fire', 3)),
      soniclight: frame(40, 40, glow('sky'), sparkle('white')),
      ...catchFrames,
      ...bossIcons,
      ...roomExtras,
    },
    false,
  ),
};
