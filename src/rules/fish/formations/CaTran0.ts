import { wrapped } from '../paths.ts';
import { onRing, ringAngle, straight } from './Swimmer.ts';
import type { Layout } from './Swimmer.ts';

const CENTRE = { x: 640, y: 360 };
/** Far enough to be off screen in every direction. */
const RADIUS = 934;
const SECONDS = 25;

/** Each type swims out of the centre as a ring, one ring after another. */
export const CaTran0: Layout = (groups) => {
  let start = 0;
  return groups.flatMap(({ type, ids }) => {
    const startOfRing = start;
    start += type < 5 ? 2.5 : 4.5;
    return ids.map((id, i) => {
      const angle = ringAngle(i, ids.length);
      const swim = straight(CENTRE, onRing(CENTRE, RADIUS, angle), SECONDS, wrapped(angle));
      return { id, type, start: startOfRing, seconds: SECONDS, swim };
    });
  });
};
