import { Random } from '../../Random.ts';

/** Numbers from 0 to 1 that are the same in every run, and so is the picture. */
export function chance(seed: number): () => number {
  const random = new Random(seed * 2654435761 || 1);
  return () => random.next();
}

const SIZE = 64;
const random = chance(77);
const TABLE = Float32Array.from({ length: SIZE * SIZE }, random);

/** Smooth value noise between 0 and 1, with a period of 64. */
function soft(x: number, y: number): number {
  const [x0, y0] = [Math.floor(x), Math.floor(y)];
  const [fx, fy] = [x - x0, y - y0];
  const [sx, sy] = [fx * fx * (3 - 2 * fx), fy * fy * (3 - 2 * fy)];
  const [left, right] = [x0 & 63, (x0 + 1) & 63];
  const [top, bottom] = [(y0 & 63) * SIZE, ((y0 + 1) & 63) * SIZE];
  const upper = TABLE[top + left]! + (TABLE[top + right]! - TABLE[top + left]!) * sx;
  const lower = TABLE[bottom + left]! + (TABLE[bottom + right]! - TABLE[bottom + left]!) * sx;
  return upper + (lower - upper) * sy;
}

/** Fractal noise between 0 and 1: large shapes with finer detail on them. */
export function clouds(x: number, y: number, octaves = 3): number {
  let [sum, share, total] = [0, 1, 0];
  for (let i = 0; i < octaves; i++) {
    sum += soft(x, y) * share;
    total += share;
    share *= 0.5;
    x = x * 2.03 + 17.1;
    y = y * 2.03 + 5.7;
  }
  return sum / total;
}
