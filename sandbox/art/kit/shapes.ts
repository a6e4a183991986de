/*
 * Builds outlines as Path2D objects and paints nothing, so the caller chooses whether to fill,
 * stroke or clip. Each function starts a fresh path, which keeps results independent of each
 * other. Compound shapes lean on simpler ones: `spots` adds up circles, and `star` hands its
 * corners to `polygon`.
 */
import { Path2D } from '@napi-rs/canvas';

export { Path2D };

export type Point = readonly [x: number, y: number];

export function rect(x: number, y: number, w: number, h: number): Path2D {
  const path = new Path2D();
  path.rect(x, y, w, h);
  return path;
}

export function rounded(x: number, y: number, w: number, h: number, radius: number): Path2D {
  const path = new Path2D();
  // The radius is cut to half the shorter side: a 40 by 10 box that asks for 8 gets 5. A negative
  // size becomes 0, and the radius then drops to 0 too.
  path.roundRect(x, y, Math.max(0, w), Math.max(0, h), Math.max(0, Math.min(radius, w / 2, h / 2)));
  return path;
}

export function circle(x: number, y: number, radius: number): Path2D {
  const path = new Path2D();
  // `arc` throws on a negative radius, so a shape that shrinks past nothing ends as a dot.
  path.arc(x, y, Math.max(0, radius), 0, Math.PI * 2);
  return path;
}

/** Several circles as one shape. */
export function spots(...all: readonly (readonly [x: number, y: number, r: number])[]): Path2D {
  const path = new Path2D();
  for (const spot of all) path.addPath(circle(...spot));
  return path;
}

export function oval(x: number, y: number, rx: number, ry: number, angle = 0): Path2D {
  const path = new Path2D();
  path.ellipse(x, y, Math.abs(rx), Math.abs(ry), angle, 0, Math.PI * 2);
  return path;
}

export function polygon(...points: readonly Point[]): Path2D {
  const path = new Path2D();
  points.forEach(([x, y], i) => (i ? path.lineTo(x, y) : path.moveTo(x, y)));
  path.closePath();
  return path;
}

/** A closed curve that runs softly through the middles between its points. */
export function blob(...points: readonly Point[]): Path2D {
  const path = new Path2D();
  const n = points.length;
  // Wraps in both directions: with 4 points, -1 gives point 3 and 4 gives point 0. It needs at
  // least one point.
  const at = (i: number): Point => points[((i % n) + n) % n]!;
  path.moveTo((at(-1)[0] + at(0)[0]) / 2, (at(-1)[1] + at(0)[1]) / 2);
  for (let i = 0; i < n; i++) {
    const [x, y] = at(i);
    path.quadraticCurveTo(x, y, (x + at(i + 1)[0]) / 2, (y + at(i + 1)[1]) / 2);
  }
  path.closePath();
  return path;
}

export function star(x: number, y: number, points: number, outer: number, inner: number, angle = 0): Path2D {
  return polygon(
    ...Array.from({ length: points * 2 }, (_, i) => {
      // Subtracting a quarter turn puts the first outer corner straight up; 5 points make 10
      // corners, 36 degrees apart.
      const a = angle - Math.PI / 2 + (i * Math.PI) / points;
      const r = i % 2 ? inner : outer;
      return [x + Math.cos(a) * r, y + Math.sin(a) * r] as const;
    }),
  );
}
