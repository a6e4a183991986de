/** A point of a body with its thickness there. `z` goes towards the viewer. */
export type Knot = readonly [x: number, y: number, z: number, r: number];

/** Knots from a text such as "58 104 0 9, 56 140 4 14". */
export const knots = (text: string): Knot[] =>
  text.split(',').map((knot) => knot.trim().split(' ').map(Number) as unknown as Knot);

/** The same on both sides of a face, whose middle is at 120. */
export const sides = (text: string): Knot[][] => {
  const left = knots(text);
  return [left, left.map(([x, y, z, r]) => [240 - x, y, z, r])];
};

/** What a solid tells about one point: its height towards the viewer, and how far inside its outline that point is. */
export interface Hit {
  z: number;
  inside: number;
}

/** The pieces of a curve are about as long as this. */
const STEP = 7;

export interface Solid {
  box: readonly [left: number, top: number, right: number, bottom: number];
  probe: (x: number, y: number, hit: Hit) => void;
  /** How softly it flows into what lies under it. */
  melt: number;
  /** It raises or lowers what is there instead of standing for itself. */
  swells?: boolean;
}

/** An egg, turned by `angle`. With a `taper` it gets narrower downwards. */
export function ball(
  [x, y, z]: readonly [x: number, y: number, z: number],
  [rx, ry, rz]: readonly [rx: number, ry: number, rz: number],
  melt = 0,
  angle = 0,
  taper = 0,
): Solid {
  const [cos, sin, thin] = [Math.cos(angle), Math.sin(angle), Math.min(rx, ry) / 2];
  const far = Math.max(rx * (1 + taper), ry);
  return {
    box: [x - far, y - far, x + far, y + far],
    melt,
    probe(px, py, hit) {
      const v = ((py - y) * cos - (px - x) * sin) / ry;
      const u = ((px - x) * cos + (py - y) * sin) / (rx * (1 - taper * v));
      const q = 1 - u * u - v * v;
      hit.inside = q * thin;
      if (q > 0) hit.z = z + rz * Math.sqrt(q);
    },
  };
}

/** A soft swelling or, with a negative height, a hollow. */
export function swell(x: number, y: number, rx: number, ry: number, height: number, angle = 0): Solid {
  const [cos, sin, far] = [Math.cos(angle), Math.sin(angle), Math.max(rx, ry)];
  return {
    box: [x - far, y - far, x + far, y + far],
    melt: 0,
    swells: true,
    probe(px, py, hit) {
      const u = ((px - x) * cos + (py - y) * sin) / rx;
      const v = ((py - y) * cos - (px - x) * sin) / ry;
      const q = Math.max(0, 1 - u * u - v * v);
      hit.z = height * q * q * (3 - 2 * q);
    },
  };
}

/** Knots along a soft curve through the given ones, near enough to each other to look round. */
export function along(curve: readonly Knot[]): Knot[] {
  const at = (i: number): Knot => curve[Math.max(0, Math.min(curve.length - 1, i))]!;
  const points: Knot[] = [];
  for (let i = 0; i < curve.length - 1; i++) {
    const steps = Math.ceil(Math.hypot(at(i)[0] - at(i + 1)[0], at(i)[1] - at(i + 1)[1]) / STEP) + 1;
    for (let k = 0; k < steps || (i === curve.length - 2 && k === steps); k++) {
      const t = k / steps;
      const part = (axis: 0 | 1 | 2 | 3): number => {
        const [a, b, c, d] = [at(i - 1)[axis], at(i)[axis], at(i + 1)[axis], at(i + 2)[axis]];
        return 0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
      };
      points.push([part(0), part(1), part(2), Math.max(0.4, part(3))]);
    }
  }
  return points;
}

/** A finger, an arm or a lock of hair along a soft curve. `flat` presses it down. */
export function strand(curve: readonly Knot[] | string, { melt = 2, flat = 1 } = {}): Solid {
  const points = along(typeof curve === 'string' ? knots(curve) : curve);
  const pieces = points.slice(1).map(([bx, by, bz, br], i) => {
    const [ax, ay, az, ar] = points[i]!;
    const [dx, dy] = [bx - ax, by - ay];
    const [left, top] = [Math.min(ax - ar, bx - br), Math.min(ay - ar, by - br)];
    const [right, bottom] = [Math.max(ax + ar, bx + br), Math.max(ay + ar, by + br)];
    const length = Math.hypot(dx, dy) || 1;
    const slope = Math.max(-0.95, Math.min(0.95, (br - ar) / length));
    const lean = slope / Math.sqrt(1 - slope * slope) / length;
    return { ax, ay, az, ar, dx, dy, dz: bz - az, dr: br - ar, length, lean, left, top, right, bottom };
  });
  return {
    box: [
      Math.min(...pieces.map(({ left }) => left)),
      Math.min(...pieces.map(({ top }) => top)),
      Math.max(...pieces.map(({ right }) => right)),
      Math.max(...pieces.map(({ bottom }) => bottom)),
    ],
    melt,
    probe(x, y, hit) {
      let [nearest, r, z, inside] = [1e9, 0, 0, 0];
      for (const piece of pieces) {
        if (x < piece.left || x > piece.right || y < piece.top || y > piece.bottom) continue;
        const { dx, dy, length } = piece;
        const px = x - piece.ax;
        const py = y - piece.ay;
        const foot = (px * dx + py * dy) / (length * length);
        // The outline of a cone is nearest to a point further towards its thick end.
        const aside = foot + piece.lean * (Math.abs(px * dy - py * dx) / length);
        const edge = Math.max(0, Math.min(1, aside));
        inside = Math.max(
          inside,
          piece.ar + piece.dr * edge - Math.sqrt((px - dx * edge) ** 2 + (py - dy * edge) ** 2),
        );
        const t = Math.max(0, Math.min(1, foot));
        const distance = (px - dx * t) ** 2 + (py - dy * t) ** 2;
        if (distance >= nearest) continue;
        nearest = distance;
        r = piece.ar + piece.dr * t;
        z = piece.az + piece.dz * t;
      }
      hit.inside = inside;
      hit.z = z + flat * Math.sqrt(Math.max(0, r * r - nearest));
    },
  };
}
