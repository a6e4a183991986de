/** The area in which bullets fly. Its right and bottom edges are those of the stage. */
export interface Field {
  left: number;
  right: number;
  bottom: number;
}

/** Something that flies straight on. A heading of 0 points up the screen and grows clockwise. */
export interface Flier {
  x: number;
  y: number;
  heading: number;
}

/** Moves by a distance in pixels, bouncing off the edges. Returns the number of bounces. */
export function fly(flier: Flier, distance: number, field: Field): number {
  let left = distance;
  let bounces = 0;
  // A corner causes two bounces; the limit prevents an endless loop in a very narrow field.
  for (; left > 0 && bounces < 8; bounces++) {
    const dx = Math.sin(flier.heading);
    const dy = -Math.cos(flier.heading);
    const toSide = reach(flier.x, dx, field.left, field.right);
    const toFloor = reach(flier.y, dy, 0, field.bottom);
    const step = Math.min(left, toSide, toFloor);
    flier.x += dx * step;
    flier.y += dy * step;
    left -= step;
    if (left <= 0) break;
    flier.heading = toSide <= toFloor ? -flier.heading : backFromFloor(flier.heading);
  }
  return bounces;
}

/** How far it is to the edge ahead; nothing when the edge is behind already. */
function reach(from: number, direction: number, low: number, high: number): number {
  if (Math.abs(direction) < 1e-9) return Infinity;
  return Math.max(((direction > 0 ? high : low) - from) / direction, 0);
}

const backFromFloor = (heading: number): number => (heading > 0 ? Math.PI : -Math.PI) - heading;

/** The heading from one point to another. */
export const headingTo = (fromX: number, fromY: number, toX: number, toY: number): number =>
  Math.atan2(toY - fromY, toX - fromX) + Math.PI / 2;
