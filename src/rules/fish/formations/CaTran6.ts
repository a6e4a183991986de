import type { PathPoint } from '../paths.ts';
import { onRing, ringAngle, straight } from './Swimmer.ts';
import type { FishGroup, Layout, Swimmer } from './Swimmer.ts';

const RADII = [198, 156];
export const LEFT: PathPoint = { x: -300, y: 360 };
export const RIGHT: PathPoint = { x: 1580, y: 360 };

/** Every other type belongs to the wheel on the right, the ones between to that on the left. */
export const sidesOf = (groups: readonly FishGroup[]): Record<'left' | 'right', FishGroup[]> => ({
  right: groups.filter((_, i) => i % 2 === 0),
  left: groups.filter((_, i) => i % 2 === 1),
});

/** Two wheels of fish slide past each other. */
export const CaTran6: Layout = (groups, { time, sizeOf }) => {
  const largest = Math.max(0, ...groups.map(({ type }) => sizeOf(type).width));
  const way = 1280 + 100 + 2 * RADII[0]! + largest;
  const { left, right } = sidesOf(groups);
  const side = (rings: readonly FishGroup[], centre: PathPoint, distance: number, isMirrored: boolean): Swimmer[] =>
    rings.flatMap(({ type, ids }, k) =>
      ids.map((id, i) => {
        const from = onRing(centre, RADII[k] ?? 0, ringAngle(i, ids.length));
        const swim = straight(from, { x: from.x + distance, y: from.y }, time);
        return { id, type, start: 0, seconds: time, swim, isMirrored };
      }),
    );
  return [...side(left, LEFT, way, false), ...side(right, RIGHT, -way, true)];
};
