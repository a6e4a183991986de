import { onRing, ringAngle, straight } from './Swimmer.ts';
import type { Layout } from './Swimmer.ts';

const SECONDS = 80;
const LARGE_RING = 298;
const SMALL_RING = 111.75;

/** The middle of a ring: where it starts, and how far it goes. */
interface Course {
  x: number;
  y: number;
  to: number;
  isFlipped?: boolean;
}

const BIG: Record<'right' | 'left', Course> = {
  right: { x: -300, y: 350, to: 1610 },
  left: { x: 1680, y: 350, to: -300 },
};
/** Like the five spots of a die; the last place is for single fish. */
const SPOTS: Record<'right' | 'left', Course[]> = {
  right: [
    { x: -400, y: 270, to: 1560 },
    { x: -200, y: 270, to: 1710 },
    { x: -400, y: 440, to: 1560 },
    { x: -200, y: 440, to: 1710 },
    { x: -300, y: 360, to: 1610 },
    { x: -320, y: 350, to: 1580 },
  ],
  left: [
    { x: 1580, y: 270, to: -400 },
    { x: 1780, y: 270, to: -200, isFlipped: true },
    { x: 1580, y: 420, to: -400 },
    { x: 1780, y: 420, to: -200, isFlipped: true },
    { x: 1640, y: 360, to: -300, isFlipped: true },
    { x: 1680, y: 350, to: -250 },
  ],
};

/** One large ring of small fish with five small rings inside crosses the room as a whole. */
export const CaTran4: Layout = (groups, { isOdd }) => {
  const side = isOdd ? 'right' : 'left';
  const spots = SPOTS[side];
  return groups.flatMap(({ type, ids }, group) => {
    const isLarge = ids.length > 30;
    const course = isLarge ? BIG[side] : (spots[group - 1] ?? spots.at(-1)!);
    const radius = isLarge ? LARGE_RING : ids.length > 1 ? SMALL_RING : 0;
    return ids.map((id, i) => {
      const from = onRing(course, radius, ringAngle(i, ids.length));
      const swim = straight(from, { x: from.x + course.to - course.x, y: from.y }, SECONDS, isOdd ? 0 : Math.PI);
      return { id, type, start: 0, seconds: SECONDS, swim, isFlipped: course.isFlipped };
    });
  });
};
