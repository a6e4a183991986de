import { wrapped } from '../paths.ts';
import { ringAngle } from './Swimmer.ts';
import type { FishGroup, Layout, Swim, Swimmer } from './Swimmer.ts';
import { LEFT, RIGHT, sidesOf } from './CaTran6.ts';

const RADII = [226, 198, 170, 127];
const MIDDLE = 360;
/** Seconds: rolling in, waiting, between two releases, and flying off. */
const DURATION_MOVE = 5;
const COUNTER = 3;
const BETWEEN_TIME = 0.5;
const DURATION_RUN = 20;
const WAY = 1700;

interface Wheel {
  /** Where it comes from, stops, and where its fish would fly from without having moved. */
  from: number;
  to: number;
  home: number;
  /** Radians a second. */
  spin: number;
  /** The heading of its fish relative to the ring, and that of the large fish in its centre. */
  heading: number;
  headingOfLargest: number;
  firstRelease: number;
}

/** Two wheels roll in, spin, and burst ring by ring. */
export const CaTran8: Layout = (groups, { spin }) => {
  const { left, right } = sidesOf(groups);
  const quarter = Math.PI / 2;
  return [
    ...wheel(right, {
      from: 1780,
      to: 1005,
      home: RIGHT.x,
      spin,
      heading: quarter,
      headingOfLargest: Math.PI,
      firstRelease: DURATION_MOVE + COUNTER + BETWEEN_TIME,
    }),
    ...wheel(left, {
      from: -500,
      to: 275,
      home: LEFT.x,
      spin: -spin,
      heading: -quarter,
      headingOfLargest: 0,
      firstRelease: DURATION_MOVE + COUNTER,
    }),
  ];
};

const wheel = (rings: readonly FishGroup[], side: Wheel): Swimmer[] =>
  rings.flatMap(({ type, ids }, k) => {
    const isLargest = k === rings.length - 1;
    const release = side.firstRelease + 2 * BETWEEN_TIME * k;
    const radius = ids.length > 1 ? (RADII[k] ?? RADII.at(-1)!) : 0;
    return ids.map((id, i) => {
      const angle = ringAngle(i, ids.length);
      const swim = isLargest
        ? rollAndBurst({ ...side, spin: 0 }, radius, angle, angle + side.headingOfLargest, release, side.home)
        : rollAndBurst(side, radius, angle, angle + side.heading, release, side.to);
      return { id, type, start: 0, seconds: release + DURATION_RUN, swim };
    });
  });

/** With its wheel until the release, then straight on in the direction in which it looks. */
const rollAndBurst =
  (side: Wheel, radius: number, angle: number, heading: number, release: number, goalFrom: number): Swim =>
  (seconds, place) => {
    const turn = side.spin * Math.min(seconds, DURATION_MOVE + COUNTER);
    const rolled = side.from + (side.to - side.from) * swingIn(Math.min(seconds / DURATION_MOVE, 1));
    const x = rolled + radius * Math.cos(angle + turn);
    const y = MIDDLE + radius * Math.sin(angle + turn);
    const left = Math.max(seconds - release, 0) / DURATION_RUN;
    place.rotation = wrapped(heading + turn);
    place.x = x + (goalFrom + WAY * Math.cos(place.rotation) - x) * left;
    place.y = y + (MIDDLE + WAY * Math.sin(place.rotation) - y) * left;
  };

/** Beyond the end and back. */
function swingIn(share: number): number {
  const rest = share - 1;
  return rest * rest * (3 * rest + 2) + 1;
}
