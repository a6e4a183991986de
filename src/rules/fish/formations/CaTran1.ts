import { Track } from '../paths.ts';
import type { PathPoint } from '../paths.ts';
import type { FishGroup, Layout } from './Swimmer.ts';

/** Two pairs of mirrored bends, and a line through the middle for the large fish. */
const initPathArray = (): Track[] => [
  new Track().quadratic(bend(130, 585, 720, 700)),
  new Track().quadratic(bend(585, 130, 0, 20)),
  new Track().cubic(wave(555, 165)),
  new Track().cubic(wave(165, 555)),
  new Track().through(points(-200, 360, 640, 360, 1480, 360)),
];

const points = (...numbers: number[]): PathPoint[] =>
  Array.from({ length: numbers.length / 2 }, (_, i) => ({ x: numbers[2 * i]!, y: numbers[2 * i + 1]! }));

/** From `a` over to `b` and back again, and out at the edge. */
const bend = (a: number, b: number, edge: number, end: number): PathPoint[] => [
  ...points(-65, a, 65, a, 65, 360, 65, b, 290, b, 520, b, 520, 360),
  ...points(520, a, 750, a, 980, a, 980, 360, 980, edge, 1330, end),
];

const wave = (a: number, b: number): PathPoint[] => [
  ...points(-65, 360, -65, a, 65, a, 65, 360, 65, b, 520, b, 520, 360),
  ...points(520, a, 980, a, 980, 360, 980, b, 1445, b, 1445, 360),
];

const MIDDLE = 4;
/** Seconds between two fish of a snake. */
const GAPS = [0.7, 0.7, 0.9, 0.9];
const GAP_IN_MIDDLE = 20;
/** Seconds by which each large fish shortens the crossing time of its line. */
const HASTE = 15;
/** Long snakes leave little time for each fish. */
const SHORTEST = 10;

/** Small fish wind through the room as four snakes, large ones follow each other through the middle. */
export const CaTran1: Layout = (groups, { time }) => {
  const tracks = initPathArray();
  const lines = groups.length === 4 ? groups.flatMap(split) : groups;
  return lines.flatMap(({ type, ids }, k) => {
    const track = tracks[Math.min(k, MIDDLE)]!;
    const gap = GAPS[k] ?? GAP_IN_MIDDLE;
    const seconds = Math.max(time - (GAPS[k] ?? HASTE) * ids.length, SHORTEST);
    // The last large ones swim in the gaps of the others.
    const first = k >= MIDDLE && k === lines.length - 1 ? gap / 2 : 0;
    return ids.map((id, i) => ({
      id,
      type,
      start: first + gap * i,
      seconds,
      swim: (passed, place) => track.at(passed / seconds, place),
    }));
  });
};

/** Into the two halves that swim mirrored ways. */
function split({ type, ids }: FishGroup): FishGroup[] {
  if (ids.length < 4) return [{ type, ids }];
  const half = Math.floor(ids.length / 2);
  return [
    { type, ids: ids.slice(0, half) },
    { type, ids: ids.slice(half) },
  ];
}
