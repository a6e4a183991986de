import { Track } from '../../../../../rules/fish/paths.ts';
import type { PathPoint } from '../../../../../rules/fish/paths.ts';

export const points = (...pairs: (readonly [x: number, y: number])[]): PathPoint[] => pairs.map(([x, y]) => ({ x, y }));

/** Into the middle, where it circles more and more narrowly, and out at the lower right. */
export function spiral(): Track {
  const axis = 684;
  const turns = [492, 116, 464, 144, 428, 179, 377, 213, 331, 239];
  const way = points([7, 7], [245, 170], [482, 334], [545, 450], [axis, turns[0]!]);
  for (let i = 1; i < turns.length; i++) {
    const [from, to] = [turns[i - 1]!, turns[i]!];
    const aside = ((i % 2 ? 1 : -1) * Math.abs(to - from)) / 2;
    way.push({ x: axis + aside, y: (from + to) / 2 }, { x: axis, y: to });
  }
  return new Track().through([...way, ...points([axis, 289], [978, 500], [1271, 714])]);
}

/** Leaps along the ground. */
export function hops(): Track {
  const landings = points([1, 496], [226, 483], [383, 491], [504, 497], [653, 501], [868, 629], [1272, 716]);
  const way = landings.flatMap((to, i) => {
    const from = landings[i - 1];
    return from ? [{ x: (from.x + to.x) / 2, y: Math.min(from.y, to.y) - (to.x - from.x) * 0.8 }, to] : [to];
  });
  return new Track().quadratic(way);
}
