/*
 * Draws ornaments of the prairie from flat shapes with a dark edge, sharing one palette. Feathers
 * and bead bands are small building blocks: wings are fans of feathers, and the totem pole stacks
 * heads, wings and bands in parts of its box. Heads, tepee and dreamcatcher are also embossed,
 * where the ink lines are carved in as grooves. Within each drawing, later shapes hide the ends of
 * earlier ones.
 */
import type { Ctx, Draw } from '../frames.ts';
import { dark, light } from './color.ts';
import { layers, reused, within } from './combine.ts';
import { clipped, filled, linear, lined, moved } from './paint.ts';
import { embossed } from './relief.ts';
import { circle, oval, Path2D, polygon, rect, rounded } from './shapes.ts';

export const PRAIRIE = { turquoise: '#19c2b4', red: '#d8351f', ochre: '#f2b035', bone: '#fff1d6', ink: '#2a1206' };
const { turquoise, red, ochre, bone, ink } = PRAIRIE;

/** Fills a shape and gives it a dark edge. */
export function inked(ctx: Ctx, shape: Path2D | string, fill: Ctx['fillStyle'], edge = 1.5): void {
  // Fill first: the edge straddles the outline, and a later fill would cover its inner half.
  filled(ctx, shape, fill);
  lined(ctx, shape, ink, edge);
}

/** A feather from its quill at (x, y); with an angle of 0 it points up. */
export function feather(ctx: Ctx, x: number, y: number, length: number, angle: number, tip = red): void {
  // The feather is drawn 100 long and scaled, edges included: at a length of 36 an edge of 1.6
  // becomes about 0.6.
  moved(ctx, [x, y, angle, length / 100], () => {
    const vane = linear(ctx, 0, 0, 0, -100, [bone, [0.55, '#ffffff'], [0.6, tip], [0.82, tip], [0.86, ink]]);
    inked(ctx, 'M0 -6C-19 -30 -19 -72 0 -100C19 -72 19 -30 0 -6z', vane, 1.6);
    inked(ctx, 'M-1.5 0L0 -86L1.5 0z', '#c9a06a', 1);
  });
}

/** A woven band of diamonds. */
export const beadBand: Draw = (ctx, w, h) => {
  filled(ctx, rect(0, 0, w, h), ink);
  // Diamonds are about 1.5 times as wide as the band is high: 120 by 10 gives 8 of them, each 15
  // wide. At least one is kept, since a count of 0 would make `step` infinite.
  const count = Math.max(1, Math.round(w / h / 1.5));
  const step = w / count;
  for (let index = 0; index < count; index++) {
    const diamond = (size: number, color: string): void => {
      const [x, y, dx, dy] = [(index + 0.5) * step, h / 2, (step / 2) * size, h * 0.42 * size];
      filled(ctx, `M${x - dx} ${y}L${x} ${y - dy}L${x + dx} ${y}L${x} ${y + dy}z`, color);
    };
    diamond(1, index % 2 ? turquoise : red);
    diamond(0.45, index % 2 ? bone : ochre);
  }
};

/** One carved head of a totem pole, with a beak or with teeth. */
export const totemHead = (wood: string, paint: string, hasBeak: boolean, round = 14): Draw =>
  embossed({ round, shine: 0.25, carve: round / 4 }, (ctx) => {
    inked(
      ctx,
      rounded(10, 1, 80, 98, 12),
      linear(ctx, 10, 0, 90, 0, [dark(wood, 0.3), light(wood, 0.2), dark(wood, 0.3)]),
    );
    inked(ctx, 'M12 16Q30 6 50 22Q70 6 88 16V48Q68 56 50 44Q32 56 12 48z', paint);
    for (const x of [31, 69]) {
      inked(ctx, oval(x, 33, 13, 9), bone);
      inked(ctx, circle(x, 33, 6), ink);
      // Up and to the left in both eyes, not mirrored, which agrees with the light of the relief.
      filled(ctx, circle(x - 2, 31, 1.8), '#ffffff');
    }
    // A beak takes the place of nose, mouth and teeth.
    if (hasBeak) {
      inked(ctx, 'M30 56Q50 30 70 56Q62 80 50 94Q38 80 30 56z', ochre);
      inked(ctx, 'M35 64Q50 74 65 64Q50 69 35 64z', ink);
      return;
    }
    inked(ctx, 'M44 42H56L62 60H38z', dark(wood, 0.35));
    inked(ctx, rounded(20, 65, 60, 26, 12), red);
    // Teeth start at 27, 38.5, 50 and 61.5; the last ends at 73, as far from the mouth's edge as
    // the first.
    for (let x = 27; x < 70; x += 11.5) inked(ctx, rounded(x, 71, 11.5, 14, 2), bone, 1);
  });

