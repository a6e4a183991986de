import type { PointData, Texture } from 'pixi.js';
import { WarpedSprite } from './WarpedSprite.ts';

/** Turns a strip's vertical axis toward a point. The factor is the strength of the perspective; 0 only shears. */
export interface VerticalAxis {
  toward: PointData;
  factor: number;
}

/** Grid points along the strip and across it. The perspective is exact on each of them. */
const GRID = { columns: 37, rows: 13 };

/** A texture laid along a path, like a rope, and seen at a slant. */
export class CurvedStrip extends WarpedSprite {
  constructor(texture: Texture, path: readonly PointData[], axis: VerticalAxis) {
    super(texture, GRID.columns, GRID.rows);
    this.warp((u, v) => slant(onStrip(path, u, (v - 0.5) * texture.height), axis));
  }
}

/** Each segment of the path takes an equal share of the strip's length, which runs from 0 to 1. */
function onStrip(path: readonly PointData[], along: number, distance: number): PointData {
  const position = along * (path.length - 1);
  const index = Math.min(Math.floor(position), path.length - 2);
  const [from, to] = [beside(path, index, distance), beside(path, index + 1, distance)];
  const share = position - index;
  return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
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
