import type { Draw, Frames } from '../frames.ts';
import { frame, listed } from '../frames.ts';

/**
 * An animation of `2 × steps` frames that runs from strength 0 to 1 and back. Both ways share their pictures, which
 * halves the atlas. The result gives the frames under any name.
 */
export function thereAndBack(
  steps: number,
  w: number,
  h: number,
  make: (strength: number) => Draw,
): (name: string) => Frames {
  const there = Array.from({ length: steps + 1 }, (_, step) =>
    frame(w, h, make(Math.sin((step / steps) * (Math.PI / 2)))),
  );
  const all = [...there, ...there.slice(1, -1).reverse()];
  return (name) => listed(name, all);
}
