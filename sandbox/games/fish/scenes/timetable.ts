import { ContextReplies } from '../../../../src/net/protocol/fish/contextReplies.ts';
import { wayInGroup } from '../../../../src/rules/fish/contexts.ts';
import type { FishGroup } from '../../../../src/rules/fish/contexts.ts';
import { swimSeconds } from '../../../../src/rules/fish/fishTables.ts';
import { Track } from '../../../../src/rules/fish/paths.ts';
import { fishRoomConfig } from '../config/room.ts';
import type { FishTable } from '../FishTable.ts';
import { every, together } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { script } from './script.ts';

const line = (y: number) => [-200, 640, 1480].map((x) => ({ x, y }));

/** Two rings, and a queue that turns a loop. */
const groups: FishGroup[] = [
  { fishType: 1, quantity: 8, time: 0, path: line(200) },
  { fishType: 3, quantity: 12, time: 3000, path: line(480).toReversed() },
  { fishType: 0, quantity: 50, time: 7000, path: line(180) },
];

/** The server knows them too, so that they can be caught. Gives the highest id. */
function addFish(table: FishTable): number {
  let id = 0;
  for (const group of groups) {
    for (let i = 0; i < group.quantity; i++) {
      const path = wayInGroup(group, i);
      const track = new Track().quadratic(path);
      const seconds = swimSeconds(path, group.fishType, fishRoomConfig.TimeFishMove);
      ({ id } = table.sea.add(group.fishType, (passed) => {
        const share = (passed - group.time / 1000) / seconds;
        if (share < 0 || share > 1) return undefined;
        const place = { x: 0, y: 0, rotation: 0 };
        track.at(share, place);
        return place;
      }));
    }
  }
  return id;
}

/** Fish that the app lets in by itself, as it was told in advance. */
export const timetable: Scene = (table) => {
  const contexts = [
    {
      id: '1',
      groups: groups.map(({ path: [a, b, c], ...group }) => ({
        ...group,
        x0: a!.x,
        y0: a!.y,
        x1: b!.x,
        y1: b!.y,
        x2: c!.x,
        y2: c!.y,
      })),
    },
  ];
  return together(
    script(
      [0.5, () => table.tellAll(ContextReplies.setUp, { contexts })],
      [0.5, () => table.tellAll(ContextReplies.start, { contextId: 1, highestId: addFish(table), elapsed: 0 })],
      [40],
    ),
    every(300, () => table.simulated.forEach((player) => player.play())),
  );
};
