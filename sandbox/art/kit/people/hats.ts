/*
 * Makes headwear for the face's grid as lists of painters, which run in order so that later parts
 * cover earlier ones. Small helpers build the recurring parts: gems, bands, brims, spikes,
 * feathers and a dome that is cut off along the forehead. Each hat is a function of the clothes'
 * colour, and headwear picks one, builds its parts and returns a single painter for them.
 */
import type { Ctx } from '../../frames.ts';
import { dark } from '../color.ts';
import { clipped, filled, linear, lined, moved } from '../paint.ts';
import { Path2D, rect } from '../shapes.ts';
import { clay, CLOTH, GLASS, GOLD, METAL, STEEL } from './clay.ts';
import { ball, knots, sides, strand } from './solids.ts';
import type { Solid } from './solids.ts';

type Paint = (ctx: Ctx) => void;

const gem = (x: number, y: number, r: number, color: string): Paint =>
  clay(GLASS, [ball([x, y, 0], [r, r * 1.2, r])], color);

/**
 * The lower edge is at y = 104 at the sides and curves up to y = 85 in the middle, which keeps the
 * brows free.
 */
const ABOVE_FOREHEAD = new Path2D('M-80 -120H320V104Q120 66 -80 104z');

/** What would reach into the face is cut off along the forehead. */
const dome =
  (paint: Paint): Paint =>
  (ctx) =>
    clipped(ctx, ABOVE_FOREHEAD, () => paint(ctx));

/** A band around the head, from ear to ear. */
const band = (color: string, thick: number, matter = CLOTH): Paint =>
  clay(
    matter,
    [
      strand(
        knots('58 104 0 .8, 82 89 32 1, 120 84 44 1, 158 89 32 1, 182 104 0 .8').map(([x, y, z, r]) => [
          x,
          y,
          z,
          r * thick,
        ]),
        { flat: 0.5 },
      ),
    ],
    color,
  );

/**
 * The curve lists x, y, depth and radius for each knot; a greater depth in the middle bows the
 * brim towards the viewer.
 */
const brim = (color: string, curve: string): Paint => clay(CLOTH, [strand(curve, { flat: 0.5 })], color);

/** Pointed plates that stand on a band, by their tips. */
const spikes = (tips: string, foot: number, thick: number): Paint =>
  clay(
    METAL,
    knots(tips).map(([x, y]): Solid =>
      strand(
        [
          [120 + (x - 120) * 0.82, foot, 30, thick],
          [120 + (x - 120) * 0.92, (foot + y) / 2, 26, thick * 0.7],
          [x, y, 20, 1.5],
        ],
        { flat: 0.35, melt: 3 },
      ),
    ),
    GOLD,
  );

/**
 * Stands upright above (0, 0), the point that feather turns it around, so the feet of all feathers
 * lie on a circle of radius 56.
 */
const VANE = strand('0 -56 0 5, 0 -82 4 10, 0 -106 4 10, 0 -122 0 2', { flat: 0.4 });

/** A feather of a bonnet that spreads round the head. */
const feather =
  (angle: number, tone: string): Paint =>
  (ctx) => {
    moved(ctx, [120, 132, angle], () =>
      clay(CLOTH, [VANE], (own) => {
        // The gradient follows the feather from foot to tip; the dark end begins at 0.74, near y =
        // -106.
        own.fillStyle = linear(own, 0, -56, 0, -124, [
          dark(tone, 0.25),
          tone,
          [0.66, tone],
          [0.74, '#4a2418'],
          '#2c1410',
        ]);
        own.fillRect(-20, -130, 40, 90);
        own.strokeStyle = 'rgba(60,25,10,0.3)';
        own.lineWidth = 1.2;
        for (let y = -50; y > -124; y -= 5) own.stroke(new Path2D(`M-13 ${y - 8}L0 ${y}L13 ${y - 8}`));
        lined(own, 'M0 -50V-112', 'rgba(255,246,224,0.9)', 1.8);
      })(ctx),
    );
  };