const totemWings: Draw = (ctx, w, h) => {
  for (const side of [-1, 1]) {
    // Counts down so that the longest, steepest feather is painted last and lies on top. Lengths
    // depend on the width alone, so a flat box can cut off the tips.
    for (let index = 4; index >= 0; index--) {
      const angle = side * (0.85 + index * 0.22);
      feather(ctx, w / 2 + side * w * 0.12, h * 0.62, w * (0.44 - index * 0.03), angle, index % 2 ? red : turquoise);
    }
  }
};

/** A bird's head between spread wings. */
export const thunderbird: Draw = reused(
  totemWings,
  within(0.24, 0.22, 0.52, 0.7, totemHead('#a8531f', turquoise, true)),
);

/** Three heads on each other, in a box of 300 by 490. */
export const totemPole: Draw = layers(
  within(0.2, 0.66, 0.6, 0.34, totemHead('#8a441a', ochre, false, 36)),
  within(0.2, 0.35, 0.6, 0.34, totemHead('#a8531f', red, false, 36)),
  within(0, 0, 1, 0.44, totemWings),
  within(0.2, 0.04, 0.6, 0.34, totemHead('#b86028', turquoise, true, 36)),
  within(0.29, 0.355, 0.42, 0.032, beadBand),
  within(0.29, 0.665, 0.42, 0.032, beadBand),
);

export const tepee: Draw = embossed({ round: 16, carve: 2, shine: 0.2 }, (ctx) => {
  // The poles come first because the cover hides their lower ends; only the crossing above y = 20
  // stays visible.
  for (const pole of ['M41 2L44 1L60 40L56 40z', 'M59 2L56 1L40 40L44 40z', 'M49 0H51V40H49z'])
    inked(ctx, pole, '#7a3a16', 0.8);
  const cover = new Path2D('M46 20H54L92 92Q50 100 8 92z');
  inked(ctx, cover, linear(ctx, 8, 0, 92, 0, ['#fff1d6', '#f0cf98', '#b98548']));
  // The bands span the whole grid, and the clip trims them to the slanting sides.
  clipped(ctx, cover, () => {
    inked(ctx, rounded(0, 34, 100, 6, 0), turquoise, 0.8);
    inked(ctx, rounded(0, 80, 100, 8, 0), red, 0.8);
    // Seven teeth, 12 apart and 12 wide, so they touch. The cover's side is near x = 14 at their
    // base, which cuts the outer two in half.
    for (let x = 14; x < 90; x += 12) {
      const tooth = polygon([x - 6, 80], [x, 70], [x + 6, 80]);
      inked(ctx, tooth, turquoise, 0.8);
    }
  });
  inked(ctx, 'M50 56Q40 76 37 95Q50 97 63 95Q60 76 50 56z', '#3a1608');
});

export const dreamcatcher: Draw = embossed({ round: 5, carve: 4 }, (ctx) => {
  for (const [x, y, angle] of [
    [27, 56, 0.3],
    [73, 56, -0.3],
    [50, 64, 0],
  ] as const) {
    // Half a turn makes the feather hang down. The hoop, painted afterwards, covers the quills,
    // and only the middle feather, with angle 0, is turquoise.
    feather(ctx, x, y, 36, Math.PI + angle, angle ? red : turquoise);
  }
  inked(ctx, circle(50, 36, 33), '#c9772a');
  inked(ctx, circle(50, 36, 27), '#10303a');
  ctx.strokeStyle = bone;
  ctx.lineWidth = 0.9;
  // An oval looks the same after half a turn, so five steps of 36 degrees complete the web.
  for (let loop = 0; loop < 5; loop++) ctx.stroke(oval(50, 36, 26.5, 9, (loop * Math.PI) / 5));
  // No oval comes nearer to the centre than 9, so this stone of radius 7 fits into the opening.
  inked(ctx, circle(50, 36, 7), turquoise);
});
