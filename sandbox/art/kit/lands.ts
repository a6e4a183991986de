/*
 * Paints a landscape from back to front: sky, stars for some lands, sun and beams, clouds, four
 * ranges of hills, the ground and a vignette. A land is only a palette, apart from a few names
 * that also get stars or jagged hills. Places are shares of the width and height, so one painter
 * serves any canvas size.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light, mix } from './color.ts';
import { chance } from './noise.ts';
import { filled, linear } from './paint.ts';
import { beams, lightAt, stars, vignette, wash } from './scenery.ts';
import { oval, Path2D } from './shapes.ts';

/**
 * The sky runs from top to horizon, and its last colour also tints the clouds and the far hills.
 */
export const LANDS = {
  jungle: { sky: ['#0d5c4a', '#3fb77a', '#d9f28a'], hills: '#0f5b33', ground: '#3b7a24', sun: '#fff6b0' },
  desert: { sky: ['#3a1b6b', '#e8643c', '#ffd27a'], hills: '#a8502a', ground: '#d99a4e', sun: '#fff1c0' },
  candy: { sky: ['#7a5cff', '#ff8ad4', '#ffe3f3'], hills: '#ff9ad0', ground: '#7ee0c2', sun: '#ffffff' },
  snow: { sky: ['#14245e', '#4a8fd6', '#dff4ff'], hills: '#8fb8e6', ground: '#eef8ff', sun: '#ffffff' },
  volcano: { sky: ['#1a0410', '#7a1212', '#ff7a2a'], hills: '#2b0a14', ground: '#3b1012', sun: '#ffd27a' },
  dusk: { sky: ['#0b0a3a', '#5a2a9e', '#ff9a7a'], hills: '#2a145e', ground: '#1c0d44', sun: '#ffe2a8' },
  meadow: { sky: ['#2a8fe6', '#8fd4ff', '#f2fbff'], hills: '#4fb04a', ground: '#7ccf3f', sun: '#fffbe0' },
} as const;
export type LandName = keyof typeof LANDS;

function cloud(ctx: Ctx, x: number, y: number, size: number, color: string, random: () => number): void {
  const shape = new Path2D();
  for (let k = 0; k < 7; k++) {
    // The sine makes the puffs small at the ends and large in the middle: 0.6 of size for the
    // first and last, 1.1 to 1.6 for the fourth.
    const r = size * (0.6 + Math.sin((k / 6) * Math.PI) * (0.5 + random() * 0.5));
    shape.addPath(oval(x + (k - 3) * size * 0.95, y - r * 0.4, r * 1.15, r));
  }
  // All puffs are filled as one path, so their overlaps do not show through the half-clear colour.
  filled(ctx, shape, linear(ctx, 0, y - size * 1.8, 0, y + size, [clear(color, 0.75), clear(color, 0.06)]));
}

/** Hills under a sky, for the backgrounds of slots. */
export function land(name: LandName, seed = 3): Draw {
  return (ctx, w, h) => {
    const { sky, hills, ground, sun } = LANDS[name];
    // Made inside the painter, so that each painting starts again from the seed. Clouds and hills
    // draw from the same sequence, and one more call among the clouds would shift every hill.
    const random = chance(seed);
    wash(ctx, w, h, [sky[0], [0.4, sky[1]], [0.7, sky[2]], sky[2]]);
    if (name === 'dusk' || name === 'volcano' || name === 'snow') stars(ctx, w, h * 0.45, 90, seed);
    lightAt(ctx, w / 2, h * 0.55, w * 0.45, h * 0.5, sun, 0.85);
    beams(ctx, w / 2, h * 0.56, h * 1.1, sun, 0.12, 24, Math.PI / 12);
    for (let i = 0; i < 7; i++) {
      // Each cloud stays within its own seventh of the width; the first lies between about 0.02
      // and 0.12 of it.
      const [x, y, size] = [
        (w * (i + 0.15 + random() * 0.7)) / 7,
        h * (0.05 + random() * 0.36),
        h * (0.018 + random() * 0.032),
      ];
      cloud(ctx, x, y, size, mix(sky[2], '#ffffff', 0.5), random);
    }
    for (let layer = 0; layer < 4; layer++) {
      // From the farthest range to the nearest, share goes from 0 to 1: the sky tint drops from
      // 0.55 to 0.05, the base sinks from 0.62 to 0.75 of the height, and the waves shrink from
      // 0.17 to 0.08.
      const share = layer / 3;
      const color = mix(mix(hills, sky[2], 0.55 - share * 0.5), '#000000', share * 0.12);
      const base = h * (0.62 + share * 0.13);
      ctx.fillStyle = linear(ctx, 0, base - h * 0.18, 0, base + h * 0.12, [light(color, 0.16), dark(color, 0.28)]);
      ctx.beginPath();
      ctx.moveTo(0, h);
      const offset = random() * 9;
      for (let i = 0; i <= 60; i++) {
        const x = i / 60;
        // Both forms stay between 0 and 1. The first is a zigzag with sharp peaks, the second a
        // rolling sine.
        const wave =
          name === 'volcano' || name === 'snow'
            ? Math.abs(((x * (3 + layer) + offset) % 1) - 0.5) * 2
            : 0.5 + 0.5 * Math.sin(x * (7 + layer * 3) + offset);
        ctx.lineTo(x * w, base - h * wave * (0.17 - share * 0.09));
      }
      ctx.lineTo(w, h);
      ctx.fill();
    }
    ctx.fillStyle = linear(ctx, 0, h * 0.8, 0, h, [light(ground, 0.25), dark(ground, 0.45)]);
    ctx.fill(new Path2D(`M0 ${h * 0.84}Q${w / 2} ${h * 0.77} ${w} ${h * 0.84}V${h}H0z`));
    vignette(ctx, w, h, 0.42);
  };
}
