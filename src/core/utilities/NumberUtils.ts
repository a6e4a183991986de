import { Coin, FormatNumber } from './coins.ts';

export interface Position {
  x: number;
  y: number;
}

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Closer to 0 than this, a ray runs along an axis. */
const PARALLEL = 1e-16;

export const NumberUtils = {
  /** Also true for 0. */
  isPowerOfTwo: (n: number): boolean => (n & (n - 1)) === 0,

  /** A whole number, both ends included. */
  randRange: (min: number, max: number): number => min + Math.floor(Math.random() * (max - min + 1)),

  distanceBetweenTwoPoint: (a: Position, b: Position): number => Math.hypot(b.x - a.x, b.y - a.y),
  angleRadBetweenTwoPoint: (a: Position, b: Position): number => Math.atan2(b.y - a.y, b.x - a.x),
  angleDegBetweenTwoPoint: (a: Position, b: Position): number =>
    (NumberUtils.angleRadBetweenTwoPoint(a, b) * 180) / Math.PI,
  /** Squared: good enough for comparing. */
  distanceThreePoint: (a: Position & { z: number }, b: Position & { z: number }): number =>
    (a.x - b.x) ** 2 + (a.y - b.y) ** 2 + (a.z - b.z) ** 2,
  toRad: (degrees: number): number => (degrees * Math.PI) / 180,

  /** Where a ray from a point inside the box leaves it; null for a point outside. */
  coordinateIntersectionPointBorder(box: Box, { x, y }: Position, angle: number): Position | null {
    const { left, top } = box;
    const right = left + box.width;
    const bottom = top + box.height;
    if (x < left || x > right || y < top || y > bottom) return null;

    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    if (Math.abs(cos) > PARALLEL) {
      const side = cos < 0 ? left : right;
      const crossing = ((side - x) * sin) / cos + y;
      if (crossing >= top && crossing <= bottom) return { x: side, y: crossing };
    }
    const edge = sin < 0 ? top : bottom;
    return { x: ((edge - y) * cos) / sin + x, y: edge };
  },

  FormatNumber,
  /** As `Coin`, but always with dots. */
  FormatCoin: (digits: string): string => Coin(digits, '.'),
};
