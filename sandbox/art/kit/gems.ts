/*
 * Builds a drawing function for a cut stone from a named outline on a unit grid. The outline is
 * scaled to the box, and a smaller copy of it, the table, is laid inside; each side of the outline
 * and the matching side of the table bound one facet. Painting runs from the dark base with its
 * shadow over the facets to the table and its reflections, each layer covering part of the one
 * before.
 */
import type { Draw } from '../frames.ts';
import { clear, colorOf, dark, light, mix } from './color.ts';
import type { Color } from './color.ts';
import { clipped, filled, gleam, linear, lined, shadowed } from './paint.ts';
import { polygon } from './shapes.ts';
import type { Point } from './shapes.ts';

/**
 * Points run clockwise on screen from the top; a `turn` of 0.5 shifts them by half a step, which
 * gives the octagon a flat top.
 */
const around = (count: number, turn = 0, rx = 1, ry = 1): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + turn) / count) * Math.PI * 2 - Math.PI / 2;
    return [Math.cos(angle) * rx, Math.sin(angle) * ry];
  });

/** Both halves of an outline, whose right half is given from the top down. */
function symmetric(...right: Point[]): Point[] {
  // Points on the axis are not mirrored, or they would appear twice in the outline.
  const left = right.filter(([x]) => x > 0).map(([x, y]): Point => [-x, y]);
  const isPointed = right[0]![0] === 0;
  // A flat top starts with its left corner, so that the first side is the top one; `slice(1)`
  // keeps that corner from being added again at the end. At least one point is needed.
  return isPointed ? [...right, ...left.toReversed()] : [left[0]!, ...right, ...left.slice(1).toReversed()];
}

/** Outlines on a grid from -1 to 1, clockwise from the top. */
const CUTS = {
  round: around(12),
  octagon: around(8, 0.5),
  hexagon: around(6),
  square: symmetric([0.62, -0.9], [0.9, -0.62], [0.9, 0.62], [0.62, 0.9]),
  emerald: symmetric([0.45, -1], [0.74, -0.7], [0.74, 0.7], [0.45, 1]),
  diamond: [
    [-0.55, -0.72],
    [0, -0.78],
    [0.55, -0.72],
    [0.98, -0.2],
    [0.5, 0.38],
    [0, 0.95],
    [-0.5, 0.38],
    [-0.98, -0.2],
  ],
  triangle: symmetric([0, -0.95], [0.2, -0.85], [0.95, 0.55], [0.88, 0.75], [0, 0.8]),
  drop: symmetric([0, -1], [0.3, -0.5], [0.62, -0.02], [0.68, 0.42], [0.4, 0.82], [0, 0.95]),
  heart: symmetric([0, -0.5], [0.32, -0.82], [0.72, -0.8], [0.97, -0.45], [0.85, 0.05], [0.45, 0.5], [0, 0.92]),
  marquise: symmetric([0, -1], [0.36, -0.62], [0.56, 0], [0.36, 0.62], [0, 1]),
  star: Array.from({ length: 10 }, (_, i): Point => {
    const angle = (i / 10) * Math.PI * 2 - Math.PI / 2;
    const r = i % 2 ? 0.55 : 1;
    return [Math.cos(angle) * r, Math.sin(angle) * r + 0.05];
  }),
} satisfies Record<string, Point[]>;

export type GemCut = keyof typeof CUTS;

/** A cut stone; every facet catches the light from the upper left. `turn` (0 to 1) lets it spin upright. */
export function gem(color: Color = 'red', cut: GemCut = 'octagon', turn = 0): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    // A box of 100 by 100 gives a radius of 50 - 5 = 45, and small boxes still keep a margin of
    // 1.5.
    const r = Math.min(w, h) / 2 - Math.max(1.5, Math.min(w, h) * 0.05);
    const spin = Math.cos(turn * Math.PI * 2);
    // Without this floor the stone would shrink to a line at a `turn` of 0.25, where the cosine is
    // 0.
    const wide = Math.max(0.12, Math.abs(spin));
    const outline: Point[] = CUTS[cut].map(([x, y]) => [w / 2 + x * r * wide, h / 2 + y * r]);
    // The mean height of the corners, not the middle of the box, anchors the table, so it sits
    // well in uneven cuts such as the drop.
    const middle = outline.reduce((sum, [, y]) => sum + y, 0) / outline.length;
    const table: Point[] = outline.map(([x, y]) => [w / 2 + (x - w / 2) * 0.56, middle + (y - middle) * 0.56]);
    const shape = polygon(...outline);
    ctx.lineJoin = 'round';
    shadowed(ctx, 'rgba(0,0,0,0.5)', r * 0.14, r * 0.07, () => {
      ctx.fillStyle = ctx.strokeStyle = dark(tone, 0.62);
      ctx.lineWidth = r * 0.09;
      ctx.stroke(shape);
      ctx.fill(shape);
    });
    const n = outline.length;
    outline.forEach((from, i) => {
      const next = (i + 1) % n;
      const facet = [from, outline[next]!, table[next]!, table[i]!];
      const [mx, my] = [(from[0] + outline[next]![0]) / 2 - w / 2, (from[1] + outline[next]![1]) / 2 - middle];
      // The odd and even offsets set neighbours apart, which works all the way round because every
      // cut has an even number of corners. For the top facet of an unturned octagon this is 0.785
      // + 0.14 = 0.925, so it is lightened by 0.74; the bottom one gets -0.645 and is darkened by
      // 0.4.
      const lit = (-mx * 0.55 - my * 0.85) / r + (i % 2 ? 0.14 : -0.1) + (spin < 0 ? 0.1 : 0);
      ctx.fillStyle = lit > 0 ? light(tone, Math.min(0.75, lit * 0.8)) : dark(tone, Math.min(0.6, -lit * 0.62));
      ctx.fill(polygon(...facet));
      // A second cut across the facet makes it sparkle.
      const cross: Point = [
        (from[0] + outline[next]![0] + table[i]![0] + table[next]![0]) / 4,
        (from[1] + outline[next]![1] + table[i]![1] + table[next]![1]) / 4,
      ];
      filled(ctx, polygon(from, cross, table[i]!), clear(lit > 0 ? '#ffffff' : '#000000', 0.13));
    });
    const face = polygon(...table);
    // The two middle stops lie only a tenth apart, which makes the sharp break of a reflection.
    ctx.fillStyle = linear(ctx, w / 2 - r * 0.4, middle - r * 0.5, w / 2 + r * 0.3, middle + r * 0.5, [
      light(tone, 0.68),
      [0.45, light(tone, 0.12)],
      [0.55, mix(tone, '#000000', 0.12)],
      light(tone, 0.38),
    ]);
    ctx.fill(face);
    clipped(ctx, face, () => {
      ctx.fillStyle = clear('#ffffff', 0.3);
      // A slanted pane that reaches beyond the table; the clip trims it.
      ctx.fill(polygon([w / 2 - r, middle - r], [w / 2 + r * 0.1, middle - r], [w / 2 - r * 0.5, middle + r]));
    });
    lined(ctx, face, clear('#ffffff', 0.5), Math.max(0.6, r * 0.022));
    gleam(ctx, w / 2 - r * 0.42 * wide, middle - r * 0.5, r * 0.26 * wide, r * 0.1, -0.5, 0.95);
  };
}
