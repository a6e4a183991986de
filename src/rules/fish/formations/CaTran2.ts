import { straight } from './Swimmer.ts';
import type { FishGroup, Layout } from './Swimmer.ts';

const SECONDS = 20;
const LEFT = -200;
const RIGHT = 1480;

/** Rows of up to three fish cross the room, wave after wave. */
export const CaTran2: Layout = (groups, { isOdd }) => {
  const count = groups.reduce((sum, { ids }) => sum + ids.length, 0);
  const waves = Math.max(Math.floor(count / 10), 1);
  const [from, to] = isOdd ? [LEFT, RIGHT] : [RIGHT, LEFT];
  const rotation = isOdd ? 0 : Math.PI;
  const ordered = softTypeFish(groups, waves);
  let start = 0;
  return Array.from({ length: waves }).flatMap((_, wave) =>
    ordered.flatMap(({ type, ids }) => {
      const size = Math.ceil(ids.length / waves);
      const startOfRow = start;
      start += type < 5 ? 2.5 : 5;
      return ids.slice(wave * size, (wave + 1) * size).map((id, place) => {
        const y = rowOf(place);
        const swim = straight({ x: from, y }, { x: to, y }, SECONDS, rotation);
        return { id, type, start: startOfRow, seconds: SECONDS, swim };
      });
    }),
  );
};

/** A type with one fish a wave swims in front of it. */
function softTypeFish(groups: readonly FishGroup[], waves: number): FishGroup[] {
  const ordered = [...groups];
  for (let i = 1; i < ordered.length; i++) {
    const group = ordered[i]!;
    if (group.ids.length === waves) [ordered[0], ordered[i]] = [group, ordered[0]!];
  }
  return ordered;
}

/** The middle, above it, below it, and so on. */
const rowOf = (place: number): number => [360, 230, 490][place] ?? 360 + 130 * place * (place % 2 ? -1 : 1);
