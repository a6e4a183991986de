/*
 * Paints lightning in two forms, a bolt across the frame and sparks from its middle. Both pick end
 * points by chance, let `jagged` break the way into a crooked line, and hand that to `strike`,
 * which paints the glow and the core. One generator is passed through all steps of a drawing, so
 * adding or moving a call to `random` changes everything painted after it.
 */
import type { Ctx, Draw } from '../../../../art/frames.ts';
import { clear, light } from '../../../../art/kit/color.ts';
import { chance } from '../../../../art/kit/noise.ts';
import { radial, striped } from '../../../../art/kit/paint.ts';
import { circle, Path2D } from '../../../../art/kit/shapes.ts';

type Point = [x: number, y: number];

/** Halves every piece of the way and moves its middle aside, until the line is as jagged as lightning. */
function jagged(from: Point, to: Point, swing: number, random: () => number): Point[] {
  let points = [from, to];
  // Each pass doubles the pieces and about halves the swing. A swing of 24 gives six passes and 65
  // points; 129 points is the most, and a swing of 0.8 or less leaves the line straight.
  for (let reach = swing; points.length < 80 && reach > 0.8; reach *= 0.52) {
    const finer: Point[] = [points[0]!];
    for (let i = 1; i < points.length; i++) {
      const [[ax, ay], [bx, by]] = [points[i - 1]!, points[i]!];
      // Two equal points would otherwise divide by zero.
      const long = Math.hypot(bx - ax, by - ay) || 1;
      const aside = (random() - 0.5) * 2 * reach;
      // The middle moves at a right angle to its piece: from (0, 0) to (10, 0) with 2 aside, it
      // lands on (5, 2).
      finer.push([(ax + bx) / 2 - ((by - ay) / long) * aside, (ay + by) / 2 + ((bx - ax) / long) * aside], [bx, by]);
    }
    points = finer;
  }
  return points;
}

function strike(ctx: Ctx, points: readonly Point[], width: number, color: string, opacity: number): void {
  const path = new Path2D();
  points.forEach(([x, y], i) => (i ? path.lineTo(x, y) : path.moveTo(x, y)));
  ctx.lineJoin = ctx.lineCap = 'round';
  striped(
    ctx,
    path,
    [width * 6, clear(color, 0.12 * opacity)],
    [width * 3.4, clear(color, 0.3 * opacity)],
    [width * 1.9, clear(light(color, 0.4), 0.75 * opacity)],
    [width * 0.9, clear('#ffffff', opacity)],
  );
}

/** Lightning from the left edge to the right edge, with branches that end in the air. */
export function bolt(seed = 1, color = '#3ac8ff', opacity = 1): Draw {
  return (ctx, w, h) => {
    const random = chance(seed);
    const width = Math.max(1.4, h * 0.045);
    const pieces = Math.max(1, Math.round(w / (h * 5)));
    const main: Point[] = [[0, h / 2]];
    for (let i = 1; i <= pieces; i++) {
      const end: Point = [(i / pieces) * w, i === pieces ? h / 2 : h * (0.36 + random() * 0.28)];
      // The first point is dropped because `main` already ends with it.
      main.push(...jagged(main.at(-1)!, end, h * 0.24, random).slice(1));
    }
    // Branches go first, so that the main line covers their roots.
    for (let i = 0; i < pieces * 3; i++) {
      const [x, y] = main[Math.floor(random() * main.length * 0.9)]!;
      const end: Point = [x + h * (0.5 + random()), random() > 0.5 ? h * 0.06 : h * 0.94];
      strike(ctx, jagged([x, y], end, h * 0.1, random), width * 0.35, color, opacity * 0.8);
    }
    strike(ctx, main, width, color, opacity);
  };
}

/** Lightning that leaps from the middle to all sides; `phase` runs from 0 to 1. */
export function sparks(phase: number, color = '#3ac8ff', count = 9): Draw {
  return (ctx, w, h) => {
    const random = chance(Math.round(phase * 97) + 3);
    const r = Math.min(w, h) / 2;
    // Fades slowly, then fast: 0.875 is left at half time, nothing at the end.
    const left = 1 - phase ** 3;
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, r * 0.8, [
      clear('#ffffff', left),
      [0.25, clear(light(color, 0.4), 0.7 * left)],
      clear(color, 0),
    ]);
    ctx.fill(circle(w / 2, h / 2, r * 0.8));
    for (let i = 0; i < count; i++) {
      // Each spark keeps to the first 80% of its own sector, so they never bunch up.
      const angle = ((i + random() * 0.8) / count) * Math.PI * 2;
      const far = r * (0.55 + random() * 0.38);
      const end: Point = [w / 2 + Math.cos(angle) * far, h / 2 + Math.sin(angle) * far];
      strike(ctx, jagged([w / 2, h / 2], end, r * 0.16, random), r * 0.03, color, left);
    }
  };
}
