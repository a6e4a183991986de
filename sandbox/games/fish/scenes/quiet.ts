import { RoomReplies } from '../../../../src/net/protocol/fish/roomReplies.ts';
import type { FishTable } from '../FishTable.ts';
import { across, beside } from './paths.ts';
import type { ThreePoints } from './paths.ts';
import { every, together } from './Scene.ts';
import type { Scene } from './Scene.ts';

/** How often each sort of fish comes: mostly small ones, in shoals. */
const SORTS = [
  { types: [0, 1, 2, 3, 4], chance: 0.52, shoal: 5 },
  { types: [5, 6, 7, 8, 9], chance: 0.26, shoal: 3 },
  { types: [10, 11, 12, 13, 14, 15, 16], chance: 0.17, shoal: 1 },
  { types: [17, 18, 19, 20, 21], chance: 0.05, shoal: 1 },
];

/** `begin` may let it start further on. */
export function sendShoal(table: FishTable, begin = (path: ThreePoints): ThreePoints => path): void {
  const { random } = table;
  let draw = random.next();
  const sort = SORTS.find(({ chance }) => (draw -= chance) < 0) ?? SORTS[0]!;
  const type = random.pick(sort.types);
  const path = begin(across(random));
  const size = random.between(1, sort.shoal);
  for (let i = 0; i < size; i++) {
    table.addFish(type, beside(path, random.between(-90, 90) * Math.min(i, 1), (i - (size - 1) / 2) * 52));
  }
}

/** The sea as it is when nothing special happens. */
export const quiet: Scene = (table) => {
  for (let i = 0; i < 6; i++) sendShoal(table);
  return together(
    every(900, () => sendShoal(table)),
    every(300, () => table.simulated.forEach((player) => player.play())),
  );
};

/** Nobody else is there; the app itself fills the seats. */
export const alone: Scene = (table) => {
  for (const { id } of table.simulated.splice(0)) table.tellAll(RoomReplies.userLeft, { userID: id });
  table.tellAll(RoomReplies.bots, { bots: ['Sophea', 'Visal', 'Kanha', 'Rith'].map((name) => ({ name })) });
  return quiet(table);
};

/** For tests that send each fish themselves. */
export const empty: Scene = () => together();
