export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Boxes of one size in a row, seen from a gun: `aside` to its right, the first one `ahead` of it. */
interface BoxRow {
  aside: number;
  ahead: number;
  step: number;
  count: number;
  width: number;
  height: number;
}

/** Where a ray of a gun reaches. The boxes follow its heading, but none of them turns. */
export function boxesAlong(x: number, y: number, heading: number, row: BoxRow): Box[] {
  const { aside, ahead, step, count, width, height } = row;
  const [cos, sin] = [Math.cos(heading), Math.sin(heading)];
  return Array.from({ length: count }, (_, i) => {
    const far = ahead + step * i;
    return {
      x: x + aside * cos + far * sin - width / 2,
      y: y + aside * sin - far * cos - height / 2,
      width,
      height,
    };
  });
}

/** The upright box around a picture that is turned about its middle. */
export function turnedBox(middle: { x: number; y: number }, w: number, h: number, rotation: number): Box {
  const [cos, sin] = [Math.abs(Math.cos(rotation)), Math.abs(Math.sin(rotation))];
  const [width, height] = [w * cos + h * sin, w * sin + h * cos];
  return { x: middle.x - width / 2, y: middle.y - height / 2, width, height };
}

/** The headings of so many bullets fired at once; the first one flies 45 degrees to the left. */
export function fan(count: number, heading: number): number[] {
  return Array.from({ length: count }, (_, i) => heading + ((i - count / 2) * Math.PI) / 2 / count);
}
