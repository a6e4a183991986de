/*
 * Holds the ornaments and colours that the game's scenes share: lacquer panels, lettering,
 * blossom, pillar and the god. They are drawings that adapt to the size they are given, or
 * functions that return such drawings, so callers place them freely.
 */
import type { Ctx, Draw } from '../../../art/frames.ts';
import { layers, placed, reused } from '../../../art/kit/combine.ts';
import { luckGod } from '../../../art/kit/luckGod.ts';
import { chance } from '../../../art/kit/noise.ts';
import { roof } from '../../../art/kit/pagoda.ts';
import { filled, GOLD, linear, moved, radial } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { circle, oval, Path2D, rect, rounded } from '../../../art/kit/shapes.ts';
import { text } from '../../../art/kit/text.ts';

export const LACQUER = '#8a1220';
export const JADE = '#0f7a52';

export const lacquerPanel = (radius: number, rimWidth: number): Draw =>
  panel({ color: '#6a0e1c', lattice: true, radius, rimWidth });

export const lettering = (words: string, size: number, color = '#fff2b0'): Draw =>
  text(words, { size, weight: 900, fill: [color], stroke: '#3a0808', strokeWidth: 0.14 });

/** A flower with five petals. */
export function blossom(ctx: Ctx, x: number, y: number, r: number, turn: number): void {
  // One gradient serves all petals. With `r` 10 their centres lie 6.2 from the middle and their
  // tips at 11.4, just inside the gradient's end at 12.
  ctx.fillStyle = radial(ctx, x, y, 0, r * 1.2, ['#ff7ab0', '#ffb8d4', '#fff0f6']);
  for (let petal = 0; petal < 5; petal++) {
    const angle = turn + (petal / 5) * 2 * Math.PI;
    ctx.fill(oval(x + Math.cos(angle) * r * 0.62, y + Math.sin(angle) * r * 0.62, r * 0.52, r * 0.42, angle));
  }
  // Painted last, to cover the point where the petals meet.
  filled(ctx, circle(x, y, r * 0.2), '#ffd23a');
}

/** A branch in blossom that reaches in from the upper left corner. */
export const branch: Draw = reused((ctx, w, h) => {
  const random = chance(5);
  // Start, control point and end of each curve as fractions of the picture, then the line width in
  // pixels. At 300 by 300 the first twig runs from (0, 30) to (270, 108).
  const twigs = [
    [0, 0.1, 0.5, 0.16, 0.9, 0.36, 9],
    [0.2, 0.12, 0.2, 0.4, 0.1, 0.86, 6],
    [0.6, 0.22, 0.76, 0.16, 0.9, 0.08, 5],
  ] as const;
  ctx.lineCap = 'round';
  ctx.strokeStyle = '#4a2420';
  for (const [x0, y0, cx, cy, x1, y1, width] of twigs) {
    ctx.lineWidth = width;
    ctx.stroke(new Path2D(`M${x0 * w} ${y0 * h}Q${cx * w} ${cy * h} ${x1 * w} ${y1 * h}`));
  }
  // A second pass, so that no twig is drawn across a blossom.
  for (const [x0, y0, cx, cy, x1, y1] of twigs) {
    for (let flower = 0; flower < 16; flower++) {
      // Starting at 0.08 leaves the foot of each twig bare.
      const t = 0.08 + 0.92 * random();
      const at = (a: number, b: number, c: number): number => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c;
      // No blossom may reach over the picture's right edge.
      const x = Math.min(at(x0, cx, x1) * w + (random() - 0.5) * 26, w - 20);
      blossom(ctx, x, at(y0, cy, y1) * h + (random() - 0.5) * 26, 8 + random() * 8, random() * 6);
    }
  }
});

/**
 * The shaft is 8 px narrower on each side while the gold bands stop 2 px from the edge, so the
 * bands stand out by 6 px.
 */
const shaft: Draw = (ctx, w, h) => {
  filled(ctx, rect(8, 0, w - 16, h), linear(ctx, 8, 0, w - 8, 0, ['#4a0410', '#e8463a', '#a8141e', '#4a0410']));
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, GOLD);
  for (const y of [8, h * 0.45, h - 44, h - 22]) ctx.fill(rounded(2, y, w - 4, 16, 6));
};

/** A red pillar under a small roof. */
export const pillar: Draw = (ctx, w, h) =>
  layers(placed(w / 2 - 36, 44, 72, h - 44, shaft), placed(w / 2 - 80, 0, 160, 58, roof(JADE)))(ctx, w, h);

/** The god of wealth lifts his gold once while `phase` runs from 0 to 1. */
export const god =
  (phase: number): Draw =>
  (ctx, w, h) =>
    moved(ctx, [w / 2, h * 0.54, 0, h / 450], () =>
      luckGod(ctx, { phase, give: 0.5 * Math.sin(phase * Math.PI) ** 2 }),
    );
