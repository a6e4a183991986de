import { straight } from './Swimmer.ts';
import type { FishGroup, FormationSetting, Layout, Swim, Swimmer } from './Swimmer.ts';

const CROSSING = 40;
/** How long the small fish of the walls wait for the large ones. */
const WAIT = 60;
const LEAVING = 2;
const DEPTH = 150;
const FLOOR = 720;
const WIDTH = 2560;
const DOWN = Math.PI / 2;

const isWall = ({ ids }: FishGroup): boolean => ids.length > 2;

/** Small fish form a wall above and one below; large ones cross between them. */
export const CaTran5: Layout = (groups, { sizeOf }) => {
  const starts = startsOf(groups);
  const crossing = groups.flatMap((group, i) => (isWall(group) ? [] : cross(group, starts[i]!)));
  const end = Math.max(...crossing.map(({ start, seconds }) => start + seconds));
  const open = Number.isFinite(end) ? Math.min(end, WAIT + LEAVING) : WAIT + LEAVING;
  return [...groups.flatMap((group, i) => (isWall(group) ? wall(group, starts[i]!, open, sizeOf) : [])), ...crossing];
};

/** Large fish let the one before get ahead. */
function startsOf(groups: readonly FishGroup[]): number[] {
  let start = 0;
  let lastArrival = 0;
  return groups.map((group) => {
    const own = start;
    lastArrival = Math.max(lastArrival, own + (isWall(group) ? LEAVING : CROSSING));
    if (group.type > 5) start = Math.max(lastArrival - (group.type < 15 ? 34 : 30), 0);
    return own;
  });
}

/** The first of a pair comes from the left, everybody else from the right. */
const cross = ({ type, ids }: FishGroup, start: number): Swimmer[] =>
  ids.map((id, i) => {
    const isFromLeft = ids.length === 2 && i === 0;
    const swim = isFromLeft
      ? straight({ x: -200, y: 250 }, { x: 1480, y: 250 }, CROSSING)
      : straight({ x: 1480, y: 470 }, { x: -200, y: 470 }, CROSSING, Math.PI);
    return { id, type, start, seconds: CROSSING, swim };
  });

function wall({ type, ids }: FishGroup, start: number, end: number, sizeOf: FormationSetting['sizeOf']): Swimmer[] {
  const half = ids.length / 2;
  const gap = WIDTH / ids.length;
  const { width } = sizeOf(type);
  return ids.map((id, i) => {
    const isTop = i < half;
    const x = 10 + (isTop ? i : i - half) * gap;
    // Some come a little faster, so that the wall doesn't look like one piece.
    const coming = Math.random() < 0.5 ? 1 : 2;
    const swim = isTop
      ? waiting(x, 0, DEPTH, -width, DOWN, coming, WAIT - start)
      : waiting(x, FLOOR, FLOOR - DEPTH, FLOOR + width, -DOWN, coming, WAIT - start);
    return { id, type, start, seconds: end - start, swim };
  });
}

/** In from the edge, then still, and at last back where it came from. */
const waiting =
  (x: number, edge: number, stand: number, outside: number, heading: number, coming: number, leaves: number): Swim =>
  (seconds, place) => {
    const away = Math.max(seconds - leaves, 0) / LEAVING;
    const inside = edge + (stand - edge) * Math.min(seconds / coming, 1);
    place.x = x;
    place.y = inside + (outside - stand) * away;
    place.rotation = away ? -heading : heading;
  };
