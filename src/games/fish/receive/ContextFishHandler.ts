import { ContextReplies } from '../../../net/protocol/fish/contextReplies.ts';
import { listTemp } from '../../../net/resources/fishRooms.ts';
import type { BanCa } from '../room/BanCa.ts';
import { pathOf } from './fishReaders.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';

/** As many fish as a formation may have; a broken count must not hang the room. */
const MAX_GROUP_SIZE = 245;

/** Fish that come by a timetable. A tournament has none. */
export const ContextFishHandler = (room: BanCa): Reader[] => {
  const start = (contextId: number, highestId: number, elapsed: number): void =>
    room.displayController.addGroupFishInContext?.buildListFishByContextID(contextId, highestId, elapsed);

  return [
    reads(ContextReplies.setUp, ({ contexts }) =>
      room.displayController.addGroupFishInContext?.setupContext(
        contexts.map(({ id, groups }) => ({
          contextID: Number(id),
          fishes: groups.map(({ fishType, quantity, time, ...points }) => ({
            fishType,
            quantity: Math.min(quantity, MAX_GROUP_SIZE),
            time,
            path: pathOf(points),
          })),
        })),
      ),
    ),
    reads(ContextReplies.start, ({ contextId, highestId, elapsed }) => start(contextId, highestId, elapsed)),
    reads(ContextReplies.setUpFromFiles, () => room.displayController.addGroupFishInContext?.setupContext(listTemp)),
    reads(ContextReplies.startFromFiles, ({ contextId, highestId, elapsed }) =>
      start(Number(contextId), highestId, elapsed),
    ),
  ];
};
