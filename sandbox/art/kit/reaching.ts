import { frame } from '../frames.ts';
import type { Draw } from '../frames.ts';
import type { TrimmedFrame } from '../trimFrames.ts';

interface Reach {
  up?: number;
  down?: number;
  sides?: number;
}

/** A picture that is some pixels larger than its box, or smaller. The app places and measures it by the box alone. */
export const reaching = (
  { up = 0, down = 0, sides = 0 }: Reach,
  w: number,
  h: number,
  ...draws: Draw[]
): TrimmedFrame => ({
  ...frame(w + 2 * sides, up + h + down, ...draws),
  cut: { x: -sides, y: -up, w, h },
});
