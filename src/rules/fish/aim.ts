export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A row of equal hit boxes relative to a gun: offset `aside` to its right, starting `ahead` of it. */
interface BoxRow {
  aside: number;
  ahead: number;
  step: number;
  count: number;
  width: number;
  height: number;
}

/** The hit boxes of a gun's ray. They follow its heading, but stay axis-aligned. */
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

/** The axis-aligned bounding box of a picture rotated about its centre. */
export function turnedBox(middle: { x: number; y: number }, w: number, h: number, rotation: number): Box {
  const [cos, sin] = [Math.abs(Math.cos(rotation)), Math.abs(Math.sin(rotation))];
  const [width, height] = [w * cos + h * sin, w * sin + h * cos];
  return { x: middle.x - width / 2, y: middle.y - height / 2, width, height };
}

/** The headings of a fan of bullets; the first one flies 45 degrees to the left. */
export function fan(count: number, heading: number): number[] {
  return Array.from({ length: count }, (_, i) => heading + ((i - count / 2) * Math.PI) / 2 / count);
}
