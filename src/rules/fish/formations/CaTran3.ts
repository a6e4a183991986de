import type { PathPoint } from '../paths.ts';
import { straight } from './Swimmer.ts';
import type { Layout, Swimmer } from './Swimmer.ts';

const FISH_OF_A_BLOCK = 58;
const WAY = 3200;
const SECONDS_OF_ALL = 160;

/** Where the fish of a group stand in their block: how far behind its front, and on which line. */
type Slots = (place: number) => PathPoint;

/** Blocks of 58 fish march through the room: large ones in front, small ones in close rows behind. */
export const CaTran3: Layout = (groups, { isOdd, sizeOf }) => {
  const count = groups.reduce((sum, { ids }) => sum + ids.length, 0);
  const turns = Math.max(Math.ceil(count / FISH_OF_A_BLOCK), 1);
  const sizes = [0, 1, 2, 3, 4].map((i) => (groups[i] ? sizeOf(groups[i].type) : { width: 0, height: 0 }));
  const slots = makeSlots(sizes);
  const seconds = SECONDS_OF_ALL / turns;
  const [w0, w1, , w3, w4] = sizes.map(({ width }) => width) as [number, number, number, number, number];
  const gap = ((5 * w0 + 6 * w1 + w3 + w4) / WAY) * seconds;

  return groups.flatMap(({ type, ids }, group) =>
    ids.map((id, i): Swimmer => {
      const { x: behind, y } = slots[Math.min(group, slots.length - 1)]!(Math.floor(i / turns));
      const swim = isOdd
        ? straight({ x: 1280 + behind, y }, { x: 1280 + behind - WAY, y }, seconds)
        : straight({ x: -behind, y }, { x: WAY - behind, y }, seconds);
      return { id, type, start: (i % turns) * gap, seconds, swim, isMirrored: isOdd };
    }),
  );
};

function makeSlots(sizes: readonly { width: number; height: number }[]): Slots[] {
  const [w0, w1, w2, w3, w4] = sizes.map(({ width }) => width) as [number, number, number, number, number];
  const [h0, , , h3] = sizes.map(({ height }) => height) as [number, number, number, number];
  const column = (place: number, rows: number): number => Math.floor(place / rows);
  return [
    (place) => ({ x: w0 / 2 + 6 * w1 + w3 + w4 + w0 * column(place, 8), y: 360 + h0 * (3.5 - (place % 8)) }),
    (place) => ({ x: w1 / 2 + w3 + w4 + 10 + w1 * column(place, 2), y: 260 + 200 * (place % 2) }),
    // Between the two rows of the group before.
    (place) => ({ x: w2 * (1 + ((place + 1) % 3)) + w3 + w4, y: 360 }),
    (place) => ({ x: w3 / 2 + w4, y: 360 + (place % 2 ? h3 / 2 : -h3 / 2) }),
    () => ({ x: w4 / 2, y: 360 }),
  ];
}
