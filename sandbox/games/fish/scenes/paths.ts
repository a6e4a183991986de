import { Track } from '../../../../src/rules/fish/paths.ts';
import type { PathPoint } from '../../../../src/rules/fish/paths.ts';
import type { Random } from '../../../Random.ts';

export type ThreePoints = [PathPoint, PathPoint, PathPoint];

const OUTSIDE = 190;

/** A path across the stage from any side, starting and ending off screen. */
export function across(random: Random): ThreePoints {
  const bend = { x: random.between(300, 980), y: random.between(120, 600) };
  const path: ThreePoints = random.chance(0.82)
    ? [{ x: -OUTSIDE, y: random.between(60, 620) }, bend, { x: 1280 + OUTSIDE, y: random.between(60, 620) }]
    : [{ x: random.between(-100, 300), y: -OUTSIDE }, bend, { x: random.between(1100, 1500), y: 720 + OUTSIDE }];
  return random.chance(0.5) ? path : (path.toReversed() as ThreePoints);
}

/** The same path, slightly offset, for the next fish of a shoal. */
export const beside = (path: ThreePoints, x: number, y: number): ThreePoints =>
  path.map((point) => ({ x: point.x + x, y: point.y + y })) as ThreePoints;

/** The rest of a path after a fraction of it. */
export function restOf(path: ThreePoints, share: number): ThreePoints {
  const track = new Track().through(path);
  return [share, (share + 1) / 2, 1].map((at) => {
    const place = { x: 0, y: 0, rotation: 0 };
    track.at(at, place);
    return { x: Math.round(place.x), y: Math.round(place.y) };
  }) as ThreePoints;
}