/** Layers from the back to the front, in the colour of the clothes. */
const HATS = {
  // Takes no colour, as its gold and gems are fixed. The band follows the spikes so that it is
  // painted over their feet.
  crown: () => [
    spikes('62 38, 90 26, 120 14, 150 26, 178 38', 78, 14),
    band(GOLD, 10, METAL),
    gem(120, 80, 7, '#e0203a'),
    gem(88, 84, 5, '#2a7af0'),
    gem(152, 84, 5, '#2a7af0'),
  ],
  tiara: () => [
    spikes('84 50, 102 40, 120 24, 138 40, 156 50', 78, 8),
    band(GOLD, 5, METAL),
    gem(120, 66, 6, '#3ac8ff'),
  ],
  // The brim stays outside the dome, because its ends reach down to y = 106 and would be cut off
  // with the rest.
  cap: (color: string) => [
    dome(
      clay(CLOTH, [ball([120, 92, 0], [70, 62, 64])], (ctx, w, h) => {
        filled(ctx, rect(0, 0, 2 * w, 2 * h), color);
        lined(ctx, 'M120 30V100M120 30Q80 50 74 100M120 30Q160 50 166 100', dark(color, 0.4), 1.6);
      }),
    ),
    brim(dark(color, 0.15), '52 97 10 6, 88 91 40 12, 130 92 48 14, 176 96 36 12, 204 106 20 5'),
  ],
  // Two balls side by side leave the dent in the crown, and the third joins them below.
  cowboy: () => [
    dome(
      clay(
        CLOTH,
        [ball([96, 66, 0], [40, 50, 50]), ball([144, 66, 0], [40, 50, 50], 16), ball([120, 84, 0], [66, 50, 56], 16)],
        '#b06a30',
      ),
    ),
    band('#5a1f18', 10),
    brim('#c07a3a', '6 66 -20 5, 44 90 20 12, 120 94 50 13, 196 90 20 12, 234 66 -20 5'),
  ],
  // The outline gives the straight sides, and the large ball inside it just the shading.
  conical: () => [
    (ctx: Ctx) =>
      clipped(ctx, new Path2D('M120 8L246 104Q120 130 -6 104z'), () =>
        clay(CLOTH, [ball([120, 130, -60], [150, 126, 110])], (own) => {
          filled(own, rect(-60, 0, 400, 260), '#ecc98a');
          own.strokeStyle = 'rgba(120,70,20,0.5)';
          own.lineWidth = 1.4;
          for (let i = 1; i < 9; i++) {
            const y = 8 + i * 12;
            // Ring i reaches 16 * i to each side. The last one, i = 8, spans 128 at y = 104,
            // slightly more than the outline's 126, so the clip trims its ends.
            own.stroke(new Path2D(`M${120 - i * 16} ${y}Q120 ${y + i * 4} ${120 + i * 16} ${y}`));
          }
        })(ctx),
      ),
  ],
  // The ball is far taller than the outline, so its shading hardly bends from top to bottom. The
  // clothes' colour shows just in the ribbon.
  topHat: (color: string) => [
    (ctx: Ctx) =>
      clipped(ctx, new Path2D('M66 22Q120 8 174 22L166 88Q120 80 74 88z'), () =>
        clay(CLOTH, [ball([120, 40, -10], [62, 160, 60])], (own) => {
          filled(own, rect(0, -130, 240, 360), '#2e2a3c');
          filled(own, 'M40 66Q120 74 200 66V100H40z', color);
        })(ctx),
      ),
    brim('#2e2a3c', '38 82 -10 6, 70 92 24 9, 120 94 46 10, 170 92 24 9, 202 82 -10 6'),
  ],
  // Goes from the outermost pair to the middle, so that each feather overlaps its outer neighbour.
  // Odd numbers take the clothes' colour on both sides, since -1 % 2 is -1 and counts as true. The
  // gems sink from y = 83 in the middle to about 95 at the ends, along the curve of the band.
  feathers: (color: string) => [
    ...[-6, 6, -5, 5, -4, 4, -3, 3, -2, 2, -1, 1, 0].map((i) => feather(i * 0.235, i % 2 ? color : '#fff4e2')),
    band(color, 9),
    ...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
      gem(120 + i * 16, 83 + Math.abs(i) ** 1.7 * 1.9, 3.6, i % 2 ? '#22a0a8' : '#fff2d8'),
    ),
  ],
  official: (color: string) => [
    clay(
      METAL,
      sides('70 62 0 8, 36 50 0 13, 12 58 0 7').map((wing) => strand(wing, { flat: 0.4 })),
      GOLD,
    ),
    dome(clay(CLOTH, [ball([120, 90, 0], [68, 56, 60]), ball([120, 46, -6], [42, 34, 40], 8)], dark(color, 0.1))),
    band(GOLD, 9, METAL),
    clay(METAL, [ball([120, 56, 10], [17, 20, 8])], GOLD),
    gem(120, 56, 9, '#1fb86a'),
  ],
  // The plume comes first and so lies behind the steel. The cheek guards stay out of the dome, as
  // they hang down to y = 176.
  helmet: (color: string) => [
    clay(CLOTH, [strand('120 32 0 10, 148 22 0 15, 184 36 0 14, 206 82 0 5', { flat: 0.6 })], color),
    dome(clay(METAL, [ball([120, 94, 0], [68, 64, 62]), strand('120 34 54 6, 120 60 62 6, 120 100 62 6')], STEEL)),
    clay(
      METAL,
      sides('58 104 0 9, 56 140 4 14, 70 176 12 7').map((guard) => strand(guard, { flat: 0.4 })),
      STEEL,
    ),
    band(GOLD, 7, METAL),
    clay(METAL, [strand('120 76 54 7, 120 112 60 5, 120 134 60 3', { flat: 0.6 })], GOLD),
  ],
  // Here brim makes the loose end of the cloth, whose start the band then covers.
  headband: (color: string) => [
    brim(color, '178 104 0 6, 206 124 0 8, 214 164 0 4'),
    band(color, 9),
    clay(METAL, [ball([120, 84, 0], [12, 11, 6])], GOLD),
  ],
} satisfies Record<string, (color: string) => Paint[]>;
export type Hat = keyof typeof HATS;

export function headwear(hat: Hat, color: string): Paint {
  // Hats that ignore the colour are called with it all the same, which does no harm.
  const parts = HATS[hat](color);
  return (ctx) => {
    for (const paint of parts) paint(ctx);
  };
}
