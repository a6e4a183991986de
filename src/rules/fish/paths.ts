export interface PathPoint {
  x: number;
  y: number;
}

/** A position on a path with its heading: 0 points right and angles grow clockwise, from −π to π. */
export interface PathPlace extends PathPoint {
  rotation: number;
}

/** How a list of points is read; see the methods of `Track`. */
export type Curve = 'through' | 'quadratic';

/** Within two pixels of the curve on paths across the whole stage. */
const SAMPLES = 128;
const STEPS_PER_CURVE = 48;
const ACROSS = 3;

/** Anchors and control points of cubic curves, one after another: x0, y0, cx, cy, cx, cy, x1, y1, cx … */
type CubicChain = number[];

/** A curve parameterized by arc length, for motion at constant speed. It can be refilled and reused. */
export class Track {
  length = 0;
  private readonly _places = new Float32Array(ACROSS * (SAMPLES + 1));

  /** A smooth curve through every point. Where the path turns straight back, it turns on the spot. */
  through(points: readonly PathPoint[]): this {
    const chain: CubicChain = [points[0]!.x, points[0]!.y];
    for (let i = 0; i + 1 < points.length; i++) {
      const from = points[i]!;
      const to = points[i + 1]!;
      const before = points[i - 1] ?? from;
      const after = points[i + 2] ?? to;
      chain.push(
        from.x + (to.x - before.x) / 6,
        from.y + (to.y - before.y) / 6,
        to.x - (after.x - from.x) / 6,
        to.y - (after.y - from.y) / 6,
        to.x,
        to.y,
      );
    }
    return this._fill(chain);
  }

  /** Anchor, control point, anchor, control point … : the curve passes through the anchors only. */
  quadratic(points: readonly PathPoint[]): this {
    const chain: CubicChain = [points[0]!.x, points[0]!.y];
    for (let i = 0; i + 2 < points.length; i += 2) {
      const [from, bend, to] = [points[i]!, points[i + 1]!, points[i + 2]!];
      chain.push(
        from.x + ((bend.x - from.x) * 2) / 3,
        from.y + ((bend.y - from.y) * 2) / 3,
        to.x + ((bend.x - to.x) * 2) / 3,
        to.y + ((bend.y - to.y) * 2) / 3,
        to.x,
        to.y,
      );
    }
    return this._fill(chain);
  }

  /** Anchor, two control points, anchor, two control points … */
  cubic(points: readonly PathPoint[]): this {
    return this._fill(points.flatMap(({ x, y }) => [x, y]));
  }

  /** Writes the position at a fraction of the length, from 0 to 1. */
  at(share: number, place: PathPlace): void {
    const { _places: places } = this;
    const exact = Math.min(Math.max(share, 0), 1) * SAMPLES;
    const index = Math.min(Math.floor(exact), SAMPLES - 1);
    const rest = exact - index;
    const from = index * ACROSS;
    const to = from + ACROSS;
    place.x = places[from]! + (places[to]! - places[from]!) * rest;
    place.y = places[from + 1]! + (places[to + 1]! - places[from + 1]!) * rest;
    place.rotation = wrapped(places[from + 2]! + (places[to + 2]! - places[from + 2]!) * rest);
  }

  private _fill(chain: CubicChain): this {
    const count = measure(chain);
    this.length = lengths[count - 1]!;
    let at = 0;
    for (let i = 0; i <= SAMPLES; i++) {
      const wanted = (this.length * i) / SAMPLES;
      while (at + 2 < count && lengths[at + 1]! < wanted) at++;
      const step = lengths[at + 1]! - lengths[at]!;
      const rest = step > 0 ? Math.min((wanted - lengths[at]!) / step, 1) : 0;
      this._places[i * ACROSS] = xs[at]! + (xs[at + 1]! - xs[at]!) * rest;
      this._places[i * ACROSS + 1] = ys[at]! + (ys[at + 1]! - ys[at]!) * rest;
    }
    this._findDirections();
    return this;
  }

  /** Each heading points from the previous sample to the next; a sample that doesn't move keeps the last heading. */
  private _findDirections(): void {
    const { _places: places } = this;
    let direction = 0;
    for (let i = 0; i <= SAMPLES; i++) {
      const behind = Math.max(i - 1, 0) * ACROSS;
      const ahead = Math.min(i + 1, SAMPLES) * ACROSS;
      const dx = places[ahead]! - places[behind]!;
      const dy = places[ahead + 1]! - places[behind + 1]!;
      // Always the shorter turn, so that headings can be interpolated linearly.
      if (dx !== 0 || dy !== 0) direction += wrapped(Math.atan2(dy, dx) - direction);
      places[i * ACROSS + 2] = direction;
    }
  }
}

/** The same angle between −π and π. */
export function wrapped(angle: number): number {
  if (Math.abs(angle) <= Math.PI) return angle;
  return Math.atan2(Math.sin(angle), Math.cos(angle)) || 0;
}

// Scratch buffers, refilled for each path.
let xs = new Float32Array(1024);
let ys = new Float32Array(1024);
let lengths = new Float32Array(1024);

/**
 * Samples the chain in small steps and records each sample's distance from the start. Returns the number of samples.
 */
function measure(chain: CubicChain): number {
  const curves = Math.max((chain.length - 2) / 6, 0);
  const count = curves * STEPS_PER_CURVE + 2;
  if (count > xs.length) {
    xs = new Float32Array(count);
    ys = new Float32Array(count);
    lengths = new Float32Array(count);
  }
  xs[0] = chain[0]!;
  ys[0] = chain[1]!;
  lengths[0] = 0;
  let next = 1;
  for (let curve = 0; curve < curves; curve++) {
    for (let step = 1; step <= STEPS_PER_CURVE; step++) {
      const t = step / STEPS_PER_CURVE;
      note(next++, cubicAt(chain, curve * 6, t), cubicAt(chain, curve * 6 + 1, t));
    }
  }
  // At least two samples, so that there is always a segment to interpolate on.
  note(next, xs[next - 1]!, ys[next - 1]!);
  return next + 1;
}

function note(at: number, x: number, y: number): void {
  const dx = x - xs[at - 1]!;
  const dy = y - ys[at - 1]!;
  xs[at] = x;
  ys[at] = y;
  lengths[at] = lengths[at - 1]! + Math.sqrt(dx * dx + dy * dy);
}

function cubicAt(chain: CubicChain, at: number, t: number): number {
  const u = 1 - t;
  return (
    u * u * u * chain[at]! +
    3 * u * u * t * chain[at + 2]! +
    3 * u * t * t * chain[at + 4]! +
    t * t * t * chain[at + 6]!
  );
}
