/*
 * Sends the fish of each group along one diagonal of the room, a fixed time apart, with the
 * group's index choosing the diagonal.
 */
import type { PathPoint } from '../paths.ts';
import { straight } from './Swimmer.ts';
import type { Layout } from './Swimmer.ts';

const SECONDS = 30;
const GAP = 5;

interface Stream {
  from: PathPoint;
  to: PathPoint;
  /**
   * How the fish is drawn, set apart from the line it swims: 920 down over 1640 across is really
   * about 29.3 degrees, drawn as 30.
   */
  degrees: number;
}

/** From each corner two, side by side. */
const STREAMS: Stream[] = [
  { from: { x: -120, y: 880 }, to: { x: 1520, y: -40 }, degrees: -30 },
  { from: { x: -240, y: 760 }, to: { x: 1400, y: -160 }, degrees: -30 },
  { from: { x: 1520, y: -40 }, to: { x: -120, y: 880 }, degrees: 150 },
  { from: { x: 1400, y: -160 }, to: { x: -240, y: 760 }, degrees: 150 },
  { from: { x: 1520, y: 760 }, to: { x: -120, y: -160 }, degrees: -150 },
  { from: { x: 1400, y: 880 }, to: { x: -240, y: -40 }, degrees: -150 },
  { from: { x: -120, y: -160 }, to: { x: 1520, y: 760 }, degrees: 30 },
  { from: { x: -240, y: -40 }, to: { x: 1400, y: 960 }, degrees: 30 },
];

/** Further types share the last two. */
const streamOf = (group: number): Stream => STREAMS[group < STREAMS.length ? group : 6 + (group % 2)]!;

/** The fish of each type follow each other from corner to corner. */
export const CaTran7: Layout = (groups) =>
  groups.flatMap(({ type, ids }, group) => {
    const { from, to, degrees } = streamOf(group);
    // One swim serves the whole group, because it keeps no state and gets the seconds since each
    // fish's own start.
    const swim = straight(from, to, SECONDS, (degrees * Math.PI) / 180);
    return ids.map((id, i) => ({ id, type, start: GAP * i, seconds: SECONDS, swim }));
  });
