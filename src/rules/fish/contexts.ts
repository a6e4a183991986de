import type { PathPoint } from './paths.ts';

/** Fish of one type that come together. */
export interface FishGroup {
  fishType: number;
  quantity: number;
  /** Milliseconds from the start of the context. */
  time: number;
  path: readonly PathPoint[];
}

/** A schedule of fish that the server sends in advance and later starts by its number. */
export interface FishContext {
  contextID: number;
  fishes: readonly FishGroup[];
}

interface ComingGroup {
  group: FishGroup;
  /** Seconds from now. */
  delay: number;
  /** The ids of its fish rise from here. */
  firstId: number;
}

/** A player who joins late skips the groups due within this time, and the rest come earlier by the same amount. */
const HEAD_START = 1000;
const LONGEST_RING = 49;
const RADIUS = 42;
const QUEUE_STEP = 50;
/** Half the side of the square in which a queue turns. */
const LOOP = 180;

/** The groups that are still to come. Ids count down from the highest one, from the last group on. */
export function planContext({ fishes }: FishContext, highestId: number, elapsed: number): ComingGroup[] {
  const start = elapsed && elapsed + HEAD_START;
  let id = highestId + 1;
  return fishes
    .filter(({ time }) => (elapsed ? time > start : time >= 0))
    .toReversed()
    .map((group) => ({ group, delay: (group.time - start) / 1000, firstId: (id -= group.quantity) }))
    .toReversed();
}

type ThreePoints = readonly [PathPoint, PathPoint, PathPoint];

/**
 * The path of one fish of a group, as a chain of quadratic curves. Small groups swim in a ring, large ones in a looping
 * queue.
 */
export function wayInGroup({ path, quantity }: FishGroup, index: number, random = Math.random): readonly PathPoint[] {
  if (quantity <= 1) return path;
  if (quantity > LONGEST_RING) return drawFishQuere(path as ThreePoints, index);
  return drawFishCirle(path as ThreePoints, (index / quantity) * 2 * Math.PI, random);
}

function drawFishCirle([from, middle, to]: ThreePoints, angle: number, random: () => number): PathPoint[] {
  const jitter = (): number => 10 + Math.floor(random() * 11);
  const [x, y] = [RADIUS * Math.cos(angle) + jitter(), RADIUS * Math.sin(angle)];
  const bend = { x: middle.x + x, y: middle.y + y };
  return [{ x: from.x + x, y: from.y + y + jitter() }, bend, bend, bend, { x: to.x + x, y: to.y + y }];
}

function drawFishQuere([from, middle, to]: ThreePoints, index: number): PathPoint[] {
  const back = QUEUE_STEP * index;
  const start = { x: from.x + (from.x > 1280 ? back : -back), y: from.y + (from.y > 720 ? back : -back) };
  const at = (x: number, y: number): PathPoint => ({ x: middle.x + x * LOOP, y: middle.y + y * LOOP });
  const loop = [at(-1, 0), at(-1, 0), at(1, 0), at(1, 1), at(1, 2), at(0, 2), at(-1, 2), at(-1, 1), at(-1, 0)];
  return [start, ...loop, middle, middle, to];
}
