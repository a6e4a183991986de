import { Graphics } from 'pixi.js';

/** Dark over light, which looks like a groove in the panel. */
const EDGES = [0xd5d5d5, 0xf8f8f8] as const;

/** Two lines of one pixel each, the first one on top. */
export function drawHorizontalLine(width: number, upper: number = EDGES[0], lower: number = EDGES[1]): Graphics {
  return drawHorizontalLineColor(width, upper).rect(0, 1, width, 1).fill(lower);
}

/** The same upright, the first one on the left. */
export function drawVerticalLine(height: number, left: number = EDGES[0], right: number = EDGES[1]): Graphics {
  return drawVerticalLineColor(height, left).rect(1, 0, 1, height).fill(right);
}

export function drawHorizontalLineColor(width: number, color: number): Graphics {
  return new Graphics().rect(0, 0, width, 1).fill(color);
}

export function drawVerticalLineColor(height: number, color: number): Graphics {
  return new Graphics().rect(0, 0, 1, height).fill(color);
}
