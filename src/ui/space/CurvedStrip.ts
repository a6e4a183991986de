import type { PointData, Texture } from 'pixi.js';
import { WarpedSprite } from './WarpedSprite.ts';

/** Turns a strip's vertical axis toward a point. The factor is the strength of the perspective; 0 only shears. */
export interface VerticalAxis {
  toward: PointData;
  factor: number;
}

/** Grid rows across the strip. The perspective is exact on each of them. */
const ROWS = 13;

/** A texture laid along a path, like a rope, and seen at a slant. */
export class CurvedStrip extends WarpedSprite {
  constructor(texture: Texture, path: readonly PointData[], axis: VerticalAxis) {
    super(texture, path.length, ROWS);
    this.warp((u, v) => slant(beside(path, Math.round(u * (path.length - 1)), (v - 0.5) * texture.height), axis));
  }
}

/** The point at a distance from one of the path's points, at right angles to the path. */
function beside(path: readonly PointData[], index: number, distance: number): PointData {
  const point = path[index]!;
  const before = path[index - 1] ?? point;
  const after = path[index + 1] ?? point;
  const angle = Math.atan2(after.y - before.y, after.x - before.x);
  return { x: point.x - Math.sin(angle) * distance, y: point.y + Math.cos(angle) * distance };
}

/** The projection under which all vertical lines meet in `toward / factor`. */
function slant({ x, y }: PointData, { toward, factor }: VerticalAxis): PointData {
  const along = y / Math.hypot(toward.x, toward.y);
  const depth = 1 + factor * along;
  return { x: (x + toward.x * along) / depth, y: (toward.y * along) / depth };
}
